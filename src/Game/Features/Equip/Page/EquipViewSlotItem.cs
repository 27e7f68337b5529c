/*
 * Draws one item or empty place, and sends a tap on it to EquipSystem. The owner of the view picks
 * one of four Init methods, which sets the marks, the icon and the rarity background and remembers
 * what OnClick has to pass on. An empty ship slot has no item to pass on, so its tap shows a tip
 * instead.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>An item of the equipment: on the ship, in the hold, or on the anvil.</summary>
public sealed class EquipViewSlotItem : Component
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly SceneObject imgS = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly SceneObject objLevel = null!;
    [Authored] private readonly SceneObject objEquiped = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objCount = null!;
    [Authored] private readonly SceneObject objEmpty = null!;

    private UIEquipItemArgs? uiEquipItemArgs;
    /// <summary>
    /// -1 means outside the merge slots; OnClickItem tells a candidate from an item on the anvil by
    /// it.
    /// </summary>
    private int mergeSlotIndex = -1;

    /// <summary>A tap tells what belongs there.</summary>
    private EquipSlotType? emptySlot;

    /// <summary>A slot of the ship with nothing in it.</summary>
    public void InitEmpty(EquipSlotType slot)
    {
        uiEquipItemArgs = null;
        emptySlot = slot;
        Mark(level: false, count: false, lockMark: false, equiped: false, empty: true);
        RefreshIcon("common_" + slot.ToString().ToLowerInvariant(), false);
        Refresh((int)Rarity.Common);
    }

    /// <summary>
    /// The item needs both its record and its row; an empty slot goes to InitEmpty instead.
    /// </summary>
    public void Init(UIEquipItemArgs item, bool showLevel, bool showCount)
    {
        uiEquipItemArgs = item;
        emptySlot = null;
        mergeSlotIndex = -1;
        Mark(showLevel, showCount, lockMark: false, equiped: false, empty: false);
        textLevel.Text = LocalizationUtility.GetDynamicLevelText(item.level);
        Show(item);
    }

    /// <summary>Something that could be merged.</summary>
    public void InitByMerge(UIEquipItemArgs item)
    {
        uiEquipItemArgs = item;
        mergeSlotIndex = -1;
        // A built-in item is a single one, so it carries the built-in mark in place of a count.
        Mark(level: false, count: !item.isEquiped, item.isLock, item.isEquiped, empty: false);
        Show(item);
    }

    /// <summary>A place on the anvil. An empty one shows what belongs there.</summary>
    public void InitByMergeSlot(UIEquipMergeSlotArgs slot, UIMergeData data, int index)
    {
        uiEquipItemArgs = slot.uiEquipItemArgs;
        mergeSlotIndex = index;
        Mark(level: false, count: false, lockMark: false, slot.uiEquipItemArgs?.isEquiped == true, slot.isEmpty);
        if (slot.uiEquipItemArgs is { } item) Show(item);
        else
        {
            // Picture and rarity come from the main item, as the material has to equal it. With no
            // item set, a tap does nothing.
            RefreshIcon(data.itemName, false);
            Refresh(data.rarity);
        }
    }

    private void Show(UIEquipItemArgs item)
    {
        // Reserved copies are left out: 3 with one on the anvil show as x2.
        textCount.Text = "x" + item.Left.ToString(CultureInfo.InvariantCulture);
        RefreshIcon(item.userEquipArgs!.equipName, item.equipArgs!.isSRarity);
        Refresh(item.userEquipArgs.rarity);
    }

    private void RefreshIcon(string equipName, bool isS)
    {
        // Names with common_ in them get the prefix ui_equip_ and no S mark; another name, say
        // blade, becomes equip_blade.
        bool isCommon = equipName.Contains("common_", StringComparison.Ordinal);
        imgS.Active = isS && !isCommon;
        GameAssetsManager.Instance.AssignSpriteUI((isCommon ? "ui_equip_" : "equip_") + equipName, imgIcon);
    }

    /// <summary>
    /// The sprite name ends in the lower-case name of the rarity, so Mythic loads
    /// ui_equip_slot_mythic.
    /// </summary>
    private void Refresh(int rarity) => GameAssetsManager.Instance.AssignSpriteUI("ui_equip_slot_" + ((Rarity)rarity).ToString().ToLowerInvariant(), imgBg);

    private void Mark(bool level, bool count, bool lockMark, bool equiped, bool empty)
    {
        objLevel.Active = level;
        objCount.Active = count;
        objLock.Active = lockMark;
        objEquiped.Active = equiped;
        objEmpty.Active = empty;
    }

    private void OnClick()
    {
        if (emptySlot is { } slot) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("equip/slot_" + slot.ToString().ToLowerInvariant()));
        else if (uiEquipItemArgs is not null) EquipSystem.Instance.OnClickItem(uiEquipItemArgs, mergeSlotIndex);
    }
}
