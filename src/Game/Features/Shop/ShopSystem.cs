/*
 * Holds the state of the shop and sends it to the page as events. Init builds one list of slots
 * per section from the offer table and the saved purchases; these lists live on, and buying
 * updates the counts in them. Open shows the page and picks a tab, and OnTab then refreshes timers
 * and order before sending that tab's data. Init must run first, because the lists, the user's
 * record and the pin handler are set there.
 */
namespace Gridhold;

/// <summary>The shop: daily offers, packs, and what is sold for money. The page only draws what it is sent.</summary>
public sealed partial class ShopSystem : Singleton<ShopSystem>
{
    /// <summary>
    /// The page, the purchases and the pins share these three objects, so a changed count shows at
    /// the next refresh without rebuilding the slots.
    /// </summary>
    public readonly UIShopOfferArgs uiShopOfferArgs = new();
    public readonly UIShopPackArgs uiShopPackArgs = new();
    public readonly UIShopTopUpArgs uiShopTopUpArgs = new();

    private UserShop userShop = null!;
    /// <summary>
    /// Remembered so that a finished purchase can redraw the tab in front.
    /// </summary>
    private ShopTab currentTab;
    private ShopPinHandler pin = null!;

    public void Init()
    {
        ShopUtil.Init();
        (pin = AddComponent<ShopPinHandler>()).Init();
        userShop = GameData.userData.userShop;
        // Runs before any slot is built, because CreateSlot copies the purchase count and would
        // otherwise carry over one from a period that has ended.
        foreach (ShopData row in Enum.GetValues<ShopType>().SelectMany(Rows)) userShop.CheckResetType(row);
        uiShopOfferArgs.listOfferSlotArgs = Slots(ShopType.Offer, static _ => true);
        uiShopPackArgs.listDailySlotArgs = Slots(ShopType.Pack, static row => row.timeResetType == TimeResetType.Daily);
        uiShopPackArgs.listWeeklySlotArgs = Slots(ShopType.Pack, static row => row.timeResetType == TimeResetType.Weekly);
        uiShopPackArgs.listMonthlySlotArgs = Slots(ShopType.Pack, static row => row.timeResetType == TimeResetType.Monthly);
        uiShopPackArgs.listLastingSlotArgs = Slots(ShopType.Pack, static row => row.timeResetType == TimeResetType.None);
        uiShopTopUpArgs.listGemSlotArgs = Slots(ShopType.TopUp, static row => row.shopName.Contains("gem", StringComparison.Ordinal));
        // The gem test comes first, so a name with both "gem" and "ticket" lands only among the
        // gems.
        uiShopTopUpArgs.listTicketSlotArgs = Slots(ShopType.TopUp, static row => !row.shopName.Contains("gem", StringComparison.Ordinal) && row.shopName.Contains("ticket", StringComparison.Ordinal));
        // Comes after the lists are filled, since the callbacks it registers look for their slots
        // in them.
        SetLateGoods();
        pin.CheckShopPin();
    }

    public void Open() => OpenPage().Forget();

