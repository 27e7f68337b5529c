/*
 * Borrows effect objects from PoolManager, with the effect's name as the pool key. Each name lent
 * is remembered in battleVFXPools, so that OnAction can dispose those pools when a level, dungeon,
 * arena or tower ends.
 */
namespace Gridhold;

/// <summary>Lends the objects of pooled effects. They are gone when the battle is.</summary>
public sealed class VFXPoolManager : Component
{
    private const int MaxIdle = 100;

    private readonly HashSet<string> battleVFXPools = [];

    public SceneObject GetVFXFromPool(string vfxName)
    {
        // A set, so a pool that lends many times is still disposed only once.
        battleVFXPools.Add(vfxName);
        return PoolManager.Instance.GetObject(
            vfxName, GameAssetsManager.Instance.GetVFXPrefab(vfxName)!, Object, isUIDiroz: false, MaxIdle, PoolRelease.Nomel);
    }

    /// <summary>
    /// The pool is found by the object's name, so vfx must still carry the name of its effect.
    /// </summary>
    public void ReleaseVFXInPool(SceneObject vfx) => PoolManager.Instance.Release(vfx.Name, vfx);

    protected override void OnCreate() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    protected override void OnDestroy() => battleVFXPools.Clear();

    /// <summary>Whether the run that the effects belonged to is over.</summary>
    internal static bool IsEndOfRun(ActionArgs args) =>
        args.action is ActionType.LevelEnd or ActionType.DungeonEnd or ActionType.ArenaEnd or ActionType.TowerEnd;

    private void OnAction(ActionArgs args)
    {
        if (!IsEndOfRun(args)) return;
        foreach (string pool in battleVFXPools) PoolManager.Instance.Dispose(pool);
        battleVFXPools.Clear();
    }
}
