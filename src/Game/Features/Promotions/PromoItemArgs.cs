namespace Gridhold;

/// <summary>What a promotion sells, and for what.</summary>
public sealed class PromoItemArgs
{
    public CostType costType;
    public string productID = "";
    public List<RewardArgs> listReward = [];
}
