namespace Gridhold.Workshop;

/// <summary>Finds the Workshop's own classes by what they derive from, so that nobody keeps a list of them.</summary>
public static class Parts
{
    public static T[] Make<T>() =>
    [
        .. typeof(Parts).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type)!),
    ];
}
