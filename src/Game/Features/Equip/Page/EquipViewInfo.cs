/*
 * Shows one item and passes its buttons on to EquipSystem. Init lays out everything for a newly
 * opened item and remembers whether it is built in and whether its levels may be raised. Refresh,
 * also called alone after a level change, redoes just the level text and the level buttons from
 * what Init remembered. While merging, the action and level buttons are hidden, so the item can
 * only be looked at.
 */
namespace Gridhold;

/// <summary>The details of an item, and the levels of the slot that it is built into.</summary>
public sealed class EquipViewInfo : Component
{
    [Authored] private readonly EquipViewDowngrade equipViewDowngrade = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textEquip = null!;
    [Authored] private readonly EquipViewSlotItem item = null!;
    [Authored] private readonly SceneObject objSkills = null!;
    [Authored] private readonly SceneObject contentStats = null!;
    [Authored] private readonly EquipViewInfoStatsRaritySlot skillTemplate = null!;
    [Authored] private readonly SceneObject objBtnUpgrade = null!;
    [Authored] private readonly SceneObject objBtnQuick = null!;
    [Authored] private readonly SceneObject objAction = null!;
    [Authored] private readonly SceneObject objAdvanced = null!;

    private bool isEquiped;
    private bool showUpgrade;

    public void Init(UIEquipItemArgs args, bool isMerge)
    {
        equipViewDowngrade.Object.Active = false;
        isEquiped = args.isEquiped;
        showUpgrade = isEquiped && !isMerge;
        objAction.Active = !isMerge;
        textName.Text = LocalizationUtility.GetLocalization(args.equipArgs!.displayName);
        textEquip.Text = LocalizationUtility.GetLocalization(isEquiped ? "page/equip/remove" : "page/equip/equip");
        item.Init(args, false, false);
        // The rows of the item shown before would otherwise stay.
        contentStats.DestroyChildren();
        // An empty skillName gives no rows at all, as empty parts are dropped.
        string[] skills = args.equipArgs.skillName.Split(';', StringSplitOptions.RemoveEmptyEntries);
        objSkills.Active = skills.Length > 0;
        foreach (string skill in skills) skillTemplate.Clone(contentStats).Init(skill, args.userEquipArgs!.rarity);
        // Needs showUpgrade, so it comes after the flags are set.
        Refresh(args);
    }

    public void Refresh(UIEquipItemArgs args)
    {
        string slot = LocalizationUtility.GetLocalization("equip/slot_" + args.equipArgs!.slotType.ToString().ToLowerInvariant());
        textLevel.Text = $"{slot}  {LocalizationUtility.GetDynamicLevelText(args.level)}";
        // Level 10 at tier 0 is at the cap, so advancing is offered; at tier 1 the cap is 20 and
        // the upgrade buttons return.
        bool isAtCap = args.level >= EquipSystem.GetLevelCap(args.advancedLevel);
        objBtnUpgrade.Active = objBtnQuick.Active = showUpgrade && !isAtCap;
        objAdvanced.Active = showUpgrade && isAtCap;
    }

    public void RefreshReset(UIEquipResetArgs args)
    {
        equipViewDowngrade.Object.Active = true;
        // The downgrade view gets this view's object, to close it along with itself.
        equipViewDowngrade.Init(args, Object);
    }

    private void OnEquip()
    {
        if (isEquiped) EquipSystem.Instance.OnRemove();
        else EquipSystem.Instance.OnEquip();
        OnClose();
    }

    private void OnUpgrade() => EquipSystem.Instance.OnUpgrade();

    private void OnQuickUpgrade() => EquipSystem.Instance.OnQuickUpgrade();

    private void OnAdvanced() => EquipSystem.Instance.OnAdvanced();

    private void OnClose() => Object.Active = false;
}
