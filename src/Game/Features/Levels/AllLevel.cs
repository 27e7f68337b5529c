/*
 * Loads the levels by name, then runs Init on each, as their wave dictionaries are empty until
 * then.
 */
namespace Gridhold;

public sealed class AllLevel
{
    public Dictionary<string, LevelAssetData> dictLevelData = [];

    public async Task Init()
    {
        dictLevelData = await DataCollection.Load<LevelDataCollection, string, LevelAssetData>("all_level", all => all.listLevelData, row => row.levelName);
        foreach (LevelAssetData level in dictLevelData.Values) level.Init();
    }
}
