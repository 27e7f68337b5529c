/*
 * Holds two tabs: the pass at index 0 and the packs at index 1. OnOpen readies the pass and
 * selects the first tab, while the packs are built when their tab is first shown. The two count
 * down to different times, the pass to the end of the event and the packs to the next day.
 */
namespace Gridhold;

/// <summary>The party pass, and the event's packs.</summary>
public sealed class PopupActivityPack : PopupBase
{
    [Authored] private readonly TimeViewBase timeViewBase = null!;
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly SceneObject packMain = null!;
    [Authored] private readonly PopupActivityFund fundMain = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ShopViewSlot slotTemplate = null!;

    private PopupActivityPackArgs args = new();
    /// <summary>
    /// Set by the first RefreshUI, so that changing tabs doesn't build the packs again. Later
    /// rebuilds come from a slot's callback.
    /// </summary>
    private bool isRefreshUI;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = (args as PopupActivityPackArgs)!;
        footerSub.Init(() => ChangeTab(0), () => ChangeTab(1), null, null);
        // Comes before the tab is selected, because RefreshTime looks up the record by the kind
        // that is set here.
        fundMain.OnOpen((ActivityType)this.args.activityID, this.args.activityViewType);
        footerSub.OnTab(0);
    }

    public override void OnClose()
    {
        EventManager.TriggerEvent(EventNameActivity.EVENT_ACTIVITY_CLOSE_POPUP);
        base.OnClose();
    }

    private void ChangeTab(int index)
    {
        packMain.Active = index == 1;
        fundMain.Object.Active = index == 0;
        if (index == 0)
        {
            fundMain.RefreshTime();
            return;
        }
        if (!isRefreshUI) RefreshUI();
        timeViewBase.Refresh(TimeManager.Instance.GetSecondUntilNextDay(), null);
    }

    /// <summary>What can still be had comes first.</summary>
    private void RefreshUI()
    {
        isRefreshUI = true;
        container.DestroyChildren();
        if (!GameData.allShop.dictShopData.TryGetValue(ShopType.Activity, out Dictionary<string, ShopData>? rows)) return;
        // The pack table names its rows without the "shop_" head. A kind without packs gives an
        // empty list, but a name that the shop lacks throws.
        foreach (UIShopSlotArgs slot in (ActivitySystem.GetPacks((ActivityType)args.activityID)?.listShopName ?? [])
            .Select(name => ActivitySystem.GetPackSlot(rows["shop_" + name], args.activityViewType)).OrderBy(static slot => !slot.IsAvailable))
        {
            slotTemplate.Clone(container).Init(slot, RefreshIfOpen, true);
        }
    }

    private void RefreshIfOpen()
    {
        // A slot's callback can come after the popup was closed.
        if (IsOpen) RefreshUI();
    }

    private void OnTab(int index) => footerSub.OnTab(index);
}
