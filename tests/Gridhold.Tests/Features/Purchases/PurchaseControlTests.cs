/*
 * Sends the store's answers by hand and checks what they do to the player's goods, books and VIP
 * standing. The purchase tests put a recording bridge in place of the platform and then report
 * success, refusal or a payment that comes late. The offline test works with the developers' own
 * purchase control, and the VIP test needs no store at all, only a new player and a VipSystem.
 */
using Gridhold.PublisherSdk;
using Gridhold.Tests.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>What the game makes of each answer of the store.</summary>
public sealed class PurchaseControlTests : StoreTest
{
    private static UserAnalytics Books => User.userAnalytics;

    [Theory]
    [InlineData("yes", 10, 1)]
    [InlineData("canceled", 0, 0)]
    [InlineData("failed", 0, 0)]
    [InlineData("pending", 0, 0)]
    public void Only_what_is_paid_is_booked(string answer, int gems, int purchases)
    {
        // The bridge and its platform have to be set before the game starts, for the purchase
        // control is chosen by then and GoHome insists on the Android one.
        var bridge = new RecordingBridge();
        bridge.Answers[HInternalCode.UT_GET_SDK_PLATFORM] = nameof(HVCPlatform.android_max);
        HelvoSDK.Bridge = bridge;
        StartOnline();
        var heard = new List<string>();
        // The gems are counted at the moment of the event. An entry ending in 1010 therefore shows
        // that the goods were given before the listeners heard of the purchase.
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => heard.Add($"{args.action} {args.target} {Count(ConstantItem.GEM)}"));
        Shop.OnBuyIap(Offer("gem_1"), null);
        // Nothing else can be touched until the store answers.
        Assert.Equal(Screen.Size, Scene.Current.Roots.SelectMany(Below).Single(static part => part.Name == "loading").Rect!.Size);
        RecordingBridge.Tell(HInternalCode.IAP_BUY, answer);

        Assert.Equal((1000 + gems, purchases, purchases > 0), (Count(ConstantItem.GEM), Books.iapCount, User.userTag.isPayUser));
        Assert.Equal(purchases, heard.Count(static action => action == "IAPComplete gridhold.gem_1 1010"));
        Assert.Equal(purchases > 0, VipSystem.Instance.IsLuckyStatus());
        // Only the pending order has a future; the other three answers have settled theirs.
        if (answer != "pending") return;

        // The game begins anew, and only then the store hears of the money.
        Game.Instance.Restart();
        Run(0.2);
        // The money is reported 0.2 seconds after the restart and once more at home. One order was
        // placed, so the goods may come only once: 1000 gems become 1010, not 1020.
        ReportPaid("0.99");
        GoHome();
        ReportPaid("0.99");
        Assert.Equal((1010, 1, 1), (Count(ConstantItem.GEM), Books.iapCount, Offer("gem_1").buyCount));
        Assert.True(IsShown("ui_reward"));
    }

    [Fact]
    public void What_an_event_sells_is_whole_however_late_the_payment_comes()
    {
        var bridge = new RecordingBridge();
        bridge.Answers[HInternalCode.UT_GET_SDK_PLATFORM] = nameof(HVCPlatform.android_max);
        HelvoSDK.Bridge = bridge;
        StartOnline();
        PayLate();
        Assert.Equal((true, 1), (ActivitySystem.HasPass(ActivityType.Short), Books.iapCount));
        // Paid after the end, the pass is for the next event.
        UserActivityData record = ActivitySystem.Instance.GetRecord(ActivityType.Short)!;
        // An end time of 0 lies in the past, so the next payment finds the event over. The pass
        // must then go to a new record, not into the old one.
        record.endTime = 0;
        PayLate();
        Assert.NotSame(record, ActivitySystem.Instance.GetRecord(ActivityType.Short));
        Assert.Equal((true, 2), (ActivitySystem.HasPass(ActivityType.Short), Books.iapCount));

        static void PayLate()
        {
            // No callbacks are given, so the grant can't depend on them. Every call places an
            // order of its own, which is why the same report counts again and the second round
            // ends with two payments.
            IAPControl.Instance.OnPurchaseConsumable("gridhold.fund_activity_short", null, null);
            RecordingBridge.Tell(HInternalCode.IAP_BUY, "pending");
            ReportPaid("6.99");
        }
    }

    [Fact]
    public void Offline_developers_buy_after_a_moment_even_while_the_game_stands_still()
    {
        (Config.productMode, Config.debugTool) = (ProductMode.DevOffline, DebugTool.On);
        StartToHome();
        Assert.IsType<DevIAPControl>(IAPControl.Instance);
        // The game's time stands still, so the wait must run on a clock that ignores the scale. It
        // ends somewhere between 0.4 and 0.6 seconds, and a developer's purchase isn't booked.
        GameTime.Scale = 0;
        int bought = 0;
        IAPControl.Instance.OnPurchaseConsumable("gridhold.gem_2", () => bought++, null);
        Run(0.4);
        Assert.Equal(0, bought);
        Run(0.2);
        Assert.Equal((1, 0), (bought, Books.iapCount));
        Assert.Equal("4.99", IAPControl.Instance.GetLocalPriceString("gridhold.gem_2"));
    }

    [Theory]
    [InlineData(0f, 0)]
    [InlineData(6.98f, 0)]
    [InlineData(6.99f, 1)]
    [InlineData(19.99f, 2)]
    [InlineData(10000f, 10)]
    public void What_was_spent_makes_the_VIP_level(float spent, int level)
    {
        GameData.userData = new();
        User.Init();
        // The level follows from the sum alone: 6.98 is still level 0, 6.99 is level 1, and 10000
        // gives 10.
        Books.iapValue = spent;
        VipSystem vip = new SceneObject("vip").AddComponent<VipSystem>();
        vip.Init();
        Assert.Equal((level, false), (vip.GetVipLevel(), vip.IsLuckyStatus()));
        vip.OnRecharge();
        Assert.True(vip.IsLuckyStatus());
        vip.ChangeLuckyStatus();
        // The lucky status comes with the first payment of a day. Once it is used up, another
        // payment brings it back only after the daily reset.
        vip.OnRecharge();
        Assert.False(vip.IsLuckyStatus());
        Books.ResetDaily();
        vip.OnRecharge();
        Assert.True(vip.IsLuckyStatus());
    }
}
