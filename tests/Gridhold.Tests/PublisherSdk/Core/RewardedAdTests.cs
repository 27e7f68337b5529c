/*
 * Follows ads from the game's request through the strategy to the native side and back to the
 * game's callback. The constructor says that a video is ready and loads a strategy with one video
 * node and one node that ends in nothing. Tests make the time known, ask for a node, let time run
 * and then answer in place of the native side. `heard` collects each callback, so comparing the
 * whole list also shows that a request was answered just once.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>A rewarded ad from the game's request to its answer, over the strategy and the native part.</summary>
public sealed class RewardedAdTests : SdkTest
{
    private readonly List<bool> heard = [];

    public RewardedAdTests()
    {
        Bridge.Answers[HInternalCode.AD_V_HAS] = "yes";
        HVOPStrategy.Instance.Use("""
            {"VERSION":[{"info":"1"}],
             "OPSNODE":[{"NODE":"v_revive","STRATEGY":"{video=1}"},{"NODE":"n_end","STRATEGY":"{OPS_NONE=1}"}],
             "OPSITEMLIST":[{"ID":"video","ACTION":"video","GROUP":"g","TIME_ZONE":"UTC"}]}
            """);
    }

    private void Ask(string node = "v_revive") => HelvoSDK.AdVideoShow(node, heard.Add);

    private static void Answer(string answer) => RecordingBridge.Tell(HInternalCode.AD_V_SHOW, answer);

    [Theory]
    [InlineData("success", true)]
    [InlineData("cancel", false)]
    public void The_reward_depends_on_how_the_video_went(string end, bool isGranted)
    {
        KnowTime();
        Ask();
        // A ready video is not shown in the same moment as it is asked for, so time has to run
        // before the bridge gets the request.
        Run(1);
        Assert.Equal("v_revive", Bridge.Last(HInternalCode.AD_V_SHOW));

        Answer("show");
        Answer("click");
        Assert.Empty(heard);
        Answer(end);
        // The request has already ended, so this extra "success" must neither turn a canceled
        // video into a reward nor give a second one.
        Answer("success");

        Assert.Equal([isGranted], heard);
        Assert.Equal((isGranted ? 1 : 0, 1), (User.u_ad_video_times, User.USER_I_TIMES_CLICK_VIDEO));
    }

    [Fact]
    public void Without_an_item_there_is_no_reward()
    {
        KnowTime();
        Ask("v_unknown");
        Ask("n_end");
        // An unknown node and a node whose strategy names no item end alike: the callback gets
        // false at once and the game is not left waiting.
        Assert.Equal([false, false], heard);
    }

    [Fact]
    public void Before_the_time_is_known_nothing_is_shown()
    {
        Ask();
        Assert.Equal([false], heard);
    }

    [Fact]
    public void Ads_that_a_game_wants_at_its_start_are_loaded_once_the_time_is_known()
    {
        HVOPStrategy.Instance.Use("""{"OPSNODE":[{"NODE":"ad_load","STRATEGY":"{load=1}"}],"OPSITEMLIST":[{"ID":"load","ACTION":"loadAds","GROUP":"g"}]}""");
        HelvoSDK.AdStartLoadADS();
        // The wish to load is kept while the time is unknown and carried out by `KnowTime`,
        // without a second call from the game.
        Assert.Equal(0, Bridge.Count(HInternalCode.AD_START_LOAD));
        KnowTime();
        Assert.Equal(1, Bridge.Count(HInternalCode.AD_START_LOAD));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(10, 0)]
    public void An_ad_covers_the_start_unless_the_time_was_long_in_coming(double seconds, int shown)
    {
        HVOPStrategy.Instance.Use("""{"OPSNODE":[{"NODE":"n_start","STRATEGY":"{splash=1}"}],"OPSITEMLIST":[{"ID":"splash","ACTION":"ngs","GROUP":"g"}]}""");
        HelvoSDK.Init("");
        MainLoop.Sleep(seconds);
        Tick(3);
        Assert.Equal(shown, Bridge.Count(HInternalCode.AD_SPLASH_SHOW));
    }

    [Theory]
    [InlineData("yes")]
    [InlineData("")]
    public void A_silent_native_part_does_not_hold_the_player(string isReady)
    {
        KnowTime();
        Bridge.Answers[HInternalCode.AD_V_HAS] = isReady;
        Ask();
        // Both cases must end within 30 seconds: a video that is ready but never reports back, and
        // one that does not become ready.
        Run(30);
        Assert.Equal([false], heard);
    }

    [Fact]
    public void Who_sees_no_ads_just_goes_on_between_pages()
    {
        KnowTime();
        User.u_sub_state = 1;
        Assert.False(HelvoSDK.AdNgsShow("n_end", heard.Add));
        // The call returns false because no ad begins, yet the callback gets true so that the game
        // moves on to the next page.
        Assert.Equal([true], heard);
    }

    [Fact]
    public void A_permanent_removal_of_ads_is_never_taken_back_by_a_temporary_one()
    {
        HelvoSDK.UserSetTempRemoveAds(true);
        Assert.True(HelvoSDK.UserHasRemoveAds() && !HelvoSDK.UserHasPerpetualRemoveAds());
        HelvoSDK.UserSetTempRemoveAds(false);
        Assert.False(HelvoSDK.UserHasRemoveAds());

        HelvoSDK.UserSetRemoveAds(true);
        // Taking back the temporary removal must leave the permanent one in place.
        HelvoSDK.UserSetTempRemoveAds(false);
        Assert.True(HelvoSDK.UserHasPerpetualRemoveAds());
    }
}
