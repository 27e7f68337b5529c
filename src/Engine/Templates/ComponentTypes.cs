using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Component classes of the engine and the game by their names.</summary>
internal static class ComponentTypes
{
    private static readonly Dictionary<string, Type> types = [];
    private static readonly HashSet<Assembly> seen = [];

    public static Type? Find(string name)
    {
        if (types.TryGetValue(name, out Type? type)) return type;
        Scan();
        return types.GetValueOrDefault(name);
    }

    private static void Scan()
    {
        string engine = typeof(Component).Assembly.GetName().Name!;
        foreach (Assembly assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly.IsDynamic || seen.Contains(assembly)) continue;
            if (assembly != typeof(Component).Assembly && !assembly.GetReferencedAssemblies().Any(name => name.Name == engine)) continue;
            seen.Add(assembly);
            foreach (Type type in assembly.GetTypes())
            {
                if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters) types.TryAdd(type.Name, type);
            }
        }
    }
}
