/*
 * Drives the collection page through four events that OnCreate subscribes to. The init event hides
 * the unlock panel and numbers the filters, and each refresh event redraws the team, the gear
 * list, the power and the filter marks from one UIGearArgs. The equip event swaps the common view
 * for the equipping one, and the next refresh event swaps them back. Clicks on edit and cancel are
 * passed on to GearSystem.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The collection: the team on top, all gears below.</summary>
public sealed class UIGear : UIBase
{
    [Authored] private readonly GearItem gearTemplate = null!;
    [Authored] private readonly SceneObject contentGear = null!;
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly SceneObject objCommon = null!;
    [Authored] private readonly SceneObject objEquiping = null!;
    [Authored] private readonly GearTeamEquiped gearTeamEquiped = null!;
    [Authored] private readonly GearItem gearItem = null!;
    [Authored] private readonly List<GearNodeFilter> listGearNodeFilter = [];
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly GearUnlockInfo gearUnlockInfo = null!;

    public SceneObject GetGearContent() => contentGear;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIGearArgs>(EventNameGear.EVENT_GEAR_INIT, OnInit);
        EventManager.StartListening<UIGearArgs>(EventNameGear.EVENT_GEAR_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_ONEQUIP_UI, OnEquiping);
        EventManager.StartListening<UIGearUnlockArgs>(EventNameGear.EVENT_GEAR_UNLOCK_UI, OnUnlock);
    }

    private void OnInit(UIGearArgs args)
    {
        gearUnlockInfo.Object.Active = false;
        // A filter's place in the list becomes its index, the number that it later compares with
        // filterIndex, so the order of the list matters.
        for (int i = 0; i < listGearNodeFilter.Count; i++) listGearNodeFilter[i].Init(i);
    }

    private void OnRefresh(UIGearArgs args)
    {
        // Both views are set here as well as in OnEquiping, so a refresh ends equipping from
        // whichever state the page was in.
        objCommon.Active = true;
        objEquiping.Active = false;
        // The team can be changed from a level's page too, while this one is hidden.
        if (args.isCoverAnimation && gearTeamEquiped.Object.ActiveInHierarchy) gearTeamEquiped.InitWithCoverAnimation(args.listEquipGears);
        else gearTeamEquiped.Init(args.listEquipGears);
        // The old items go first, since the loop below clones a new one for each gear whose
        // showItem is set.
        contentGear.DestroyChildren();
        foreach (UIGearItemArgs gear in args.listGears.Where(gear => gear.showItem)) gearTemplate.Clone(contentGear).Init(gear, false);
        scrollRect.VerticalPosition = 1f;
        textPower.Text = PowerSystem.Instance.GetTotalPower().ToString(CultureInfo.InvariantCulture);
        // A filterIndex that matches no slot, such as -1, leaves the filters unmarked.
        foreach (GearNodeFilter filter in listGearNodeFilter) filter.Refresh(args.filterIndex);
    }

    private void OnUnlock(UIGearUnlockArgs args)
    {
        gearUnlockInfo.Object.Active = true;
        gearUnlockInfo.Init(args);
    }

    /// <summary>The slots of the team offer themselves for this gear.</summary>
    private void OnEquiping(UIGearItemArgs args)
    {
        objCommon.Active = false;
        objEquiping.Active = true;
        gearItem.Init(args, true);
        gearTeamEquiped.OnEquiping();
    }

    private void OnClickEdit() => GearSystem.Instance.OnClickEdit();

    /// <summary>The player thinks better of it.</summary>
    private void OnCancelEquiping() => GearSystem.Instance.RefreshUI(true);
}
