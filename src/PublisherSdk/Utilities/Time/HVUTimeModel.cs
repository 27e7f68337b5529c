namespace Gridhold.PublisherSdk;

/// <summary>The time as the native side tells it, in seconds.</summary>
public sealed class HVUTimeModel
{
    public string utcTime = "", localTime = "", offlineTime = "";
}
