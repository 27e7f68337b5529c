namespace Gridhold;

/// <summary>A visual effect. Its name is also the address of its template.</summary>
public sealed class VFXAsset
{
    [TemplateRef]
    public string name = "";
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
