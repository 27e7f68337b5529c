/*
 * Follows a group through opening, resting, waiting and closing while the test moves the clock.
 * MainLoop.Sleep advances the time, and the next question or state query shows what has become of
 * the group. The answers come from the item itself, from the effective time kept with the player
 * under the name of the group, and from HVOPSLoopType, which also turns texts such as week_3-8
 * into moments.
 */
using System.Text.RegularExpressions;
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The cycle of a group, stepped through by the clock. Every test begins on Monday, 2030-01-07, at 12:00.</summary>
public sealed class ScheduleTests : LiveOpsTest
{
    [Fact]
    public void Each_step_of_a_race_is_reported()
    {
        KnowTime();
        Load("""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{race=1}'},{'NODE':'there','STRATEGY':'{other=1}'}],
             'OPSITEMLIST':[{'ID':'race','GROUP':'g','OPS_DURATION':'3600','LOOP_CD':'60'},{'ID':'other','GROUP':'o','OPS_DURATION':'3600'}]}
            """);
        // The item is kept in a variable because the place gives null while its group rests, and
        // the later steps still need it.
        HVOPSItem race = HVOPSMgr.Instance.GetOPSItem("here", null)!;
        HVOPSMgr.Instance.GetOPSItem("there", null)!.Staged_Close();
        // After 3630 seconds the 3600 of the duration are over and 30 of the 60 seconds of rest
        // have passed. The next question notices the change and reports moves_on.
        MainLoop.Sleep(3630);
        Ask("here");
        race.Staged_StartCountdown();
        race.Staged_Close();
        race.ForcedEnd();
        race.SetNextDayEffectiveTime(HVUTime.Instance.GetUTCTime());
        // Sends the events gathered so far, so that they show up among the calls of the bridge.
        HVDEvent.Instance.SendAllEvent();

        // Match takes the first step named in a call, and calls without one give an empty text
        // that is filtered out.
        IEnumerable<string> steps = Bridge.Calls.Where(static call => call.Code == HInternalCode.GA_EVENT)
            .Select(static call => Regex.Match(call.Message + call.Message2, "\"([a-z_]+)_[0-9]+_[0-9]+_[0-9]+\"").Groups[1].Value).Where(static step => step.Length > 0);
        Assert.Equal(["opens", "moves_on", "is_opened_by_the_game", "is_closed_by_the_game", "forced_end", "next_day"], steps);
    }

    /// <summary>
    /// Steps are seconds since the start. With 3600 open and 600 of rest, 3700 lies in the rest and
    /// 4250 is past its end at 4200. With IS_LOOP off the rest has no end. From noon, hour13 comes
    /// after 3600 seconds, and then no effective time is left. One show uses up TIMES_SHOW 1 and
    /// starts the rest early.
    /// </summary>
    [Theory]
    [InlineData("'OPS_DURATION':'3600','LOOP_CD':'600'", "0 open, 3599 open, 3700 rests, 4250 open")]
    [InlineData("'OPS_DURATION':'3600','IS_LOOP':'off'", "0 open, 3599 open, 3700 rests, 90000 rests")]
    [InlineData("'OPS_CLOSE_TIME':'hour13'", "0 open, 3599 open, 3700 gone")]
    [InlineData("'OPS_OPEN_TIME':'now'", "0 open, 9999999 open")]
    [InlineData("'OPS_DURATION':'3600','TIMES_SHOW':'1'", "0 open, 1 show, 2 rests")]
    public void A_group_opens_and_rests_by_the_clock(string times, string timeline)
    {
        KnowTime();
        Load($$"""
            {'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g','TIME_ZONE':'UTC',{{times}}}]}
            """);
        int now = 0;
        foreach (string step in timeline.Split(", "))
        {
            int at = int.Parse(step.Split(' ')[0]);
            // The timeline holds absolute seconds but Sleep takes a span, so the difference is
            // slept.
            MainLoop.Sleep(at - now);
            now = at;
            HVOPSItem? item = HVOPSMgr.Instance.GetOPSItem("here", null);
            // The place gives null both when the group rests and when it is gone; the effective
            // time tells the two apart.
            string found = item is not null ? "open" : User.GetEffectiveTime("g") is null ? "gone" : "rests";
            // A show step acts and compares nothing, so the group must be open when it comes.
            if (step.EndsWith("show")) item!.ActionShow();
            else Assert.Equal(step, $"{at} {found}");
        }
    }

