namespace Gridhold.Tests;

public sealed class LapWatchTests : GameTest
{
    private const double Night = 36000;

    /// <summary>A stopwatch may sleep with its machine or not, and a calendar is put right now and then.</summary>
    [Theory]
    [InlineData(0.5, 0.5, 0.5)]
    [InlineData(0.5, Night, Night)]
    [InlineData(Night, Night, Night)]
    [InlineData(0.5, 20, 0.5)]
    [InlineData(0.5, -Night, 0.5)]
    public void A_night_counts_however_the_machine_measures_it(double byStopwatch, double byCalendar, double passed)
    {
        (double seconds, DateTime date) = (100, StartTime);
        Clock.Source = () => date;
        var watch = new LapWatch(() => seconds);
        for (int lap = 0; lap < 2; lap++)
        {
            seconds += byStopwatch;
            date = date.AddSeconds(byCalendar);
            Assert.Equal(passed, watch.Lap(), 3);
        }
    }
}
