/*
 * Keeps the loaded assets of one type by address, so that repeated requests share one object. A
 * LoadHandle calls Take when it loads and GiveBack when it is released. An asset without holds
 * stays cached until Assets.UnloadUnused raises Unloading, which runs Trim.
 */
namespace Gridhold.Engine;

/// <summary>The loaded assets of one kind, with the number of handles that hold each.</summary>
internal static class AssetCache<T> where T : class
{
    private static readonly Dictionary<string, Entry> entries = [];

    static AssetCache()
    {
        Content.Changed += entries.Clear;
        Assets.Unloading += Trim;
    }

    public static Func<string, T?> Loader { get; set; } = DataAssets.Load<T>;

    public static Func<string, bool> Exists { get; set; } = DataAssets.Exists;

    public static Func<IEnumerable<string>> Addresses { get; set; } = static () => Content.Files("data").Keys;

    public static bool Has(string address) => entries.ContainsKey(address);

    public static T? Take(string address)
    {
        if (!entries.TryGetValue(address, out Entry? entry))
        {
            T? asset = null;
            try
            {
                asset = Loader(address);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Loading {typeof(T).Name} {address}");
            }
            // A failed load leaves no entry, so the next request for the address tries the loader
            // again.
            if (asset is null) return null;
            entry = entries[address] = new Entry(asset);
        }
        entry.Holds++;
        return entry.Asset;
    }

    public static void GiveBack(string address)
    {
        // The entry may be gone already, because a change of the content folder clears them
        // regardless of holds.
        if (entries.TryGetValue(address, out Entry? entry)) entry.Holds--;
    }

    private static void Trim()
    {
        foreach ((string address, Entry entry) in entries)
        {
            // Dictionary allows Remove during its own enumeration; adding an entry here would
            // break the loop.
            if (entry.Holds <= 0) entries.Remove(address);
        }
    }

    private sealed class Entry(T asset)
    {
        public T Asset { get; } = asset;

        public int Holds { get; set; }
    }
}
