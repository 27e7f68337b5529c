/*
 * Holds the rules for changing the gear team, in two ways. OnClickEdit fills uiGearEditArgs and
 * opens the popup; clicks there reach ChangeEditBySlotIndex or ChangeEditByEquipIndex, and both
 * report through OnEdited, whose events redraw the popup. Nothing reaches userGear until
 * OnClickEditSave writes the full team. The other way skips the popup: OnEquiping makes the page
 * offer its slots, and OnClickByEquiping puts the viewed gear straight into the saved team.
 */
namespace Gridhold;

/// <summary>Editing the team of six.</summary>
public sealed partial class GearSystem
{
    private const string EquipSound = "sfx_ui_equip";

    public void OnClickEdit()
    {
        // The dictionary holds the same slot objects as the page's list, not copies: an isEmpty
        // set while editing shows in both. Two slots with one equipIndex would throw.
        uiGearEditArgs.dictEditGear = uiGearArgs.listEquipGears.ToDictionary(slot => slot.equipIndex);
        // The filter runs before the numbering, so slotIndex counts owned gears only, from 0
        // without gaps.
        uiGearEditArgs.listGears =
        [
            .. uiGearArgs.listGears.Where(card => card.IsOwned).Select((card, index) => new UIGearEditItemArgs
            {
                slotIndex = index,
                gearName = card.gear.gearName,
                level = card.levelData.level,
                shape = card.gear.shape,
                rarity = card.gear.rarity,
                isEquiped = card.isEquiped,
            }),
        ];
        // Cleared without an event, as the popup isn't open yet. A gear left from the last edit
        // would otherwise take the next place touched.
        uiGearEditArgs.waitingGear = null;
        GetComponent<GearPinHandler>()!.OnTeamSeen();
        // Needs no event: the popup reads the power from its arguments when it opens.
        RefreshEditPower(false);
        PopupManager.Instance.OnPopup(new PopupGearViewEditArgs { target = "popup_gear_edit", uiGearEditArgs = uiGearEditArgs });
    }

    /// <summary>An offered gear goes into the first free slot, or out of its own. In a full team it waits for a place.</summary>
    public void ChangeEditBySlotIndex(int slotIndex, string gearName, bool isEquiped)
    {
        if (uiGearEditArgs.listGears.Find(gear => gear.slotIndex == slotIndex) is not { } gear) return;
        // A gear in the team looks for the slot that holds it, any other for an empty one.
        int index = FindGearIndex(gearName, findEmpty: !isEquiped);
        if (index < 0)
        {
            // A second click on the waiting gear calls it off.
            SetWaiting(uiGearEditArgs.waitingGear == gear ? null : gear);
            return;
        }
        if (isEquiped) uiGearEditArgs.dictEditGear[index].isEmpty = true;
        else uiGearEditArgs.dictEditGear[index] = Slot(index, gear);
        // Flipped before OnEdited, because the popup reads the flag from this object to set the
        // mark.
        gear.isEquiped = !isEquiped;
        OnEdited(gear, uiGearEditArgs.dictEditGear[index]);
    }

    /// <summary>A filled slot gives its gear back, and takes the one that waits.</summary>
    public void ChangeEditByEquipIndex(int equipIndex, string gearName)
    {
        if (!uiGearEditArgs.dictEditGear.TryGetValue(equipIndex, out UIGearEquipedItemArgs? slot)) return;
        if (uiGearEditArgs.listGears.Find(gear => gear.gearName == gearName) is not { } gear) return;
        // Kept here, because OnEdited clears waitingGear.
        UIGearEditItemArgs? next = uiGearEditArgs.waitingGear;
        slot.isEmpty = true;
        gear.isEquiped = false;
        OnEdited(gear, slot);
        // The slot has just been emptied, so the search for a free one can now succeed. Gear and
        // slot are reported twice then, once for the gear that leaves and once for the one that
        // comes.
        if (next is not null) ChangeEditBySlotIndex(next.slotIndex, next.gearName, false);
    }

