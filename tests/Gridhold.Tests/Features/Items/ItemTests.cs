/*
 * Plays payments, grants, the wallet, the purchase popup and energy through a running game. Each
 * test brings the game to its home screen, then calls a system directly or taps the interface, and
 * compares the stock in the user data with a worked total. Pages and popups need simulated time,
 * so Run stands between opening one and looking at it, while the item counts themselves are
 * checked without waiting. The totals rest on the starting stock of 120 coins and 1000 gems, so a
 * change to that stock changes the expected numbers here.
 */
namespace Gridhold.Tests;

public sealed class ItemTests : UiTest
{
    private static ItemSystem Items => ItemSystem.Instance;

    [Fact]
    public void Items_are_paid_all_or_not_at_all()
    {
        StartToHome();
        int failed = 0, paid = 0;
        // UseItems tells its outcome through one of two callbacks, so Pay counts both. The asserts
        // follow with no Run between, which means the callback has to come before UseItems
        // returns.
        void Pay(params (string Item, int Cost)[] costs) =>
            Items.UseItems([.. costs.Select(static cost => new ItemUsageArgs { itemName = cost.Item, costNum = cost.Cost })], () => paid++, () => failed++);

        Pay((ConstantItem.COIN, 100), (ConstantItem.GEM, 1001));
        // Two lines of one item need both.
        Pay((ConstantItem.COIN, 100), (ConstantItem.COIN, 100));
        // The first bill lacks a single gem and the second needs 100 + 100 = 200 coins of 120.
        // Both fail, and the 100 coins that the first bill could have paid are still there.
        Assert.Equal((2, 0, 120), (failed, paid, Items.GetItemNum(ConstantItem.COIN)));
        // A bill for exactly what is held must pass and leave zeros.
        Pay((ConstantItem.COIN, 120), (ConstantItem.GEM, 1000));
        Assert.Equal((1, 0, 0), (paid, Items.GetItemNum(ConstantItem.COIN), Items.GetItemNum(ConstantItem.GEM)));
    }

    [Fact]
    public void Nothing_comes_of_unknown_items_and_counts_never_turn_over()
    {
        StartToHome();
        // The error is announced before the gain that logs it.
        ExpectError("item key:item_of_nobody not exist");
        Items.GainItem("item_of_nobody", 5);
        bool hasFailed = false;
        Items.UseItem("item_of_nobody", 1, null, () => hasFailed = true, "tip/tip_lack_item");
        Assert.True(hasFailed);
        // 120 + int.MaxValue does not fit an int, so the count has to stop at int.MaxValue instead
        // of wrapping to a negative number.
        Items.GainItem(ConstantItem.COIN, int.MaxValue);
        Assert.Equal(int.MaxValue, Items.GetItemNum(ConstantItem.COIN));
    }

    [Fact]
    public void Rewards_are_granted_at_once_and_shown_one_by_one()
    {
        StartToHome();
        var done = new List<string>();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => done.Add(args.action.ToString()));
        RewardArgs coins = new() { reward = ConstantItem.COIN, num = 10 };
        RewardSystem.Instance.OnReward([coins, coins, new() { reward = ConstantItem.LOOT_5, num = 1 }], RewardViewType.Overlay, () => done.Add("first"));
        // The whole grant is booked before OnReward returns, and two lines of one item add up: 120
        // + 10 + 10 = 140.
        Assert.Equal(140, Items.GetItemNum(ConstantItem.COIN));
        // So early the page cannot be confirmed yet, which makes the next grant an interruption of
        // the first.
        Run(0.15);
        Assert.False(IsShown("objBtnConfirm"));
        // A second grant takes over the page; the first one is told all the same.
        RewardSystem.Instance.OnReward([coins], RewardViewType.Overlay, () => done.Add("second"));
        Run(0.5);
        Assert.Single(Find("ui_reward").GetComponentsInChildren<RewardViewSlot>());
        // Beside the button it is as good.
        Player.Tap(new Vector2(100f, 200f));
        // One ItemReward is raised for each grant, not for each reward line. Both callbacks run in
        // the order of their grants and before the page reports that it has closed.
        Assert.Equal(["ItemReward", "ItemReward", "first", "second", "OnBackToLobby", "OnRewardClosed"], done);

