/*
 * Binds the talent page to its events and holds the parts that the bar and the ships share.
 * OnCreate subscribes; RefreshUI then sets up the whole page, and the upgrade, fill and reward
 * events carry it on from there. RefreshTakeReward redraws what depends on the rank, both at that
 * setup and at the end of a slide.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The talents: the ship on top, the way to the next rank below it, and the three talents at hand.</summary>
public sealed partial class UITalent : UIBase
{
    [Authored] private readonly List<TalentViewSlot> listTalentSlot = [];
    [Authored] private readonly Label textRank = null!;
    [Authored] private readonly Image imgRank = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly TalentViewPreview talentPreview = null!;
    [Authored] private readonly TalentRewardView talentRewardView = null!;

    protected override void OnCreate()
    {
        // OnDisable doesn't end these subscriptions, which is why RefreshFill, PlayTakeReward and
        // OnItemChanged ask first whether the page is active.
        EventManager.StartListening<UITalentArgs>(EventNameTalent.EVENT_TALENT_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UITalentItemArgs>(EventNameTalent.EVENT_TALENT_UPGRADE, RefreshUpgrade);
        EventManager.StartListening<UITalentArgs>(EventNameTalent.EVENT_TALENT_TAKE_REWARD, PlayTakeReward);
        EventManager.StartListening<UITalentPreviewArgs>(EventNameTalent.EVENT_TALENT_PREVIEW_REFRESH, RefreshPreview);
        EventManager.StartListening<UITalentArgs>(EventNameTalent.EVENT_TALENT_FILL_REFRESH, RefreshFill);
        EventManager.StartListening<ItemChangeArgs>(EventNameItem.EVENT_ON_ITEM_CHANGED, OnItemChanged);
    }

    protected override void OnDisable() => StopShow();

    private void RefreshUI(UITalentArgs args)
    {
        // Comes first, or a routine still running would go on moving the bar and the milestones
        // that are set below.
        StopShow();
        objMask.Active = talentPreview.Object.Active = talentRewardView.Object.Active = false;
        InitMilestones(args.rewardArgs.listMilestoneReward);
        textLevel.Text = Number(args.rewardArgs.allLevel);
        RefreshTakeReward(args);
        InitBasePreview();
    }

    private void RefreshTakeReward(UITalentArgs args)
    {
        // Slot i takes item i, while RefreshUpgrade finds its slot by slotIndex, so both lists
        // must be in the order of slotIndex.
        for (int i = 0; i < listTalentSlot.Count; i++) listTalentSlot[i].RefreshLevel(args.listTalentItem[i]);
        textRank.Text = args.currentRankName;
        GameAssetsManager.Instance.AssignIcon(TalentUtil.GetRankIcon(TalentUtil.GetRankName(GameData.userData.userTalent.advancedLevel)), imgRank);
        SetFill(GetFill(args.rewardArgs.allLevel));
    }

    private void RefreshPreview(UITalentPreviewArgs args)
    {
        // Switched on first, because Refresh starts a routine on it.
        talentPreview.Object.Active = true;
        talentPreview.Refresh(args);
    }

    /// <summary>Coins may come while the page is open.</summary>
    private void OnItemChanged(ItemChangeArgs args)
    {
        // Prices are in coins, so a change of other items can't alter what a slot shows.
        if (!Object.ActiveInHierarchy || !args.listItem.Contains(ConstantItem.COIN)) return;
        foreach (TalentViewSlot slot in listTalentSlot) slot.RefreshCost();
    }

    private void OnClickPreview() => TalentSystem.Instance.OpenPreview();

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
