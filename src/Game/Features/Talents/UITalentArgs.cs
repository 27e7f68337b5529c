namespace Gridhold;

/// <summary>All that the page of the talents shows.</summary>
public sealed class UITalentArgs : UIBaseArgs
{
    public string currentRankName = "";
    public List<UITalentItemArgs> listTalentItem = [];
    public UITakeRewardArgs rewardArgs = new();

    /// <summary>The milestone taken last.</summary>
    public TalentRewardViewArgs? rewardViewArgs;
}

/// <summary>One of the three talents.</summary>
public sealed class UITalentItemArgs : UIBaseArgs
{
    public int slotIndex;
    public int level;

    /// <summary>No more until the next rank.</summary>
    public bool isMaxLevel;

    /// <summary>What it has gained in this rank.</summary>
    public float attrValue;

    /// <summary>What one more level adds.</summary>
    public float stepValue;

    public int cost;
}

/// <summary>The way to the next rank.</summary>
public sealed class UITakeRewardArgs : UIBaseArgs
{
    /// <summary>The levels of all three together.</summary>
    public int allLevel;

    public List<TalentRewardItemArgs> listMilestoneReward = [];
}
