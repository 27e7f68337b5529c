namespace Gridhold.PublisherSdk;

/// <summary>Where a group of offers stands in its cycle of being shown and resting.</summary>
public sealed class HVOPSLoopModel
{
    public string id = "", group = "";
    public bool isPauseStartTime, isPauseCDTime;
    public long startTime, endTime, outsideEndTime, internalEndTime;
    public bool isExecuteOnce;
    public int times, showCount;
    public bool isResetActivate, isLocalZone;
}
