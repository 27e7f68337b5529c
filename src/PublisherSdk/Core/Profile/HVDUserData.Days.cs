namespace Gridhold.PublisherSdk;

/// <summary>Days of use, and what is counted for today and for the last days.</summary>
public sealed partial class HVDUserData
{
    private static HVUTime Time => HVUTime.Instance;

    /// <summary>Brings what counts for today up to date before it is read.</summary>
    private HVDUserData Fresh
    {
        get
        {
            InitCommonProperties();
            return this;
        }
    }

    public int GetDay() => u_day = Time.GetDistanceDay(hv_install_data);

    /// <summary>On how many days the game was opened, today included.</summary>
    public int GetDayN()
    {
        if (TEMP_I_DAY_LASTOPEN == 0) TEMP_I_DAY_LASTOPEN = USER_I_DAY_LASTOPEN;
        int today = Time.GetCurrentDate();
        if (today > TEMP_I_DAY_LASTOPEN)
        {
            m_Int_DayGapOpen = Time.GetDistanceDay(TEMP_I_DAY_LASTOPEN);
            m_Int_DayN++;
            TEMP_I_DAY_LASTOPEN = today;
        }
        return u_day_n = m_Int_DayN;
    }

    public int GetCohort() => u_day_cohort = Time.GetDayByCohort(USER_I_INSTALL_TIME);

    public int GetRFM() => u_rfm = (hv_rfm_r * 100) + (hv_rfm_f * 10) + hv_rfm_m;

    public int GetCurrentRecency() => Fresh.u_rfm_recency;

    public int GetCurrentFrequency() => Fresh.u_rfm_frequency;

    public float GetCurrentMonetary() => (float)Fresh.u_rfm_monetary;

    public int GetTodayPlayTimes() => Fresh.today_lv_times_complete;

    public int GetTodayStartTimes() => Fresh.today_lv_times_start;

    public int GetTodayNgsTimes() => Fresh.today_ad_ngs_times;

    public int GetTodayVideoTimes() => Fresh.today_ad_video_times;

    public int GetTodayIapTimes() => Fresh.today_iap_times;

    /// <summary>Minutes, the present visit included.</summary>
    public int GetCurrentOnlineTimes() => u_online_times + (Time.GetOnLineTime() / 60);

    public int GetTodayOnlineTime() => Fresh.today_online_times + (Time.GetOnLineTime() / 60);

    public double GetTodayLtv() => Fresh.today_ltv;

    public int GetThreeNgsTimes() => Fresh.USER_I_THREE_NGS_TIMES;

    public int GetThreeVideoTimes() => Fresh.USER_I_THREE_VIDEO_TIMES;

    /// <summary>Starts the day's counts anew on a new day, and looks at what the last days' payments and ads tell.</summary>
    public void InitCommonProperties()
    {
        if (__lastRefreshTotayTime < 1) __lastRefreshTotayTime = Time.GetCurrentDate();
        if (Time.GetDistanceDay(__lastRefreshTotayTime) > 0)
        {
            today_ltv = 0;
            today_ad_ngs_times = today_ad_video_times = today_iap_times = today_online_times = 0;
            today_lv_times_complete = today_lv_times_start = 0;
            __lastRefreshTotayTime = Time.GetCurrentDate();
        }

        HVOPSPayModel[] recent = [.. m_List_PayModel.Where(static pay => HVUNetworkTime.GetLastDays(pay.times) <= 30)];
        if (m_List_PayModel.Count > 0) u_rfm_recency = HVUNetworkTime.GetLastDays(m_List_PayModel[^1].times);
        u_rfm_frequency = recent.Length;
        u_rfm_monetary = recent.Sum(static pay => (double)pay.amounts);

        USER_I_THREE_NGS_TIMES = CountThreeDays(m_List_NgsTimes);
        USER_I_THREE_VIDEO_TIMES = CountThreeDays(m_List_VideoTimes);
    }

    /// <summary>Forgets what is older than ten days.</summary>
    private static int CountThreeDays(List<long> times)
    {
        times.RemoveAll(static time => HVUNetworkTime.GetLastDays(time) > 10);
        return times.Count(static time => HVUNetworkTime.GetLastDays(time) < 3);
    }
}
