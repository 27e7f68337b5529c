namespace Gridhold;

/// <summary>What the end page shows.</summary>
public sealed class UIEndArgs : UIBaseArgs
{
    public bool isWin;
    public List<RewardArgs> listRewardArgs = [];

    /// <summary>The rewards can be doubled for an ad.</summary>
    public bool canTakeAD;
}
