/*
 * Draws the day's offers into slots already placed on the page, together with the countdown and
 * the button that buys them all. UIShop calls Refresh with ShopSystem's data, and the button leads
 * back to ShopSystem.
 */
namespace Gridhold;

/// <summary>The offers of the day, and all of them for one price.</summary>
public sealed class ShopViewOffer : Component
{
    [Authored] private readonly List<ShopViewSlot> listSlot = [];
    [Authored] private readonly SceneObject objBtnBuy = null!;
    [Authored] private readonly Label textPrice = null!;
    [Authored] private readonly TimeViewBase timeView = null!;

    public void Refresh(UIShopOfferArgs args)
    {
        timeView.Refresh(args.time, null);
        // The number of slots is fixed by the page: with 6 slots and 4 offers the last 2 are
        // hidden.
        for (int i = 0; i < listSlot.Count; i++)
        {
            listSlot[i].Object.Active = i < args.listOfferSlotArgs.Count;
            if (i < args.listOfferSlotArgs.Count) listSlot[i].Init(args.listOfferSlotArgs[i], null, false);
        }
        // CanBuyAll also demands that a bundle row exists, so the price below has a row to come
        // from.
        objBtnBuy.Active = ShopSystem.CanBuyAll(args);
        if (objBtnBuy.Active) textPrice.Text = LocalizationUtility.GetLocalization("page/shop/page_shop_offer_price", IAPControl.Instance.GetLocalPriceString(ShopSystem.GetAllOfferProductID()));
    }

    private void OnBuyAll() => ShopSystem.Instance.OnBuyAllOffer();
}
