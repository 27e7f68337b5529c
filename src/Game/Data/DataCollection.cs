namespace Gridhold;

/// <summary>Turns the list of a data asset into a dictionary.</summary>
public static class DataCollection
{
    /// <summary>
    /// Loads the asset and keys its rows, in their order. A row without a key, or with one that is taken, is reported and
    /// left out. Without the asset the game can't go on.
    /// </summary>
    public static async Task<Dictionary<TKey, TRow>> Load<TAsset, TKey, TRow>(
        string address, Func<TAsset, IEnumerable<TRow>> rowsOf, Func<TRow, TKey> keyOf) where TAsset : class where TKey : notnull where TRow : class =>
        Index(address, rowsOf(await LoadAsset<TAsset>(address)), keyOf);

    public static Task<T> LoadAsset<T>(string address) where T : class =>
        Task.FromResult(Assets.Get<T>(address) ?? throw new InvalidDataException($"The collection {address} is missing"));

    public static Dictionary<TKey, TRow> Index<TKey, TRow>(string address, IEnumerable<TRow> rows, Func<TRow, TKey> keyOf)
        where TKey : notnull where TRow : class
    {
        var dictionary = new Dictionary<TKey, TRow>();
        var index = new List<ContentRow>();
        string file = Content.Find("data", address) is { } path ? Content.Display(path) : address;
        foreach (TRow row in rows)
        {
            TKey key = keyOf(row);
            if (key is "") Log.Error($"{file}: a row has no key");
            else if (!dictionary.TryAdd(key, row)) Log.Error($"{file}: {key} is there twice");
            else index.Add(new ContentRow(key.ToString()!, row, file, 0));
        }
        RowSets.Add(typeof(TRow), index);
        return dictionary;
    }
}
