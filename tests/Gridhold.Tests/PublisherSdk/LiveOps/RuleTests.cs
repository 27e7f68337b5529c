/*
 * Checks four kinds of rules that stand beside the nodes: events, test groups, level modes and
 * notifications. Each test loads a document, calls the singleton in charge and reads the outcome
 * from the player's data, the returned mode or the calls recorded by the bridge. The player is
 * new, so a condition such as u_lv_max>5 fails and its rule is passed over.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>Rules for events, tests, levels and notifications.</summary>
public sealed class RuleTests : LiveOpsTest
{
    /// <summary>
    /// Four events are sent. The one of kind other fails the condition, two of kind boss fall on
    /// one day and one on the next. That makes 1 for on, 3 for off and 1 + 1 = 2 for day.
    /// </summary>
    [Theory]
    [InlineData("on", 1)]
    [InlineData("off", 3)]
    [InlineData("day", 2)]
    public void A_rule_acts_once_or_daily_or_always(string once, int times)
    {
        // The action adds 1 to u_skill_level, so the value itself is the number of times the rule
        // acted.
        Load($$"""{'EVENTLIST':[{'ID':'r','TYPE':'event','ONCE':'{{once}}','CONDITION':'{kind=boss}','PLATFORM':'helvosdk','ACTION':'{u_skill_level~1}'}]}""");
        HVOPSEvent.Instance.TrackEvent(new Dictionary<string, object> { ["kind"] = "other" });
        HVOPSEvent.Instance.TrackEvent(new Dictionary<string, object> { ["kind"] = "boss" });
        HVOPSEvent.Instance.TrackEvent(new Dictionary<string, object> { ["kind"] = "boss" });
        MainLoop.Sleep(86400);
        HVOPSEvent.Instance.TrackEvent(new Dictionary<string, object> { ["kind"] = "boss" });

        Assert.Equal(times, User.u_skill_level);
    }

    [Fact]
    public void A_player_stays_in_the_group_of_a_test()
    {
        Load("{'TESTLIST':[{'ID':'color','TYPE':'user','ACTION':'{red=1},{blue=0}'},{'ID':'late','TYPE':'user','CONDITION':'{u_lv_max>5}','ACTION':'{x=1}'}]}");
        HVOPSABTest.Instance.ABTest(new Dictionary<string, object>());
        // The weights are turned round: a new draw could give nothing but blue, so red proves that
        // the old group was kept.
        Load("{'TESTLIST':[{'ID':'color','TYPE':'user','ACTION':'{red=0},{blue=1}'}]}");
        HVOPSABTest.Instance.ABTest(new Dictionary<string, object>());

        // Single also proves that the test late, whose condition fails, left no tag.
        Assert.Equal("red", Assert.Single(User.m_ABTestTagList).Value);
    }

    [Fact]
    public void Levels_have_modes_by_their_last_digit()
    {
        // The first rule would give 9 for 11 and 23, but its condition fails and the search goes
        // on to the second. The 2 at the end of 12 is in no list, which gives the mode 1.
        Load("{'LVLIST':[{'LVSUFFIX':'1,3','CONDITION':'{u_lv_max>5}','MODE':'9'},{'LVSUFFIX':'1,3,5','MODE':'2'}]}");
        Assert.Equal([2, 2, 2, 1], new[] { 11, 23, 105, 12 }.Select(HVOPSLvList.Instance.GetLvSuffix));
    }

    /// <summary>
    /// Counted from noon, 10 hours lead to 22:00, which is allowed, and 11 hours to 23:00, which
    /// isn't. A repeated notification needs more than 60 seconds, so 60 fails and 61 passes.
    /// </summary>
    [Theory]
    [InlineData("once", 3600 * 10, true)]
    [InlineData("once", 3600 * 11, false)]
    [InlineData("repeated", 60, false)]
    [InlineData("repeated", 61, true)]
    [InlineData("unknown", 3600, false)]
    public void Notifications_leave_the_night_alone_and_replace_those_of_their_group(string node, int start, bool isScheduled)
    {
        Load("""
            {'PUSHLIST':[{'NODE':'once','ID':1,'GROUP':'g','LOOP':'off','INFO':'{title=a},{text=b}'},
                         {'NODE':'repeated','ID':2,'GROUP':'g','LOOP':'on','INFO':'{title=a},{text=b}','INFO_de':'{title=c},{text=d}'}]}
            """);
        Bridge.Answers[HInternalCode.UT_GET_LANGUAGE] = "de-DE";
        HVOPush.Instance.AddNotific(node, start, 0);
        // The test plays the device here and says yes after AddNotific, so the calls are counted
        // once that answer is in.
        RecordingBridge.Tell(HInternalCode.PUSH_CHECK_NOTIFIC, SdkTexts.Yes);

        Assert.Equal(isScheduled ? 1 : 0, Bridge.Count(HInternalCode.PUSH_ADD_NOTICE));
        if (!isScheduled) return;
        // Both notifications of group g are removed before one is added, not just the one with the
        // same ID.
        Assert.Equal(2, Bridge.Count(HInternalCode.PUSH_REMOVE_ONE_NOTICE));
        // For de-DE the text comes from INFO_de where the entry has one. The entry once has none
        // and falls back to INFO.
        Assert.Contains(node == "once" ? "\"title\":\"a\"" : "\"title\":\"c\"", Bridge.Last(HInternalCode.PUSH_ADD_NOTICE));
    }
}
