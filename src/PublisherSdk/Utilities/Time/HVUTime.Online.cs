namespace Gridhold.PublisherSdk;

/// <summary>How long the player has been here.</summary>
public sealed partial class HVUTime
{
    private double? onlineSince;

    /// <summary>Forgets a visit without booking it.</summary>
    public void InitOnLineTime() => onlineSince = null;

    public void StartOnLineTime() => onlineSince = GameTime.RealNow;

    /// <summary>Seconds since the start, or 0 while it stands still.</summary>
    public int GetOnLineTime() => onlineSince is { } start ? (int)(GameTime.RealNow - start) : 0;

    /// <summary>Books the whole minutes.</summary>
    public void StopOnLineTime()
    {
        int minutes = GetOnLineTime() / 60;
        HVDUserData.GetInstance().u_online_times += minutes;
        HVDUserData.GetInstance().today_online_times += minutes;
        onlineSince = null;
    }
}
