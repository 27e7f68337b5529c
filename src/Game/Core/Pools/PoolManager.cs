/*
 * Keeps one Pool per name, each on a holder object of its own that is also the parent of new
 * copies. GetObject creates a missing pool and lends from it; Release must be given the same name
 * to bring the object back. Calls other than GetObject and CreatePoolObject do nothing, or return
 * 0, for an unknown name.
 */
namespace Gridhold;

/// <summary>All pools by name. A pool comes into being when it is first asked for.</summary>
public sealed class PoolManager : Singleton<PoolManager>
{
    private const int DefaultSize = 200;

    private Dictionary<string, Pool> poolGroup = [];

    public void Init() => poolGroup = [];

    public SceneObject GetObject(
        string poolName, Template template, SceneObject? parentGroup = null, bool isUIDiroz = false, int maxNum = DefaultSize,
        PoolRelease poolRelease = PoolRelease.Nomel, Action<SceneObject>? action = null)
    {
        // Template, size, release mode and action count only when the pool is created; later calls
        // with the same name get the existing pool, whatever they pass.
        if (!poolGroup.TryGetValue(poolName, out Pool? pool))
        {
            pool = CreatePoolObject(poolName, template, parentGroup, isUIDiroz, maxNum, poolRelease, action);
        }
        return pool.Get();
    }

    public Pool CreatePoolObject(
        string poolName, Template template, SceneObject? parentGroup, bool isUIDiroz, int maxNum, PoolRelease poolRelease,
        Action<SceneObject>? action)
    {
        var holder = new SceneObject(poolName, parentGroup ?? Object);
        if (isUIDiroz)
        {
            holder.AddRect();
            holder.LocalPosition = Vector2.Zero;
        }
        Pool pool = holder.AddComponent<Pool>();
        pool.PoolInit(template, maxNum, holder, poolRelease, action);
        return poolGroup[poolName] = pool;
    }

    /// <summary>
    /// Counts idle and lent copies: with 3 idle and 2 lent this gives 5, and ShowPoolActiveCount
    /// gives 2.
    /// </summary>
    public int ShowPoolCount(string poolName) => poolGroup.TryGetValue(poolName, out Pool? pool) ? pool.GetCurrentSize() : 0;

    public int ShowPoolActiveCount(string poolName) => poolGroup.TryGetValue(poolName, out Pool? pool) ? pool.GetActiveSize() : 0;

    public void Release(string poolName, SceneObject go)
    {
        if (poolGroup.TryGetValue(poolName, out Pool? pool)) pool.Release(go);
    }

    public void ReleaseAll(string poolName)
    {
        if (poolGroup.TryGetValue(poolName, out Pool? pool)) pool.ReleaseAll();
    }

    public void Dispose(string poolName)
    {
        // Forgets the name as well, so the next GetObject builds a new pool from its own
        // arguments.
        if (!poolGroup.Remove(poolName, out Pool? pool)) return;
        pool.Dispose();
        pool.Object.Destroy();
    }

    protected override void OnDestroy()
    {
        // A holder may hang under a foreign parentGroup, so its copies are destroyed here
        // explicitly.
        foreach (Pool pool in poolGroup.Values) pool.Dispose();
        base.OnDestroy();
    }
}
