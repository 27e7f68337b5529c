namespace Gridhold.PublisherSdk;

/// <summary>The moments at which groups open and close.</summary>
public sealed partial class HVOPSLoopType
{
    /// <summary>The moment that a text means from now on; 0 for none.</summary>
    public static long GetOPSInitTime(bool isLocalZone, string opsTime) => TimeText.Read(opsTime) is not { } time ? Seconds(opsTime) : time.Form switch
    {
        TimeForm.Now => HVUTime.Instance.GetStrategyTime(isLocalZone),
        TimeForm.Day => HVUNetworkTime.GetTimeStampByDay(isLocalZone, time.First, time.Second),
        TimeForm.Hour => HVUNetworkTime.GetTimeStampByHour(isLocalZone, time.First, time.Second),
        TimeForm.Week => HVUNetworkTime.GetTimeStampByWeekAndHour(isLocalZone, time.First, time.Second),
        TimeForm.MonthEnd => HVUNetworkTime.GetTimeStampByEndMonth(isLocalZone),
        TimeForm.Month => HVUNetworkTime.GetTimeStampByMonth(isLocalZone, time.First, time.Second),
        TimeForm.Date => HVUNetworkTime.GetTimeStampByDate(time.First, time.Second),
        _ => 0,
    };

    /// <summary>The moment after the last one: tomorrow, next week or next month.</summary>
    public static long GetOPSNextTime(bool isLocalZone, long lastTime, string opsTime) => TimeText.Read(opsTime) is not { } time ? Seconds(opsTime) : time.Form switch
    {
        TimeForm.Now => 0,
        TimeForm.Hour => HVUNetworkTime.GetTimeStampByTomorrow(isLocalZone, lastTime, time.First, time.Second),
        TimeForm.Week => HVUNetworkTime.GetTimeStampByNextWeek(isLocalZone, lastTime, time.First, time.Second),
        TimeForm.MonthEnd => HVUNetworkTime.GetTimeStampByNextEndMonth(isLocalZone),
        TimeForm.Month => HVUNetworkTime.GetTimeStampByNextMonth(isLocalZone, time.First, time.Second),
        _ => GetOPSInitTime(isLocalZone, opsTime),
    };

    /// <summary>When a window that begins then is over; -1 for never.</summary>
    public static long GetOPSCloseTime(HVOPSItemModel item, long startTime) =>
        HasLength(item) ? startTime + item.Ops_Duration() : Close(item) is > 0 and var close ? close : -1;

    /// <summary>When the window and the rest after it are over; -1 for never.</summary>
    public static long GetOPSOutsideEndTime(HVOPSItemModel item, long now) =>
        Close(item) is > 0 and var close ? close : HasLength(item) ? now + item.Ops_Duration() + item.Loop_Cd() : -1;

    /// <summary>The same for a window that ends now.</summary>
    public static long GetOPSOutsideEndTime_CD(HVOPSItemModel item, long now) =>
        Close(item) is > 0 and var close ? close : HasLength(item) ? now + item.Loop_Cd() : -1;

    /// <summary>When the cycle after the one that has ended is over; -1 for never.</summary>
    public static long GetOPSOutsideEndTimeByNext(HVOPSItemModel item, long lastTime) =>
        GetOPSNextTime(item.IsLocalZone(), lastTime, item.OPS_CLOSE_TIME) is > 0 and var close ? close
        : HasLength(item) ? lastTime + item.Loop_Cd() + item.Ops_Duration() : -1;

    private static bool HasLength(HVOPSItemModel item) => item.Ops_Duration() > 0 || item.Loop_Cd() > 0;

    private static long Close(HVOPSItemModel item) => GetOPSInitTime(item.IsLocalZone(), item.OPS_CLOSE_TIME);

    private static long Seconds(string text) => HVUtil.IsLong(text) ? HVUtil.ParseLong(text) : 0;
}
