/*
 * Follows what a game reports to HVDEvent until it leaves as GA_EVENT messages, which the
 * recording bridge keeps, and checks the player's record that changes on the way. Events wait in a
 * queue that the main loop empties bit by bit; Sent empties it at once and parses the messages
 * since the constructor. The attribute reporter is tested on its own, as it compares the record
 * with what it told last.
 */
using Gridhold.PublisherSdk;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests.PublisherSdk;

public sealed class DataEventTests : SdkTest
{
    private static HVDEvent Events => HVDEvent.Instance;

    public DataEventTests()
    {
        Events.Init();
        // Whatever Init sent is forgotten, so the counts in the tests begin at zero.
        Bridge.Calls.Clear();
    }

    /// <summary>Sends all that waits, and returns the data events sent so far.</summary>
    private List<JObject> Sent()
    {
        Events.SendAllEvent();
        return [.. Bridge.Calls.Where(static call => call.Code == HInternalCode.GA_EVENT).Select(static call => JObject.Parse(call.Message))];
    }

    [Fact]
    public void A_level_reports_its_course_with_what_is_known_of_the_player()
    {
        Events.onLvStart(10, "main", "hard", new Dictionary<string, object> { ["lv_id"] = "2_5" });
        Run(90);
        // The 20 seconds between leaving and coming back don't count as play: the failure reports
        // 90 seconds, not 110.
        RecordingBridge.Tell(HCode.EV_KEY_HOME);
        MainLoop.Sleep(20);
        RecordingBridge.Tell(HCode.EV_KEY_HOME_RESUME);
        Events.onLvFailed(new Dictionary<string, object> { ["lv_wave"] = 4, ["lv_id"] = "2_5" });
        Events.onLvRevive();
        Events.onLvComplete();
        Events.onLvStart(10, "main", "hard");

        List<JObject> sent = Sent().FindAll(static e => (string?)e["event_name"] != "event_on");

        Assert.Equal(["lv_start", "lv_failed", "lv_revive", "lv_complete", "lv_start"], sent.Select(static e => (string?)e["event_name"]));
        Assert.Equal("90", (string?)sent[1]["lv_seconds"]);
        Assert.Equal("60", (string?)sent[1]["lv_frames"]!["average"]);
        // The wave was given to the failure alone, yet the revival repeats it and counts itself as
        // the first.
        Assert.Equal(("4", "1"), ((string?)sent[2]["lv_wave"], (string?)sent[2]["lv_revives"]));
        Assert.False(sent[3].ContainsKey("lv_frames"));
        // At the victory the failure before it is still counted. Afterwards the count is 0 again,
        // and the next start is a first try.
        Assert.Equal(("1", "10", "2_5"), ((string?)sent[3]["c_lv_times_failed"], (string?)sent[3]["u_lv_max"], (string?)sent[1]["lv_id"]));
        Assert.Equal("1", (string?)sent[4]["lv_try"]);
        Assert.Equal((1, 0, 2), (User.c_lv_times_winning, User.c_lv_times_failed, User.u_lv_times_start));
    }

    [Fact]
    public void Messages_leave_one_after_the_other()
    {
        Events.onEventOn("a", 1);
        Events.onEventOn("b", 2);
        Tick();
        // The first message leaves in the next frame. The second is still held back after another
        // 0.1 seconds and is gone after 0.2.
        Assert.Equal(1, Bridge.Count(HInternalCode.GA_EVENT));

        Run(0.1);
        Assert.Equal(1, Bridge.Count(HInternalCode.GA_EVENT));

        Run(0.1);
        Assert.Equal(2, Bridge.Count(HInternalCode.GA_EVENT));
    }

    [Fact]
    public void What_changed_about_the_player_is_told_once_and_only_when_somebody_listens()
    {
        HVDUserAttributeMgr_New reporter = HVDUserAttributeMgr_New.Instance;
        reporter.Init();
        User.u_ltv = 1.004;
        // Nobody listens yet, so nothing is told, but the change isn't lost: it appears in the
        // first report after the listener is ready.
        Assert.Empty(reporter.GetUserAttribute());

        RecordingBridge.Tell(HInternalCode.EV_GA_EASPRO_INIT);
        Dictionary<string, object> first = reporter.GetUserAttribute();
        Assert.Equal((0, 1f), (first["u_tend_iap"], first["u_ltv"]));
        Assert.DoesNotContain("u_player_id", first.Keys);

        User.u_ltv = 1.009;
        // Amounts are cut to two places before they are compared. 1.004 and 1.009 both give 1.00,
        // so nothing has changed; 1.011 gives 1.01 and is told.
        Assert.Empty(reporter.GetUserAttribute());
        User.u_ltv = 1.011;
        Assert.Equal(1.01f, Assert.Single(reporter.GetUserAttribute()).Value);
    }

    [Fact]
    public void A_task_tells_at_its_end_what_happened_meanwhile()
    {
        Events.onEventTaskBegin("race", new Dictionary<string, object> { ["team"] = "red" });
        Events.task_period_iap_amount(5);
        Events.task_period_video_times();
        Events.onEventTaskEnd("race");
        // The task is already over, so this adds no message: one for the beginning and one for the
        // end make two.
        Events.onEventTaskEnd("race");

        List<JObject> sent = Sent();

        Assert.Equal(2, sent.Count);
        Assert.Equal(("5", "1", "red"),
            ((string?)sent[1]["task_period_iap_amount"], (string?)sent[1]["task_period_video_times"], (string?)sent[1]["team"]));
    }

    [Fact]
    public void A_resource_is_remembered_by_its_prefixed_name()
    {
        Events.onResUse("coin", "shop", 5, -5);

        // The last count is filed under the name with its prefix, so the bare name gives 0.
        // IsContainsResLast and the list in the player's record take the bare name.
        Assert.Equal((5, 0), (Events.GetResLastCount("hv_res_coin"), Events.GetResLastCount("coin")));
        Assert.True(Events.IsContainsResLast("coin"));
        Assert.Equal("""{"coin":"-5"}""", User.u_res_list);
    }
}
