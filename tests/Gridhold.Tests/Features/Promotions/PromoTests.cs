/*
 * Checks the timed offers: which event starts one, how long it lasts and how it is bought. Raise
 * sends the event that play would send, PromoSystem answers by adding to the player's dictPromo,
 * and the popups read from there. PromoSystem doesn't react until its Begin has been called, so
 * the helper Begin starts the game and then calls it. Time moves by MainLoop.Sleep, and end times
 * are compared with Now.
 */
namespace Gridhold.Tests;

public sealed class PromoTests : UiTest
{
    private const string Shard = "item_shard_gear_109_silo";

    private static PromoSystem Promo => PromoSystem.Instance;

    private static Dictionary<string, UserPromoData> Promos => GameData.userData.userPromo.dictPromo;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    private static long Now => TimeManager.Instance.GetCurrentTimeSpan();

    [Fact]
    public void In_play_nothing_begins_by_itself()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 3);
        // The events are raised without Promo.Begin, at a chapter where progress alone would be
        // enough for an offer.
        foreach (PromoUnlockType type in Enum.GetValues<PromoUnlockType>()) Raise(type, Shard);
        Run(1);
        Assert.Empty(Promos);
        Assert.Empty(UIMain.Instance.groupPopup.Children);
    }

    /// <summary>
    /// Progress counts the chapter before the level: 1-3 is too early, 1-4 is enough, and so is 2-1
    /// despite its lower level.
    /// </summary>
    [Theory]
    [InlineData(PromoUnlockType.Progress, 1, 3, "")]
    [InlineData(PromoUnlockType.Progress, 1, 4, "promo_start_1")]
    [InlineData(PromoUnlockType.Progress, 2, 1, "promo_start_1")]
    [InlineData(PromoUnlockType.BattleLost, 1, 1, "promo_endless_1")]
    [InlineData(PromoUnlockType.NewGear, 1, 1, "promo_gear_1")]
    [InlineData(PromoUnlockType.Tavern, 7, 1, "")]
    public void Each_deed_sets_off_its_own(PromoUnlockType deed, int chapter, int level, string expected)
    {
        Begin(chapter, level);
        Raise(deed, Shard);
        Assert.Equal(expected, string.Join(' ', Promos.Keys));
        // The endless chain isn't part of the batch and so counts 0 there; it ends with the day
        // instead.
        Assert.Equal(expected is "" or "promo_endless_1" ? 0 : 1, Promo.GetBatchPromoData().Count);
        if (expected == "promo_endless_1") Assert.Equal(TimeManager.Instance.GetSecondUntilNextDay(), Promos[expected].endTime - Now);
    }

    [Fact]
    public void A_new_gear_has_one_offer_which_another_gear_prolongs()
    {
        Begin();
        Raise(PromoUnlockType.NewGear, Shard);
        MainLoop.Sleep(3600);
        Raise(PromoUnlockType.NewGear, "item_shard_gear_105_laser");
        UserPromoData promo = Promos["promo_gear_1"];
        // The second gear leaves the reward alone but sets the end to 24 hours from now, not 23.
        Assert.Equal((Shard, 24 * 3600L), (promo.rewardItemName, promo.endTime - Now));
        MainLoop.Sleep(25 * 3600);
        // After 25 hours the offer has run out, and only then can another gear take it over.
        Assert.False(Promo.CheckCanBuy("promo_gear_1"));
        // Never twice for the same gear.
        Raise(PromoUnlockType.NewGear, Shard);
        Assert.Same(promo, Promos["promo_gear_1"]);
        Raise(PromoUnlockType.NewGear, "item_shard_gear_105_laser");
        Assert.Equal("item_shard_gear_105_laser", Promos["promo_gear_1"].rewardItemName);
    }

    [Fact]
    public void A_bundle_is_bought_once_with_the_shards_of_its_gear()
    {
        Begin();
        Raise(PromoUnlockType.NewGear, Shard);
        Promo.OnBatchPopupPromo(PromoType.Gear);
        Run(1);
        // Once shown, the offer leaves the batch, so it doesn't pop up by itself again.
        Assert.Equal((1, 0), (Promos["promo_gear_1"].popupCount, Promo.GetBatchPromoData().Count));
        Assert.Equal(3, Find("rewardContainer").Children.Count);
        Player.Tap(Find("btnBuy"));
        Run(0.5);
        Find("msg_purchase").GetComponent<MsgPurchase>()!.OnConfirm();
        Run(1);
        Assert.Equal((1200, 120), (Items[ConstantItem.GEM], Items[Shard]));
        Assert.Equal((false, true, false), (IsShown("popup_promo_common"), IsShown("ui_reward"), Promo.CheckCanBuy("promo_gear_1")));
        // Asks for the purchase past the closed popup: a sold offer must not even bring up the
        // purchase message.
        Promo.OnPurchasePromo("promo_gear_1", PromoSystem.GetPromoItemArgs(GameData.allPromo.dictPromoData["promo_gear_1"].listRewardStr[0]), null);
        Run(0.5);
        Assert.False(IsShown("msg_purchase"));
    }

    [Fact]
    public void A_chain_is_taken_step_by_step()
    {
        Begin();
        Raise(PromoUnlockType.BattleLost, "");
        Promo.OnPopupPromo(PromoType.Endless, "");
        Run(1);
        // The second step is still locked, so the tap must leave buyIndex at 0.
        Player.Tap(Find("containerStep").Children[1]);
        Run(0.5);
        Assert.Equal(0, Promos["promo_endless_1"].buyIndex);
        Player.Tap(Find("containerStep").Children[0]);
        Run(1);
        Assert.Equal((1620, 1), (Items[ConstantItem.COIN], Promos["promo_endless_1"].buyIndex));
        Player.Tap(Find("objBtnConfirm"));
        Run(1);
        // With one step taken, the first shows as received, the second is open and only the third
        // is locked.
        Assert.Equal([true, false, false], Find("containerStep").Children.Select(static step => step.Find("objGet")!.Active));
        Assert.Equal([false, false, true], Find("containerStep").Children.Select(static step => step.Find("objLock")!.Active));
        foreach (int step in new[] { 2, 3 })
        {
            Promo.TakeReward("promo_endless_1", [new() { reward = ConstantItem.COIN, num = 1 }], true, null);
            // buyIndex counts the steps taken; only the third completes the chain, which raises
            // buyCount to 1 and ends the sale.
            Assert.Equal((step, step == 3 ? 1 : 0, step < 3), (Promos["promo_endless_1"].buyIndex, Promos["promo_endless_1"].buyCount, Promo.CheckCanBuy("promo_endless_1")));
        }
    }

    private static void Raise(PromoUnlockType type, string shard) =>
        EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_ACTION, new UIPromoArgs { unlockType = type, ItemName = shard, rarity = Rarity.Legendary });

    private void Begin(int chapter = 1, int level = 1)
    {
        // The progress is set before the game starts, so the offers see it from the beginning.
        StartToHome(change: player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (chapter, level));
        Promo.Begin();
    }
}
