/*
 * Draws one tier of a fund from three numbers: its index, the tiers reached, and the tiers claimed
 * on each track. PopupFund calls Init again on the same slots after a change, so each state is set
 * both ways. The rewards get their claimed and locked flags from here and decide themselves what
 * to show.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A tier of a fund: its free reward, its place on the way, and what the pass brings.</summary>
public sealed class FundSlotView : Component
{
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly FundRewardView rewardNormal = null!;
    [Authored] private readonly FundRewardView rewardVIP1 = null!;
    [Authored] private readonly FundRewardView rewardVIP2 = null!;
    [Authored] private readonly Label textCondition = null!;
    [Authored] private readonly SceneObject objBarTop = null!;
    [Authored] private readonly SceneObject objBarBot = null!;
    [Authored] private readonly SceneObject objBarTopFill = null!;
    [Authored] private readonly SceneObject objBarBotFill = null!;
    [Authored] private readonly Image imgFundFrame = null!;
    [Authored] private readonly Image imgFundNode = null!;

    /// <param name="index">Counted from 0.</param>
    public void Init(FundEntranceArgs fundArgs, int index, TierPassDataItem tier)
    {
        (FundData fund, UserFundData user) = (fundArgs.Data, fundArgs.User);
        GameAssetsManager.Instance.AssignSpriteUI(FundUtil.GetFundSlotFrameName(fund.fundType), imgFundFrame);
        GameAssetsManager.Instance.AssignSpriteUI(FundUtil.GetFundSlotNodeName(fund.fundType), imgFundNode);
        textCondition.Text = LocalizationUtility.GetLocalization(fund.conditionLocKey, fund.fundType == FundType.Talent ? TalentUtil.GetRankShowName(tier.node) : tier.node.ToString(CultureInfo.InvariantCulture));
        // The index counts from 0 and progress is a number of tiers, so with progress 3 the tiers
        // 0, 1 and 2 are open and 3 is locked.
        bool isLocked = index >= fundArgs.progress;
        objLock.Active = isLocked;
        // The line between tiers is drawn in halves; the first tier has nothing above it and the
        // last nothing below.
        objBarTop.Active = index > 0;
        objBarBot.Active = index < fund.listTierPassDataItem.Count - 1;
        objBarTopFill.Active = !isLocked;
        // The lower half fills only when the next tier is reached too. With progress 3, tier 1
        // fills both halves and tier 2 just the upper one.
        objBarBotFill.Active = index + 1 < fundArgs.progress;
        bool isPassLocked = isLocked || !FundSystem.Instance.IsFundVIP(fundArgs.fundName);
        // A missing entry comes out as null, which hides that reward view instead of failing.
        rewardNormal.Init(tier.rewardList.ElementAtOrDefault(0), index < user.rewardProgress, isLocked);
        rewardVIP1.Init(tier.rewardListVIP.ElementAtOrDefault(0), index < user.rewardProgressVIP, isPassLocked);
        rewardVIP2.Init(tier.rewardListVIP.ElementAtOrDefault(1), index < user.rewardProgressVIP, isPassLocked);
    }
}
