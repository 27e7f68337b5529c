namespace Gridhold;

/// <summary>The data asset "all_level".</summary>
public sealed class LevelDataCollection
{
    public List<LevelAssetData> listLevelData = [];
}
