/*
 * Shows the pass of one event: the points, the price and the tiers. OnOpen has to come first, as
 * it sets the kind by which the record and the table are looked up. RefreshUI then turns each tier
 * into view data for the scroll control, and runs again as the callback after buying or claiming.
 * The time is refreshed apart from that, by whoever shows the page.
 */
namespace Gridhold;

/// <summary>The party pass with its tiers.</summary>
public sealed class PopupActivityFund : Component
{
    [Authored] private readonly TimeViewBase timeViewBase = null!;
    [Authored] private readonly Label textIAP = null!;
    [Authored] private readonly Label textPoint = null!;
    [Authored] private readonly ActivityFundScrollControl scrollControl = null!;
    [Authored] private readonly SceneObject objBtnIap = null!;

    private ActivityType activityType;
    private ActivityViewType activityViewType;

    /// <summary>
    /// Looked up anew each time, since renewing an event puts another record in its place.
    /// </summary>
    private UserActivityData? Record => ActivitySystem.Instance.GetRecord(activityType);

    public void OnOpen(ActivityType type, ActivityViewType view)
    {
        (activityType, activityViewType) = (type, view);
        RefreshUI();
    }

    public void RefreshTime()
    {
        if (Record is { } record) timeViewBase.Refresh(ActivitySystem.GetSecondsLeft(record), null);
    }

    private void RefreshUI()
    {
        // The callback may come when this component is gone or the record was removed; then the
        // view stays as it was.
        if (!Alive(this) || Record is not { fundData: { } user } record || ActivitySystem.GetFund(activityType) is not { } fund) return;
        bool hasPass = ActivitySystem.HasPass(activityType);
        objBtnIap.Active = !hasPass;
        textIAP.Text = IAPControl.Instance.GetLocalPriceString(fund.productID);
        textPoint.SetNumber(user.point);
        List<ActivityFundDataItem> tiers = fund.listActivityFundDataItem;
        // Progress is a high-water mark: with rewardProgress 3, each tier of index 3 or less is
        // claimed. With nodes at 10 and 20 and 15 points, the first tier is reached but its
        // isNextReached is false. The last tier has no next one, so there it is false too.
        scrollControl.Init([.. tiers.Select((tier, i) => new ActivityFundScrollData
        {
            activityFundDataItem = tier,
            activityGearName = record.mythicGearName ?? ConstantItem.GEM,
            activityKeyName = ActivitySystem.GetKeyName(activityViewType),
            isReached = user.point >= tier.node,
            isNextReached = i + 1 < tiers.Count && user.point >= tiers[i + 1].node,
            isNormalRewardClaimed = user.rewardProgress >= tier.index,
            isVIPRewardClaimed = user.rewardProgressVIP >= tier.index,
            isNormalRewardLocked = user.point < tier.node,
            isVIPRewardLocked = user.point < tier.node || !hasPass,
            callback = OnClickClaim,
        })]);
    }

    private void OnClickIAP() => ActivitySystem.Instance.BuyFundIAP(activityType, activityViewType, RefreshUI);

    private void OnClickClaim(ActivityFundScrollData data) => ActivitySystem.Instance.ClaimFundReward(activityType, data, RefreshUI);
}
