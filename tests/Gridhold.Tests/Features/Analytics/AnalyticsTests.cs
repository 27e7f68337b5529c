/*
 * Runs AnalyticsControl against a fake web service and looks at what arrives there and at the
 * publisher's bridge. The constructor prepares user data, configuration and publisher events, then
 * replaces Http.Sender with a function that stores each request body and replies with whatever the
 * answer field gives. Tests change that field between events to play a service that accepts,
 * refuses or can't be reached. Events flattens the stored bodies into short lines, so an event
 * that was sent twice appears twice.
 */
using System.Text;
using Gridhold.PublisherSdk;
using Gridhold.Tests.PublisherSdk;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

public sealed class AnalyticsTests : SdkTest
{
    private readonly List<JObject> received = [];
    private readonly AnalyticsControl analytics;
    /// <summary>
    /// Called anew for each request, so a test can assign another reply halfway through.
    /// </summary>
    private Func<HttpReply> answer = static () => new HttpReply(200, [], null);

    public AnalyticsTests()
    {
        GameData.userData = new();
        GameData.userData.Init();
        GameData.userData.userAccount.userID = 77;
        GameConfig.main = new() { productMode = ProductMode.Release, analyticsUrl = "https://analytics.example/events", amplitudeAppKey = "app" };
        HVDEvent.Instance.Init();
        // Comes after the Init above, so that calls made by the setup don't mix with those of the
        // test.
        Bridge.Calls.Clear();
        Http.Sender = call =>
        {
            Assert.Equal("https://analytics.example/events", call.Url);
            received.Add(JObject.Parse(Encoding.UTF8.GetString(call.Body!)));
            return Task.FromResult(answer());
        };
        analytics = new SceneObject("[Manager]").AddComponent<AnalyticsControl>();
    }

    private List<string> Events => [.. received.SelectMany(static body => body["events"]!).Select(static e => $"{e["event_type"]} {e["event_properties"]!.ToString(Formatting.None)}")];

    [Fact]
    public void The_service_hears_of_the_player_s_way_and_the_publisher_of_its_levels()
    {
        analytics.Init(isNewRegisterUser: true);
        analytics.OnLogin();
        analytics.OnLogLevelFail(LevelType.Normal, 2, 5, 3, 10);
        analytics.OnLogLevelQuit(LevelType.Event, 2, 5, 3);
        analytics.OnLogIAPSelect("gems", 0.99f);
        analytics.OnLogIAPSucceed("gems", 0.5f);
        // Being hidden for 20 ends the session and begins another, which accounts for the last two
        // events in the list below.
        HeadlessHost.Hide(20);

        // The order counts too. LOGIN still says the user isn't paying because the purchase comes
        // later, and only LEVEL FAIL carries a value made of chapter and level, 2_5.
        Assert.Equal(
        [
            "session_start {}",
            """REGISTER {"install_store":"Unknown","user_id":77}""",
            """LOGIN {"user_id":77,"install_store":"Unknown","is_paying_user":false,"LOGIN DAY":1}""",
            """LEVEL FAIL {"type":"Normal","chapter_id":"2","level_id":"5","wave":"3","value":"2_5"}""",
            """LEVEL QUIT {"type":"Event","level_id":"5","wave":"3"}""",
            """IAP SELECT {"product_id":"gems","price":0.99}""",
            """IAP SUCCEED {"product_id":"gems","revenue":0.5}""",
            "session_end {}",
            "session_start {}",
        ], Events);
        Assert.All(received, static body => Assert.Equal(("app", "77"), ((string?)body["api_key"], (string?)body["events"]![0]!["user_id"])));
        UserAnalytics counts = GameData.userData.userAnalytics;
        Assert.Equal((1, 1, true), (counts.loginCount, counts.loginCountDaily, counts.isPayDaily));

        // The publisher's events are read from the bridge only after this call has sent what was
        // collected.
        HVDEvent.Instance.SendAllEvent();
        JObject[] told = [.. Bridge.Calls.Where(static call => call.Code == HInternalCode.GA_EVENT).Select(static call => JObject.Parse(call.Message))];
        // Three events for the publisher: quitting a level, login and registration are told to the
        // service alone.
        Assert.Equal(["lv_failed", "store_click", "store_success"], told.Select(static e => (string?)e["event_name"]));
        Assert.Equal(("31", "lvFailed_outLife"), ((string?)told[0]["lv_process"], (string?)told[0]["lv_node"]));
        // The ID joins the product with its price at selection, 0.99 as 0099. The 0.5 of the later
        // success doesn't change it.
        Assert.Equal("gems_0099", HVUIAP.Instance.m_IapId);
    }

    [Fact]
    public void What_the_service_cannot_take_waits_and_what_it_refuses_is_dropped()
    {
        answer = static () => new HttpReply(0, [], "No way there");
        analytics.Init(isNewRegisterUser: false);
        analytics.OnLogIAPFailed("a");
        answer = static () => new HttpReply(400, [], "HTTP 400");
        analytics.OnLogIAPFailed("b");
        answer = static () => new HttpReply(200, [], null);
        analytics.OnLogIAPFailed("c");
        // Status 0 keeps the events and status 400 drops them. The session start goes alone (1)
        // and is kept, "a" goes with it (2) and both are kept, "b" makes it 3 and all are refused,
        // so "c" travels alone (1).
        Assert.Equal([1, 2, 3, 1], received.Select(static body => body["events"]!.Count()));
        // A repeated event keeps its insert_id, by which the receiver can recognise it as the same
        // one.
        Assert.Equal(received[0]["events"]![0]!["insert_id"], received[2]["events"]![0]!["insert_id"]);
    }

    [Fact]
    public void What_waits_for_a_service_that_is_away_has_an_end()
    {
        var first = new TaskCompletionSource<HttpReply>();
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        // The first request stays open until SetResult, so the 600 events that follow have to
        // wait. Later requests get the same task, by then completed with status 0, and fail at
        // once.
        Http.Sender = _ => first.Task;
        analytics.Init(isNewRegisterUser: false);
        for (int i = 0; i < 600; i++) analytics.OnLogIAPFailed("a");
        first.SetResult(new HttpReply(0, [], "No way there"));
        Tick();
        for (int i = 0; i < 100; i++) analytics.OnLogIAPFailed("b");
        Http.Sender = service;
        analytics.OnLogIAPFailed("c");
        // Of the 702 events raised, session start included, only 501 reach the service. Without a
        // limit the whole backlog would arrive.
        Assert.Equal(501, Events.Count);
    }

    [Theory]
    [InlineData("", ProductMode.Release)]
    [InlineData("http://analytics.example/events", ProductMode.Release)]
    [InlineData("https://analytics.example/events", ProductMode.DevOffline)]
    public void Without_a_safe_address_nobody_hears_anything(string address, ProductMode mode)
    {
        Tolerate("must begin with https");
        (GameConfig.main.analyticsUrl, GameConfig.main.productMode) = (address, mode);
        // Registration is reported even before Init here, and must stay as silent as the rest. The
        // third case has a good address, so there the product mode alone has to stop the sending.
        analytics.OnRegister();
        analytics.Init(isNewRegisterUser: true);
        analytics.OnLogin();
        analytics.OnLogLevelWin(LevelType.Event, 1, 1);
        Assert.Empty(received);
    }
}
