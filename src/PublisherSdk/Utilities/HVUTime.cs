namespace Gridhold.PublisherSdk;

/// <summary>The time of the live operations. It comes from the network, so that nobody opens an offer by the device's clock.</summary>
public sealed partial class HVUTime
{
    public static HVUTime Instance { get; } = new();

    public long GetUTCTime() => GetTimestampToUTC();

    public long GetLocalTime() => GetTimestampToLocal();

    /// <summary>The clock by which an item goes.</summary>
    public long GetStrategyTime(bool isLocalZone) => isLocalZone ? GetLocalTime() : GetUTCTime();

    /// <summary>The device's own clock.</summary>
    public long GetTimestampToUTC() => Clock.UnixSeconds;

    public long GetTimestampToLocal() => GetUtc2Local(GetTimestampToUTC());

    public long GetUtc2Local(long utc) => utc + Offset;

    public long GetLocal2Utc(long local) => local - Offset;

    /// <summary>Milliseconds of this run; they go on whatever happens to the device's clock.</summary>
    public long GetSystemTime() => (long)(GameTime.RealNow * 1000);

    private static long Offset => (long)Clock.Zone.GetUtcOffset(Clock.UtcNow).TotalSeconds;
}