        // Without a view the callback is not called, so nothing that must happen may hang on it.
        RewardSystem.Instance.OnReward([coins], RewardViewType.None, () => done.Add("never"));
        Run(1);
        Assert.DoesNotContain("never", done);
    }

    [Theory]
    [InlineData(ConstantItem.ENERGY, true, "popup_add_energy")]
    [InlineData(ConstantItem.TOKEN_TAVERN, true, "ui_tavern")]
    [InlineData(ConstantItem.TOKEN_STAR, true, "ui_sector")]
    [InlineData(ConstantItem.TOKEN_TICKET_AD, true, "ui_shop")]
    public void The_wallet_leads_only_to_places_that_exist(string item, bool hasWay, string? place)
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 3);
        Items.GainItem(item, 1);
        PopupManager.Instance.OnPopup(new PopupWalletArgs { target = "popup_wallet", tokenList = [item] });
        Run(0.5);
        // The way and the notice exclude each other, so exactly one of them is shown.
        Assert.Equal((hasWay, !hasWay), (IsShown("objGo"), IsShown("objComing")));
        if (place is null) return;
        Player.Tap(Find("objGo"));
        Run(0.5);
        Assert.Equal((true, false), (IsShown(place), IsShown("popup_wallet")));
    }

    [Fact]
    public void Random_shards_are_drawn_from_their_rarity()
    {
        StartToHome();
        PopupManager.Instance.OnPopup(new PopupBuyItemArgs
        {
            target = "popup_buy_item", rewardItemName = "item_shard_gear_random_epic", rewardItemCount = 5, costItemName = ConstantItem.GEM, costItemCount = 10, limitCount = 2,
        });
        Run(0.5);
        Player.Tap(Find("btnMax"));
        Player.Tap(Find("btnBuy"));
        var shards = GameData.userData.userItem.userItemDict.Where(static item => item.Key.StartsWith(ConstantItem.SHARD_GEAR_HEAD, StringComparison.Ordinal) && item.Value > 0).ToArray();
        // The limit of 2 caps the purchase: 2 x 5 = 10 shards for 2 x 10 = 20 gems, leaving 980.
        Assert.Equal((980, 10), (Items.GetItemNum(ConstantItem.GEM), shards.Sum(static item => item.Value)));
        // The key without its prefix is the name of the gear, which leads to the rarity in the
        // game data.
        Assert.All(shards, static item => Assert.Equal(Rarity.Epic, GameData.allGear[GearType.Gear][item.Key[ConstantItem.SHARD_GEAR_HEAD.Length..]].rarity));
    }

    /// <summary>
    /// The timer counts up and gives one energy for each 300. In the first row 100 + 1000 = 1100
    /// makes 3 energy with 200 left over. Regeneration stops at 30 with the timer at 300, a stock
    /// already above 30 is kept, and a negative absence changes nothing.
    /// </summary>
    [Theory]
    [InlineData(20, 100, 1000, 23, 200)]
    [InlineData(25, 0, 100_000, 30, 300)]
    [InlineData(35, 10, 1000, 35, 300)]
    [InlineData(10, 50, -5000, 10, 50)]
    public void Energy_comes_back_with_time(int held, int timer, long away, int heldAfter, int timerAfter)
    {
        StartToHome(change: player => player.userItem.userItemDict[ConstantItem.ENERGY] = held);
        GameData.userData.userEnergy.energyTimer = timer;
        EnergySystem.Instance.ApplyEnergyTime(away);
        Assert.Equal((heldAfter, timerAfter), (EnergySystem.Instance.GetCurrentEnergy(), GameData.userData.userEnergy.energyTimer));
    }

    /// <summary>
    /// Five tries are made, but the totals must stop at 60 energy for 360 gems. Only the sums are
    /// checked, not the price of a single purchase.
    /// </summary>
    [Fact]
    public void Energy_can_be_had_for_gems_four_times_a_day()
    {
        StartToHome();
        for (int i = 0; i < 5; i++)
        {
            EnergySystem.Instance.OnPopupAddEnergy();
            Run(0.5);
            Find("popup_add_energy").GetComponent<PopupAddEnergy>()!.OnGemEnergy();
            PopupManager.Instance.CloseAll();
            Run(1.2);
        }
        Assert.Equal((10 + 60, 1000 - 360), (EnergySystem.Instance.GetCurrentEnergy(), Items.GetItemNum(ConstantItem.GEM)));
    }
}
