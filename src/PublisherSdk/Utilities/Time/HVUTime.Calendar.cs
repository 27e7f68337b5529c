using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Dates. Those that ask for today read the device's calendar.</summary>
public sealed partial class HVUTime
{
    private DateTime today;
    private long nextDayTick;

    /// <summary>The date and time that a clock with these seconds shows, whatever its zone. Stores write "for ever" as a moment beyond all dates.</summary>
    public static DateTime TimestampToDateTime(long timestamp) =>
        DateTime.UnixEpoch.AddSeconds(Math.Clamp(timestamp, DateTimeToTimestamp(DateTime.MinValue), DateTimeToTimestamp(DateTime.MaxValue.Date)));

    public static DateTime TimestampToUTCDateTime(long timestamp) => TimestampToDateTime(timestamp);

    public static long DateTimeToTimestamp(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalSeconds;

    public static string TimestampToDateString(long timestamp) =>
        TimestampToDateTime(timestamp).ToString(StrategyTexts.DateTimeFormat, CultureInfo.InvariantCulture);

    /// <summary>The date alone, from milliseconds.</summary>
    public static string TimestampToDateString_2(long timestamp) =>
        TimestampToDateTime(timestamp / 1000).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>The beginning of the second day after.</summary>
    public static long SetNextDay(long utcTime) => DateTimeToTimestamp(TimestampToDateTime(utcTime).Date.AddDays(2));

    /// <summary>Whether the second moment lies in the week of the first, from Monday to Sunday.</summary>
    public static bool InSameWeek(long baseTime, long targetTime)
    {
        DateTime day = TimestampToDateTime(baseTime).Date;
        DateTime monday = day.AddDays(1 - HVUNetworkTime.Weekday(day));
        DateTime target = TimestampToDateTime(targetTime);
        return target >= monday && target < monday.AddDays(7);
    }

    /// <summary>Days between two dates such as 20300107; 0 when the second isn't later.</summary>
    public static int GetGapDay(int startDate, int endDate) =>
        ReadDate(startDate) is { } start && ReadDate(endDate) is { } end ? Math.Max((end - start).Days, 0) : 0;

    /// <summary>Whether two moments lie on different days. One that isn't known is on no other day.</summary>
    public static bool IsBeyondToDay(long targetTime, long curTime) =>
        targetTime > 0 && curTime > 0 && HVUNetworkTime.IsBeyondToDay(targetTime, curTime);

    public static int GetHourByTimeStamp(long timestamp) => TimestampToDateTime(timestamp).Hour;

    /// <summary>Today as a number such as 20300107. Changing the device's clock doesn't change the day before midnight.</summary>
    public int GetCurrentDate()
    {
        if (nextDayTick == 0 || GetSystemTime() >= nextDayTick)
        {
            today = Clock.Now;
            nextDayTick = GetSystemTime() + (long)(today.Date.AddDays(1) - today).TotalMilliseconds;
        }
        return WriteDate(today);
    }

    /// <summary>The same, whatever the day before midnight was.</summary>
    public int GetCurrentDate_2() => WriteDate(Clock.Now);

    public int GetNowYear() => GetCurrentDate() / 10000;

    /// <summary>Days since a date such as 20300107.</summary>
    public int GetDistanceDay(int startDate) => GetGapDay(startDate, WriteDate(Clock.Now));

    /// <summary>The number of today, counted from 1970.</summary>
    public int GetTotalDays() => (int)(Clock.Now - DateTime.UnixEpoch).TotalDays;

    /// <summary>Whole times 24 hours since a moment of the universal clock.</summary>
    public int GetDayByCohort(long time) => time < 1 ? 0 : (int)((GetTimestampToUTC() - time) / 86400);

    /// <summary>Seconds to the next full hour of that number, today or tomorrow.</summary>
    public long GetNextHour(int hour) => SecondsTo(hour < Clock.Now.Hour ? 1 : 0, hour, 0);

    public int GetTomorrowByHour(int hour) => (int)SecondsTo(1, hour, 0);

    public int GetSecondByTomorrow(int hour, int minute) => (int)SecondsTo(1, Math.Min(hour, 24), minute);

    internal static int WriteDate(DateTime day) => (day.Year * 10000) + (day.Month * 100) + day.Day;

    internal static DateTime? ReadDate(int date) =>
        DateTime.TryParseExact(date.ToString(CultureInfo.InvariantCulture), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime day) ? day : null;

    private static long SecondsTo(int days, int hour, int minute) =>
        (long)(Clock.Now.Date.AddDays(days).AddHours(hour).AddMinutes(minute) - Clock.Now).TotalSeconds;
}
