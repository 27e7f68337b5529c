namespace Gridhold;

/// <summary>The board as it stands, kept as text in the event's record.</summary>
public sealed class UIRavePartyArgs : UIBaseArgs
{
    public string mapName = "";
    public int level;

    /// <summary>The last level whose prize was claimed.</summary>
    public int takeLevel;

    public Dictionary<int, RavePartySlotArgs> dictRavePartySlot = [];
}

public sealed class RavePartySlotArgs
{
    /// <summary>Still closed.</summary>
    public bool isLock;

    /// <summary>The reward's place in the board's table.</summary>
    public int rewardIndex;

    public bool isExit;
}

/// <summary>What was left behind on a board.</summary>
public sealed class RavePartyLevelRewardArgs : UIBaseArgs
{
    public List<RewardArgs> listReward = [];
}

/// <summary>All that the board of a level holds.</summary>
public sealed class RavePartyScrollData
{
    public int level;
    public List<ItemViewSlotArgs> listItem = [];
}
