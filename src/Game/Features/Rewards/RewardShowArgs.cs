namespace Gridhold;

/// <summary>A reward that is only shown.</summary>
public sealed class RewardShowArgs
{
    /// <summary>The picture.</summary>
    public string name = "";

    public int num;

    /// <summary>What all pieces are worth together, where that isn't one for each.</summary>
    public int worth;

    public Rarity rarity;
    public bool isShard;

    /// <summary>A stroke of luck: it comes with sparks.</summary>
    public bool isGreat;
}

/// <summary>How the player sees what was granted.</summary>
public enum RewardViewType
{
    None = 0,

    /// <summary>A page with all of it.</summary>
    Overlay = 1,

    /// <summary>Icons that fly to their counters.</summary>
    Flyer = 2,
}

/// <summary>What the reward page shows: one of the two lists.</summary>
public sealed class UIRewardArgs : UIBaseArgs
{
    public List<RewardArgs>? listRewardArgs;
    public List<RewardShowArgs>? listRewardShowArgs;
}
