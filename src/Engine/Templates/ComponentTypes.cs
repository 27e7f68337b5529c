using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Component classes of the engine and the game by their names.</summary>
internal static class ComponentTypes
{
    private static readonly Dictionary<string, Type?> types = [];
    private static IReadOnlyCollection<Assembly>? assemblies;

    /// <summary>Every class there is. Slow, because all classes have to be looked at.</summary>
    public static IEnumerable<Type> All => GameAssemblies.Find().SelectMany(static assembly => assembly.GetTypes()).Where(IsUsable);

    public static Type? Find(string name)
    {
        if (types.TryGetValue(name, out Type? type)) return type;
        assemblies ??= GameAssemblies.Find();
        foreach (Assembly assembly in assemblies)
        {
            // Classes live in the namespace of their assembly's name or of a part of it: looking there spares us a scan.
            for (string space = assembly.GetName().Name!; type is null; space = space[..space.LastIndexOf('.')])
            {
                if (assembly.GetType($"{space}.{name}") is { } found && IsUsable(found)) type = found;
                if (!space.Contains('.', StringComparison.Ordinal)) break;
            }
        }
        return types[name] = type;
    }

    private static bool IsUsable(Type type) => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters;
}