    [Fact]
    public void A_clock_that_ran_ahead_closes_nothing_that_never_ends()
    {
        KnowTime();
        Load("{'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g','TIME_ZONE':'UTC'}]}");
        HVOPSMgr.Instance.GetOPSItem("here", null)!.ActionShow();
        // Puts the start a day into the future, as if the clock had been ahead when the group
        // opened. With neither a duration nor a closing time, this must not close it.
        User.GetEffectiveTime("g")!.startTime += 86400;
        Assert.NotNull(HVOPSMgr.Instance.GetOPSItem("here", null));
    }

    /// <summary>
    /// Negative times mean that the game starts them: the group stays in wait until
    /// Staged_StartCountdown and in end until Staged_Close. Then the 600 seconds of rest run by
    /// themselves, and after 601 a question opens the group anew in wait.
    /// </summary>
    [Fact]
    public void A_group_can_wait_for_the_game()
    {
        KnowTime();
        Load("{'OPSNODE':[{'NODE':'here','STRATEGY':'{a=1}'}],'OPSITEMLIST':[{'ID':'a','GROUP':'g','OPS_DURATION':'-3600','LOOP_CD':'-600'}]}");
        HVOPSItem item = HVOPSMgr.Instance.GetOPSItem("here", null)!;
        Assert.Equal("wait", State());

        item.Staged_StartCountdown();
        MainLoop.Sleep(1);
        Assert.Equal("conduct", State());
        // GetEndTime gives the seconds left: 3600 less the one that has passed.
        Assert.Equal(3599, item.GetEndTime());

        MainLoop.Sleep(3600);
        Assert.Equal("end", State());

        item.Staged_Close();
        Assert.Equal("CD", State());
        MainLoop.Sleep(601);
        Assert.NotNull(Ask("here"));
        Assert.Equal("wait", State());
    }

    /// <summary>
    /// The second column is the first moment a text names, the third the one that follows a
    /// previous moment at 11:59. So hour9-30 moves from today to tomorrow. Day 31 is cut to the
    /// length of the month: hour 24 of it is February 1, then March 1. A fixed date stays as it is,
    /// and a text that can't be read, such as week_3 without an hour, gives 0, the start of 1970.
    /// </summary>
    [Theory]
    [InlineData("", "1970-01-01 00:00:00", "1970-01-01 00:00:00")]
    [InlineData("now", "2030-01-07 12:00:00", "1970-01-01 00:00:00")]
    [InlineData("today_day_1-8", "2030-01-08 08:00:00", "2030-01-08 08:00:00")]
    [InlineData("hour9-30", "2030-01-07 09:30:00", "2030-01-08 09:30:00")]
    [InlineData("week_3-8", "2030-01-09 08:00:00", "2030-01-16 08:00:00")]
    [InlineData("month_31-24", "2030-02-01 00:00:00", "2030-03-01 00:00:00")]
    [InlineData("month_end", "2030-02-01 00:00:00", "2030-03-01 00:00:00")]
    [InlineData("date_20300201-5", "2030-02-01 05:00:00", "2030-02-01 05:00:00")]
    [InlineData("86400", "1970-01-02 00:00:00", "1970-01-02 00:00:00")]
    [InlineData("week_3", "1970-01-01 00:00:00", "1970-01-01 00:00:00")]
    public void Texts_name_moments(string text, string first, string next)
    {
        KnowTime();
        Assert.Equal(first, HVUTime.TimestampToDateString(HVOPSLoopType.GetOPSInitTime(false, text)));
        Assert.Equal(next, HVUTime.TimestampToDateString(HVOPSLoopType.GetOPSNextTime(false, HVUTime.Instance.GetUTCTime() - 60, text)));
    }

    private static string State() => HVOPSLoopType.Instance.GetState("g");
}
