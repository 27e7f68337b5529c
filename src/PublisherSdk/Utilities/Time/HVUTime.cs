namespace Gridhold.PublisherSdk;

/// <summary>
/// The time of the live operations. It is asked for once and then counted on, so that nobody opens an offer by setting the
/// device's clock. Until it is known the getters answer 0, and nothing is offered.
/// </summary>
public sealed partial class HVUTime : SdkService<HVUTime>
{
    /// <summary>The service that tells the time. Without an address the device's clock does.</summary>
    public static string Address { get; set; } = "";

    private long networkTime;
    private long fetchedAt;
    private long simulatedTime = 1613060921;
    private bool isFetching;

    /// <summary>A developer's switch: go by the device's clock, whatever it shows. Afterwards the service is asked anew.</summary>
    public bool m_IsDebug
    {
        get => HVDUserData.GetInstance().m_Bool_IsTimeDebug;
        set => (HVDUserData.GetInstance().m_Bool_IsTimeDebug, networkTime) = (value, 0);
    }

    /// <summary>The service has answered.</summary>
    public bool IsKnown => networkTime > 0;

    public bool IsTest() => m_IsDebug && HelvoSDK.UTGetGameDebug();

    public void Init()
    {
        HelvoSDK.CallBack += OnNativeTime;
        InitUTCTime();
    }

    /// <summary>Asks for the time unless it is known or asked for already.</summary>
    public void InitUTCTime()
    {
        if (!IsKnown && !isFetching && HelvoSDK.GetInstance() is not null) Fetch().Forget();
    }

    public long GetUTCTime()
    {
        if (IsTest()) return GetTimestampToUTC();
        if (IsKnown) return networkTime + GetNetworkGapTime();
        InitUTCTime();
        return 0;
    }

    public long GetLocalTime() => GetUTCTime() is > 0 and var utc ? GetUtc2Local(utc) : 0;

    /// <summary>The clock by which an item goes.</summary>
    public long GetStrategyTime(bool isLocalZone) => isLocalZone ? GetLocalTime() : GetUTCTime();

    /// <summary>Seconds since the service has answered.</summary>
    public long GetNetworkGapTime() => IsKnown ? GetRealtimeSinceStartup() - fetchedAt : 0;

    /// <summary>The device's own clock.</summary>
    public long GetTimestampToUTC() => Clock.UnixSeconds;

    public long GetTimestampToLocal() => GetUtc2Local(GetTimestampToUTC());

    public DateTime GetDateTime() => Clock.Now;

    public long GetUtc2Local(long utc) => utc + Offset;

    public long GetLocal2Utc(long local) => local - Offset;

    public long GetRealtimeSinceStartup() => (long)GameTime.RealNow;

    /// <summary>Milliseconds of this run. They go on whatever happens to the device's clock.</summary>
    public long GetSystemTime() => (long)(GameTime.RealNow * 1000);

    /// <summary>The same as a number that starts anew at 0 after 24 days.</summary>
    public int GetTickCount() => (int)(GetSystemTime() & int.MaxValue);

    /// <summary>A clock for trials: each look at it takes a second.</summary>
    public long GetSimulationTime() => HelvoSDK.GetInstance() is null ? simulatedTime : ++simulatedTime;

    private static long Offset => (long)Clock.Zone.GetUtcOffset(Clock.UtcNow).TotalSeconds;

    private async Task Fetch()
    {
        isFetching = true;
        try
        {
            long time = IsTest() || Address.Length == 0 ? await AskDevice() : await AskService();
            if (time <= 0) return;
            (networkTime, fetchedAt) = (time, GetRealtimeSinceStartup());
        }
        finally
        {
            isFetching = false;
        }
        CountDays();
        HelvoSDK.OPSInit();
        HelvoSDK.CallBack?.Invoke(HInternalCode.UT_GET_UTC_TIME, SdkTexts.None);
        HVDEvent.Instance.onEventOn("network_time", TimestampToDateString(networkTime));
    }

    private async Task<long> AskDevice()
    {
        await Delay.Frame();
        return GetTimestampToUTC();
    }

    private static async Task<long> AskService()
    {
        HVLog.Log_Time("Asking for the time: ", Address);
        HttpReply reply = await Http.SendAsync(new HttpCall(Address) { Timeout = 10f });
        long time = reply.Status == 200 ? GetUTCTimeByDate(reply.Text) : 0;
        HVLog.Log_Time(time > 0 ? "It is " : "No time came: ", time > 0 ? reply.Text : reply.Error);
        return time;
    }

    /// <summary>Notes how many days the player was away.</summary>
    private void CountDays()
    {
        HVDUserData user = HVDUserData.GetInstance();
        int today = HVUNetworkTime.GetCurrentDate(GetLocalTime());
        user.u_day_gap = user.m_LastOpenData > 0 ? GetGapDay(user.m_LastOpenData, today) : 0;
        user.m_LastOpenData = today;
    }
}
