/*
 * Buys in the shop and checks limits, the notification dot, the unlocking of tabs and the
 * resolving of random rewards. Most tests start a player at home, then buy by tapping or by
 * calling the shop, and compare item counts with what the page shows. The slots are sorted anew
 * after a purchase, so helpers such as Today and Buttons look them up on each use. Free and paid
 * purchases share the same slot data, whose counts decide what is still available.
 */
namespace Gridhold.Tests;

public sealed class ShopTests : StoreTest
{
    private static List<UIShopSlotArgs> Today => Shop.uiShopOfferArgs.listOfferSlotArgs;

    private static ShopBtnBuy[] Buttons => [.. Find("viewOffer").GetComponentsInChildren<ShopBtnBuy>()];

    [Fact]
    public void What_is_there_once_is_sold_once_and_the_dots_go_out()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 3);
        SceneObject dot = Find("feature_entrance_shop").Find("pinObject")!;
        Assert.True(dot.Active);
        Player.Tap(Find("feature_entrance_shop"));
        Run(1);
        Assert.Equal(["offer_1", "offer_2"], Today.Take(2).Select(static slot => slot.shopData.shopName));
        Assert.True(Find("objBtnBuy").Active);

        Player.Tap(Buttons[1].Object.Find("objItem")!);
        // The tap has already bought it, so this call must neither charge nor pay again.
        Shop.OnBuyItem(Offer("offer_2"), null);
        Assert.Equal((970, 5120), (Count(ConstantItem.GEM), Count(ConstantItem.COIN)));
        Run(1);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        // It stands last now, and all together can't be had any more.
        Assert.Equal("offer_2", Today[^1].shopData.shopName);
        Assert.Equal((true, false), (Buttons[^1].Object.Find("objLimit")!.Active, Buttons[^1].Object.Find("objItem")!.Active));
        Assert.False(IsShown("objBtnBuy"));
        Shop.OnBuyAllOffer();
        Run(0.5);
        // With one part sold out, asking for the whole set opens no purchase message.
        Assert.Empty(Scene.Current.FindAll<MsgPurchase>());

        // Three free things are waiting, in offers, daily packs and weekly packs. The dot goes out
        // just with the last of them.
        Shop.OnBuyFree(Offer("offer_1"), null);
        Assert.True(dot.Active);
        Shop.OnBuyFree(Offer("pack_daily_1"), null);
        Assert.True(dot.Active);
        Shop.OnBuyFree(Offer("pack_weekly_0"), null);
        Assert.False(dot.Active);
    }

    [Fact]
    public void Gems_come_once_a_week_whatever_was_bought_before()
    {
        // A saved slot with 7 purchases and no reset. It must be taken over as a weekly one that
        // starts at 0.
        StartToHome(change: static player => player.userShop.dictShopSlot["gem_6"] = new() { buyCount = 7, resetType = (int)TimeResetType.None });
        Shop.Open();
        Run(1);
        Shop.OnTab(ShopTab.TopUp, false);
        Assert.Equal((0, true, false), Face());
        int before = Count(ConstantItem.GEM);
        Shop.GrantPaid(Offer("gem_6"), null);
        Run(1.5);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        Assert.Equal((1, false, true), Face());
        Assert.Equal(before + 160, Count(ConstantItem.GEM));

        User.userShop.OnResetWeekly();
        // The slots are built from the saved data, so the reset shows after this call.
        Shop.Init();
        Assert.True(Offer("gem_6").IsAvailable);

        // Gives the count, whether the price is shown and whether the sold-out mark is. Index 5 is
        // the sixth row, gem_6.
        static (int, bool, bool) Face()
        {
            SceneObject row = Find("viewTopUp").GetComponentsInChildren<ShopBtnBuy>()[5].Object;
            return (Offer("gem_6").buyCount, row.Find("objIap")!.Active, row.Find("objLimit")!.Active);
        }
    }

    /// <summary>
    /// Offers open at level 3 and packs at level 4 of the first chapter. The last row shows that a
    /// later chapter opens both even at level 1.
    /// </summary>
    [Theory]
    [InlineData(1, 2, false, false)]
    [InlineData(1, 3, true, false)]
    [InlineData(1, 4, true, true)]
    [InlineData(2, 1, true, true)]
    public void Tabs_open_with_the_players_progress(int chapter, int level, bool offers, bool packs)
    {
        GameData.userData = new();
        User.Init();
        (User.userProgress.normalProgress.chapter, User.userProgress.normalProgress.level) = (chapter, level);
        ShopUtil.Init();
        Assert.Equal((offers, packs, true), (ShopUtil.IsUnlock(ShopTab.Offer), ShopUtil.IsUnlock(ShopTab.Pack), ShopUtil.IsUnlock(ShopTab.TopUp)));
    }

    [Fact]
    public void Shards_of_any_gear_become_those_of_certain_ones()
    {
        StartToHome();
        List<RewardArgs> rewards = [new() { reward = "item_shard_gear_random_epic", num = 30 }, new() { reward = ConstantItem.COIN, num = 5 }];
        ShopSystem.CheckRandomReward(rewards);
        // The random entry is taken out and its results are added behind, so the coins move to the
        // front and the 30 shards are spread over the rest.
        Assert.Equal((ConstantItem.COIN, 30), (rewards[0].reward, rewards.Skip(1).Sum(static reward => reward.num)));
        Assert.Equal(rewards.Count, rewards.Select(static reward => reward.reward).Distinct().Count());
        Assert.All(rewards.Skip(1), static reward => Assert.Equal(Rarity.Epic, GameData.allItem.dictItemData[reward.reward].rarity));
    }
}
