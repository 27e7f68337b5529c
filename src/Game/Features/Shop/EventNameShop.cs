/*
 * Names the events through which ShopSystem drives the page; UIShop listens under the same
 * constants, so neither side needs a reference to the other's handlers.
 */
namespace Gridhold;

public static class EventNameShop
{
    public const string EVENT_SHOP_TAB_UI = "EVENT_SHOP_TAB_UI";
    public const string EVENT_SHOP_TAB_UNLOCK = "EVENT_SHOP_TAB_UNLOCK";
    public const string EVENT_SHOP_OFFER_REFRESH_UI = "EVENT_SHOP_OFFER_REFRESH_UI";
    public const string EVENT_SHOP_PACK_REFRESH_UI = "EVENT_SHOP_PACK_REFRESH_UI";
    public const string EVENT_SHOP_TOP_UP_REFRESH_UI = "EVENT_SHOP_TOP_UP_REFRESH_UI";
}
