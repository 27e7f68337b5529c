namespace Gridhold;

/// <summary>A tier of the party pass as it stands.</summary>
public sealed class ActivityFundScrollData
{
    public ActivityFundDataItem activityFundDataItem = new();

    /// <summary>The shards that rewards of gears are paid in.</summary>
    public string activityGearName = "";

    public string activityKeyName = "";
    public bool isReached;
    public bool isNextReached;
    public bool isNormalRewardClaimed;
    public bool isVIPRewardClaimed;
    public bool isNormalRewardLocked;
    public bool isVIPRewardLocked;
    public Action<ActivityFundScrollData>? callback;

    public bool IsClaimable => isReached && (!isNormalRewardClaimed || (!isVIPRewardClaimed && !isVIPRewardLocked));
}
