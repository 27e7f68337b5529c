namespace Gridhold.PublisherSdk;

/// <summary>How long a level was really played: without the time away and without the videos.</summary>
internal sealed class PlayClock
{
    private readonly Dictionary<int, long> pausedSince = [];
    private long start, paused;

    private static long Now => HVUTime.Instance.GetSystemTime();

    public int Seconds => (int)((Now - start - paused) / 1000);

    public void Start()
    {
        pausedSince.Clear();
        start = Now;
        paused = 0;
    }

    /// <summary>Stops for a reason. Each reason is measured by itself.</summary>
    public void Pause(int reason) => pausedSince[reason] = Now;

    public void Resume(int reason)
    {
        if (pausedSince.Remove(reason, out long since)) paused += Now - since;
    }
}
