namespace Gridhold.PublisherSdk;

/// <summary>Whether a moment lies in a window, or on another day than an earlier one.</summary>
public static partial class HVUNetworkTime
{
    /// <summary>From an hour of one date up to but without an hour of another.</summary>
    public static bool IsTimeIn(long timestamp, int startTime, int startHour, int endTime, int endHour) =>
        timestamp >= GetTimeStampByDate(startTime, startHour) && timestamp < GetTimeStampByDate(endTime, endHour);

    public static bool IsBeyondToDay(long timestamp, long startTime) =>
        Math.Abs(timestamp - startTime) > DayLength || Read(timestamp).Day != Read(startTime).Day;

    /// <summary>Another day, or later than a time of the same day.</summary>
    public static bool IsBeyondToDay(long timestamp, long startTime, int hour, int minute) =>
        IsBeyondToDay(timestamp, startTime) || Minutes(Read(timestamp)) > (hour * 60) + minute;

    /// <summary>Between two times of the day, both included.</summary>
    public static bool IsBeyondToDay(long timestamp, int startHour, int startMinute, int hour, int minute) =>
        Minutes(Read(timestamp)) is var now && now >= (startHour * 60) + startMinute && now <= (hour * 60) + minute;

    /// <summary>The next start of a daily window: tomorrow's when today's is over or was used.</summary>
    public static long GetTimeStampByTomorrow(long timestamp, int startHour, int startMinute, int endHour, int endMinute)
    {
        DateTime now = Now(isLocalZone: true);
        bool wasToday = Math.Abs(HVUTime.DateTimeToTimestamp(now) - timestamp) < DayLength && Read(timestamp).Day == now.Day;
        bool isTomorrow = wasToday || Minutes(now) > (endHour * 60) + endMinute || startHour > 23;
        return At(now.AddDays(isTomorrow ? 1 : 0), startHour > 23 ? 0 : startHour, startMinute);
    }

    /// <summary>Seconds left of the day.</summary>
    public static int GetEndTimeToDay(long timestamp) => (int)(At(Read(timestamp), 24) - timestamp);

    /// <summary>Reads an hour such as "20300107-12" of either clock.</summary>
    public static long GetTimeStampByUTCDate(string text) => HVUTime.GetTimeStampByDate(text);

    public static long GetTimeStampByLocalDate(string text) => HVUTime.GetTimeStampByDate(text);

    private static int Minutes(DateTime time) => (time.Hour * 60) + time.Minute;
}
