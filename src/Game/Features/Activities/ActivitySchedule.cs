namespace Gridhold;

/// <summary>
/// The weeks of the events, counted from the player's first day. Who comes in the last three days of a week gets the next
/// event at once, and longer.
/// </summary>
public static class ActivitySchedule
{
    private const long Week = 7 * 86400;
    private const long LastEntry = (4 * 86400) - 1;

    public static (int Index, int EndTime) At(long registerTime, long now)
    {
        // A clock set back to before the first day begins with a first day of its own.
        long day0 = TimeManager.GetZeroTimeSpanOfDay(Math.Max(0, Math.Min(registerTime, now)));
        long index = (now - day0) / Week;
        if ((now - day0) % Week > LastEntry) index++;
        return ((int)index, (int)(day0 + ((index + 1) * Week)));
    }
}
