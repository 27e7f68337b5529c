/*
 * Buys from the market stalls and through the general purchase popup, and compares coins, gems,
 * tokens and the bought counts in the user data. The first test goes the whole way by taps from
 * home to a sold-out stall. The others open a popup for one offer and press its buttons. Purchases
 * are tested at their edges: a gift, an exact price, a limit of zero, an overflowing price and a
 * remainder that is too small.
 */
namespace Gridhold.Tests;

public sealed class MarketTests : StoreTest
{
    /// <summary>
    /// Counts purchases by stall name. A gift counts as well, so it uses up part of the stall's
    /// limit.
    /// </summary>
    private static Dictionary<string, int> Bought => User.userMarket.dictMarketSlot;

    [Fact]
    public void The_first_is_a_gift_the_rest_has_its_price_and_its_end()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 4);
        Assert.True(Find("feature_entrance_shop").Find("pinObject")!.Active);
        Player.Tap(Find("feature_entrance_shop"));
        Run(1);
        SceneObject dot = Find("feature_entrance_market").Find("pinObject")!;
        Assert.True(dot.Active);
        Player.Tap(Find("feature_entrance_market"));
        Run(1);
        Player.Tap(Stall(1));
        Run(1);
        // The gift adds 1000 coins to the starting 120 and takes no gems.
        Assert.Equal((1120, 1000, 1), (Count(ConstantItem.COIN), Count(ConstantItem.GEM), Bought["market_slot_01"]));
        Assert.False(dot.Active);
        Player.Tap(Find("objBtnConfirm"));
        Run(1);

        // Listening begins after the gift, so only the paid purchase is counted.
        int booked = 0;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => booked += args.action == ActionType.MarketBuy ? 1 : 0);
        Player.Tap(Stall(1));
        Run(0.5);
        Player.Tap(Find("btnMax"));
        Player.Tap(Find("btnBuy"));
        Run(1);
        // Max takes the two that the limit of three still allows: 2 x 1000 coins for 2 x 10 gems.
        // Both are reported as one MarketBuy.
        Assert.Equal((3120, 980, 3, 1), (Count(ConstantItem.COIN), Count(ConstantItem.GEM), Bought["market_slot_01"], booked));
        Player.Tap(Find("objBtnConfirm"));
        Run(1);
        MarketViewSlot[] stalls = [.. Find("ui_market").GetComponentsInChildren<MarketViewSlot>()];
        // A sold-out stall moves to the end of the list and shows its limit mark.
        Assert.Equal((1, true), (stalls[^1].GetIndex(), stalls[^1].Object.Find("objLimit")!.Active));
        // The click is raised on the button itself, so the stall has to refuse it even when called
        // directly.
        stalls[^1].GetComponent<Button>()!.OnClick.Invoke();
        Run(0.5);
        Assert.False(IsShown("popup_buy_item"));
    }

    [Theory]
    [InlineData(ConstantItem.TOKEN_PET)]
    [InlineData(ConstantItem.KEY_RECRUIT_1)]
    [InlineData(ConstantItem.KEY_RECRUIT_2)]
    public void What_nothing_else_takes_buys_something_here(string item)
    {
        StartToHome();
        // The "^" ends the item key, so a longer key with the same beginning does not match. First
        // throws if no stall takes the item, which fails the test.
        MarketData stall = GameData.allMarket.dictMarketData.Values.First(stall => stall.costItemName.StartsWith(item + "^", StringComparison.Ordinal));
        int cost = RewardArgs.Parse(stall.costItemName).num;
        // One more than the price is held, so the single one left shows that exactly the price was
        // taken.
        User.userItem.userItemDict[item] = cost + 1;
        MarketSystem.Instance.OnClickBuy(new() { marketData = stall });
        Run(0.5);
        Player.Tap(Find("btnBuy"));
        Run(0.5);
        Assert.Equal((1, 1), (Count(item), Bought[stall.marketName]));
        Assert.True(IsShown("ui_reward"));
    }

    /// <summary>
    /// The first row could be paid with the 1000 gems, but its limit is 0. The second has a price
    /// that would overflow an int when multiplied by a larger amount. In both the popup stays open
    /// and no gem is spent.
    /// </summary>
    [Theory]
    [InlineData(1000, 0)]
    [InlineData(int.MaxValue, 99)]
    public void What_cannot_be_paid_or_had_costs_nothing(int cost, int limit)
    {
        StartToHome();
        PopupManager.Instance.OnPopup(new PopupBuyItemArgs { target = "popup_buy_item", rewardItemName = ConstantItem.TOKEN_PVP, costItemName = ConstantItem.GEM, costItemCount = cost, limitCount = limit });
        Run(0.5);
        Player.Tap(Find("btnMax"));
        Player.Tap(Find("btnBuy"));
        Run(0.5);
        Assert.Equal((1000, true), (Count(ConstantItem.GEM), IsShown("popup_buy_item")));
    }

    [Fact]
    public void Max_takes_as_many_as_can_be_paid()
    {
        StartToHome();
        int before = Count(ConstantItem.TOKEN_PVP);
        PopupManager.Instance.OnPopup(new PopupBuyItemArgs { target = "popup_buy_item", rewardItemName = ConstantItem.TOKEN_PVP, costItemName = ConstantItem.GEM, costItemCount = 30, limitCount = 99 });
        Run(0.5);
        Player.Tap(Find("btnMax"));
        Player.Tap(Find("btnBuy"));
        Run(0.5);
        // 1000 / 30 gives 33 purchases for 990 gems and leaves 10. The stock decides here, well
        // below the limit of 99.
        Assert.Equal((10, before + 33), (Count(ConstantItem.GEM), Count(ConstantItem.TOKEN_PVP)));
    }

    /// <summary>
    /// Looks a stall up by its own index, since its place in the list changes when it is sold out.
    /// Single throws if no stall or more than one matches.
    /// </summary>
    private static SceneObject Stall(int index) => Find("ui_market").GetComponentsInChildren<MarketViewSlot>().Single(stall => stall.GetIndex() == index).Object;
}