    /// <param name="isOpen">The page has just been opened; it answers by choosing the tab, which comes back here.</param>
    public void OnTab(ShopTab type, bool isOpen)
    {
        currentTab = type;
        EventManager.TriggerEvent(EventNameShop.EVENT_SHOP_TAB_UI, new UIShopTabArgs { shopTab = type, isOpen = isOpen });
        // On opening, only the tab is announced. UIShop passes it to its footer, whose callback
        // calls this method again with isOpen false, and that second call sends the data.
        if (isOpen) return;
        TimeManager time = TimeManager.Instance;
        switch (type)
        {
            case ShopTab.Offer:
                uiShopOfferArgs.time = time.GetSecondUntilNextDay();
                // Sorts in place before sending, as the view fills its slots by index. Available
                // offers at 1 and 5 come before a sold out one at 0.5.
                SortShopSlot(uiShopOfferArgs.listOfferSlotArgs);
                EventManager.TriggerEvent(EventNameShop.EVENT_SHOP_OFFER_REFRESH_UI, uiShopOfferArgs);
                break;
            case ShopTab.Pack:
                uiShopPackArgs.dailyTime = time.GetSecondUntilNextDay();
                uiShopPackArgs.weeklyTime = time.GetSecondsUntilNextWeek();
                uiShopPackArgs.monthlyTime = time.GetSecondUntilNextMonth();
                SortShopSlot(uiShopPackArgs.listDailySlotArgs);
                SortShopSlot(uiShopPackArgs.listWeeklySlotArgs);
                SortShopSlot(uiShopPackArgs.listMonthlySlotArgs);
                SortShopSlot(uiShopPackArgs.listLastingSlotArgs);
                EventManager.TriggerEvent(EventNameShop.EVENT_SHOP_PACK_REFRESH_UI, uiShopPackArgs);
                break;
            default:
                uiShopTopUpArgs.time = time.GetSecondsUntilNextWeek();
                EventManager.TriggerEvent(EventNameShop.EVENT_SHOP_TOP_UP_REFRESH_UI, uiShopTopUpArgs);
                break;
        }
    }

    /// <summary>What can still be had comes first, and the cheaper before the dearer.</summary>
    public static void SortShopSlot(List<UIShopSlotArgs> slots) =>
        slots.Sort(static (a, b) => (!a.IsAvailable, a.shopData.pricePreview).CompareTo((!b.IsAvailable, b.shopData.pricePreview)));

    /// <summary>
    /// Copies the count into a new slot, so later purchases must update the slot as well as the
    /// saved record, as UpdateUserShopSlot does.
    /// </summary>
    public UIShopSlotArgs CreateSlot(ShopData row)
    {
        // What lasts isn't sold to whoever has it.
        bool isOwned = row.timeResetType == TimeResetType.None && GetShopSlot(row).TrueForAll(static reward => ItemSystem.Instance.GetItemNum(reward.reward) > 0);
        // Every reward must be in stock for the offer to count as owned; its count is then set to
        // the limit. With a limit of 1, owning one of two rewards leaves the recorded count in
        // place, while owning both gives 1.
        return new() { shopData = row, buyCount = isOwned ? row.limit : userShop.dictShopSlot.GetValueOrDefault(row.shopName)?.buyCount ?? 0 };
    }

    /// <summary>
    /// Yields an empty sequence for a kind without offers, so callers can loop without a check.
    /// </summary>
    internal static IEnumerable<ShopData> Rows(ShopType type) => GameData.allShop.dictShopData.GetValueOrDefault(type)?.Values ?? Enumerable.Empty<ShopData>();

    private List<UIShopSlotArgs> Slots(ShopType type, Func<ShopData, bool> isMeant) => [.. Rows(type).Where(isMeant).Select(CreateSlot)];

    private async Task OpenPage()
    {
        // Awaited because the page starts listening in OnCreate, and events sent earlier would
        // find no listener.
        await UIMain.Instance.OpenUI("shop", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_shop", ["coin", "gem"]);
        EventManager.TriggerEvent(EventNameShop.EVENT_SHOP_TAB_UNLOCK);
        RefreshPins();
        // The top-up tab is the fallback while offers are still locked.
        OnTab(ShopUtil.IsUnlock(ShopTab.Offer) ? ShopTab.Offer : ShopTab.TopUp, true);
        AnalyticsControl.Instance.OnLogIAPShow(HVCString.storeNode_other);
    }

    /// <summary>
    /// The isPin flags feed the dots on the tabs, and CheckShopPin the dot of the whole shop. Call
    /// this after counts change and before the page is redrawn, since the page reads the stored
    /// flags.
    /// </summary>
    private void RefreshPins()
    {
        uiShopOfferArgs.isPin = pin.CheckOfferPin();
        uiShopPackArgs.isPin = pin.CheckPackPin();
        pin.CheckShopPin();
    }
}
