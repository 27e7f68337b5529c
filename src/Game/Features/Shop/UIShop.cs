/*
 * Shows one of three views at a time and draws what ShopSystem sends. Tapping a footer tab calls
 * ShopSystem.OnTab, which answers with a tab event that switches the views and then a refresh
 * event that fills the one in front. The page keeps no shop data itself; only the dots are read
 * straight from ShopSystem.
 */
namespace Gridhold;

/// <summary>The shop's page and its three tabs.</summary>
public sealed class UIShop : UIBase
{
    [Authored] private readonly ShopViewOffer viewOffer = null!;
    [Authored] private readonly ShopViewPack viewPack = null!;
    [Authored] private readonly ShopViewTopUp viewTopUp = null!;
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly SceneObject objTabOffer = null!;
    [Authored] private readonly SceneObject objTabPack = null!;
    [Authored] private readonly SceneObject objTabTopUp = null!;
    [Authored] private readonly SceneObject objOfferPin = null!;
    [Authored] private readonly SceneObject objPackPin = null!;

    protected override void OnCreate()
    {
        // The callbacks pass isOpen as false, which makes ShopSystem send the tab's data and ends
        // the round trip begun on opening.
        footerSub.Init(static () => ShopSystem.Instance.OnTab(ShopTab.Offer, false), static () => ShopSystem.Instance.OnTab(ShopTab.Pack, false), static () => ShopSystem.Instance.OnTab(ShopTab.TopUp, false), null);
        EventManager.StartListening<UIShopTabArgs>(EventNameShop.EVENT_SHOP_TAB_UI, OnTab);
        EventManager.StartListening<EventArgs>(EventNameShop.EVENT_SHOP_TAB_UNLOCK, OnTabUnlock);
        EventManager.StartListening<UIShopOfferArgs>(EventNameShop.EVENT_SHOP_OFFER_REFRESH_UI, OnRefreshOffer);
        EventManager.StartListening<UIShopPackArgs>(EventNameShop.EVENT_SHOP_PACK_REFRESH_UI, OnRefreshPack);
        EventManager.StartListening<UIShopTopUpArgs>(EventNameShop.EVENT_SHOP_TOP_UP_REFRESH_UI, OnRefreshTopUp);
    }

    private void OnTab(UIShopTabArgs args)
    {
        viewOffer.Object.Active = args.shopTab == ShopTab.Offer;
        viewPack.Object.Active = args.shopTab == ShopTab.Pack;
        viewTopUp.Object.Active = args.shopTab == ShopTab.TopUp;
        // Only on opening does the footer still have to learn the tab. Doing this on every tab
        // event would call back into ShopSystem and start the round again. The tab goes over as a
        // number, so ShopTab's values have to match the order of the callbacks in OnCreate.
        if (args.isOpen) footerSub.OnTab((int)args.shopTab);
    }

    /// <summary>
    /// The event is sent without data, so args may be null and is not read.
    /// </summary>
    private void OnTabUnlock(EventArgs? args)
    {
        objTabOffer.Active = ShopUtil.IsUnlock(ShopTab.Offer);
        objTabPack.Active = ShopUtil.IsUnlock(ShopTab.Pack);
        objTabTopUp.Active = ShopUtil.IsUnlock(ShopTab.TopUp);
    }

    private void OnRefreshOffer(UIShopOfferArgs args)
    {
        viewOffer.Refresh(args);
        ShowPins();
    }

    private void OnRefreshPack(UIShopPackArgs args)
    {
        viewPack.Refresh(args);
        ShowPins();
    }

    private void OnRefreshTopUp(UIShopTopUpArgs args)
    {
        viewTopUp.Refresh(args);
        ShowPins();
    }

    /// <summary>Each tab may have something free, whichever is in front.</summary>
    private void ShowPins()
    {
        // Read from ShopSystem because a refresh event carries only its own tab's data, while both
        // dots have to be right on every tab.
        objOfferPin.Active = ShopSystem.Instance.uiShopOfferArgs.isPin;
        objPackPin.Active = ShopSystem.Instance.uiShopPackArgs.isPin;
    }
}
