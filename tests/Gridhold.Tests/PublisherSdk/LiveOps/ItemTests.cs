/*
 * Checks what follows when a player takes an item: the request to the native side, the answer to
 * the game and the counts that are kept. `Take` makes the time known, loads a document with the
 * wanted style, shows the item at the node "here" and clicks it. Tests then let time run and
 * answer as the native side would. The answers to the click gather in `answers`, where an item
 * that is still open has left nothing.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>What happens when the player takes an item, up to the native side and back.</summary>
public sealed class ItemTests : LiveOpsTest
{
    /// <summary>
    /// STYLE is replaced by the action under test. The item may be taken once, and its follow-up
    /// list names "never", whose condition asks for a level above 99, before "b".
    /// </summary>
    private const string Document = """
        {'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],
         'OPSITEMLIST':[{'ID':'a','ACTION':'STYLE','GROUP':'g','INFO':'{url=https://example.org}','ITEM':'{never=1},{b=1}','TIMES_ACTION':'1','IS_CLOSE_BY_ACTION':'off'},
                        {'ID':'never','CONDITION':'{u_lv_max>99}'},{'ID':'b','ACTION':'opsEvent','GROUP':'gb'}]}
        """;

    private readonly List<string> answers = [];

    [Theory]
    [InlineData("show,click,success", "success")]
    [InlineData("show,cancel", "fail")]
    [InlineData("cancel", "fail")]
    [InlineData("show", "")]
    [InlineData("", "fail")]
    public void A_video_ends_as_the_native_side_tells(string told, string expected)
    {
        // As in a battle that waits for the player.
        GameTime.Scale = 0f;
        Bridge.Answers[HInternalCode.AD_V_HAS] = SdkTexts.Yes;
        Take("video");
        Run(0.6);
        Assert.Equal("here", Bridge.Last(HInternalCode.AD_V_SHOW));

        // Empty entries are dropped, so the case with an empty text tells nothing at all and
        // leaves the item to its time limit.
        foreach (string answer in told.Split(',', StringSplitOptions.RemoveEmptyEntries)) RecordingBridge.Tell(HInternalCode.AD_V_SHOW, answer);
        // Within these seconds a video that did not begin is given up as "fail". One that has
        // reported "show" stays open, which is why its expected answer is empty.
        Run(25);
        // A message that is unknown and late must change neither the answer nor the counts.
        RecordingBridge.Tell(HInternalCode.AD_V_SHOW, "unheard of");

        Assert.Equal(expected, string.Join(' ', answers));
        bool isWatched = expected == "success";
        // Both the daily count and the count of the group rise with a watched video alone, so a
        // canceled one does not use up the item's single time.
        Assert.Equal((isWatched ? 1 : 0, isWatched ? 1 : 0), (User.today_ad_video_times, User.GetEffectiveTime("g")!.times));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.15)]
    [InlineData(0.25)]
    [InlineData(0.35)]
    [InlineData(0.45)]
    public void A_video_that_is_taken_back_at_any_check_is_waited_for(double takenBack)
    {
        Bridge.Answers[HInternalCode.AD_V_HAS] = SdkTexts.Yes;
        Take("video");
        // The delays fall between the repeated checks that precede the show. A video lost at any
        // of these moments must not be requested from the bridge.
        Run(takenBack);
        Bridge.Answers[HInternalCode.AD_V_HAS] = SdkTexts.No;
        Run(2);
        Assert.Equal(0, Bridge.Count(HInternalCode.AD_V_SHOW));

        Bridge.Answers[HInternalCode.AD_V_HAS] = SdkTexts.Yes;
        // Once it is ready again, the checks run through anew and end in a single show.
        Run(1.1);
        Assert.Equal(1, Bridge.Count(HInternalCode.AD_V_SHOW));
    }

    [Fact]
    public void A_missing_video_gets_some_seconds_to_come()
    {
        Take("video");
        // The wait ends between 7.5 and 8.5 seconds. Before that the player has no answer, and
        // after it "noAds".
        Run(7.5);
        Assert.Empty(answers);
        Run(1);
        Assert.Equal(["noAds"], answers);
        Assert.Equal(0, Bridge.Count(HInternalCode.AD_V_SHOW));
    }

    [Theory]
    [InlineData("show,success", "success", 1)]
    [InlineData("cancel", "fail", 0)]
    public void An_ad_between_pages_ends_as_the_native_side_tells(string told, string expected, int shown)
    {
        Bridge.Answers[HInternalCode.AD_N_HAS] = SdkTexts.Yes;
        Take("ngs");
        foreach (string answer in told.Split(',')) RecordingBridge.Tell(HInternalCode.AD_N_SHOW, answer);

        Assert.Equal([expected], answers);
        // The ad counts for the day when it was shown, and a canceled one leaves the count at
        // zero.
        Assert.Equal(shown, User.today_ad_ngs_times);
    }

    [Theory]
    [InlineData("opsEvent", "success")]
    [InlineData("selfPromtion", "success")]
    [InlineData("proList", "success")]
    [InlineData("ngs", "noAds")]
    [InlineData("native", "noAds")]
    [InlineData("banner", "fail")]
    [InlineData("rateGame", "fail")]
    [InlineData("giftCode", "")]
    public void Other_items_answer_at_once(string style, string expected)
    {
        Assert.True(Take(style));
        Assert.Equal([expected], answers);
    }

    [Theory]
    [InlineData("yes")]
    [InlineData("pending")]
    public void An_offer_gives_itself_once_it_is_paid(string answer)
    {
        KnowTime();
        HVUIAP.Instance.Init();
        Load("""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],'IAPLIST':[{'TYPE':'inApp','PRICE':'4.99','ANDROID':'pack'}],
             'OPSITEMLIST':[{'ID':'a','ACTION':'inApp','PRICE':'4.99','GROUP':'g','ITEM':'{remove_ads=1}'}]}
            """);
        HVOPSItem item = HVOPSMgr.Instance.GetOPSItem("here", null)!;
        item.ActionClick();
        RecordingBridge.Tell(HInternalCode.IAP_BUY, answer);
        // A pending answer does not make the item bought yet, but the report below does.
        Assert.Equal(answer == "yes", item.IsPurchase());

        RecordingBridge.Tell(HInternalCode.EV_IAP_SUCCESS, "yes%pack%order1");
        Assert.True(item.IsPurchase());
        // After "yes" the report comes second, and the item must still be complete just once.
        Assert.Equal((1, 1), (User.u_ad_state, item.GetCompleteTimes()));
    }

    [Fact]
    public void An_item_taken_often_enough_says_that_nothing_begins()
    {
        Assert.True(Take("opsEvent"));
        // The first click has used the one time that the document allows, so this one returns
        // false and adds no answer.
        Assert.False(Take("opsEvent"));
        Assert.False(Take("localPush"));
        Assert.Single(answers);
    }

    private bool Take(string style)
    {
        KnowTime();
        Bridge.Answers[HInternalCode.AD_B_HAS] = SdkTexts.Yes;
        Load(Document.Replace("STYLE", style));
        // The item is fetched after the document is loaded, since it comes from the strategy of
        // the node "here". It is null when no item fits.
        HVOPSItem item = HVOPSMgr.Instance.GetOPSItem("here", null)!;
        item.ActionShow();
        return item.ActionClick((string result) => answers.Add(result));
    }
}
