/*
 * Checks how TimeManager counts seconds, measures the time left in a day, week or month, and
 * notices that a new one has begun. The constructor puts a fresh record into GameData; a test sets
 * saved times on it or picks a zone, then calls Begin, which makes a manager whose clock starts at
 * a given UTC moment and moves on with Run. Weeks begin on Monday, and many expected values rest
 * on 2030-01-07 being one.
 */
namespace Gridhold.Tests;

public sealed class TimeTests : GameTest
{
    private const int Hour = 3600;
    /// <summary>
    /// GameData.userData points to this same object, so what a test writes here is what the tested
    /// code reads. xUnit makes a new instance of the class for each case, so nothing carries over.
    /// </summary>
    private readonly UserData record = new();
    private int ticks;

    public TimeTests()
    {
        new SceneObject("[Event]").AddComponent<EventManager>();
        record.Init();
        GameData.userData = record;
        GameData.allItem = new() { dictItemData = [] };
    }

    [Fact]
    public void It_ticks_each_real_second_and_once_after_a_long_sleep()
    {
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, _ => ticks++);
        TimeManager time = Begin("2030-01-07 12:00");
        // With game time stopped, only real time can cause the ticks. The extra 0.05 seconds carry
        // the run safely past the third second without reaching a fourth.
        GameTime.Scale = 0;
        Run(3.05);
        Assert.Equal((3, 3, 3), (ticks, time.secPassedInGame, record.userStats.totalPlayTime));
        Assert.Equal(Seconds("2030-01-07 12:00:03"), time.GetCurrentTimeSpan());
    }

    /// <summary>
    /// From Monday 10:00 there are 14 hours to midnight, 6 more days to the next Monday and 24 more
    /// to 1 February. The last row is a Tuesday, one second before the year ends: the month ends
    /// with it, but the week has 5 days left.
    /// </summary>
    [Theory]
    [InlineData("2030-01-07 10:00", 14 * Hour, (6 * 24 * Hour) + (14 * Hour), (24 * 24 * Hour) + (14 * Hour))]
    [InlineData("2030-01-13 23:00", Hour, Hour, (18 * 24 * Hour) + Hour)]
    [InlineData("2030-12-31 23:59:59", 1, (5 * 24 * Hour) + 1, 1)]
    public void Countdowns_end_with_the_period(string now, int day, int week, int month)
    {
        TimeManager time = Begin(now);
        Assert.Equal((day, week, month), (time.GetSecondUntilNextDay(), time.GetSecondsUntilNextWeek(), time.GetSecondUntilNextMonth()));
        Assert.Equal(day, time.GetSecondUntilResetDate(DurationType.Endless));
    }

    /// <summary>
    /// Sunday to Monday begins a week within the same month; New Year 2026 falls on a Thursday, so
    /// it begins a month but no week. A login later than now, as after a clock is set back, begins
    /// nothing, and one at second 0 begins all three.
    /// </summary>
    [Theory]
    [InlineData("2030-01-06 23:00", "2030-01-07 01:00", true, true, false)]
    [InlineData("2030-01-07 01:00", "2030-01-07 23:00", false, false, false)]
    [InlineData("2025-12-31 12:00", "2026-01-01 12:00", true, false, true)]
    [InlineData("2030-02-05 12:00", "2030-01-10 12:00", false, false, false)]
    [InlineData("1970-01-01 00:00", "2030-01-10 12:00", true, true, true)]
    public void A_login_may_begin_a_day_a_week_and_a_month(string before, string now, bool day, bool week, bool month)
    {
        record.userAccount.loginTime = Seconds(before);
        TimeManager time = Begin(now);
        Assert.Equal((day, week, month), (time.CheckIsNewDay(), time.CheckIsNewWeek(), time.CheckIsNewMonth()));
    }

    /// <summary>
    /// The times are UTC, the periods local. In Berlin 23:30 is already 00:30 on a Sunday of 23
    /// hours in March (22.5 left) and 22:30 on one of 25 in October (24.5 left). Cairo skips the
    /// hour after midnight, so its day begins at 01:00, yet Monday comes exactly 3 days later.
    /// Havana has midnight twice: the day begins at the first, 8 hours on, and Monday follows after
    /// another 25.
    /// </summary>
    [Theory]
    [InlineData("Asia/Tokyo", "2030-01-13 14:30", 1800, 1800)]
    [InlineData("America/Los_Angeles", "2030-01-14 07:30", 1800, 1800)]
    [InlineData("Pacific/Kiritimati", "2030-01-31 09:59", 60, (3 * 24 * Hour) + 60)]
    [InlineData("Europe/Berlin", "2030-03-30 23:30", (22 * Hour) + 1800, (22 * Hour) + 1800)]
    [InlineData("Europe/Berlin", "2030-10-26 22:30", (24 * Hour) + 1800, (24 * Hour) + 1800)]
    [InlineData("Africa/Cairo", "2026-04-23 21:00", Hour, (3 * 24 * Hour) + 0)]
    [InlineData("America/Havana", "2026-10-31 20:00", 8 * Hour, (33 * Hour) + 0)]
    public void A_countdown_ends_when_the_day_and_the_week_begin_where_the_player_lives(string zone, string now, int day, int week)
    {
        Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);
        TimeManager time = Begin(now);
        Assert.Equal((day, week), (time.GetSecondUntilNextDay(), time.GetSecondsUntilNextWeek()));
        record.userAccount.loginTime = time.GetCurrentTimeSpan();
        // The array is built before the first Stamp, so all three countdowns are measured from the
        // starting moment. Each check must then turn true exactly at its second and not one
        // earlier, which keeps countdowns and checks in agreement.
        foreach ((int seconds, Func<bool> hasBegun) in new (int, Func<bool>)[] { (day, time.CheckIsNewDay), (week, time.CheckIsNewWeek), (time.GetSecondUntilNextMonth(), time.CheckIsNewMonth) })
        {
            time.Stamp(Seconds(now) + seconds - 1);
            Assert.False(hasBegun());
            time.Stamp(Seconds(now) + seconds);
            Assert.True(hasBegun());
        }
    }

    [Fact]
    public void A_new_day_gives_back_what_is_daily_once()
    {
        record.userAccount.loginTime = Seconds("2030-01-07 12:00");
        record.userCheckIn.checkInDay = 7;
        // Both dates lie in the same week, so the daily points fall to 0 while the weekly ones
        // stay at 5.
        record.userTask.dailyPoint = record.userTask.weeklyPoint = 5;
        record.userExplore.listExplore.Add(new());
        Begin("2030-01-08 12:00");
        GameData.CheckDateTime();
        Assert.True(record.userMisc.isNewDayLogin);
        Assert.Equal((1, 0, 0), (record.userCheckIn.canReceiveDay, record.userCheckIn.checkInDay, record.userCheckIn.isFirst));
        Assert.Equal((0, 5), (record.userTask.dailyPoint, record.userTask.weeklyPoint));
        Assert.Equal(2, record.userItem.userItemDict[ConstantItem.KEY_DUNGEON_1]);
        Assert.Empty(record.userExplore.listExplore);
        // A second check on the same day must add nothing: canReceiveDay stays at 1.
        GameData.CheckDateTime();
        Assert.Equal(1, record.userCheckIn.canReceiveDay);
        Assert.Equal(2, record.userAnalytics.loginDay);
    }

    [Theory]
    [InlineData("2030-01-07 11:00", Hour)]
    [InlineData("2030-01-07 13:00", 0)]
    [InlineData(null, 0)]
    public void Time_away_is_never_negative(string? saved, int away)
    {
        // A save time of 0 stands for no save and gives no time away, rather than all the seconds
        // since 1970. A save in the future also gives 0.
        record.userAccount.saveTime = saved is null ? 0 : Seconds(saved);
        TimeManager time = Begin("2030-01-07 12:00");
        time.UpdateAFKTime();
        Assert.Equal(away, time.secAFK);
    }

    [Fact]
    public void A_clock_that_is_made_anew_goes_on_from_now()
    {
        Begin("2030-01-07 12:00");
        Run(100);
        TimeManager second = new SceneObject("again").AddComponent<TimeManager>();
        second.Init();
        Assert.Equal(Seconds("2030-01-07 12:01:40"), second.GetCurrentTimeSpan(), 1d);
    }

    [Fact]
    public void The_next_interval_is_always_ahead()
    {
        // Intervals are counted from 1970, and the result is a moment, not a remaining time.
        // Exactly at the start of interval 1500 the answer must be 1501 periods, not the present
        // moment.
        long period = 14L * 24 * Hour;
        TimeManager time = Begin(DateTime.UnixEpoch.AddSeconds(period * 1500).ToString("yyyy-MM-dd HH:mm"));
        Assert.Equal(period * 1501, time.GetSecondUntilNextInterval(14));
    }

    [Fact]
    public void Game_time_waits_stand_still_with_the_game_and_real_ones_do_not()
    {
        var heard = new List<string>();
        TimeManager time = Begin("2030-01-07 12:00");
        time.StartRoutine(TimerTick.Start(0.5f, () => heard.Add("game")));
        time.StartRoutine(TimerTick.StartRealtime(0.5f, () => heard.Add("real")));
        GameTime.Scale = 0;
        Run(1);
        Assert.Equal(["real"], heard);
        GameTime.Scale = 1;
        Run(1);
        Assert.Equal(["real", "game"], heard);
    }

    private static TimeManager Begin(string now)
    {
        DateTime start = Time(now);
        // RealNow is added at each reading, so the clock keeps moving during Run even when
        // GameTime.Scale is 0, and a second manager made later reads the later time.
        Clock.Source = () => start.AddSeconds(GameTime.RealNow);
        TimeManager time = new SceneObject("time").AddComponent<TimeManager>();
        time.Init();
        return time;
    }

    /// <summary>
    /// Parsing a text without an offset gives an unspecified kind; SpecifyKind marks it as UTC
    /// without shifting the hours.
    /// </summary>
    private static DateTime Time(string text) =>
        DateTime.SpecifyKind(DateTime.Parse(text, System.Globalization.CultureInfo.InvariantCulture), DateTimeKind.Utc);

    private static long Seconds(string text) => (long)(Time(text) - DateTime.UnixEpoch).TotalSeconds;
}
