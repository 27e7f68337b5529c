/*
 * Drives purchases through the SDK against a recorded native side and checks what the game hears,
 * what the player's record counts and what is handed over late. The constructor starts the store
 * with three products and makes the time known. A test then buys, and plays the store with
 * `Answer` for the direct reply and `Report` for the separate payment report. Results of the
 * running purchase gather in `heard`, and those that come after it was closed gather in `late`.
 * The two channels are kept apart because a payment may be reported long after the game stopped
 * waiting.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>A purchase from the tap to what it gives, with every ending that a store has.</summary>
public sealed class PurchaseTests : SdkTest
{
    /// <summary>
    /// A payment report has three parts divided by percent signs: the answer, the product and the
    /// order. The order part is what tells a repeated report from a new payment.
    /// </summary>
    private const string PRODUCT = "iap_4_99", PAID = "yes%iap_4_99%order1";

    private readonly List<HVResultIapType> heard = [];
    private readonly List<string> late = [];

    public PurchaseTests()
    {
        StartStore();
        KnowTime();
    }

    private void StartStore()
    {
        HVUIAP.Instance.Init();
        HVOPStrategy.Instance.Use("""
            {"IAPLIST":[
              {"TYPE":"inApp","PRICE":"4.99","ANDROID":"iap_4_99"},
              {"TYPE":"inApp","PRICE":"9.99","ANDROID":"iap_9_99"},
              {"TYPE":"subscription","PRICE":"2.99","ANDROID":"vip","RESTORE_ITEM":"{remove_ads=1},{sub_state=2}"}]}
            """);
    }

    private void Buy(string item = "gems", string price = "4.99", string type = "inApp") => HelvoSDK.IapBuy(price, type, heard.Add, item);

    private static void Answer(string answer) => RecordingBridge.Tell(HInternalCode.IAP_BUY, answer);

    private static void Report(string report = PAID) => RecordingBridge.Tell(HInternalCode.EV_IAP_SUCCESS, report);

    [Theory]
    [InlineData("yes", HVResultIapType.completed)]
    [InlineData("pending", HVResultIapType.pending)]
    [InlineData("canceled", HVResultIapType.canceled)]
    [InlineData("failed", HVResultIapType.failed)]
    [InlineData("", HVResultIapType.error)]
    public void The_store_answers_in_one_of_five_ways(string answer, HVResultIapType result)
    {
        Buy();
        // The second tap comes while the first purchase is still open. It must add no result of
        // its own, so one answer from the store leaves exactly one entry in `heard`.
        Buy();
        Assert.Equal(PRODUCT, Bridge.Last(HInternalCode.IAP_BUY));
        Assert.Empty(heard);

        Answer(answer);

        Assert.Equal([result], heard);
        Assert.False(HVUIAP.Instance.m_IsBuy);
        // A pending purchase is the one ending here that leaves an open order behind, so that a
        // later payment can still be matched to its item.
        Assert.Equal(result == HVResultIapType.pending ? 1 : 0, User.m_List_MissingOrder.Count);
    }

    [Theory]
    [InlineData("5.99", "inApp")]
    [InlineData("4.99", "subscription")]
    public void What_the_store_does_not_have_fails_at_once(string price, string type)
    {
        Buy("gems", price, type);
        Assert.Equal([HVResultIapType.failed], heard);
        Assert.Equal(0, Bridge.Count(HInternalCode.IAP_BUY));
    }

    [Fact]
    public void Without_a_store_a_purchase_fails_at_once()
    {
        HelvoSDK.Bridge = null;
        HVUIAP.Instance.Buy(PRODUCT, "gems", answer => late.Add(answer));
        Assert.Equal(["failed"], late);
        Assert.False(HVUIAP.Instance.m_IsBuy);
    }

    [Fact]
    public void A_payment_is_counted_by_its_report()
    {
        Buy();
        Answer("yes");
        // The direct answer completes the purchase for the game but counts no money. Counting
        // waits for the report, otherwise a payment that brings both would count twice.
        Assert.Equal(0, User.u_iap_times);

        Report();

        Assert.Equal((1, 1, 0), (User.u_iap_times, User.today_iap_times, User.c_iap_gap_lv));
        Assert.Equal(4.99, User.u_iap_amount, 5);
        // The lifetime value takes 65 percent of the price: 4.99 * 0.65 = 3.2435, while the amount
        // above keeps the full 4.99.
        Assert.Equal(3.2435, User.u_ltv, 4);
        Assert.Equal([HVResultIapType.completed], heard);
    }

    [Fact]
    public void An_unanswered_purchase_frees_the_screen_and_stays_open_until_it_is_paid()
    {
        HelvoSDK.IapLateListener(late.Add);
        Buy();
        // One second beyond the patience is enough to close the waiting purchase as pending and to
        // free `m_IsBuy`.
        Run(HVUIAP.PATIENCE + 1);
        Assert.Equal([HVResultIapType.pending], heard);
        Assert.False(HVUIAP.Instance.m_IsBuy);

        Report();
        // The same order is reported twice on purpose. The item must be handed over once and the
        // payment counted once.
        Report();

        Assert.Equal(["gems"], late);
        Assert.Equal([HVResultIapType.pending], heard);
        Assert.Equal(1, User.u_iap_times);
    }

    [Theory]
    [InlineData("""{"gems":500}""", """{"gems":500}""")]
    [InlineData("=gems", "=gems")]
    [InlineData(null, PRODUCT)]
    public void What_is_paid_late_is_told_in_the_games_own_words(string? item, string told)
    {
        HelvoSDK.IapLateListener(late.Add);
        HelvoSDK.IapBuy("4.99", "inApp", heard.Add, item);
        Answer("pending");
        Report();
        Assert.Equal([told], late);
    }

    [Fact]
    public void Who_is_asked_by_the_store_may_think_it_over()
    {
        Buy();
        Answer("asking");
        // After "asking" the patience no longer applies, so even twice that time brings no result
        // until the store gives a real answer.
        Run(HVUIAP.PATIENCE * 2);
        Assert.Empty(heard);
        Answer("yes");
        Assert.Equal([HVResultIapType.completed], heard);
    }

    [Fact]
    public void A_late_yes_is_never_taken_for_the_purchase_after_it()
    {
        HelvoSDK.IapLateListener(late.Add);
        Buy();
        Run(HVUIAP.PATIENCE + 1);
        Buy("chest", "9.99");

        // This answer names no product, and the chest is what is being bought now. It must not
        // complete the chest, since the report that follows shows that the gems were paid.
        Answer("yes");
        Report();

        Assert.Equal(["gems"], late);
        Assert.True(HVUIAP.Instance.m_IsBuy);

        Answer("yes");
        Report("yes%iap_9_99%order2");

        Assert.Equal([HVResultIapType.pending, HVResultIapType.completed], heard);
        Assert.Equal(["gems"], late);
    }

    [Fact]
    public void What_is_paid_after_the_end_of_the_game_arrives_in_the_next_run_once()
    {
        Buy();
        // A new main loop stands for the next start of the game. The bridge, the callbacks and the
        // store have to be set up again before the native side can tell anything.
        _ = new MainLoop(seed: 2);
        HelvoSDK.Bridge = Bridge;
        HVUCallback.Instance.Init();
        StartStore();

        RecordingBridge.Tell(HInternalCode.EV_CATCH_MISSING_ORDER, PRODUCT);
        Report();
        // Nobody listens yet, so the paid item must be kept until a listener is set and not be
        // dropped.
        Assert.Empty(late);

        HelvoSDK.IapLateListener(late.Add);
        // Setting the listener again and catching the same product again must not hand the item
        // over a second time.
        HelvoSDK.IapLateListener(late.Add);
        RecordingBridge.Tell(HInternalCode.EV_CATCH_MISSING_ORDER, PRODUCT);

        Assert.Equal(["gems"], late);
        Assert.Equal(1, User.u_iap_times);
    }

    [Fact]
    public void A_subscription_that_is_paid_late_gives_the_same()
    {
        Buy("vip", "2.99", "subscription");
        Answer("pending");
        Assert.Equal((0, 0, false), (User.u_ad_state, User.u_sub_state, User.m_IsSub));

        RecordingBridge.Tell(HInternalCode.EV_CATCH_MISSING_ORDER, "vip");
        Assert.Equal((1, 2, true), (User.u_ad_state, User.u_sub_state, User.m_IsSub));
    }

    [Fact]
    public void A_subscription_removes_ads_and_is_restored_with_all_it_gives()
    {
        Buy("vip", "2.99", "subscription");
        Answer("yes");
        Assert.Equal((1, 2, true), (User.u_ad_state, User.u_sub_state, User.m_IsSub));

        (User.u_ad_state, User.u_sub_state) = (0, 0);
        HelvoSDK.IapRestore(isDone => late.Add($"{isDone}"));
        // Two products are restored in one text, divided by a bar. The unknown one is passed over
        // and does not spoil the restore of "vip".
        RecordingBridge.Tell(HInternalCode.IAP_RESTORE, "unknown|vip");

        Assert.Equal((1, 2), (User.u_ad_state, User.u_sub_state));
        Assert.Equal(["True"], late);
    }

    [Theory]
    [InlineData("", "$4.99", "$1")]
    [InlineData("€4.49", "€4.49", "€0.89")]
    [InlineData("US$4.99", "$4.99", "US$1")]
    public void A_price_is_shown_in_the_players_currency(string answer, string price, string parity)
    {
        Bridge.Answers[HInternalCode.IAP_GET_PRICE] = answer;
        // The last argument is worth 1 at the listed price of 4.99 and is scaled to the store's
        // price: 4.49 / 4.99 * 1 = 0.8998, shown as €0.89 because it is cut and not rounded.
        // Without an answer the listed dollar price is used.
        Assert.Equal(new HVSeri_IAPPrice(price, parity), HelvoSDK.IapGetPrice("4.99", "inApp", 1f));
    }
}
