namespace Gridhold;

/// <summary>
/// The weeks of the events, counted from the player's first day. Who comes in the last three days of a week gets the next
/// event at once, and longer.
/// </summary>
public static class ActivitySchedule
{
    /// <summary>Seconds that an event can last.</summary>
    public const int Longest = (Week + LastDays) * 86400;

    private const int Week = 7;
    private const int LastDays = 3;

    public static (int Index, int EndTime) At(long registerTime, long now)
    {
        // A clock set back to before the first day begins with a first day of its own.
        DateTime first = TimeManager.DateOf(Math.Max(0, Math.Min(registerTime, now)));
        int days = (TimeManager.DateOf(now) - first).Days;
        int index = (days + LastDays) / Week;
        return (index, TimeManager.GetBeginOfDay(first.AddDays((index + 1) * Week)));
    }
}
