namespace Gridhold;

/// <summary>The whole path: all rank titles, and every milestone up to the last of them.</summary>
public sealed class UITalentPreviewArgs : UIBaseArgs
{
    public List<UITalentPreviewTierArgs> listTier = [];
    public List<TalentScrollData> listTalentItem = [];
}

public sealed class UITalentPreviewTierArgs
{
    public int tierName;
    public bool isReach;
    public bool isCurrent;
}

/// <summary>A milestone on the path.</summary>
public sealed class TalentScrollData
{
    public int level;

    /// <summary>How far the player has come from the milestone before.</summary>
    public float fillValue;

    public TalentRewardItemArgs rewardItemArgs = null!;
}
