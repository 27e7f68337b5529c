/*
 * Shows the stalls that MarketSystem sends. The refresh of the whole page throws the old views
 * away and builds new ones in the order received, while the refresh of a slot redraws one view in
 * place.
 */
namespace Gridhold;

/// <summary>The market's stalls.</summary>
public sealed class UIMarket : UIBase
{
    private readonly List<MarketViewSlot> listMarketSlot = [];

    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly MarketViewSlot objPrefab = null!;
    [Authored] private readonly TimeViewBase timeView = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIMarketArgs>(EventNameMarket.EVENT_MARKET_REFRESH_UI, OnRefreshUI);
        EventManager.StartListening<UIMarketSlotArgs>(EventNameMarket.EVENT_MARKET_REFRESH_SLOT, OnRefreshSlot);
    }

    private void OnRefreshUI(UIMarketArgs args)
    {
        timeView.Refresh(args.time, null);
        // The views and the list must go together, or OnRefreshSlot could find a view that is
        // already destroyed.
        rectTransform.DestroyChildren();
        listMarketSlot.Clear();
        foreach (UIMarketSlotArgs slot in args.listMarketSlot)
        {
            MarketViewSlot view = objPrefab.Clone(rectTransform);
            view.OnInit(slot);
            listMarketSlot.Add(view);
        }
    }

    /// <summary>
    /// Finds the stall by its index, and does nothing if none has it.
    /// </summary>
    private void OnRefreshSlot(UIMarketSlotArgs args) => listMarketSlot.Find(slot => slot.GetIndex() == args.index)?.OnInit(args);
}
