using System.Globalization;

namespace Gridhold;

/// <summary>Days, weeks and months. A day begins at the device's midnight, weeks and months begin in UTC.</summary>
public sealed partial class TimeManager
{
    private const int Day = 86400;

    public bool CheckIsNewDay() => Local(loginTimespan).Date > Local(LastLogin).Date;

    /// <summary>Weeks are told by year and number, so the first of January begins one too. A clock set back begins none.</summary>
    public bool CheckIsNewWeek() => Week(loginTimespan).CompareTo(Week(LastLogin)) > 0;

    public bool CheckIsNewMonth()
    {
        (DateTime now, DateTime before) = (ConvertFromTimeSpan(loginTimespan), ConvertFromTimeSpan(LastLogin));
        return now.Year > before.Year || (now.Year == before.Year && now.Month > before.Month);
    }

    public int GetSecondUntilNextDay() => SecondsUntil(Today.AddDays(1));

    public int GetSecondsUntilNextWeek() => SecondsUntil(Today.AddDays(7 - (((int)Today.DayOfWeek + 6) % 7)));

    public int GetSecondUntilNextMonth() => SecondsUntil(Today.AddDays(1 - Today.Day).AddMonths(1));

    public int GetSecondUntilResetDate(DurationType resetType) => resetType switch
    {
        DurationType.Monthly => GetSecondUntilNextMonth(),
        DurationType.Weekly => GetSecondsUntilNextWeek(),
        _ => GetSecondUntilNextDay(),
    };

    /// <summary>The moment at which the next period of so many days begins. Not a number of seconds, despite its name.</summary>
    public int GetSecondUntilNextInterval(int interval)
    {
        long period = (long)interval * Day;
        return (int)(((GetCurrentTimeSpan() / period) + 1) * period);
    }

    public static int GetZeroTimeSpanOfDay(long timestamp) => ConvertToTimeSpan(ConvertFromTimeSpan(timestamp).Date);

    public static DateTime ConvertFromTimeSpan(long timeS) => DateTime.UnixEpoch.AddSeconds(timeS);

    /// <summary>A time of no stated kind counts as local.</summary>
    public static int ConvertToTimeSpan(DateTime time) => (int)Utility.ConvertDateTimeToTimespan(time);

    private static long LastLogin => GameData.userData.userAccount.loginTime;

    private DateTime Today => ConvertFromTimeSpan(GetCurrentTimeSpan()).Date;

    private int SecondsUntil(DateTime time) => (int)(time - ConvertFromTimeSpan(GetCurrentTimeSpan())).TotalSeconds;

    private static DateTime Local(long timespan) => TimeZoneInfo.ConvertTimeFromUtc(ConvertFromTimeSpan(timespan), Clock.Zone);

    private static (int Year, int Week) Week(long timespan)
    {
        DateTime time = ConvertFromTimeSpan(timespan);
        return (time.Year, CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(time, CalendarWeekRule.FirstDay, DayOfWeek.Monday));
    }
}
