/*
 * Draws the price of one offer and starts its purchase. Init keeps the slot and the callback, then
 * picks a face from the cost type and whether the offer is still available. The three buy handlers
 * pass both to ShopSystem, which checks cost type and availability again before it sells, so the
 * faces here only steer what the player sees.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The button of a bundle, with the face of its price.</summary>
public sealed class ShopBtnBuy : Component
{
    [Authored] private readonly SceneObject objLimit = null!;
    [Authored] private readonly SceneObject objItem = null!;
    [Authored] private readonly SceneObject objFree = null!;
    [Authored] private readonly SceneObject objIap = null!;
    [Authored] private readonly SceneObject objLimitCount = null!;
    [Authored] private readonly Label textLimit = null!;
    [Authored] private readonly Label textSoldOut = null!;
    [Authored] private readonly Label textItemCount = null!;
    [Authored] private readonly Label textIapCount = null!;
    [Authored] private readonly Image imgItem = null!;

    /// <summary>
    /// Set by Init, which has to run before a buy handler does.
    /// </summary>
    private UIShopSlotArgs args = null!;
    private Action? onSuccess;

    public void Init(UIShopSlotArgs args, Action? onSuccess, bool showLimit)
    {
        (this.args, this.onSuccess) = (args, onSuccess);
        ShopData row = args.shopData;
        // A limit of -1 means endless, so there is no count to show then, even if the caller asks
        // for one.
        objLimitCount.Active = showLimit && row.limit > 0;
        // With a limit of 5 and 2 bought, the text gets 3 and 5.
        if (objLimitCount.Active) textLimit.Text = LocalizationUtility.GetLocalization("dynamic/remaining_x_y", Text(row.limit - args.buyCount), Text(row.limit));
        objLimit.Active = !args.IsAvailable;
        textSoldOut.Text = LocalizationUtility.GetLocalization(row.costType == CostType.Free ? "page/shop/taken" : "page/shop/sold_out");
        objItem.Active = args.IsAvailable && row.costType == CostType.Item;
        objFree.Active = args.IsAvailable && row.costType == CostType.Free;
        objIap.Active = args.IsAvailable && row.costType == CostType.IAP;
        if (objIap.Active) textIapCount.Text = IAPControl.Instance.GetLocalPriceString(row.productID);
        // The rest concerns only offers paid with an item; for the others the icon and cost stay
        // untouched under the hidden face.
        if (!objItem.Active) return;
        GameAssetsManager.Instance.AssignIcon(row.costItemName, imgItem);
        // The player's own stock goes in beside the cost, so the text reflects the amount held
        // when Init ran.
        textItemCount.Text = Utility.GetNumColor(row.costItemNum, ItemSystem.Instance.GetItemNum(row.costItemName));
    }

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);

    private void OnBuyItem() => ShopSystem.Instance.OnBuyItem(args, onSuccess);

    private void OnBuyFree() => ShopSystem.Instance.OnBuyFree(args, onSuccess);

    private void OnBuyIap() => ShopSystem.Instance.OnBuyIap(args, onSuccess);
}
