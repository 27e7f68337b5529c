/*
 * Maps names used in conditions to functions that work out a whole number when asked.
 * GetUserPortraitByInt looks here before it tries resources, game properties and record fields, so
 * an entry hides anything else of the same name. Its result is returned as it is, even a 0, and
 * isn't kept, so the next question calculates again.
 */
namespace Gridhold.PublisherSdk;

/// <summary>What can be asked about the player besides the fields of the record.</summary>
public sealed partial class HVOPSUserPortrait
{
    /// <summary>
    /// Names must match exactly, including case. Entries are set by indexer, so a name listed twice
    /// would silently keep the later function. Functions that ignore the record ask a service or
    /// the device instead. The start gap relies on the time stamp that HVOPersona.InitData writes,
    /// and the roll draws anew each time, so two roll atoms in one condition are independent draws.
    /// </summary>
    private static readonly Dictionary<string, Func<HVDUserData, int>> computed = new()
    {
        ["today_iap_times"] = static user => user.GetTodayIapTimes(),
        ["today_ad_ngs_times"] = static user => user.GetTodayNgsTimes(),
        ["today_ad_video_times"] = static user => user.GetTodayVideoTimes(),
        ["today_lv_times_start"] = static user => user.GetTodayStartTimes(),
        ["today_lv_times_complete"] = static user => user.GetTodayPlayTimes(),
        ["today_online_times"] = static user => user.GetTodayOnlineTime(),

        ["u_day"] = static user => user.GetDay(),
        ["u_day_n"] = static user => user.GetDayN(),
        ["u_day_cohort"] = static user => user.GetCohort(),
        ["u_rfm"] = static user => user.GetRFM(),
        ["u_rfm_recency"] = static user => user.GetCurrentRecency(),
        ["u_rfm_frequency"] = static user => user.GetCurrentFrequency(),

        ["u_lv_times_complete_d3"] = static user => user.u_lv_times_complete_d3,
        ["u_lv_times_complete_d7"] = static user => user.u_lv_times_complete_d7,
        ["u_lv_times_start_d3"] = static user => user.u_lv_times_start_d3,
        ["u_lv_times_start_d7"] = static user => user.u_lv_times_start_d7,
        ["calc_rate_d3"] = static user => Percent(user.u_lv_times_complete_d3, user.u_lv_times_start_d3),
        ["calc_rate_d7"] = static user => Percent(user.u_lv_times_complete_d7, user.u_lv_times_start_d7),

        // Seconds since the last ad and since the start.
        ["hv_video_gap"] = static _ => HVOPersona.Instance.GetGapVideo(),
        ["hv_ngs_gap"] = static _ => HVOPersona.Instance.GetGapNgs(),
        ["hv_start_gap"] = static user => (int)(HVUTime.Instance.GetTimestampToUTC() - user.m_Long_StartTimes),

        ["calc_video_ready"] = static _ => HelvoSDK.AdIsVideo("") ? 1 : 0,
        ["hv_video_ecpm"] = static _ => HVUInvoke.Instance._AdVideoECPM(),
        ["hv_ngs_ecpm"] = static _ => HVUInvoke.Instance._AdNgsECPM(),
        ["hv_version"] = static _ => HVUtil.ParseInt(HelvoSDK.UTGetVersionCode()),

        ["hv_current_day_hour"] = static _ => HVUNetworkTime.GetHour(HVUTime.Instance.GetLocalTime()),
        ["hv_current_week"] = static _ => HVUNetworkTime.GetWeek(HVUTime.Instance.GetLocalTime()),
        ["hv_current_local_year_week"] = static _ => HVUNetworkTime.GetOnWeekOfYear(HVUTime.Instance.GetLocalTime()),
        ["hv_current_utc_year_week"] = static _ => HVUNetworkTime.GetOnWeekOfYear(HVUTime.Instance.GetUTCTime()),

        [HVOPSCondition.RollKey] = static _ => HVUtil.GetRandomRange(1, 100),
    };

    /// <summary>
    /// The cast to float keeps the fraction that integer division would drop, and the final cast
    /// cuts off decimals: 7 of 9 is 77. Without any starts the rate is 0, and more completions than
    /// starts give over 100, such as 150 for 3 of 2.
    /// </summary>
    private static int Percent(int part, int whole) => whole == 0 ? 0 : (int)((float)part / whole * 100);
}
