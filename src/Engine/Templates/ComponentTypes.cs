using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Component classes of the engine and the game by their names.</summary>
internal static class ComponentTypes
{
    private static readonly Dictionary<string, Type> types = [];
    private static readonly HashSet<Assembly> seen = [];
    private static int assemblies;

    public static IReadOnlyCollection<Type> All
    {
        get
        {
            Scan();
            return types.Values;
        }
    }

    public static Type? Find(string name)
    {
        if (types.TryGetValue(name, out Type? type)) return type;
        Scan();
        return types.GetValueOrDefault(name);
    }

    private static void Scan()
    {
        // Assemblies never leave, so a look at their number is enough.
        int count = AppDomain.CurrentDomain.GetAssemblies().Length;
        if (count == assemblies) return;
        assemblies = count;
        foreach (Assembly assembly in GameAssemblies.Find())
        {
            if (!seen.Add(assembly)) continue;
            foreach (Type type in assembly.GetTypes())
            {
                if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters) types.TryAdd(type.Name, type);
            }
        }
    }
}
