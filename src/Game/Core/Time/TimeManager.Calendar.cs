namespace Gridhold;

/// <summary>
/// Days, weeks and months. All begin at the player's midnight, weeks on Mondays, so that each countdown ends when what it
/// counts for begins.
/// </summary>
public sealed partial class TimeManager
{
    /// <summary>Another day has begun since the game was started.</summary>
    public bool IsTomorrow => Today > DateOf(LastLogin);

    public bool CheckIsNewDay() => DateOf(loginTimespan) > DateOf(LastLogin);

    /// <summary>A clock set back begins no week, and no month.</summary>
    public bool CheckIsNewWeek() => MondayOf(DateOf(loginTimespan)) > MondayOf(DateOf(LastLogin));

    public bool CheckIsNewMonth() => FirstOf(DateOf(loginTimespan)) > FirstOf(DateOf(LastLogin));

    public int GetSecondUntilNextDay() => SecondsUntil(Today.AddDays(1));

    public int GetSecondsUntilNextWeek() => SecondsUntil(MondayOf(Today).AddDays(7));

    public int GetSecondUntilNextMonth() => SecondsUntil(FirstOf(Today).AddMonths(1));

    public int GetSecondUntilResetDate(DurationType resetType) => resetType switch
    {
        DurationType.Monthly => GetSecondUntilNextMonth(),
        DurationType.Weekly => GetSecondsUntilNextWeek(),
        _ => GetSecondUntilNextDay(),
    };

    /// <summary>The moment at which the next period of so many days begins. Not a number of seconds, despite its name.</summary>
    public int GetSecondUntilNextInterval(int interval)
    {
        int day = (Today - DateTime.UnixEpoch).Days;
        return GetBeginOfDay(DateTime.UnixEpoch.AddDays(((day / interval) + 1) * interval));
    }

    /// <summary>The day by the player's clock.</summary>
    public static DateTime DateOf(long timespan) => TimeZoneInfo.ConvertTimeFromUtc(ConvertFromTimeSpan(timespan), Clock.Zone).Date;

    /// <summary>The player's midnight. Where the clocks change at that hour, the day begins with the first moment that has its date.</summary>
    public static int GetBeginOfDay(DateTime date)
    {
        DateTime time = DateTime.SpecifyKind(date, DateTimeKind.Unspecified);
        while (Clock.Zone.IsInvalidTime(time)) time = time.AddMinutes(30);
        TimeSpan offset = Clock.Zone.IsAmbiguousTime(time) ? Clock.Zone.GetAmbiguousTimeOffsets(time).Max() : Clock.Zone.GetUtcOffset(time);
        // Saved ends have room for no later moment.
        return (int)Math.Min(int.MaxValue, (time - offset - DateTime.UnixEpoch).TotalSeconds);
    }

    public static DateTime ConvertFromTimeSpan(long timeS) => DateTime.UnixEpoch.AddSeconds(timeS);

    private static long LastLogin => GameData.userData.userAccount.loginTime;

    private DateTime Today => DateOf(GetCurrentTimeSpan());

    private int SecondsUntil(DateTime date) => (int)(GetBeginOfDay(date) - GetCurrentTimeSpan());

    private static DateTime MondayOf(DateTime date) => date.AddDays(-(((int)date.DayOfWeek + 6) % 7));

    private static DateTime FirstOf(DateTime date) => date.AddDays(1 - date.Day);
}
