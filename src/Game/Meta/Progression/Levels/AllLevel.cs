/*
 * Holds level data by level name, where LevelControl.PlayLevel looks levels up.
 */
namespace Gridhold;

public sealed class AllLevel
{
    public Dictionary<string, LevelAssetData> dictLevelData = [];
}
