namespace Gridhold.Engine;

/// <summary>
/// Tells how much real time has passed since it was asked last. While a machine sleeps its stopwatch may stand still, but
/// its calendar goes on.
/// </summary>
/// <param name="stopwatch">Seconds since some moment.</param>
public sealed class LapWatch(Func<double> stopwatch)
{
    /// <summary>Seconds after which the game counts as left alone. Calendars are also put right by less.</summary>
    public const double Nap = 60;

    private double last = stopwatch();
    private DateTime lastDate = Clock.UtcNow;

    public double Lap()
    {
        double now = stopwatch();
        DateTime date = Clock.UtcNow;
        (double passed, double byCalendar) = (now - last, (date - lastDate).TotalSeconds);
        (last, lastDate) = (now, date);
        return byCalendar - passed > Nap ? byCalendar : passed;
    }
}
