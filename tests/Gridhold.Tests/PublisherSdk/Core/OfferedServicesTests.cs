/*
 * Covers services that have little to do with each other: sets of test levels, links from outside,
 * invitations, rankings, online parameters and the watch on the network. A test usually plays the
 * answer from outside with RecordingBridge.Tell or Http.Sender, then compares what reached heard
 * or the player's record. Unreadable answers matter here, as they must neither throw nor replace
 * what is known.
 */
using System.Text;
using Gridhold.PublisherSdk;
using Newtonsoft.Json;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>Services that the SDK offers to games, each with its own small rules.</summary>
public sealed class OfferedServicesTests : SdkTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void A_set_of_levels_is_joined_at_its_first_level()
    {
        HVDTesting testing = HVDTesting.Instance;
        // Without a set in use, the level counts as "local".
        Assert.Equal("local", testing.getABTestLevel(10).ID);

        testing.Use(new ABLevels { ABLevel = [new() { ID = "hard", START = "10" }] });
        testing.SetTest(true);
        Assert.Equal(new ABlevelObject("hard"), testing.getABTestLevel(10));
        // The second value is the distance from the set's first level: 13 - 10 = 3.
        Assert.Equal(new ABlevelObject("hard", 3), testing.getABTestLevel(13));

        testing.Use(new ABLevels());
        // The player has joined a set that is now gone, which gives "undefined" until the reset
        // makes the levels local again.
        Assert.Equal("undefined", testing.getABTestLevel(13).ID);
        Assert.Equal("local", testing.resetABTestLevel().ID);
        Assert.Equal("local", testing.getABTestLevel(13).ID);
    }

    /// <summary>
    /// Fields part at the hyphen, and a value ends at a further equals sign, so x=3 gives x. A link
    /// without a value or with two types is ignored. A custom value is also announced to listeners,
    /// a gift code is just stored.
    /// </summary>
    [Theory]
    [InlineData("type=custom-value=x=3-c", "x", "", "414 x")]
    [InlineData("type=gift-value=CODE", "", "CODE", "")]
    [InlineData("type=gift", "", "", "")]
    [InlineData("type=other-type=gift-value=1", "", "", "")]
    public void A_link_from_outside_says_what_it_is_for(string link, string custom, string gift, string told)
    {
        HVDeepLinkNew.Instance.Init();
        HVUCallback.Instance.AddListener(HInternalCode.EV_GA_ADJUST_DL_CUSTOM, text => heard.Add("414 " + text));

        RecordingBridge.Tell(HInternalCode.EV_GA_ADJUST_DEEPLINK, link);

        Assert.Equal((custom, gift, told), (User.m_DLCustomValue, User.m_GiftCode, string.Join(',', heard)));
    }

    [Fact]
    public void Friends_who_followed_an_invitation_are_remembered_until_they_are_thanked()
    {
        var game = new Inviter();
        HVDeepLink.Instance.setListener(game);
        // As earlier versions kept it.
        Prefs.SetString("HVDeepLink_completed_users", """{"level":["u9"],"install":["u2"]}""");

        Follow("u3");
        // No config means no friends to add; the list so far has to survive it.
        RecordingBridge.Tell(HInternalCode.DL_SENDER_GET_TASK_STATUS, """{"code":"200","task_id":"install","config":null}""");
        Follow("u1", "u2");
        // The stored u2 comes first, then new names in order of arrival. The second u2 isn't added
        // again.
        Assert.Equal(["u2", "u3", "u1"], game.Installed);

        // Thanked friends leave the list, so u1 is still reported along with u4.
        HVDeepLink.Instance.A_UpdateCompleteUser("install", ["u2", "u3"]);
        Follow("u4");
        Assert.Equal(["u1", "u4"], game.Installed);

        static void Follow(params string[] users) => RecordingBridge.Tell(
            HInternalCode.DL_SENDER_GET_TASK_STATUS, JsonConvert.SerializeObject(new { code = "200", task_id = "install", config = new { cpt_users = users } }));
    }

    [Fact]
    public void A_ranking_that_cannot_be_read_is_none()
    {
        // Scores aside, a missing ranking arrives as null and is written down as "none".
        HVORankMgr.Instance.fetchRanking("stars", 1, 10, rank => heard.Add(rank?.rankInfos[0].user_id ?? "none"));
        RecordingBridge.Tell(HInternalCode.RANK_FETCH, """{"rankInfos":[{"user_id":"ada","scores":[5,7]}]}""");
        HVORankMgr.Instance.fetchRanking("stars", 1, 10, rank => heard.Add(rank is null ? "none" : "some"));
        // The callback still has to be called, or the game would wait for a ranking that isn't
        // coming.
        RecordingBridge.Tell(HInternalCode.RANK_FETCH, "<html>");
        Assert.Equal(["ada", "none"], heard);
    }

    /// <summary>
    /// The version rises from 1 to 2 when the status is 200 and the body can be read; otherwise the
    /// old version stays and no parameters are kept.
    /// </summary>
    [Theory]
    [InlineData(200, """{"newVersion":"2"}""", 2, "2")]
    [InlineData(200, "<html>Please log in</html>", 1, null)]
    [InlineData(200, "", 1, null)]
    [InlineData(500, """{"newVersion":"2"}""", 1, null)]
    public void Only_online_parameters_that_can_be_read_are_kept(int status, string body, int version, string? known)
    {
        HVUAWS.Address = "https://example.org";
        Http.Sender = _ => Task.FromResult(new HttpReply(status, Encoding.UTF8.GetBytes(body), null));

        Await(HVUAWS.Instance.Init("gridhold"));

        // Static like the sender's target above, so it is emptied before the check.
        HVUAWS.Address = "";
        Assert.Equal((version, known), (User.m_OnlineParametersVersion, HVUAWS.Instance.m_HVUOnlineParametersModle?.newVersion));
    }

    [Fact]
    public void A_change_of_the_network_is_told_once()
    {
        Func<bool> before = HVUIntel.IsReachable;
        bool isReachable = true;
        HVUIntel.IsReachable = () => isReachable;
        HVUIntel.Instance.Init();
        // A second Init must not start a second watch, which would double the looks counted below.
        HVUIntel.Instance.Init();
        int looks = 0;
        HVUIntel.Instance.AddNetworkStatusEvent(_ => looks++);
        HVUIntel.Instance.AddNetworkChangeEvent(now => heard.Add($"{now}"));

        Run(3.5);
        isReachable = false;
        Run(2);

        HVUIntel.IsReachable = before;
        // The first look counts as a change, so the state at the beginning is told too; later
        // looks with the same result are silent.
        Assert.Equal(["True", "False"], heard);
        // One look per second makes five in 5.5 seconds, whether or not anything changed.
        Assert.Equal(5, looks);
    }

    private sealed class Inviter : IDeepLink
    {
        public List<string> Installed { get; private set; } = [];

        public void Share(bool isSuccess) { }

        /// <summary>
        /// Replaces the list instead of adding to it, so the tests see exactly what the latest call
        /// handed over.
        /// </summary>
        public void A_TaskComplete_Instance(List<string> cpt_users) => Installed = cpt_users;

        public void A_TaskComplete_Level(List<string> cpt_users) { }
    }
}
