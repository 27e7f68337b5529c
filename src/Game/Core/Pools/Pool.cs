/*
 * Ties an ObjectPool to a scene object: it makes copies of a template, switches them on when lent
 * and resets them when they return. PoolInit must run before anything is lent, because the inner
 * pool is built from its values at first use. The chosen PoolRelease decides how much is stripped
 * from a returned copy.
 */
namespace Gridhold;

/// <summary>Lends copies of one template.</summary>
public sealed class Pool : Component
{
    /// <summary>The name of every object that is back in its pool.</summary>
    public const string POOL_KEYWORD = "n_pool";

    private ObjectPool<SceneObject>? mPool;
    private Action<SceneObject>? action;

    public Template PoolObject { get; private set; } = null!;

    public int PoolMaxSize { get; private set; }

    public SceneObject? PoolParent { get; private set; }

    public PoolRelease PoolRelease { get; private set; }

    private ObjectPool<SceneObject> Items => mPool ??= new(PoolMaxSize, OnCreatePoolItem, OnGetPoolItem, OnRelesePoolItem, OnDestroyPoolItem);

    public void PoolInit(Template poolObject, int poolMaxSize, SceneObject? poolParent, PoolRelease poolRelease, Action<SceneObject>? action)
    {
        // Destroys the idle and the lent copies of an earlier setup; clearing mPool then makes
        // Items build a new pool with the new size.
        Dispose();
        mPool = null;
        PoolObject = poolObject;
        PoolMaxSize = poolMaxSize;
        PoolParent = poolParent;
        PoolRelease = poolRelease;
        this.action = action;
    }

    public SceneObject Get() => Items.GetObject();

    public void Release(SceneObject go) => Items.RecycleObject(go);

    /// <summary>
    /// The action runs even if the object isn't lent from here, in which case the release itself
    /// does nothing.
    /// </summary>
    public void Release(SceneObject go, Action<SceneObject> action)
    {
        action(go);
        Release(go);
    }

    /// <summary>
    /// With a maximum of 200, 190 idle and 15 lent, 10 are reset and queued; the other 5 are
    /// destroyed without a reset.
    /// </summary>
    public void ReleaseAll() => Items.RecycleAllObjects();

    public void Dispose() => mPool?.DestroyPool();

    public int GetCurrentSize() => Items.m_currentSize;

    public int GetActiveSize() => Items.m_activeSize;

    private SceneObject OnCreatePoolItem()
    {
        SceneObject item = PoolObject.Instantiate(PoolParent);
        item.Position = Vector2.Zero;
        item.Rotation = 0f;
        return item;
    }

    private static void OnGetPoolItem(SceneObject item) => item.Active = true;

    private static void OnDestroyPoolItem(SceneObject item) => item.Destroy();

    private void OnRelesePoolItem(SceneObject item)
    {
        // Here the action has to do the whole reset: the copy isn't switched off, moved or renamed
        // below.
        if (PoolRelease == PoolRelease.Other)
        {
            action?.Invoke(item);
            return;
        }
        if (PoolRelease is PoolRelease.AllComp or PoolRelease.AllChildAndComp)
        {
            // Loops over a copy of the list, since Remove changes the components meanwhile. The
            // exact type counts, so a subclass of SpriteRenderer goes too.
            foreach (Component component in item.Components.ToArray())
            {
                if (component.GetType() != typeof(SpriteRenderer)) item.Remove(component);
            }
        }
        if (PoolRelease is PoolRelease.AllChild or PoolRelease.AllChildAndComp) item.DestroyChildren();
        if (PoolRelease == PoolRelease.SetParent) item.SetParent(PoolParent, keepWorldPlace: true);
        item.Position = Vector2.Zero;
        item.Rotation = 0f;
        item.LocalScale = Vector2.One;
        item.Active = false;
        // Lending only sets Active, so a reused copy bears this name until its borrower changes
        // it.
        item.Name = POOL_KEYWORD;
    }
}
