namespace Gridhold;

/// <summary>Recently used pages, kept alive so that opening them again costs nothing.</summary>
public sealed class UICache : Component
{
    private readonly Dictionary<string, SceneObject> cache = [];

    /// <summary>The cached addresses, most recently used first.</summary>
    private readonly List<string> usageOrder = [];

    private int maxSize = 10;

    public IReadOnlyList<string> UsageOrder => usageOrder;

    public void Init(int size)
    {
        maxSize = size;
        cache.Clear();
        usageOrder.Clear();
    }

    public SceneObject? Get(string key)
    {
        if (!cache.TryGetValue(key, out SceneObject? page)) return null;
        usageOrder.Remove(key);
        usageOrder.Insert(0, key);
        return page;
    }

    public void Add(string key, SceneObject value)
    {
        if (!usageOrder.Remove(key) && cache.Count >= maxSize) DropOldest();
        cache[key] = value;
        usageOrder.Insert(0, key);
    }

    /// <summary>A page in front of the player is never taken away; the oldest parked one goes.</summary>
    private void DropOldest()
    {
        int index = usageOrder.FindLastIndex(key => !cache[key].ActiveInHierarchy);
        if (index < 0) return;
        string key = usageOrder[index];
        usageOrder.RemoveAt(index);
        cache.Remove(key, out SceneObject? page);
        page!.Destroy();
        Log.Info($"=== UICache full. Removed and destroyed least recently used item: {key} ===");
    }
}
