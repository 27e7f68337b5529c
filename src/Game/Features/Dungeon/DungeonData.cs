/*
 * Describes the dungeons and loads them from the data asset into a dictionary keyed by
 * dungeonName, from which DungeonSystem.Init copies its list.
 */
namespace Gridhold;

/// <summary>A dungeon that is fought level by level.</summary>
public sealed class DungeonData
{
    public string dungeonName = "";
    public DungeonType dungeonType;

    [TextRef]
    public string displayName = "";

    [Ref(typeof(ItemData))]
    public string costItemName = "";

    [Ref(typeof(LevelAssetData))]
    public string levelName = "";

    public bool isLocked;
}

public enum DungeonType
{
    BOSSFIGHT = 0,
}

/// <summary>The data asset "all_dungeon".</summary>
public sealed class DungeonDataCollection
{
    public List<DungeonData> listDungeonData = [];
}

public sealed class AllDungeon
{
    public Dictionary<string, DungeonData> dictDungeonData = [];

    /// <summary>
    /// Must have finished before DungeonSystem.Init, which takes the values as they are then. The
    /// whole dictionary is replaced, not added to.
    /// </summary>
    public async Task Init() =>
        dictDungeonData = await DataCollection.Load<DungeonDataCollection, string, DungeonData>("all_dungeon", all => all.listDungeonData, row => row.dungeonName);
}
