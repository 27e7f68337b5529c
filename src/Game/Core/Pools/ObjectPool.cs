namespace Gridhold;

/// <summary>
/// Lends objects out and takes them back. Idle ones wait in a queue of at most <see cref="MaxSize"/>; how many are lent
/// out is not limited.
/// </summary>
public sealed class ObjectPool<T>(
    int maxSize, Func<T> createAction, Action<T>? getObjectAction, Action<T>? recycleAction, Action<T>? destroyAction)
{
    private readonly Queue<T> pool = new();
    private readonly List<T> activeObjects = [];

    public int MaxSize { get; set; } = maxSize;

    /// <summary>All objects the pool answers for, idle and lent.</summary>
    public int m_currentSize { get; private set; }

    public int m_activeSize => activeObjects.Count;

    public T GetObject()
    {
        if (!pool.TryDequeue(out T? item)) item = CreateObject();
        activeObjects.Add(item);
        getObjectAction?.Invoke(item);
        return item;
    }

    public void RecycleObject(T obj)
    {
        // Short-lived objects come back soon, so the search starts with those lent last.
        int at = activeObjects.LastIndexOf(obj);
        if (at < 0) return;
        activeObjects.RemoveAt(at);
        recycleAction?.Invoke(obj);
        if (pool.Count < MaxSize) pool.Enqueue(obj);
        else DestroyObject(obj);
    }

    public void RecycleAllObjects()
    {
        foreach (T item in activeObjects)
        {
            if (pool.Count < MaxSize)
            {
                recycleAction?.Invoke(item);
                pool.Enqueue(item);
            }
            else DestroyObject(item);
        }
        activeObjects.Clear();
    }

    public T CreateObject()
    {
        m_currentSize++;
        return createAction();
    }

    public void DestroyObject(T obj)
    {
        destroyAction?.Invoke(obj);
        m_currentSize--;
    }

    public void DestroyPool()
    {
        foreach (T item in pool) DestroyObject(item);
        foreach (T item in activeObjects) DestroyObject(item);
        pool.Clear();
        activeObjects.Clear();
    }
}
