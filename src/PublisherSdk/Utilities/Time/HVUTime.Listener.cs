namespace Gridhold.PublisherSdk;

/// <summary>What the native side tells about the time, for a game that wants to know.</summary>
public sealed partial class HVUTime
{
    private HVUITime? listener;

    public void SetListener(HVUITime listener) => this.listener = listener;

    private void OnNativeTime(int code, string text)
    {
        if (listener is null || text.Length == 0) return;
        if (code == HCode.EV_OFFLINE_TIME) listener.OfflineTime(HVUtil.ParseInt(text));
        if (code != HCode.EV_NETWORK_TIME) return;
        if (NativeJson.Read<HVUTimeModel>(text) is not { } time) return;
        listener.NetworkTime(HVUtil.ParseLong(time.utcTime), HVUtil.ParseLong(time.localTime), HVUtil.ParseInt(time.offlineTime));
    }
}
