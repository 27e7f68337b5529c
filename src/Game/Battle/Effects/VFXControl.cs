namespace Gridhold;

/// <summary>Makes visual effects by name. An empty name makes none.</summary>
public sealed partial class VFXControl : Singleton<VFXControl>
{
    private readonly List<SceneObject> orphans = [];
    private Action<SceneObject> cleanUp = null!;
    private VFXPoolManager? vfxPoolManager;
    private VFXParticleManager vfxParticleManager = null!;

    /// <summary>Developer switch: nothing new is shown in the world.</summary>
    public bool ForceNoVFX;

    public void Init()
    {
        uiViewVFX = UIVFX.Exists ? UIVFX.Instance : null;
        cleanUp = CleanUpVFX;
        vfxPoolManager = AddComponent<VFXPoolManager>();
        vfxParticleManager = AddComponent<VFXParticleManager>();
    }

    public SceneObject? OnCreateVFX(Vector2 startPos, string? vfxName, float angle = 0f) => OnCreateVFX(startPos, startPos, 1f, vfxName, angle);

    public SceneObject? OnCreateVFX(Vector2 startPos, float scaleMultiplier, string? vfxName, float angle = 0f) =>
        OnCreateVFX(startPos, startPos, scaleMultiplier, vfxName, angle);

    /// <summary>An effect at the target that may lead there from the start.</summary>
    public SceneObject? OnCreateVFX(Vector2 startPos, Vector2 targetPos, float scaleMultiplier, string? vfxName, float angle = 0f) =>
        BuildVFX(startPos, targetPos, null, scaleMultiplier, vfxName, angle);

    /// <summary>An effect on an actor, which may go along with it.</summary>
    public SceneObject? OnCreateVFX(Vector2 startPos, IBattleActor target, string? vfxName, float angle = 0f) =>
        OnCreateVFX(startPos, target, 1f, vfxName, angle);

    private SceneObject? OnCreateVFX(Vector2 startPos, IBattleActor target, float scaleMultiplier, string? vfxName, float angle) =>
        string.IsNullOrEmpty(vfxName) ? null : BuildVFX(startPos, target.aimCenter, target, scaleMultiplier, vfxName, angle);

    /// <summary>
    /// Ends a looping effect. One with a life of its own ends by itself, and by now its object may be lent to somebody else.
    /// </summary>
    public void StopLoopVFX(SceneObject vfx)
    {
        if (GameData.allVFX.vfxDict.TryGetValue(vfx.Name, out VFXAsset? asset) && asset.life >= 0f) return;
        if (vfx.GetComponent<IVFX_Stopable>() is { } stopable) stopable.StopEffect();
        else CleanUpVFX(vfx);
    }

    /// <summary>Ends an effect now.</summary>
    public void CleanUpVFX(SceneObject? vfx)
    {
        if (!Alive(vfx))
        {
            Log.Error("VFX Object is already deleted");
            return;
        }
        for (int i = 0; i < vfx.Components.Count; i++)
        {
            if (vfx.Components[i] is IVFX_Behavior behavior) behavior.OnCleanUp();
        }
        if (vfx.Name == Pool.POOL_KEYWORD)
        {
            Log.Warning("VFX Object is already Recycled in pool");
            return;
        }
        if (!GameData.allVFX.vfxDict.TryGetValue(vfx.Name, out VFXAsset? asset)) return;
        if (asset.lifeMode == VFXLifeCycleMode.Pooled) vfxPoolManager!.ReleaseVFXInPool(vfx);
        else if (asset.lifeMode == VFXLifeCycleMode.Manual) vfx.Destroy();
    }

    /// <summary>
    /// Ends an effect whose actor is gone, in the next frame: whoever holds it on the actor's behalf lets go of it in this
    /// one, and must not meet it in new hands.
    /// </summary>
    internal void CleanUpOrphan(SceneObject vfx)
    {
        if (!orphans.Contains(vfx)) orphans.Add(vfx);
    }

    protected override void OnUpdate()
    {
        foreach (SceneObject orphan in orphans)
        {
            if (Alive(orphan) && orphan.Name != Pool.POOL_KEYWORD) CleanUpVFX(orphan);
        }
        orphans.Clear();
    }

    private SceneObject? BuildVFX(Vector2 start, Vector2 place, IBattleActor? target, float scale, string? vfxName, float angle)
    {
        if (ForceNoVFX || vfxPoolManager is null || string.IsNullOrEmpty(vfxName)) return null;
        if (!GameData.allVFX.vfxDict.TryGetValue(vfxName, out VFXAsset? asset))
        {
            Log.Error($"{vfxName} is not included in All VFX !!!");
            return null;
        }
        SceneObject vfx;
        if (asset.lifeMode == VFXLifeCycleMode.ManagedParticle) vfx = vfxParticleManager.PlayParticle(vfxName, place, scale, angle);
        else
        {
            vfx = asset.IsPooled
                ? vfxPoolManager.GetVFXFromPool(vfxName)
                : GameAssetsManager.Instance.GetVFXPrefab(vfxName)!.Instantiate(Object);
            ModifyVFXObjectTransform(vfx, vfxName, place, scale, angle);
        }
        for (int i = 0; i < vfx.Components.Count; i++)
        {
            if (vfx.Components[i] is not IVFX_Behavior behavior) continue;
            if (target is null) behavior.OnCreateVFX(start, place, asset.life);
            else behavior.OnCreateVFX(start, target, asset.life);
        }
        // It may have found nothing to do on this actor.
        if (!Alive(vfx) || vfx.Name == Pool.POOL_KEYWORD) return null;
        if (asset.lifeMode == VFXLifeCycleMode.ManagedParticle || !(asset.life >= 0f)) return vfx;
        vfx.GetOrAddComponent<VFX_LifeControl>().StartLifeCounting(asset.life, cleanUp);
        return vfx;
    }

    private static void ModifyVFXObjectTransform(SceneObject vfx, string vfxName, Vector2 pos, float scale, float angle)
    {
        vfx.Name = vfxName;
        vfx.Position = pos;
        vfx.Rotation = angle;
        if (vfx.GetComponent<IVFX_ScaleModifier>() is { } modifier) modifier.ScaleVFX(scale);
        else vfx.LocalScale *= scale;
    }
}
