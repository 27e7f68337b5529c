namespace Gridhold;

/// <summary>So many gems or vouchers for money. The first time there are twice as many.</summary>
public sealed class ShopViewTopUpSlot : Component
{
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly Label txtPrice = null!;
    [Authored] private readonly Label textBonus = null!;
    [Authored] private readonly Image image = null!;
    [Authored] private readonly SceneObject objBonus = null!;

    private UIShopSlotArgs args = null!;

    public void Init(UIShopSlotArgs args)
    {
        this.args = args;
        string num = args.shopData.listRewardName[0].Split('^')[1];
        textNum.Text = num;
        txtPrice.Text = IAPControl.Instance.GetLocalPriceString(args.shopData.productID);
        objBonus.Active = args.buyCount == 0;
        if (objBonus.Active) textBonus.Text = LocalizationUtility.GetLocalization("page/shop/page_shop_first_bonus", num);
        GameAssetsManager.Instance.AssignPicture("shop_" + args.shopData.shopName, image);
    }

    private void OnBuy() => ShopSystem.Instance.OnBuyIap(args, null);
}
