/*
 * Brings the player's record up to date at the start of the game and keeps the daily node counts.
 * InitData settles install date, day gaps and version, passes the ad flags on, and then starts
 * ReadAttribution, which fills in the origin fields later. GetShowTimes serves the caps in
 * AnalyzingCalculation and the counting in SetClickByNode.
 */
using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>What is noted about the player whenever the game starts.</summary>
public sealed partial class HVOPersona
{
    /// <summary>
    /// Each call counts as another opening and resets the ad gaps, so it belongs once in a run.
    /// </summary>
    public void InitData()
    {
        HVDUserData user = HVDUserData.GetInstance();
        HVUTime time = HVUTime.Instance;
        int today = time.GetCurrentDate();
        string version = HelvoSDK.UTGetVersionCode();

        // Date and version are set together and only while no date is stored; the day gap below
        // needs that date.
        if (user.hv_install_data < 1) (user.hv_install_data, user.USER_S_INSTANCE_VERSION) = (today, version);
        user.m_Int_DayGapInstall = time.GetDistanceDay(user.hv_install_data);
        user.m_Long_StartTimes = time.GetTimestampToUTC();
        if (user.USER_I_INSTALL_TIME < 1) user.USER_I_INSTALL_TIME = user.m_Long_StartTimes;
        // Must run before the next line overwrites the last opening. A first start, or a stored
        // date later than today, leaves the gap untouched.
        if (user.USER_I_DAY_LASTOPEN > 0 && user.USER_I_DAY_LASTOPEN <= today) user.m_Int_DayGapOpen = HVUTime.GetGapDay(user.USER_I_DAY_LASTOPEN, today);
        user.USER_I_DAY_LASTOPEN = today;
        user.u_open_times++;
        // From a stamp of 0, SecondsSince yields the whole run time: 120 at 120000 ms. After an ad
        // at 90000 ms it would be 30.
        user.USER_I_GAP_NGS = user.USER_I_GAP_VIDEO = 0;

        if (Stores.Current != Store.Unknown) user.hv_platform = Stores.Current.ToString().ToLowerInvariant();
        // If the stored install version doesn't parse to a number above 0, the current version is
        // used.
        user.hv_version_first = HVUtil.ParseInt(user.USER_S_INSTANCE_VERSION) is > 0 and var first ? first : HVUtil.ParseInt(version);
        user.hv_lanuage = HelvoSDK.UTGetLanguageCode();
        user.u_yf_userid = HelvoSDK.CloudArchiveGetUserId();
        user.u_total_memory = HVUtil.ParseDouble(HelvoSDK.UTGetTotalMemory());
        HelvoSDK.Invoke(HInternalCode.AD_REMOVE_ADS, user.u_ad_state == 1 ? SdkTexts.Yes : SdkTexts.No);
        HelvoSDK.Invoke(HInternalCode.AD_IS_LOAD, user.hv_ad_is_load == 1 ? SdkTexts.Yes : SdkTexts.No);
        // Without an SDK instance the routine doesn't start, and the origin fields keep their
        // stored values.
        HelvoSDK.GetInstance()?.StartRoutine(ReadAttribution());
    }

    /// <summary>Where the player came from is only known after a while.</summary>
    private static IEnumerator ReadAttribution()
    {
        yield return Pause.Real(5);
        // Fetched after the wait, so the answers go into the record that is current by then.
        HVDUserData user = HVDUserData.GetInstance();
        user.u_origin_network = HelvoSDK.GaAdjustGetAttribution("network");
        user.u_origin_campaign = HelvoSDK.GaAdjustGetAttribution("campaign");
        user.u_origin_adgroup = HelvoSDK.GaAdjustGetAttribution("adgroup");
        user.u_origin_creative = HelvoSDK.GaAdjustGetAttribution("creative");
        user.hv_country = HelvoSDK.GaAdjustGetAttribution("country");
        user.u_adjust_cost_type = HelvoSDK.GaAdjustGetAttribution("cost_type");
        user.u_adjust_cost_amount = HVUtil.ParseDouble(HelvoSDK.GaAdjustGetAttribution("cost_amount"));
        user.u_adjust_cost_currency = HelvoSDK.GaAdjustGetAttribution("cost_currency");
    }

    /// <summary>How often each node was taken today.</summary>
    private static Dictionary<string, int> GetShowTimes()
    {
        HVDUserData user = HVDUserData.GetInstance();
        int today = HVUTime.Instance.GetCurrentDate();
        // Compare before stamping the new date, or yesterday's counts would survive.
        if (user.m_Int_ShowTimesDate != today) user.m_Dic_ShowTimes.Clear();
        user.m_Int_ShowTimesDate = today;
        // This is the live dictionary; SetClickByNode writes its counts straight into it.
        return user.m_Dic_ShowTimes;
    }
}
