/*
 * Draws one row of the pass list from an ActivityFundScrollData, which holds flags that are
 * already worked out. SetData may be called again with another tier, as the list binds its cells
 * by index, so it sets all of the row's parts each time. A click on claim hands the tier back
 * through its own callback.
 */
namespace Gridhold;

/// <summary>A tier of the party pass: one reward for everybody, two for who has the pass.</summary>
public sealed class ActivityFundScrollView : Component
{
    [Authored] private readonly Label textCondition = null!;
    [Authored] private readonly SceneObject objBarTopFill = null!;
    [Authored] private readonly SceneObject objBarBotFill = null!;
    [Authored] private readonly SceneObject objClaim = null!;
    [Authored] private readonly ActivityFundReward rewardNormal = null!;
    [Authored] private readonly ActivityFundReward rewardVIP1 = null!;
    [Authored] private readonly ActivityFundReward rewardVIP2 = null!;

    private ActivityFundScrollData data = new();

    public void SetData(ActivityFundScrollData data)
    {
        // Has to come first: Show reads the gear and key names from the field.
        this.data = data;
        ActivityFundDataItem tier = data.activityFundDataItem;
        textCondition.SetNumber(tier.node);
        objBarTopFill.Active = data.isReached;
        objBarBotFill.Active = data.isNextReached;
        objClaim.Active = data.IsClaimable;
        // A tier needs at least one normal reward and two for the pass, or the indexing throws.
        Show(rewardNormal, tier.reward[0], data.isNormalRewardClaimed, data.isNormalRewardLocked);
        Show(rewardVIP1, tier.rewardVIP[0], data.isVIPRewardClaimed, data.isVIPRewardLocked);
        // Both rewards of the pass share one claimed flag and one lock.
        Show(rewardVIP2, tier.rewardVIP[1], data.isVIPRewardClaimed, data.isVIPRewardLocked);
    }

    private void Show(ActivityFundReward view, ActivityFundDataReward reward, bool isClaimed, bool isLocked) =>
        view.Init(ActivitySystem.GetFundItem(reward, data.activityGearName, data.activityKeyName), reward.count, isClaimed, isLocked);

    private void OnClickClaim() => data.callback?.Invoke(data);
}
