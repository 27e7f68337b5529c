/*
 * Shows the buttons that fit the state of the gear and passes touches on to the gear system.
 * RefreshButton works them out from args and isStarTab, on a tab change as well as in the popup's
 * full refresh. Upgrades, stars and paging are left to the gear system, which can answer through a
 * callback or the events that the popup listens to. The mode switch works differently: it writes
 * TempData itself and redraws what depends on it.
 */
namespace Gridhold;

/// <summary>What the player can do with the gear.</summary>
public sealed partial class PopupGearViewInfo
{
    [Authored] private readonly SceneObject objStats = null!;
    [Authored] private readonly SceneObject objAscend = null!;
    [Authored] private readonly SceneObject objStarTabLock = null!;

    // What the gear asks for next. Each pair of faces stands in one place.
    [Authored] private readonly SceneObject objBtnUpgrade = null!;
    [Authored] private readonly SceneObject objLevelUp = null!;
    [Authored] private readonly SceneObject objLevelCap = null!;
    [Authored] private readonly SceneObject objBtnUpgradeLock = null!;
    [Authored] private readonly SceneObject objUpgradePin = null!;
    [Authored] private readonly ItemCostViewSlot shardCostViewSlot = null!;
    [Authored] private readonly SceneObject objBtnStar = null!;
    [Authored] private readonly SceneObject objStarUp = null!;
    [Authored] private readonly SceneObject objStarNeedsLevel = null!;
    [Authored] private readonly SceneObject objBtnStarLock = null!;
    [Authored] private readonly SceneObject objStarPin = null!;
    [Authored] private readonly ItemCostViewSlot starCostViewSlot = null!;
    [Authored] private readonly Label textStarNeedsLevel = null!;

    [Authored] private readonly SceneObject objHubEquip = null!;
    [Authored] private readonly SceneObject objBtnEquip = null!;
    [Authored] private readonly SceneObject objEquiped = null!;
    [Authored] private readonly SceneObject objBtnJump = null!;

    /// <summary>
    /// Written only by ShowTab. Init reads it too, to leave the star tab for a gear that may not
    /// show it.
    /// </summary>
    private bool isStarTab;

    public void RefreshButton()
    {
        GearItemLevelData level = args.levelData;
        GearItemStarData star = args.starData;
        // At the top star both this button and the star button are gone, whichever tab is open.
        objBtnUpgrade.Active = IsGrowing && !isStarTab && !star.isMaxStar;
        objBtnStar.Active = IsGrowing && isStarTab && !star.isMaxStar;
        objHubEquip.Active = IsGrowing && !isStarTab;
        objEquiped.Active = args.isEquiped;
        objBtnEquip.Active = !args.isEquiped;
        objBtnJump.Active = !args.IsOwned;
        // What follows fills the upgrade and star buttons, which were both switched off above in
        // this case.
        if (!IsGrowing) return;

        int tokens = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR);
        shardCostViewSlot.Init(ConstantItem.SHARD_GEAR_HEAD + GearName, level.count, level.needCount);
        starCostViewSlot.Init(ConstantItem.TOKEN_STAR, tokens, star.needCount);
        objBtnUpgradeLock.Active = level.count < level.needCount;
        objBtnStarLock.Active = tokens < star.needCount;
        // Both pairs turn on this one test. At level 15 of 20 the level can rise and the star
        // waits; at level 20 the level is capped and the star can come.
        bool isAtCap = level.level >= star.needLevel;
        objLevelUp.Active = objStarNeedsLevel.Active = !isAtCap;
        objLevelCap.Active = objStarUp.Active = isAtCap;
        textStarNeedsLevel.Text = LocalizationUtility.GetLocalization("generic/unlock_at") + " " + LocalizationUtility.GetDynamicLevelText(star.needLevel);
        objUpgradePin.Active = GearSystem.Instance.OnCheckGearUpgradePin(GearName);
        objStarPin.Active = GearSystem.Instance.OnCheckGearStarPin(GearName);
    }

    /// <summary>For the developers' tools.</summary>
    public void OnBtnDebugUpgrade() => GearSystem.Instance.OnDebugUpgrade(CelebrateUpgrade);

    /// <summary>
    /// Goes through the footer, which got OnTabMain and OnTabStar in that order in OnOpen, so 0 is
    /// the numbers and 1 the stars.
    /// </summary>
    public void JumpToTab(int index) => footerSub.OnTab(index);

    private void OnTabMain() => ShowTab(false);

    private void OnTabStar() => ShowTab(true);

    private void ShowTab(bool isStarTab)
    {
        // Stored before RefreshButton, which reads it.
        this.isStarTab = isStarTab;
        objStats.Active = !isStarTab;
        objAscend.Active = isStarTab;
        RefreshButton();
    }

    private void OnTabStarLock() => TipManager.Instance.OnTip(
        LocalizationUtility.GetLocalization("generic/unlock_at") + " " + LocalizationUtility.GetDynamicLevelText(LevelOfStarTab));

    /// <summary>
    /// The celebration goes along as a callback, so sound and effect wait until the gear system
    /// calls it.
    /// </summary>
    private void OnBtnUpgrade() => GearSystem.Instance.OnUpgrade(CelebrateUpgrade);

    private void CelebrateUpgrade()
    {
        audioHandler.OnSFXInfoUpgrade();
        vfxHandler.OnVFXUpgrade();
    }

    private void OnBtnStarUp() => GearSystem.Instance.OnStarUp();

    /// <summary>The popup makes room for the team, where the player chooses the slot.</summary>
    private void OnEquiping()
    {
        // Closes directly, without asking the gear system first as OnClose does.
        CloseForGood();
        GearSystem.Instance.OnEquiping();
    }

    private void OnClickLeft() => GearSystem.Instance.OnClickInfoLeft();

    private void OnClickRight() => GearSystem.Instance.OnClickInfoRight();

    private void OnClickSkill(string skillName, bool isLock)
    {
        skillInfo.Object.Active = true;
        skillInfo.Init(skillName, false);
    }

    /// <summary>
    /// The panel opens only when the gear system runs the callback. More than 2 stars is the same
    /// bound as StarOfTypeB in GearVideoInfo, so the two must change together. RefreshPreviewPin
    /// goes along so that the pin is checked again after a box reward.
    /// </summary>
    private void OnClickVedio() => GearSystem.Instance.OnOpenVideo(() =>
    {
        gearVideoInfo.Object.Active = true;
        gearVideoInfo.Init(GearName, args.starData.star > 2, RefreshPreviewPin);
    });

    private void OnClickChangeMode()
    {
        // Any mode but Defence turns to Defence. The value is shared, so the choice still holds
        // for the next gear shown. Only the icon and the attributes read it, so nothing else is
        // redrawn.
        TempData.currentGearMode = TempData.currentGearMode == GearMode.Defence ? GearMode.Attack : GearMode.Defence;
        RefreshIcon();
        RefreshAttr();
    }

    /// <summary>New gears come from the tavern.</summary>
    private void OnBtnJumpToObtain() => FeatureLock.TryOpen(FeatureType.Tavern, () =>
    {
        // Closing waits inside the callback, so the popup stays open as long as FeatureLock does
        // not run it.
        CloseForGood();
        // The tavern's own list of chances may have led here.
        PopupManager.Instance.CloseAll();
        TavernSystem.Instance.Open();
    });
}
