/*
 * Checks the calendar rules behind the schedules, above all where days, months, weeks and years
 * end. SetNow stops the clock at a written moment and lets the SDK take over that time, so rules
 * that start from today must be called after it. Read turns a written date into a timestamp, and
 * TimestampToDateString turns it back, which keeps the expected values readable.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>Every moment is written as a date; the clock on the wall is what the calendar counts in.</summary>
public sealed class CalendarTests : LiveOpsTest
{
    /// <summary>
    /// Hour 25 is cut to 24 and the minutes stay, so 25:30 is 00:30 of the next day. The 31st of
    /// February 2024 becomes the 29th. The end of a month is midnight of the first day after it,
    /// and from January 31 the next month is still February. Weeks begin on Monday, so on Sunday,
    /// March 31, this week's Monday is the 25th.
    /// </summary>
    [Theory]
    [InlineData("hour 25:30", "2024-03-31 14:00:00", "2024-04-01 00:30:00")]
    [InlineData("hour 10:00", "2024-03-31 14:00:00", "2024-03-31 10:00:00")]
    [InlineData("in 2 days", "2024-12-30 14:00:00", "2025-01-01 08:00:00")]
    [InlineData("the 31st", "2024-02-10 14:00:00", "2024-02-29 05:00:00")]
    [InlineData("end of month", "2024-02-10 14:00:00", "2024-03-01 00:00:00")]
    [InlineData("end of next month", "2024-01-31 14:00:00", "2024-03-01 00:00:00")]
    [InlineData("the 15th of next month", "2024-12-31 14:00:00", "2025-01-15 00:00:00")]
    [InlineData("Monday", "2024-03-31 14:00:00", "2024-03-25 08:00:00")]
    [InlineData("last day of a month, hour 24", "2024-02-10 14:00:00", "2024-03-01 00:00:00")]
    public void Rules_of_the_calendar_name_a_moment(string rule, string now, string moment)
    {
        SetNow(now);
        // A new rule needs an arm of its own, because an unknown name falls into the last one,
        // which reads a fixed date.
        long found = rule switch
        {
            "hour 25:30" => HVUNetworkTime.GetTimeStampByHour(true, 25, 30),
            "hour 10:00" => HVUNetworkTime.GetTimeStampByHour(true, 10, 0),
            "in 2 days" => HVUNetworkTime.GetTimeStampByDay(false, 2, 8),
            "the 31st" => HVUNetworkTime.GetTimeStampByMonth(false, 31, 5),
            "end of month" => HVUNetworkTime.GetTimeStampByEndMonth(false),
            "end of next month" => HVUNetworkTime.GetTimeStampByNextEndMonth(false),
            "the 15th of next month" => HVUNetworkTime.GetTimeStampByNextMonth(false, 15, 0),
            "Monday" => HVUNetworkTime.GetTimeStampByWeekAndHour(false, 1, 8),
            _ => HVUNetworkTime.GetTimeStampByDate(20240229, 24),
        };
        Assert.Equal(moment, HVUTime.TimestampToDateString(found));
    }

    /// <summary>
    /// Now is Wednesday, March 27. A last time on that day leads to tomorrow, an earlier one to
    /// today at 09:00, even if it was only an hour before midnight. In the same way a last time in
    /// this week leads to Monday, April 1, while Sunday the 24th belongs to the week before and
    /// leads to Monday the 25th.
    /// </summary>
    [Theory]
    [InlineData("2024-03-27 00:00:00", "2024-03-28 09:00:00", "2024-04-01 08:00:00")]
    [InlineData("2024-03-26 23:00:00", "2024-03-27 09:00:00", "2024-04-01 08:00:00")]
    [InlineData("2024-03-24 23:00:00", "2024-03-28 09:00:00", "2024-03-25 08:00:00")]
    public void What_was_today_or_this_week_comes_again_in_the_next(string last, string tomorrow, string monday)
    {
        SetNow("2024-03-27 15:00:00");
        long before = Read(last);
        bool wasToday = last.StartsWith("2024-03-27", StringComparison.Ordinal);

        // The column tomorrow is used only when the last time was today; in the other rows its
        // value has no effect.
        Assert.Equal(Read(wasToday ? tomorrow : "2024-03-27 09:00:00"), HVUNetworkTime.GetTimeStampByTomorrow(true, before, 9, 0));
        Assert.Equal(Read(monday), HVUNetworkTime.GetTimeStampByNextWeek(true, before, 1, 8));
    }

    /// <summary>
    /// The start belongs to the window, the end doesn't: hour 24 of the 12th is 00:00 of the 13th,
    /// which is already outside.
    /// </summary>
    [Theory]
    [InlineData("2024-03-10 09:30:00", false)]
    [InlineData("2024-03-10 10:00:00", true)]
    [InlineData("2024-03-12 23:59:59", true)]
    [InlineData("2024-03-13 00:00:00", false)]
    public void A_window_runs_from_an_hour_of_one_date_to_midnight_of_another(string moment, bool isInside) =>
        Assert.Equal(isInside, HVUNetworkTime.IsTimeIn(Read(moment), 20240310, 10, 20240312, 24));

    /// <summary>
    /// The window from 9:00 to 18:30 is compared by whole minutes. So 18:30:59 is still inside and
    /// 18:31:00 is not.
    /// </summary>
    [Theory]
    [InlineData("08:59:00", false)]
    [InlineData("18:10:00", true)]
    [InlineData("18:30:59", true)]
    [InlineData("18:31:00", false)]
    public void A_daily_window_includes_both_its_ends(string time, bool isInside) =>
        Assert.Equal(isInside, HVUNetworkTime.IsBeyondToDay(Read("2024-03-10 " + time), 9, 0, 18, 30));

    [Fact]
    public void Days_between_dates_are_whole_and_never_negative()
    {
        SetNow("2024-03-02 09:00:00");

        // From February 29 to March 2 there are two days in a leap year, and the nine hours of the
        // morning add nothing.
        Assert.Equal(2, HVUTime.Instance.GetDistanceDay(20240229));
        Assert.Equal(0, HVUTime.Instance.GetDistanceDay(20240302));
        // Dates in the wrong order give 0 instead of -2. So does 2024022, which has seven digits
        // and is no date.
        Assert.Equal(0, HVUTime.GetGapDay(20240302, 20240229));
        Assert.Equal(0, HVUTime.GetGapDay(2024022, 20240229));
        // Sunday is day 7, not 0 as in .NET's DayOfWeek.
        Assert.Equal(7, HVUNetworkTime.GetWeek(Read("2024-03-31 12:00:00")));
        Assert.Equal("2024-04-02 00:00:00", HVUTime.TimestampToDateString(HVUTime.SetNextDay(Read("2024-03-31 12:00:00"))));
    }

    [Fact]
    public void Local_time_is_that_of_the_wall_and_turns_back_into_universal_time()
    {
        SetNow("2024-03-02 23:00:00");
        // Two hours ahead of universal time, 23:00 becomes 01:00 of the next date, so the change
        // of day is tested too.
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(2), null, null);

        Assert.Equal(Read("2024-03-03 01:00:00"), HVUTime.Instance.GetTimestampToLocal());
        Assert.Equal(12345, HVUTime.Instance.GetLocal2Utc(HVUTime.Instance.GetUtc2Local(12345)));
    }

    private static long Read(string moment) => HVUTime.GetUTCTimeByDate(moment);

    private void SetNow(string moment)
    {
        // The source returns the same moment at each call, so time stands still in these tests. It
        // must be set before KnowTime, which makes the SDK take the time from it.
        Clock.Source = () => HVUTime.TimestampToDateTime(Read(moment));
        KnowTime();
    }
}
