namespace Gridhold;

public sealed class UISupplyArgs : UIBaseArgs
{
    public int multiplier = 1;

    /// <summary>The energy that a spin costs.</summary>
    public int coinNum;

    /// <summary>The kind that each reel stops on.</summary>
    public List<int> listSelectIndex = [];

    /// <summary>What flies into the page's slots. The page uses it up.</summary>
    public List<RewardShowArgs> listRewardShowArgs = [];

    public List<RewardArgs> listRewardArgs = [];
}
