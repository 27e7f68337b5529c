/*
 * Checks the publisher SDK's log, which keeps its lines in a store and hands some of them on to
 * Log.Written. The tests turn the debug switch on through the bridge's answers, write with HVLog
 * or an EV_LOG message, and then ask HVUText by tag, by node name or for everything.
 * HVLog.m_NodeName is static and marks the lines written after it until it is changed.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class LogTests : LiveOpsTest
{
    private static HVUText Store => HVUText.Instance;

    [Fact]
    public void Nothing_is_kept_without_the_debug_switch()
    {
        HVLog.Log_Strategy("unseen");
        Assert.Empty(Store.GetAllText());
    }

    [Fact]
    public void A_category_that_is_switched_off_is_only_kept_for_the_panels()
    {
        var written = new List<string>();
        Action<LogLevel, string> listen = (_, text) => written.Add(text);
        // Taken off again before the asserts, so that a failing one leaves no listener on the
        // shared event.
        Log.Written += listen;
        Bridge.Answers[HInternalCode.UT_GET_GAME_DEBUG] = SdkTexts.Yes;
        // With this off, the detail still reaches the store but not Written, while the reason
        // reaches both.
        HelvoSDK.GetInstance()!.m_IsStrategy_2 = false;

        HVLog.Log_Strategy_1("a reason");
        HVLog.Log_Strategy_2("a detail");
        Log.Written -= listen;

        Assert.Matches("(?s)a reason.*a detail", Store.GetText("Strategy"));
        Assert.EndsWith("a reason", Assert.Single(written));
    }

    [Fact]
    public void All_that_decides_about_pop_ups_stands_under_one_name()
    {
        Bridge.Answers[HInternalCode.UT_GET_GAME_DEBUG] = SdkTexts.Yes;
        KnowTime();
        Store.RemoveText([HVUText.AllLines]);
        Load("{'OPSNODE':[{'NODE':'ops_pop_1,ops_pop_2,ops_pop_main','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g'}]}");
        // The nodes ops_pop_1, ops_pop_2 and ops_pop_main share the one name ops_pop, and a second
        // pass adds no other.
        for (int i = 0; i < 2; i++) HelvoSDK.GetInstance()!.OPSPopMainList(null);
        Assert.Equal(["ops_pop"], Store.GetNodeNames());
    }

    [Fact]
    public void Lines_are_found_by_tag_by_node_and_all_together()
    {
        Bridge.Answers[HInternalCode.UT_GET_GAME_DEBUG] = SdkTexts.Yes;
        Store.Init();
        HVLog.m_NodeName = "here";
        HVLog.Log_Strategy("first");
        HVLog.m_NodeName = "";
        RecordingBridge.Tell(HInternalCode.EV_LOG, "store##second##dropped");
        // Without "##" there is no tag, so the line is ignored and uses up no number: "first" is
        // 100001, and "third" still gets 100003 after "second".
        RecordingBridge.Tell(HInternalCode.EV_LOG, "no separator");
        HVLog.Log_Strategy_Color(1, "third");

        Assert.Equal(["here"], Store.GetNodeNames());
        Assert.Contains("100001", Store.GetText("Strategy"));
        Assert.Contains("first", Store.GetNodeLog()["here"]);
        string mixed = Assert.Single(Store.GetText(["Strategy", "store"]));
        Assert.Matches("(?s)first.*second.*<color=#FFD400>100003.*third", mixed);
        Assert.DoesNotContain("dropped", mixed);

        // With the three lines above these make 26, more than one text holds, so GetAllText
        // returns two.
        for (int i = 0; i < 23; i++) HVLog.Log_Time("more");
        Assert.Equal(2, Store.GetAllText().Count);
        Store.RemoveText(["Strategy", HVUText.AllLines]);
        Assert.Empty(Store.GetAllText());
    }
}
