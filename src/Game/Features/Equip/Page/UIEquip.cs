/*
 * Listens to EquipSystem's events and spreads them over the ship, the hold, the details and the
 * merge view. OnInit makes one view for each ship slot; RefreshUI fills them and goes on to
 * RefreshFilter for the hold, so the first has to run before the second. The page changes no item
 * itself: taps go to EquipSystem, and the outcome comes back as another event.
 */
namespace Gridhold;

/// <summary>The ship with its equipment, and everything that could be built in.</summary>
public sealed class UIEquip : UIBase
{
    [Authored] private readonly SceneObject contentLeft = null!;
    [Authored] private readonly SceneObject contentRight = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly EquipViewSlotItem itemTemplate = null!;
    [Authored] private readonly EquipViewInfo equipViewInfo = null!;
    [Authored] private readonly EquipViewMerge equipViewMerge = null!;
    [Authored] private readonly Label textFilter = null!;

    private readonly Dictionary<EquipSlotType, EquipViewSlotItem> dictContent = [];

    protected override void OnCreate()
    {
        EventManager.StartListening<UIEquipArgs>(EventNameEquip.EVENT_EQUIP_INIT, OnInit);
        EventManager.StartListening<UIEquipArgs>(EventNameEquip.EVENT_EQUIP_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UIEquipInfoArgs>(EventNameEquip.EVENT_EQUIP_INFO_REFRESH, OnInfoRefresh);
        EventManager.StartListening<UIEquipItemArgs>(EventNameEquip.EVENT_EQUIP_UPGRADE_REFRESH, OnUpgradeRefresh);
        EventManager.StartListening<UIEquipResetArgs>(EventNameEquip.EVENT_EQUIP_RESET_REFRESH, equipViewInfo.RefreshReset);
        EventManager.StartListening<UIEquipArgs>(EventNameEquip.EVENT_EQUIP_FILTER_REFRESH, RefreshFilter);
        EventManager.StartListening<UIEquipMergeArgs>(EventNameEquip.EVENT_EQUIP_MERGE_REFRESH, OnMergeRefresh);
        EventManager.StartListening<UIEquipMergeArgs>(EventNameEquip.EVENT_EQUIP_MERGE_CHANGE_REFRESH, equipViewMerge.Refresh);
    }

    private void OnInit(UIEquipArgs args)
    {
        // Hides what may still be open from an earlier visit.
        equipViewInfo.Object.Active = equipViewMerge.Object.Active = false;
        dictContent.Clear();
        contentLeft.DestroyChildren();
        contentRight.DestroyChildren();
        // Slots with an odd number go to the right, the even ones to the left.
        foreach (EquipSlotType slot in args.dictEquipSlot.Keys) dictContent[slot] = itemTemplate.Clone((int)slot % 2 == 1 ? contentRight : contentLeft);
    }

    private void RefreshUI(UIEquipArgs args)
    {
        foreach ((EquipSlotType slot, EquipViewSlotItem view) in dictContent)
        {
            // Only a slot with an item has what Init reads.
            if (args.dictEquipSlot[slot].userEquipArgs is null) view.InitEmpty(slot);
            else view.Init(args.dictEquipSlot[slot], true, false);
        }
        RefreshFilter(args);
    }

    private void RefreshFilter(UIEquipArgs args)
    {
        // The views are made anew each time, since sorting or equipping changes their order and
        // number.
        container.DestroyChildren();
        // An entry can stay in the list at a count of 0 after a merge, so it is left out here.
        foreach (UIEquipItemArgs item in args.listEquipItem.Where(static item => item.Left > 0)) itemTemplate.Clone(container).Init(item, false, true);
        textFilter.Text = LocalizationUtility.GetLocalization(args.equipSortType == EquipSortType.Quality ? "page/equip/by_quality" : "page/equip/by_slot");
    }

    private void OnInfoRefresh(UIEquipInfoArgs args)
    {
        equipViewInfo.Object.Active = true;
        equipViewInfo.Init(args.uiEquipItemArgs, args.isMerge);
    }

    private void OnUpgradeRefresh(UIEquipItemArgs item)
    {
        // Only the slot's view and the details show levels, so the hold isn't rebuilt.
        dictContent[item.equipArgs!.slotType].Init(item, true, false);
        equipViewInfo.Refresh(item);
    }

    private void OnMergeRefresh(UIEquipMergeArgs args)
    {
        // Comes both when merging begins and when the first item is chosen; either way the
        // candidates are built again.
        equipViewMerge.Object.Active = true;
        equipViewMerge.Init(args);
    }

    private void OnClickMerge() => EquipSystem.Instance.OnClickMerge();

    private void OnClickFilter() => EquipSystem.Instance.OnClickFilter();
}
