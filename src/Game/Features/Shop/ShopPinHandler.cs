/*
 * Decides whether the shop shows a red dot, which it does while a free offer or pack can still be
 * taken. ShopSystem calls the checks after purchases and on opening, and a return to the lobby
 * triggers one too. Results are worked out anew from the saved purchase counts and not kept here.
 */
namespace Gridhold;

/// <summary>The shop's red dots: something free is waiting.</summary>
public sealed class ShopPinHandler : Component
{
    public const string SHOP_PIN_ID = "pin_shop";

    private static Dictionary<string, UserShopSlotData> Bought => GameData.userData.userShop.dictShopSlot;

    public void Init() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    public void CheckShopPin() =>
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(SHOP_PIN_ID, CheckOfferPin() || CheckPackPin()));

    public bool CheckOfferPin() => Check(ShopTab.Offer, ShopType.Offer);

    public bool CheckPackPin() => Check(ShopTab.Pack, ShopType.Pack);

    /// <summary>
    /// No record counts as zero purchases: with a limit of 1 the dot shows at 0 bought and goes at
    /// 1.
    /// </summary>
    public static bool CheckShopItemPin(ShopData data) =>
        data.costType == CostType.Free && (Bought.GetValueOrDefault(data.shopName)?.buyCount ?? 0) < data.limit;

    /// <summary>
    /// A locked shop or tab gives no dot, as the player could not get to the free offer.
    /// </summary>
    private static bool Check(ShopTab tab, ShopType type) =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Shop) && ShopUtil.IsUnlock(tab) && ShopSystem.Rows(type).Any(CheckShopItemPin);

    /// <summary>A won level may have opened a tab.</summary>
    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.OnBackToLobby) CheckShopPin();
    }
}
