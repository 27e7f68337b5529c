/*
 * Measures the frame rate of a level and sums it up as JSON. Start clears the counters, Count
 * takes the length of each frame, and End stops the count until the next Start. Full seconds feed
 * the low share and the worst rates; the average also includes the unfinished last one.
 */
namespace Gridhold.PublisherSdk;

/// <summary>How smoothly a level runs.</summary>
internal sealed class FrameRates
{
    private const int LOW = 30, WORST = 10;

    /// <summary>The frames of a second never last exactly a second; 59.9999 are 60.</summary>
    private const double ROUNDING = 0.001;

    private readonly List<int> worst = [];
    private bool isCounting;
    private int frames, secondFrames, seconds, lowSeconds;
    private double time, secondTime;

    public void Start()
    {
        worst.Clear();
        isCounting = true;
        frames = secondFrames = seconds = lowSeconds = 0;
        time = secondTime = 0;
    }

    public void Count(float delta)
    {
        if (!isCounting) return;
        frames++;
        secondFrames++;
        time += delta;
        secondTime += delta;
        if (secondTime < 1) return;
        // A single frame of 3 seconds closes one "second" with a rate of 0.
        int rate = Rate(secondFrames, secondTime);
        seconds++;
        if (rate < LOW) lowSeconds++;
        worst.Add(rate);
        worst.Sort();
        // The list is sorted upwards, so the eleventh entry is the best and goes, leaving the ten
        // lowest.
        if (worst.Count > WORST) worst.RemoveAt(WORST);
        secondFrames = 0;
        secondTime = 0;
    }

    /// <summary>Ends the count. Only the first summary after a start tells something.</summary>
    public string End()
    {
        if (!isCounting) return SdkTexts.None;
        isCounting = false;
        return HVUtil.GetJsonByHashtable(new Dictionary<string, object>
        {
            ["average"] = time > 0 ? Rate(frames, time) : 0,
            ["low_share"] = seconds > 0 ? lowSeconds / (float)seconds : 0f,
            ["low_average"] = worst.Count > 0 ? worst.Sum() / worst.Count : 0,
        });
    }

    private static int Rate(int frames, double time) => (int)((frames / time) + ROUNDING);
}
