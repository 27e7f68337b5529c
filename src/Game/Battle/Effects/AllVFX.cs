namespace Gridhold;

/// <summary>A visual effect. Its name is also the address of its template.</summary>
public sealed class VFXAsset
{
    [TemplateRef]
    public string name = "";

    /// <summary>The template of an effect of the interface.</summary>
    public string vfxName = "";

    /// <summary>Seconds; below 0 it goes on until it is stopped.</summary>
    public float life;

    public VFXLifeCycleMode lifeMode = VFXLifeCycleMode.Pooled;
    public VfxType type;

    public bool IsPooled => lifeMode == VFXLifeCycleMode.Pooled;
}

public enum VFXLifeCycleMode
{
    Manual = 0,
    Pooled = 1,
    ManagedParticle = 2,
}

public enum VfxType
{
    world = 0,
    ui = 1,
}

/// <summary>The data asset "all_vfx".</summary>
public sealed class VFXAssetAll
{
    public List<VFXAsset> vfxAssets = [];
}

public sealed class AllVFX
{
    public Dictionary<string, VFXAsset> vfxDict = [];

    public async Task Init() =>
        vfxDict = await DataCollection.Load<VFXAssetAll, string, VFXAsset>("all_vfx", all => all.vfxAssets, asset => asset.name);
}
