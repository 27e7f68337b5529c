namespace Gridhold;

/// <summary>A level in the list of a harder mode.</summary>
public sealed class ChallengeScrollData
{
    public int chapter;
    public int level;

    /// <summary>The name of the chapter.</summary>
    public string title = "";

    public ChallengeState state;
    public List<RewardArgs> listReward = [];

    /// <summary>The strength that the level asks for.</summary>
    public int power;
}

public enum ChallengeState
{
    Rewarded = 0,
    Claim = 1,
    Challenge = 2,
    Locked = 3,
}
