/*
 * A fund ties a product to its tiers, each with rewards for everyone and more for holders of the
 * pass.
 */
namespace Gridhold;

public sealed class ActivityFundData
{
    public string activityFundName = "";

    [Ref(typeof(IapData))]
    public string productID = "";

    public float pricePreview;
    public List<ActivityFundDataItem> listActivityFundDataItem = [];
}

public sealed class ActivityFundDataItem
{
    /// <summary>
    /// Compared with the player's progress to tell paid tiers from unpaid ones, so it must rise
    /// along with node.
    /// </summary>
    public int index;

    /// <summary>The points needed.</summary>
    public int node;

    public List<ActivityFundDataReward> reward = [];
    public List<ActivityFundDataReward> rewardVIP = [];
}

public sealed class ActivityFundDataReward
{
    public bool isKey;
    public bool isWeaponFragment;

    [Ref(typeof(ItemData))]
    public string itemName = "";

    public int count;
}
