namespace Gridhold.PublisherSdk;

/// <summary>A game that wants to hear what the native side tells about the time.</summary>
public interface HVUITime
{
    void NetworkTime(long utcTime, long localTime, int offlineTime);

    void OfflineTime(int offlineTime);
}
