/*
 * Shows the team under edit, the owned gears and the team's power, and keeps no rules of its own.
 * Clicks go to GearSystem, which changes the shared UIGearEditArgs and answers with events; the
 * handlers here redraw only what each event concerns. Listening starts in OnOpen and must end with
 * the popup, in OnClose or OnDestroy. Saving closes the popup only if GearSystem accepts the team.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The player picks the six gears for the next battles.</summary>
public sealed class PopupGearViewEdit : PopupBase
{
    /// <summary>
    /// Keyed by the gear's slotIndex in the list, not by its place in the team.
    /// </summary>
    private readonly Dictionary<int, GearViewEditSlot> dictGearSlot = [];

    [Authored] private readonly GearViewEditSlot slotTemplate = null!;
    [Authored] private readonly SceneObject contentSlot = null!;
    [Authored] private readonly GearTeamEquiped gearTeamEquiped = null!;
    [Authored] private readonly Label textPower = null!;

    /// <summary>
    /// Below zero until a power has been shown.
    /// </summary>
    private int shownPower = -1;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        EventManager.StartListening<UIGearEditChangeArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_CHANGE, RefreshChange);
        EventManager.StartListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_UI, Init);
        EventManager.StartListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_POWER, RefreshPower);
        EventManager.StartListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_WAITING, OnWaiting);
        if (args is PopupGearViewEditArgs edit) Init(edit.uiGearEditArgs);
    }

    public override void OnClose()
    {
        // Comes before the refresh, so the closing popup no longer reacts to edit events.
        StopListening();
        // Whoever shows the team shows the saved one again.
        GearSystem.Instance.RefreshUI(true);
        base.OnClose();
    }

    /// <summary>
    /// Covers a popup that is destroyed without OnClose.
    /// </summary>
    protected override void OnDestroy() => StopListening();

    private void OnClickSave() => GearSystem.Instance.OnClickEditSave(OnClose);

    private void OnClickAutoDeploy() => GearSystem.Instance.OnClickAutoDeploy();

    private void Init(UIGearEditArgs args)
    {
        // Runs on opening and again after auto deploy, so the old cards have to go first.
        dictGearSlot.Clear();
        contentSlot.DestroyChildren();
        gearTeamEquiped.Init(args.dictEditGear);
        foreach (UIGearEditItemArgs gear in args.listGears)
        {
            GearViewEditSlot slot = slotTemplate.Clone(contentSlot);
            slot.Init(gear);
            dictGearSlot[gear.slotIndex] = slot;
        }
        RefreshPower(args);
    }

    private void RefreshPower(UIGearEditArgs args)
    {
        // An earlier count would otherwise go on writing to the same label.
        Tween.Kill(textPower);
        if (shownPower < 0) textPower.Text = args.power.ToString(CultureInfo.InvariantCulture);
        else Tween.Count(shownPower, args.power, 0.3f, now => textPower.SetNumber(now)).SetTarget(textPower);
        // Stores the target, not the number on screen. If 100 is counting to 150 and 180 arrives,
        // the new count starts at 150.
        shownPower = args.power;
    }

    private void RefreshChange(UIGearEditChangeArgs args)
    {
        gearTeamEquiped.Refresh(args.equipedItemData.equipIndex, args.equipedItemData);
        // The flag already has its new value, because GearSystem sets it before the event.
        dictGearSlot[args.editItemData.slotIndex].SetIsEquiped(args.editItemData.isEquiped);
    }

    /// <summary>The team is full: its slots offer themselves for the chosen gear.</summary>
    private void OnWaiting(UIGearEditArgs args)
    {
        // With nothing waiting, this clears the mark on each card.
        foreach (GearViewEditSlot slot in dictGearSlot.Values) slot.SetIsWaiting(slot.GetData() == args.waitingGear);
        // Stops the pulse even when a gear has been called off, where the method then ends.
        gearTeamEquiped.OnEquipingEnd();
        if (args.waitingGear is null) return;
        gearTeamEquiped.OnEquiping();
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/gear/choose_slot"));
    }

    /// <summary>
    /// Must mirror the four calls in OnOpen, with the same event, type and handler.
    /// </summary>
    private void StopListening()
    {
        EventManager.StopListening<UIGearEditChangeArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_CHANGE, RefreshChange);
        EventManager.StopListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_UI, Init);
        EventManager.StopListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_REFRESH_POWER, RefreshPower);
        EventManager.StopListening<UIGearEditArgs>(EventNameGear.EVENT_GEAR_EDIT_WAITING, OnWaiting);
    }
}

/// <summary>
/// Carries the live edit state, which GearSystem goes on changing while the popup is open.
/// </summary>
public sealed class PopupGearViewEditArgs : PopupArgs
{
    public UIGearEditArgs uiGearEditArgs = null!;
}
