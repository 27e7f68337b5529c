namespace Gridhold;

/// <summary>What the funds pay, and the pass. Each is counted before it is granted, in one go.</summary>
public sealed partial class FundSystem
{
    public bool IsFundVIP(string fundName) => ItemSystem.Instance.GetItemNum(GetPass(fundName)) > 0;

    /// <summary>Whether a tier waits to be claimed.</summary>
    public bool IsDue(FundEntranceArgs fund) =>
        fund.User.rewardProgress < fund.progress || (fund.User.rewardProgressVIP < fund.progress && IsFundVIP(fund.fundName));

    /// <summary>Pays all tiers that are due, on both tracks.</summary>
    public void OnClaimFund()
    {
        FundEntranceArgs fund = Find(currentFundName);
        if (!IsDue(fund)) return;
        (UserFundData user, List<TierPassDataItem> tiers) = (fund.User, fund.Data.listTierPassDataItem);
        IEnumerable<string> due = tiers.Take(fund.progress).Skip(user.rewardProgress).SelectMany(static tier => tier.rewardList);
        if (IsFundVIP(fund.fundName)) due = due.Concat(tiers.Take(fund.progress).Skip(user.rewardProgressVIP).SelectMany(static tier => tier.rewardListVIP));
        List<RewardArgs> rewards = Sum(due);

        user.rewardProgress = fund.progress;
        if (IsFundVIP(fund.fundName)) user.rewardProgressVIP = fund.progress;
        if (user.rewardProgress >= tiers.Count && !user.isComplete)
        {
            user.isComplete = true;
            if (fund.Data.fundType == FundType.Talent) user.endTime = (int)(TimeManager.Instance.GetCurrentTimeSpan() + Day);
        }
        EventManager.TriggerEvent(EventNameFund.EVENT_FUND_CLOSE_POPUP);
        RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, () => OnPopupFund(fund.fundName));
        ActionArgs.Raise(ActionType.FundClaimed);
    }

    /// <summary>Shows what the pass brings, and its price.</summary>
    public void OnPurchaseFund(string fundName)
    {
        if (IsFundVIP(fundName)) return;
        FundData row = GameData.allFund.dictFundData[fundName];
        PopupManager.Instance.OnPopup(new PopupIAPConfirmArgs
        {
            target = "popup_iap_confirm",
            textIapTitle = LocalizationUtility.GetLocalization(row.fundDisplayName),
            iapData = row.iapData,
            listReward = GetPassReward(fundName),
            onComfirm = () => OnPassPaid(fundName),
        });
    }

    /// <summary>What the pass brings in all. The free track is the player's anyway and isn't sold.</summary>
    public static List<RewardArgs> GetPassReward(string fundName) =>
        Sum(GameData.allFund.dictFundData[fundName].listTierPassDataItem.SelectMany(static tier => tier.rewardListVIP));

    public void OnPassPaid(string fundName)
    {
        VipSystem.Instance.OnRecharge();
        if (userFund.dictFund.ContainsKey(fundName) && !IsFundVIP(fundName)) ItemSystem.Instance.GainItem(GetPass(fundName), 1);
        else
        {
            // The payment took so long that the fund is over, or was made twice: what the pass would bring comes at once.
            EventManager.TriggerEvent(EventNameFund.EVENT_FUND_CLOSE_POPUP);
            RewardSystem.Instance.OnReward(GetPassReward(fundName), Game.Instance.CurrentState == GameStates.Home ? RewardViewType.Overlay : RewardViewType.None, null);
        }
        ActionArgs.Raise(ActionType.FundClaimed);
        EventManager.TriggerEvent(EventNameFund.EVENT_FUND_REFRESH_POPUP);
    }

    /// <summary>One entry for each item, in the order in which they first come.</summary>
    private static List<RewardArgs> Sum(IEnumerable<string> rewards) =>
        [.. rewards.Select(RewardArgs.Parse).GroupBy(static reward => reward.reward).Select(static same => new RewardArgs { reward = same.Key, num = same.Sum(static reward => reward.num) })];
}
