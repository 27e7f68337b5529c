/*
 * A fund is a list of tiers with a free part and a part for holders of the pass, which is itself
 * an item. Points unlock tiers, and the player's record keeps one progress mark for each part. A
 * claim moves these marks first and then pays the collected rewards. A purchase goes through the
 * confirmation popup to GrantPass, which also serves payments that come in late.
 */
namespace Gridhold;

/// <summary>The party pass: tiers that pay for points, and pay more to who has bought the pass.</summary>
public sealed partial class ActivitySystem
{
    public static ActivityFundData? GetFund(ActivityType type) => type == ActivityType.Short ? GameData.allActivity.activityShortFundData : GameData.allActivity.activityLongFundData;

    public static bool HasPass(ActivityType type) => ItemSystem.Instance.GetItemNum(GetPassName(type)) > 0;

    public void BuyFundIAP(ActivityType type, ActivityViewType view, Action callback)
    {
        // GetOpenRecord shows its own tip when the event is over; a missing fund or a pass already
        // held ends quietly.
        if (GetFund(type) is not { } fund || GetOpenRecord((int)type) is not { } record || HasPass(type)) return;
        PopupManager.Instance.OnPopup(new PopupIAPConfirmArgs
        {
            target = "popup_iap_confirm",
            textIapTitle = LocalizationUtility.GetLocalization("event/pass"),
            iapData = GameData.allIap.dictIapData[fund.productID],
            listReward = GetFundTotalReward(fund.listActivityFundDataItem, record.mythicGearName ?? ConstantItem.GEM, GetKeyName(view)),
            onComfirm = () =>
            {
                // The pass is granted before the callback, so that the caller redraws with it in
                // place.
                GrantPass(type);
                callback();
            },
        });
    }

    /// <summary>All that the pass adds.</summary>
    public static List<RewardArgs> GetFundTotalReward(List<ActivityFundDataItem> tiers, string mythicGearName, string keyName)
    {
        List<RewardArgs> total = [];
        foreach (ActivityFundDataReward reward in tiers.SelectMany(static tier => tier.rewardVIP)) GetFundReward(reward, mythicGearName, keyName, total);
        return total;
    }

    public static void GetFundReward(ActivityFundDataReward reward, string mythicGearName, string keyName, List<RewardArgs> list)
    {
        // Resolved before merging, as different rewards may lead to the same item: where gems
        // stand in for the gear, 10 fragments and 5 gems become one entry of 15.
        string item = GetFundItem(reward, mythicGearName, keyName);
        if (list.Find(each => each.reward == item) is { } known) known.num += reward.count;
        else list.Add(new() { reward = item, num = reward.count });
    }

    /// <summary>
    /// The order decides when both flags are set: the fragment wins over the key, and itemName
    /// counts only when neither is set.
    /// </summary>
    public static string GetFundItem(ActivityFundDataReward reward, string mythicGearName, string keyName) =>
        reward.isWeaponFragment ? mythicGearName : reward.isKey ? keyName : reward.itemName;

    /// <summary>Pays all tiers that are reached, whichever was touched.</summary>
    public void ClaimFundReward(ActivityType type, ActivityFundScrollData data, Action callback)
    {
        // The touched tier only opens the way; what is paid depends on the record. If just the
        // pass part is unclaimed and there is no pass, the list below may stay empty, and the
        // callback still runs.
        if (!data.isReached || (data.isNormalRewardClaimed && data.isVIPRewardClaimed) || GetOpenRecord((int)type) is not { } record) return;
        List<RewardArgs> rewards = TakeFundRewards(type, record);
        // The marks have moved by now, so the same tiers cannot be collected twice.
        if (rewards.Count > 0) RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, null, withTokens: false);
        callback();
    }

    /// <summary>Whether a tier can be claimed.</summary>
    public bool HasFundReward(ActivityType type) =>
        GetRecord(type)?.fundData is { } user && GetFund(type) is { } fund && fund.listActivityFundDataItem.Exists(tier =>
            tier.node <= user.point && (tier.index > user.rewardProgress || (tier.index > user.rewardProgressVIP && HasPass(type))));

    /// <summary>Marks the reached tiers as paid and tells what they bring.</summary>
    private static List<RewardArgs> TakeFundRewards(ActivityType type, UserActivityData record)
    {
        List<RewardArgs> rewards = [];
        if (record.fundData is not { } user || GetFund(type) is not { } fund) return rewards;
        string keyName = GetKeyName(GameData.allActivity.dictActivityData.GetValueOrDefault(record.activityName ?? "")?.activityViewType ?? default);
        string gearName = record.mythicGearName ?? ConstantItem.GEM;
        bool hasPass = HasPass(type);
        // Stops at the first tier out of reach, so tiers must be sorted by node: with 120 points
        // and nodes 50, 100 and 150, the first two are visited.
        foreach (ActivityFundDataItem tier in fund.listActivityFundDataItem.TakeWhile(tier => tier.node <= user.point))
        {
            if (tier.index > user.rewardProgress)
            {
                user.rewardProgress = tier.index;
                // Takes the first free reward alone, so each tier needs at least one.
                GetFundReward(tier.reward[0], gearName, keyName, rewards);
            }
            // Without the pass this mark stays behind. With the free mark at 3 and this one at 0,
            // buying the pass lets the next claim pay the pass part of tiers 1 to 3.
            if (!hasPass || tier.index <= user.rewardProgressVIP) continue;
            user.rewardProgressVIP = tier.index;
            // Pays at most two pass rewards per tier.
            foreach (ActivityFundDataReward reward in tier.rewardVIP.Take(2)) GetFundReward(reward, gearName, keyName, rewards);
        }
        return rewards;
    }

    /// <summary>Paid: counted and granted in one go. Paid after the end of an event, it is for the next.</summary>
    private void GrantPass(ActivityType type)
    {
        VipSystem.Instance.OnRecharge();
        // An ended event is renewed before the pass is gained, so that the pass arrives in the new
        // event and not in the old.
        if (GetRecord(type) is { } record && HasEnded(record)) Renew(type, RewardViewType.None);
        ItemSystem.Instance.GainItem(GetPassName(type), 1);
        // Tells listeners that the event changed; ActivityPinHandler then checks its dots again.
        ActionArgs.Raise(ActionType.UpdateActivity);
    }

    /// <summary>How the events' goods are granted when nobody waits for the payment any more.</summary>
    private void SetLateGoods()
    {
        foreach (ActivityType type in Enum.GetValues<ActivityType>())
        {
            // Each callback keeps the type of its own round; a type without a fund is skipped.
            if (GetFund(type) is { } fund) IAPControl.Instance.SetLateGoods(fund.productID, () => GrantPass(type));
        }
        // The shop knows the packs without their keys.
        foreach (ShopData row in ShopSystem.Rows(ShopType.Activity).Where(static row => row.costType == CostType.IAP))
        {
            // The slot is built when the goods are granted, with its keys added by GetPackSlot.
            IAPControl.Instance.SetLateGoods(row.productID, () => ShopSystem.Instance.GrantPaid(GetPackSlot(row, ActivityViewType.RaveParty), null));
        }
    }
}
