/*
 * Checks which item a named place gives, by loading a small strategy document and asking for the
 * place. KnowTime must come before the first question, because a place gives nothing until the
 * time is known. Ask returns the item's ID or null. Asking is not neutral: it can start the time
 * of a group and it counts towards the gaps between hits, so the order of the questions in a test
 * matters.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>From the name of a place in the game to the item that is shown there.</summary>
public sealed class NodeTests : LiveOpsTest
{
    /// <summary>
    /// The second text goes into item a just before its GROUP, so it must be empty or end with a
    /// comma. At noon on 2030-01-07 an opening at hour 12 of that day already counts as open, while
    /// hour11-59 as closing time is past. The huge numbers test the edges: -2147483648 has no
    /// positive int, day 2147483647 lies beyond the calendar, and hour 24 of 9999-12-31 is later
    /// than a DateTime can hold.
    /// </summary>
    [Theory]
    [InlineData("{a=1}", "", "a")]
    [InlineData("{a=0}", "", null)]
    [InlineData("{gone=1},{a=1}", "", "a")]
    [InlineData("{OPS_NONE=1}", "", null)]
    [InlineData("{a=1},{b=0}", "'CONDITION':'{u_lv_max>5}',", null)]
    [InlineData("{a=1}", "'OPS_OPEN_TIME':'date_20300108-0',", null)]
    [InlineData("{a=1}", "'OPS_OPEN_TIME':'date_20300107-12',", "a")]
    [InlineData("{a=1}", "'OPS_CLOSE_TIME':'hour11-59',", null)]
    [InlineData("{a=1}", "'ACTION':'banner',", null)]
    [InlineData("{a=-1}", "", null)]
    [InlineData("{a=-2147483648}", "", null)]
    [InlineData("{a=1}", "'OPS_OPEN_TIME':'today_day_2147483647',", null)]
    [InlineData("{a=1}", "'OPS_CLOSE_TIME':'date_99991231-24',", "a")]
    [InlineData("{a=1}", "'OPS_CLOSE_TIME':'9223372036854775807',", "a")]
    [InlineData("{nogroup=1}", "", null)]
    public void Each_rule_may_leave_an_item_out(string strategy, string field, string? expected)
    {
        KnowTime();
        // With two dollar signs single braces stay text and double ones are filled in, so the
        // braces of the strategy need no escaping.
        Load($$"""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{{strategy}}'}],
             'OPSITEMLIST':[{'ID':'a',{{field}}'GROUP':'ga'},{'ID':'b','GROUP':'gb'},{'ID':'nogroup'}]}
            """);
        Assert.Equal(expected, Ask("here"));
    }

    /// <summary>
    /// A negative weight can't open an item, as {a=-1} alone gives null, but it does let an item
    /// through whose time is already running.
    /// </summary>
    [Fact]
    public void An_item_whose_time_is_running_goes_before_all_others()
    {
        KnowTime();
        Load("""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{a=-1},{b=100}'},{'NODE':'first','STRATEGY':'{a=1}'}],
             'OPSITEMLIST':[{'ID':'a','GROUP':'ga'},{'ID':'b','GROUP':'gb'}]}
            """);
        // This question starts the time of group ga. Without it the place here would give b, the
        // one entry with a positive weight.
        Assert.Equal("a", Ask("first"));
        // Asked twenty times, since a single answer could be luck if a were merely drawn against
        // the 100 of b.
        for (int i = 0; i < 20; i++) Assert.Equal("a", Ask("here"));
    }

    /// <summary>
    /// The weight -1 of OPS_NONE counts with its size, so a comes up in 3 of 3 + 1 draws, about 750
    /// of 1000. That share holds although the time of a is running after its first hit.
    /// </summary>
    [Fact]
    public void Showing_nothing_has_a_weight_of_its_own()
    {
        KnowTime();
        Load("{'OPSNODE':[{'NODE':'here','STRATEGY':'{a=3},{OPS_NONE=-1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g'}]}");
        Assert.InRange(Enumerable.Range(0, 1000).Count(_ => Ask("here") is not null), 700, 800);
    }

    /// <summary>
    /// Entries are tried in the order of the document. The first serves here with x or y; the
    /// second has no NODE_PARAMS and takes any parameters. So y gives a, while null and z fall
    /// through to b.
    /// </summary>
    [Fact]
    public void The_first_entry_for_the_parameters_decides()
    {
        KnowTime();
        Load("""
            {'OPSNODE':[{'NODE':'here','NODE_PARAMS':'{params=x|y}','STRATEGY':'{a=1}'},{'NODE':'there,here','STRATEGY':'{b=1}'}],
             'OPSITEMLIST':[{'ID':'a','GROUP':'ga'},{'ID':'b','GROUP':'gb'}]}
            """);
        Assert.Equal("b a b b", $"{Ask("here")} {Ask("here", "y")} {Ask("here", "z")} {Ask("there", "y")}");
        // Repeated questions return the same object, so a caller may keep an item and go on using
        // it.
        Assert.Same(HVOPSMgr.Instance.GetOPSItem("here", null), HVOPSMgr.Instance.GetOPSItem("here", null));
    }

    /// <summary>
    /// With glPart the other node answers in place of the node's own strategy, so redirect gives b
    /// although its strategy says a. With defaultFill the other node is asked when the own strategy
    /// yields nothing, as {a=0} does. The places circle and round point at each other and must end
    /// in null, not in endless calls.
    /// </summary>
    [Fact]
    public void Nodes_send_on_to_others_and_circles_end()
    {
        KnowTime();
        Load("""
            {'OPSNODE':[{'NODE':'redirect','CALCULATION':'{glPart=b}','STRATEGY':'{a=1}'},{'NODE':'b','STRATEGY':'{b=1}'},
                        {'NODE':'filled','CALCULATION':'{defaultFill=b}','STRATEGY':'{a=0}'},
                        {'NODE':'circle','CALCULATION':'{glPart=round}','STRATEGY':'{a=1}'},{'NODE':'round','CALCULATION':'{glPart=circle}','STRATEGY':'{a=1}'}],
             'OPSITEMLIST':[{'ID':'a','GROUP':'ga'},{'ID':'b','GROUP':'gb'}]}
            """);
        Assert.Equal("b b nothing", $"{Ask("redirect")} {Ask("filled")} {Ask("circle") ?? "nothing"}");
    }

    [Fact]
    public void Those_who_paid_see_no_ads_between_pages()
    {
        KnowTime();
        // Must be set before asking. Otherwise ad, with 100 of 101 parts of the weight, would
        // nearly always win.
        User.u_ad_state = 1;
        Load("""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{ad=100},{a=1}'}],
             'OPSITEMLIST':[{'ID':'ad','ACTION':'ngs','GROUP':'g1'},{'ID':'a','GROUP':'ga'}]}
            """);
        Assert.Equal("a", Ask("here"));
    }

    /// <summary>
    /// KnowTime is left out on purpose. The same questions are asked before and after three ticks,
    /// which shows that an early refusal isn't remembered.
    /// </summary>
    [Fact]
    public void Nothing_is_offered_before_the_time_is_known()
    {
        Load("{'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g'}]}");
        Assert.Null(Ask("here"));
        Assert.False(HVOPSMgr.Instance.GetOPSLegitimate("here"));
        Tick(3);
        Assert.Equal("a", Ask("here"));
        Assert.True(HVOPSMgr.Instance.GetOPSLegitimate("here"));
    }

    [Fact]
    public void Caps_limit_a_place()
    {
        KnowTime();
        Load("""
            {'OPSNODE':[{'NODE':'most','CALCULATION':'{maxTimes=2}','STRATEGY':'{a=1}'},{'NODE':'pause','CALCULATION':'{cdSeconds=60}','STRATEGY':'{a=1}'},
                        {'NODE':'third','CALCULATION':'{hitGapTimes=3},{initTimes=1}','STRATEGY':'{a=1}'}],
             'OPSITEMLIST':[{'ID':'a','ACTION':'opsEvent','GROUP':'ga'}]}
            """);
        // Clicks are what maxTimes counts here. The second question must still find the item, so
        // the cap takes hold after two clicks, not at the second.
        for (int i = 0; i < 2; i++) HVOPSMgr.Instance.GetOPSItem("most", null)!.ActionClick();
        Assert.Null(Ask("most"));
        // A day later it is past midnight, and the count of the day begins again.
        MainLoop.Sleep(86400);
        Assert.Equal("a", Ask("most"));

        // Showing the item starts the pause of 60 seconds: after 30 it still holds, after 30 + 31
        // = 61 it is over.
        HVOPSMgr.Instance.GetOPSItem("pause", null)!.ActionShow();
        Run(30);
        Assert.Null(Ask("pause"));
        Run(31);
        Assert.Equal("a", Ask("pause"));

        // One question is passed over for initTimes=1, then the first of each three hits:
        // questions 2 and 5.
        Assert.Equal("- a - - a", string.Join(' ', Enumerable.Range(0, 5).Select(_ => Ask("third") ?? "-")));
    }

    /// <summary>
    /// From noon, 13 hours lead to 01:00 on the 8th, so the click falls on another day than the
    /// first InitData. It must be counted for the 8th: filed under the 7th, it would be dropped by
    /// the next InitData and the place would be open again too early.
    /// </summary>
    [Fact]
    public void What_was_taken_after_midnight_counts_until_the_next_one()
    {
        KnowTime();
        Load("{'OPSNODE':[{'NODE':'here','CALCULATION':'{maxTimes=1}','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','ACTION':'opsEvent','GROUP':'g'}]}");
        HVOPersona.Instance.InitData();
        MainLoop.Sleep(13 * 3600);
        HVOPSMgr.Instance.GetOPSItem("here", null)!.ActionClick();

        // The game starts again on the same day, and on the next.
        HVOPersona.Instance.InitData();
        Assert.Null(Ask("here"));
        MainLoop.Sleep(24 * 3600);
        HVOPersona.Instance.InitData();
        Assert.Equal("a", Ask("here"));
    }

    /// <summary>
    /// The numbers are tried from 1 upwards. Since pop_3 is missing, pop_4 isn't reached although
    /// it exists.
    /// </summary>
    [Fact]
    public void Numbered_places_are_asked_until_one_is_missing()
    {
        KnowTime();
        Load("{'OPSNODE':[{'NODE':'pop_1,pop_2,pop_4','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g'}]}");
        Assert.Equal(["pop_1", "pop_2"], HVOPSMgr.Instance.GetOPSItemList("pop", null).Select(static item => item.m_Node));
    }
}
