/*
 * Draws one top-up offer with its amount, picture and price, plus a bonus label while it has not
 * been bought.
 */
namespace Gridhold;

/// <summary>So many gems or vouchers for money. The first of a week are twice as many.</summary>
public sealed class ShopViewTopUpSlot : Component
{
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly Label textBonus = null!;
    [Authored] private readonly Image image = null!;
    [Authored] private readonly SceneObject objBonus = null!;
    [Authored] private readonly ShopBtnBuy btnBuy = null!;

    public void Init(UIShopSlotArgs args)
    {
        // Takes the number from the first reward only: "x^60" gives "60". The offer needs at least
        // one reward, written with "^".
        string num = args.shopData.listRewardName[0].Split('^')[1];
        textNum.Text = num;
        btnBuy.Init(args, null, false);
        // The label repeats the base amount, matching a first purchase that doubles the first
        // reward.
        objBonus.Active = args.buyCount == 0;
        if (objBonus.Active) textBonus.Text = LocalizationUtility.GetLocalization("page/shop/page_shop_first_bonus", num);
        GameAssetsManager.Instance.AssignPicture("shop_" + args.shopData.shopName, image);
    }
}
