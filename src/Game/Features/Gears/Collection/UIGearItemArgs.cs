namespace Gridhold;

/// <summary>A gear as its card shows it. The system keeps one for each gear and changes it in place.</summary>
public sealed class UIGearItemArgs : UIBaseArgs
{
    /// <summary>The gear's row, or that of a branch.</summary>
    public GearArgs gear = null!;

    public bool isEquiped;

    /// <summary>Passes the filter.</summary>
    public bool showItem = true;

    public GearItemLevelData levelData = new();
    public GearItemStarData starData = new();
    public bool isBranch;
    public List<string>? listSkill;

    public bool IsOwned => levelData.level > 0;
}

public sealed class GearItemLevelData
{
    /// <summary>0 for a gear that the player doesn't have.</summary>
    public int level;

    /// <summary>The shards the player holds.</summary>
    public int count;

    /// <summary>The shards that the next level costs, or the gear itself.</summary>
    public int needCount;
}

public sealed class GearItemStarData
{
    public int star;
    public bool isMaxStar;

    /// <summary>The highest level at this star; the next star needs it.</summary>
    public int needLevel;

    /// <summary>The star tokens that the next star costs.</summary>
    public int needCount;
}
