namespace Gridhold;

/// <summary>
/// Permanent growth for coins. Three talents rise by ten levels in each rank; every ten levels of all three together there
/// is a milestone: coins, a skill, and the next rank.
/// </summary>
public sealed partial class TalentSystem : Singleton<TalentSystem>
{
    /// <summary>A reached milestone has to be taken first.</summary>
    private bool canUpgrade = true;

    /// <summary>Upgrades that the page is still showing.</summary>
    private int upgradeCount;

    public UITalentArgs uiTalentArgs { get; private set; } = new();

    public UITalentPreviewArgs uiTalentPreviewArgs { get; private set; } = new();

    private static UserTalent userTalent => GameData.userData.userTalent;

    private UITakeRewardArgs Rewards => uiTalentArgs.rewardArgs;

    public async Task Init()
    {
        await UIMain.Instance.CreateModeSubPage("talent", "home");
        AddComponent<TalentPinHandler>().Init();
        InitData();
    }

    public void Open()
    {
        upgradeCount = 0;
        ModeHomeControl.OnOpen("talent");
        HeaderControl.OnShowMainHideHub(["coin", "gem"]);
        FooterControl.OnSelect("talent");
        RefreshLevel();
        EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_REFRESH_UI, uiTalentArgs);
        // The player may have left before the bar was full.
        canUpgrade = !IsMilestoneReached();
        if (!canUpgrade) EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_FILL_REFRESH, uiTalentArgs);
    }

    public void RefreshLevel()
    {
        foreach (UITalentItemArgs item in uiTalentArgs.listTalentItem) item.isMaxLevel = item.level >= (userTalent.advancedLevel + 1) * TalentUtil.SLOT_LEVELS;
    }

    public void UpgradeTalent(int slotIndex)
    {
        if (!canUpgrade) return;
        UITalentItemArgs item = uiTalentArgs.listTalentItem[slotIndex];
        if (item.isMaxLevel)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_misc_max_level"));
            return;
        }
        ItemSystem.Instance.UseItem(ConstantItem.COIN, item.cost, () => Raise(item), null, "tip/tip_lack_item");
    }

    /// <summary>The page has shown an upgrade. After the last of a series the bar fills.</summary>
    public void ChangeUpgradeCount()
    {
        if (--upgradeCount <= 0) EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_FILL_REFRESH, uiTalentArgs);
    }

    /// <summary>All that a talent gives, over all ranks.</summary>
    public string ShowTotalAddition(int index) => TalentUtil.GetAdditionText(index, GetTotalAddition(index, userTalent.advancedLevel));

    public bool IsMilestoneReached() => userTalent.listTalentLevel.Sum() >= userTalent.takeRewardLevel + TalentUtil.MILESTONE;

    private static float GetTotalAddition(int index, int advancedLevel) => MetaFormula.GetTalentTotalAddition(userTalent.listTalentLevel[index], advancedLevel, index);

    private void InitData()
    {
        uiTalentArgs = new() { listTalentItem = [.. userTalent.listTalentLevel.Select(static (level, i) => new UITalentItemArgs { slotIndex = i, level = level })] };
        Rewards.allLevel = userTalent.listTalentLevel.Sum();
        EnterRank();
        InitPreview();
    }

    /// <summary>What changes with the rank.</summary>
    private void EnterRank()
    {
        int rank = userTalent.advancedLevel;
        uiTalentArgs.currentRankName = TalentUtil.GetRankShowName(rank);
        Rewards.listMilestoneReward = [.. Enumerable.Range(0, 3).Select(i => RefreshReward((rank * TalentUtil.RANK_LEVELS) + (i * TalentUtil.MILESTONE), rank))];
        foreach (UITalentItemArgs item in uiTalentArgs.listTalentItem)
        {
            item.cost = MetaFormula.GetTalentCost(rank);
            item.stepValue = MetaFormula.GetTalentAddition((rank * TalentUtil.SLOT_LEVELS) + 1, rank, item.slotIndex);
            item.attrValue = MetaFormula.GetTalentAddition(item.level, rank, item.slotIndex);
        }
        RefreshLevel();
    }

    private void Raise(UITalentItemArgs item)
    {
        item.level = ++userTalent.listTalentLevel[item.slotIndex];
        item.attrValue = MetaFormula.GetTalentAddition(item.level, userTalent.advancedLevel, item.slotIndex);
        Rewards.allLevel++;
        RefreshLevel();
        upgradeCount++;
        canUpgrade = !IsMilestoneReached();
        EventManager.TriggerEvent(EventNameTalent.EVENT_TALENT_UPGRADE, item);
        PowerSystem.Instance.CalculateTalentPower();
        AudioControl.Instance.PlaySFX("sfx_ui_upgrade");
        ActionArgs.Raise(ActionType.TalentUpgrade);
    }
}
