/*
 * Plays a list of purchases in the running game and, on 45 frames of every one, reads the saved
 * files as if the program had been killed there. What is found must be the state before the
 * purchase or the finished one, and the store's open order has to agree with it. The list
 * describes what is bought and what it should change, Walk plays one entry and compares, and
 * Answer presses the confirmations. One player goes through the whole list, so gains, counts and
 * passes from earlier entries are still there for later ones.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>Whatever moment the game ends at: what is paid is granted and counted, once.</summary>
public sealed class MoneySafetyTests : StoreTest
{
    /// <summary>How the store's record on the disk begins to list what was asked for and isn't given yet.</summary>
    private const string OpenOrder = "m_List_MissingOrder\\\":[{";

    /// <summary>A way to buy: what begins it, what is counted, and what it changes.</summary>
    private sealed record Way(string Name, Action Buy, Func<UserData, int> Counted, string Item, int Gain, string Cost = ConstantItem.GEM, int Price = 0, bool IsForMoney = false);

    /// <summary>
    /// The order matters: the fund's pass must be owned before the same product is paid again,
    /// which then brings 360 gems, and before the fund's tiers are claimed. Cost has to stay as it
    /// is apart from Price, so an entry that gives gems names another item there. With the default
    /// and 970 gems, Walk would expect 980 and 970 of the same item.
    /// </summary>
    private static readonly Way[] ways =
    [
        new("a free offer", static () => Shop.OnBuyFree(Offer("offer_1"), null), Bought("offer_1"), ConstantItem.ENERGY, 10),
        new("an offer for gems", static () => Shop.OnBuyItem(Offer("offer_2"), null), Bought("offer_2"), ConstantItem.COIN, 5000, Price: 30),
        new("a pack for money", static () => Shop.OnBuyIap(Offer("pack_weekly_2"), null), Bought("pack_weekly_2"), ConstantItem.TOKEN_STAR, 5, IsForMoney: true),
        new("the first gems", static () => Shop.OnBuyIap(Offer("gem_1"), null), Bought("gem_1"), ConstantItem.GEM, 10, ConstantItem.COIN, IsForMoney: true),
        new("more gems", static () => Shop.OnBuyIap(Offer("gem_3"), null), Bought("gem_3"), ConstantItem.GEM, 40, ConstantItem.COIN, IsForMoney: true),
        new("vouchers", static () => Shop.OnBuyIap(Offer("ticket_1"), null), Bought("ticket_1"), ConstantItem.TOKEN_TICKET_AD, 4, IsForMoney: true),
        new("a market's gift", static () => Market(1), static user => user.userMarket.dictMarketSlot.GetValueOrDefault("market_slot_01"), ConstantItem.COIN, 1000),
        new("a stall of the market", static () => Market(9), static user => user.userMarket.dictMarketSlot.GetValueOrDefault("market_slot_09"), ConstantItem.TOKEN_STAR, 1, ConstantItem.COIN, 4000),
        new("an event's pack", static () => Shop.OnBuyIap(ActivitySystem.GetPackSlot(GameData.allShop.dictShopData[ShopType.Activity]["shop_activity_1"], ActivityViewType.RaveParty), null), Bought("activity_1"), RavePartyActivity.KEY, 1, ConstantItem.COIN, IsForMoney: true),
        new("an event's pass", static () => ActivitySystem.Instance.BuyFundIAP(ActivityType.Short, ActivityViewType.RaveParty, static () => { }), static user => user.userItem.userItemDict.GetValueOrDefault("item_pass_fund_activity_short"), "item_pass_fund_activity_short", 1, IsForMoney: true),
        new("help from the crew", static () => Market(3), static user => user.userMarket.dictMarketSlot.GetValueOrDefault("market_slot_03"), ConstantItem.LOOT_1, 1, ConstantItem.TOKEN_TICKET_AD, 1),
        new("a fund's pass", static () => FundSystem.Instance.OnPurchaseFund("fund_tavern_1"), static user => user.userItem.userItemDict.GetValueOrDefault("item_pass_fund_tavern_1"), "item_pass_fund_tavern_1", 1, IsForMoney: true),
        new("a fund's pass, paid twice", static () => IAPControl.Instance.OnPurchaseConsumable("gridhold.fund_tavern_1", static () => FundSystem.Instance.OnPassPaid("fund_tavern_1"), null), static user => user.userAnalytics.iapCount, ConstantItem.GEM, 360, ConstantItem.TOKEN_TICKET_AD, IsForMoney: true),
        new("a fund's tiers", ClaimFund, static user => user.userFund.dictFund["fund_tavern_1"].rewardProgressVIP / 2, ConstantItem.GEM, 60, ConstantItem.TOKEN_TICKET_AD),
    ];

    [Fact]
    public void Whenever_the_game_ends_a_purchase_is_whole_or_never_was()
    {
        StartOnline();
        foreach (Way way in ways) Walk(way);
        // All six of the day's offers for one price, so the two that were bought above come back first.
        Shop.uiShopOfferArgs.listOfferSlotArgs.ForEach(static slot => slot.buyCount = 0);
        // The saved counts go together with the page's own, so that the six offers are unbought on
        // both sides and the sum below starts at 0.
        User.userShop.dictShopSlot.Clear();
        // Six offers bought once sum to 6, which the division makes 1, and a single payment is
        // expected for all of them.
        Walk(new("all offers", Shop.OnBuyAllOffer, static user => user.userShop.dictShopSlot.Values.Sum(static slot => slot.buyCount) / 6, ConstantItem.TOKEN_STAR, 5, IsForMoney: true));
    }

    /// <summary>
    /// Compares four numbers as one array, so a save that mixes old and new ones, such as the goods
    /// without the count, equals neither state and fails.
    /// </summary>
    private void Walk(Way way)
    {
        // The starting state has to reach the disk before the purchase begins, because the save
        // found at frame 0 is compared with it.
        GameData.OnSave();
        Run(0.5);
        int[] before = Read(User);
        // In the order of Read: the item gained, the item paid with, the times bought, the
        // payments booked. For the offer for gems, 10000 coins, 1000 gems, 0 and 0 become 15000,
        // 970, 1 and 0.
        int[] after = [before[0] + way.Gain, before[1] - way.Price, before[2] + 1, before[3] + (way.IsForMoney ? 1 : 0)];
        bool wasOpen = false;
        way.Buy();
        for (int frame = 0; frame < 45; frame++)
        {
            // The program is killed here, with whatever it still had in mind.
            var disk = new MemoryStorage(Files);
            // Takes the player from the stored data and not from User, so only what was really
            // written counts.
            int[] found = Read(SaveFormat.Read<UserData>(disk.Read("user/userdata.json")!)!);
            bool isDone = found.SequenceEqual(after);
            Assert.True(isDone || found.SequenceEqual(before), $"{way.Name}, frame {frame}: {string.Join(' ', before)} became {string.Join(' ', found)}");
            // What the store has sold is still to be given exactly as long as the player lacks it.
            bool isOpen = disk.Read("prefs.json")!.Contains(OpenOrder);
            // An open order beside a finished purchase would grant the goods a second time at the
            // next start.
            Assert.False(isOpen && isDone, $"{way.Name}, frame {frame}: the store would give it again");
            // Until an order has been seen on the disk its absence is fine; from then on it may
            // vanish only together with the arrival of the goods.
            Assert.False(wasOpen && !isOpen && !isDone, $"{way.Name}, frame {frame}: the store has forgotten it too early");
            wasOpen |= isOpen;
            // Two rounds, since one confirmation can lead to another. The saves are thereby
            // checked before, between and after the answers, with 24 more checks behind the
            // second.
            if (frame is 10 or 20) Answer();
            Tick();
        }
        // An order must have been seen for what costs money and for nothing else. Without this, a
        // store that records no orders would pass both checks in the loop.
        Assert.Equal(way.IsForMoney, wasOpen);
        Assert.True(Read(User).SequenceEqual(after), $"{way.Name}: {string.Join(' ', before)} became {string.Join(' ', Read(User))}");
        // The reward window is closed so that it doesn't stand in the way of the next purchase;
        // closing it must not change the numbers, which the last comparison shows.
        UIMain.Instance.groupOverlay.GetComponentInChildren<UIReward>()?.CloseUI();
        Run(0.5);
        Assert.Equal(after, Read(User));

        // One reader for the live player and the stored one, so both are counted alike. An item
        // without an entry counts as 0.
        int[] Read(UserData user) =>
        [
            user.userItem.userItemDict.GetValueOrDefault(way.Item), user.userItem.userItemDict.GetValueOrDefault(way.Cost), way.Counted(user), user.userAnalytics.iapCount,
        ];
    }

    /// <summary>Says yes to whatever asks.</summary>
    private static void Answer()
    {
        // Once the purchase message is up, the price must not be pressed again; the message is
        // confirmed further down instead. Returning at once leaves what the button opens to the
        // next round.
        if (IsShown("popup_iap_confirm") && !IsShown("msg_purchase"))
        {
            Find("textPrice").GetComponent<Button>()!.OnClick.Invoke();
            return;
        }
        // The list is fixed before the loop, because a confirmed dialog may leave the scene while
        // it is still being searched.
        foreach (MsgPurchase dialog in Scene.Current.FindAll<MsgPurchase>().ToArray()) dialog.OnConfirm();
        foreach (PopupAdTicket choice in Scene.Current.FindAll<PopupAdTicket>().ToArray()) choice.OnTicket();
        if (IsShown("popup_buy_item")) Find("btnBuy").GetComponent<Button>()!.OnClick.Invoke();
    }

    /// <summary>
    /// An offer that was never bought has no entry and counts as 0, so the first purchase goes from
    /// 0 to 1.
    /// </summary>
    private static Func<UserData, int> Bought(string offer) => user => user.userShop.dictShopSlot.GetValueOrDefault(offer)?.buyCount ?? 0;

    /// <summary>
    /// Sets the count that the fund looks at, lets the fund take it up, and opens the popup before
    /// claiming, since OnClaimFund isn't told which fund is meant.
    /// </summary>
    private static void ClaimFund()
    {
        User.userTavern.fundSummonCount = 10;
        FundSystem.Instance.CheckFundProgress();
        FundSystem.Instance.OnPopupFund("fund_tavern_1");
        FundSystem.Instance.OnClaimFund();
    }

    private static void Market(int stall)
    {
        // The key has room for one digit only: 9 gives market_slot_09, but 10 would give
        // market_slot_010.
        MarketData slot = GameData.allMarket.dictMarketData[$"market_slot_0{stall}"];
        MarketSystem.Instance.OnClickBuy(new() { index = stall, marketData = slot, buyCount = User.userMarket.dictMarketSlot.GetValueOrDefault(slot.marketName) });
    }
}
