namespace Gridhold.Engine;

/// <summary>One loaded row with the place it was written at.</summary>
public readonly record struct ContentRow(string Key, object Row, string File, int Line);

/// <summary>
/// The rows that <see cref="RefAttribute"/> can name. Whoever loads a table or collection adds its rows here; the content
/// check then follows every marked field of every row.
/// </summary>
public static class RowSets
{
    private static readonly Dictionary<Type, Dictionary<string, ContentRow>> sets = [];

    public static IEnumerable<Type> Types => sets.Keys;

    public static void Add(Type row, IEnumerable<ContentRow> rows)
    {
        if (!sets.TryGetValue(row, out Dictionary<string, ContentRow>? known)) sets[row] = known = [];
        foreach (ContentRow entry in rows) known[entry.Key] = entry;
    }

    public static void Clear() => sets.Clear();

    public static bool Has(Type row, string key) => sets.TryGetValue(row, out var rows) && rows.ContainsKey(key);

    public static IEnumerable<ContentRow> Rows(Type row) => sets.TryGetValue(row, out var rows) ? rows.Values : [];
}
