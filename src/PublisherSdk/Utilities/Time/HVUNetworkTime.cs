using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>
/// When an offer opens and closes, counted from the network's time. All moments are seconds on the local or the universal
/// clock. Weeks begin on Monday, which is 1; an hour above 23 means midnight at the day's end.
/// </summary>
public static partial class HVUNetworkTime
{
    private const long DayLength = 86400;
    private const int End = 100;

    /// <summary>Nothing is put off for longer than a hundred years: later there may be no date for it.</summary>
    private const int MostDays = 36500;

    public static long GetTimeStampByHour(bool isLocalZone, int hour, int minute) => At(Now(isLocalZone), hour, minute);

    public static long GetTimeStampByDay(bool isLocalZone, int day, int hour) => At(Now(isLocalZone).AddDays(Math.Clamp(day, 0, MostDays)), hour);

    /// <summary>Today, or tomorrow when the last time was today already.</summary>
    public static long GetTimeStampByTomorrow(bool isLocalZone, long lastTime, int hour, int minute)
    {
        DateTime now = Now(isLocalZone);
        bool wasToday = HVUTime.DateTimeToTimestamp(now) - lastTime <= DayLength && Read(lastTime).Day == now.Day;
        return At(now.AddDays(wasToday ? 1 : 0), hour, minute);
    }

    /// <summary>A day of this week, also when it has passed.</summary>
    public static long GetTimeStampByWeekAndHour(bool isLocalZone, int week, int hour)
    {
        DateTime now = Now(isLocalZone);
        return At(now.AddDays(Math.Clamp(week, 1, 7) - Weekday(now)), hour);
    }

    /// <summary>A day of this week, or of the next when the last time was in this one.</summary>
    public static long GetTimeStampByNextWeek(bool isLocalZone, long lastTime, int week, int hour)
    {
        bool wasThisWeek = HVUTime.InSameWeek(HVUTime.Instance.GetStrategyTime(isLocalZone), lastTime);
        return GetTimeStampByWeekAndHour(isLocalZone, week, hour) + (wasThisWeek ? 7 * DayLength : 0);
    }

    /// <summary>A day of this month; the last one when the month is too short.</summary>
    public static long GetTimeStampByMonth(bool isLocalZone, int day, int hour) => InMonth(Now(isLocalZone), day, hour);

    public static long GetTimeStampByNextMonth(bool isLocalZone, int day, int hour) => InMonth(Now(isLocalZone).AddMonths(1), day, hour);

    public static long GetTimeStampByEndMonth(bool isLocalZone) => GetTimeStampByMonth(isLocalZone, End, End);

    public static long GetTimeStampByNextEndMonth(bool isLocalZone) => GetTimeStampByNextMonth(isLocalZone, End, End);

    /// <summary>An hour of a date such as 20300107; 0 when there is no such date.</summary>
    public static long GetTimeStampByDate(int date, int hour) => HVUTime.ReadDate(date) is { } day ? At(day, hour) : 0;

    /// <summary>The date of a moment as a number such as 20300107.</summary>
    public static int GetCurrentDate(long timestamp) => HVUTime.WriteDate(Read(timestamp));

    public static int GetWeek(long timestamp) => Weekday(Read(timestamp));

    public static int ToWeek(long timestamp) => GetWeek(timestamp);

    public static int GetHour(long timestamp) => Read(timestamp).Hour;

    public static int ToHour(long timestamp) => GetHour(timestamp);

    /// <summary>The week of the year; the first one holds January 1.</summary>
    public static int GetOnWeekOfYear(long timestamp) =>
        CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(Read(timestamp), CalendarWeekRule.FirstDay, DayOfWeek.Monday);

    /// <summary>Whole days from a moment to now on the local clock; 0 while the time isn't known.</summary>
    public static int GetLastDays(long timestamp)
    {
        long now = HVUTime.Instance.GetLocalTime();
        return timestamp <= 0 || now <= 0 ? 0 : (int)((now - timestamp) / DayLength);
    }

    internal static int Weekday(DateTime day) => day.DayOfWeek == DayOfWeek.Sunday ? 7 : (int)day.DayOfWeek;

    private static DateTime Now(bool isLocalZone) => Read(HVUTime.Instance.GetStrategyTime(isLocalZone));

    private static DateTime Read(long timestamp) => HVUTime.TimestampToDateTime(timestamp);

    private static long At(DateTime day, int hour, int minute = 0) =>
        HVUTime.DateTimeToTimestamp(day.Date) + (Math.Clamp(hour, 0, 24) * 3600L) + (minute * 60L);

    private static long InMonth(DateTime month, int day, int hour)
    {
        int last = DateTime.DaysInMonth(month.Year, month.Month);
        return At(new DateTime(month.Year, month.Month, Math.Clamp(day, 1, last)), hour);
    }
}