    /// <summary>The first open slot that is empty, or that holds the gear; -1 if there is none.</summary>
    public int FindGearIndex(string? gearName, bool findEmpty)
    {
        for (int i = 0; i < EventNameGear.MAX_GEAR_EQUIP; i++)
        {
            if (!uiGearEditArgs.dictEditGear.TryGetValue(i, out UIGearEquipedItemArgs? slot) || !slot.isUnlocked) continue;
            // An emptied slot keeps its old name, so the name alone doesn't prove that the gear is
            // there.
            if (findEmpty ? slot.isEmpty : !slot.isEmpty && slot.gearName == gearName) return i;
        }
        return -1;
    }

    /// <summary>
    /// Without the event the caller must see to it that the popup learns the new power in another
    /// way.
    /// </summary>
    public void RefreshEditPower(bool needEvent)
    {
        uiGearEditArgs.power = PowerSystem.Instance.CalculateTempGearPower([.. EditedTeam()]);
        if (needEvent) EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_EDIT_REFRESH_POWER, uiGearEditArgs);
    }

    /// <summary>Only a full team can be saved.</summary>
    public void OnClickEditSave(Action? onSuccess)
    {
        List<string> team = [.. EditedTeam()];
        if (team.Count < EventNameGear.MAX_GEAR_EQUIP)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_misc_slot_empty"));
            return;
        }
        // Compared before the team is replaced. The order counts too, so the same six in other
        // slots also play the cover animation, and |= keeps a request that is already pending.
        uiGearArgs.isCoverAnimation |= !team.SequenceEqual(userGear.listEquipGear);
        userGear.listEquipGear = team;
        editChange = true;
        // Before the popup closes, because the page behind it shows the power.
        PowerSystem.Instance.ChangeGearTeamPower();
        onSuccess?.Invoke();
        ActionArgs.Raise(ActionType.GearUpdate);
    }

    /// <summary>Fills the slots with the strongest gears.</summary>
    public void OnClickAutoDeploy()
    {
        // The position in this ranking is the slot: the strongest gear goes to slot 0, the next to
        // slot 1. Gears whose number has no open slot are marked as not equipped.
        List<string> order = StrongestFirst(uiGearEditArgs.listGears.Select(static gear => gear.gearName));
        List<UIGearEditItemArgs> strongest = [.. uiGearEditArgs.listGears.OrderBy(gear => order.IndexOf(gear.gearName))];
        bool isChanged = false;
        for (int i = 0; i < strongest.Count; i++)
        {
            strongest[i].isEquiped = uiGearEditArgs.dictEditGear.TryGetValue(i, out UIGearEquipedItemArgs? before) && before.isUnlocked;
            if (!strongest[i].isEquiped) continue;
            // Must look at the old slot before the next line replaces it. An emptied slot counts
            // as a change even if it last held the same gear.
            isChanged |= before!.isEmpty || before.gearName != strongest[i].gearName;
            uiGearEditArgs.dictEditGear[i] = Slot(i, strongest[i]);
        }
        if (isChanged)
        {
            editChange = true;
            AudioControl.Instance.PlaySFX(EquipSound);
        }
        // No waiting event is needed, since the UI event below makes the popup rebuild its cards
        // and reset its slots. That also shows the new power.
        uiGearEditArgs.waitingGear = null;
        RefreshEditPower(false);
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_EDIT_REFRESH_UI, uiGearEditArgs);
    }

    /// <summary>By power, but one gear that helps others is enough: the rest of them come last.</summary>
    public static List<string> StrongestFirst(IEnumerable<string> gears)
    {
        // Equal powers keep their given order. If A and C are support gears and the powers run A,
        // B, C, D, the result is A, B, D, C. Except also drops duplicates, so names must be
        // unique.
        List<string> order = [.. gears.OrderByDescending(PowerSystem.Instance.GetGearPower)];
        List<string> spare = [.. order.Where(GearUtil.IsSupport).Skip(1)];
        return [.. order.Except(spare), .. spare];
    }

    /// <summary>The gear page offers its slots for the gear that the player looks at, wherever that was.</summary>
    public void OnEquiping()
    {
        PopupManager.Instance.CloseAll();
        // Goes over a copy, so closing a page can't disturb the loop.
        foreach (UIBase page in UIMain.Instance.groupActive.GetComponentsInChildren<UIBase>().ToArray()) page.CloseUI();
        Open();
        editChange = true;
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_ONEQUIP_UI, uiGearItemArgs);
    }

    /// <summary>The player has chosen the slot.</summary>
    public void OnClickByEquiping(int equipIndex)
    {
        editChange = true;
        if (equipIndex < 0 || equipIndex >= uiGearArgs.listEquipGears.Count) return;
        // Finds the place by the name the slot shows, not by equipIndex, so a page that no longer
        // matches the saved team ends in -1 and changes nothing.
        int index = userGear.listEquipGear.IndexOf(uiGearArgs.listEquipGears[equipIndex].gearName);
        string gearName = uiGearItemArgs.gear.gearName;
        // Meanwhile the player may have looked at a gear that isn't owned.
        if (index < 0 || userGear.listEquipGear.Contains(gearName) || !userGear.IsGearUnlocked(gearName)) return;
        userGear.listEquipGear[index] = gearName;
        PowerSystem.Instance.ChangeGearTeamPower();
        ActionArgs.Raise(ActionType.GearUpdate);
    }

    /// <summary>
    /// For a card that isn't equipped the slot comes out empty but keeps its name, level and looks.
    /// </summary>
    private static UIGearEquipedItemArgs Slot(int index, UIGearItemArgs card) => new()
    {
        equipIndex = index,
        gearName = card.gear.gearName,
        isUnlocked = true,
        isEmpty = !card.isEquiped,
        level = card.levelData.level,
        shape = card.gear.shape,
        rarity = card.gear.rarity,
    };

    /// <summary>
    /// Leaves isEmpty at false: the slot is filled.
    /// </summary>
    private static UIGearEquipedItemArgs Slot(int index, UIGearEditItemArgs gear) => new()
    {
        equipIndex = index,
        gearName = gear.gearName,
        isUnlocked = true,
        level = gear.level,
        shape = gear.shape,
        rarity = gear.rarity,
    };

    /// <summary>
    /// Sorted, because a dictionary promises no order and the saved team is a list in slot order.
    /// Empty slots leave no gap, so the count tells whether the team is full.
    /// </summary>
    private IEnumerable<string> EditedTeam() => uiGearEditArgs.dictEditGear.Values
        .Where(slot => slot.isUnlocked && !slot.isEmpty).OrderBy(slot => slot.equipIndex).Select(slot => slot.gearName);

    /// <summary>
    /// Call it after both objects have their new state, since the listeners read them. Waiting ends
    /// first, which stops the pulsing before the slot is redrawn.
    /// </summary>
    private void OnEdited(UIGearEditItemArgs gear, UIGearEquipedItemArgs slot)
    {
        editChange = true;
        SetWaiting(null);
        AudioControl.Instance.PlaySFX(EquipSound);
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_EDIT_REFRESH_CHANGE, new UIGearEditChangeArgs { editItemData = gear, equipedItemData = slot });
        RefreshEditPower(true);
    }

    /// <summary>
    /// Raises the event only on a real change, so an edit with nothing waiting doesn't reset the
    /// slots.
    /// </summary>
    private void SetWaiting(UIGearEditItemArgs? gear)
    {
        if (uiGearEditArgs.waitingGear == gear) return;
        uiGearEditArgs.waitingGear = gear;
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_EDIT_WAITING, uiGearEditArgs);
    }
}
