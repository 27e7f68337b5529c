/*
 * Holds the raw counts, lists and dictionaries that the methods of this class change, beside plain
 * fields that those methods work out from them. A derived field is only as fresh as the last call
 * that filled it, for example InitCommonProperties for the payment figures or
 * InitAllLvTimesStartPre for the level sums. FindProfileField matches a field's C# name in its
 * exact case, and JSON uses the same name unless JsonProperty gives another, so a rename affects
 * both. AmendUserData converts only to string, int, long, float and double; it finds fields of
 * other types but leaves them as they are.
 */
using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>
/// What the SDK knows about the player. The strategy's conditions ask for these fields by name, and the stored text has them
/// in this order.
/// </summary>
public sealed partial class HVDUserData
{
    // Days and starts
    public long m_Long_Test;
    /// <summary>
    /// GetDayN adds one to m_Int_DayN whenever the date is later than TEMP_I_DAY_LASTOPEN, so the 1
    /// stands for the first day only if a last date is already set by then. The gap is taken before
    /// that date is overwritten.
    /// </summary>
    public int m_Int_DayGapOpen, m_Int_DayN = 1, m_Int_OpenTimes, m_Int_Cohort;
    public Dictionary<string, int> m_Dic_ShowTimes = [];

    /// <summary>The day that the show times are of.</summary>
    public int m_Int_ShowTimesDate;

    /// <summary>
    /// Stays out of the stored text, so it begins empty with each record that is loaded.
    /// </summary>
    [JsonIgnore] public Dictionary<string, int> userPropertyDic = [];

    // Early counters, kept because the strategy may ask for them by name
    public int USER_I_DAY_INSTALL, USER_I_DAY_LASTOPEN, USER_I_STATUS_REMOVEADS, USER_I_STATUS_RATE, USER_I_STATUS_FB_FOLLOW,
        USER_I_STATUS_TW_FOLLOW, USER_I_STATUS_LOGIN, USER_I_TIMES_OPENDAY, USER_I_TIMES_OPEN, USER_I_TIMES_SHARE,
        USER_I_TIMES_PLAY, USER_I_TIMES_IAP, USER_I_TIMES_VIDEO, USER_I_TIMES_NGS, USER_I_START_GAP, USER_I_TIMES_CLICK_VIDEO,
        USER_I_TIMES_CLICK_NGS;
    public float USER_F_AMOUNT_IAP, USER_F_MAX_IAP;
    public int USER_I_AILV_EXE_VERSION, USER_I_AILV_SOCRE, USER_I_AILV_CONFIG_TYPE, USER_I_OFFLINE_TIME, USER_I_REAL_LEVEL;
    public string USER_S_INSTANCE_VERSION = "";
    public int USER_I_LV, USER_I_MAX_LV;
    public long USER_I_GAP_NGS, USER_I_GAP_VIDEO;
    public string USER_S_TOPIC = "", USER_S_EVENT_ID = "", USER_S_TAG = "", USER_S_PLATFORM = "";
    public int USER_I_TEND_IAP, USER_I_TEND_VIDEO, USER_I_TEND_NGS;
    public string USER_S_NETWORK = "", USER_S_CAMPAIGN = "", USER_S_ADGROUP = "", USER_S_CREATIVE = "", USER_S_COUNTRY = "";
    public int USER_I_RECENCY = 100, USER_I_FREQUENCY;
    public float USER_F_MONETARY;
    public int USER_I_RFM, USER_I_RFM_R, USER_I_RFM_F, USER_I_RFM_M, USER_I_DSA;
    public float USER_F_LTV;
    /// <summary>
    /// InitCommonProperties recounts both three-day fields from m_List_NgsTimes and
    /// m_List_VideoTimes, so a value set by hand lasts only until its next call.
    /// </summary>
    public int USER_I_THREE_NGS_TIMES, USER_I_THREE_VIDEO_TIMES, USER_I_DSA_D, USER_I_DSA_S, USER_I_DSA_A, USER_I_FIREBASE_IAP,
        USER_I_IAP_PREDICTION;
    public long USER_I_INSTALL_TIME;
    public Dictionary<string, int> USER_LIST_LV_TIMES = [];
    /// <summary>
    /// Each value is a state, "0" for open or "1" for completed, followed by the number of
    /// attempts, parted by SdkTexts.KeySeparator. Attempts() reads it back.
    /// </summary>
    public Dictionary<string, string> USER_LIST_LV_SUCCESS = [];

    // This run, today, payments and the moments of ads
    public int current_startTimes;
    public string current_userConfig = "";
    /// <summary>
    /// __lastRefreshTotayTime is the date the day's counts belong to. Below 1 it is unset, and
    /// InitCommonProperties fills in today without clearing; once a day has passed, it clears
    /// today_ltv and the counters grouped further down as starting anew each day.
    /// </summary>
    public int current_playTimes, current_maxLevel, current_level, __lastRefreshTotayTime, today_startTimes, today_playTimes,
        today_ngsTimes, today_videoTimes;
    /// <summary>
    /// Must stay in order of payment, because the recency is read from the last entry. Payments 40,
    /// 12 and 3 days ago give a recency of 3 and a frequency of 2, as only the last 30 days count
    /// there.
    /// </summary>
    public List<HVOPSPayModel> m_List_PayModel = [];
    public int current_onlineTimes;
    /// <summary>
    /// CountThreeDays drops moments older than ten days and counts those less than three days old:
    /// with ads 0, 2, 5 and 11 days ago it returns 2, keeps the third and removes the last.
    /// </summary>
    public List<long> m_List_NgsTimes = [], m_List_VideoTimes = [];
    public double today_ltv, current_ltv;

    // State of the live operations
    public bool m_Bool_FirstMigrate = true;
    public List<HVOPSLoopModel> m_List_EffectiveTime = [];
    public Dictionary<string, int> m_List_Times = [];
    public List<string> m_List_TAG = [];

    /// <summary>Purchases without an answer yet: the product, and what is given for it.</summary>
    public List<HVSKeySValueModel> m_List_MissingOrder = [];

    /// <summary>What was paid late and still has to be given.</summary>
    public List<string> m_List_PaidOrder = [], m_List_PurchaseSuccessID = [];

    public bool m_Bool_IsNGS, m_Bool_IsTimeDebug, m_IsUMP;
    /// <summary>
    /// The version to ask for next, not the one in hand. HVUAWS raises it only after a reply with
    /// status 200 that could be read, so a failed fetch asks for the same number again.
    /// </summary>
    public int m_LastOpenData, m_OnlineParametersVersion = 1;
    /// <summary>
    /// The reply's text as it came. HVUAWS reads it before asking online, so the last known
    /// parameters serve when the request fails.
    /// </summary>
    public string m_OnlineParametersData = "";
    public int mistplayAttribution;
    public List<string> m_List_GameCodeActivate = [];
    public int m_QueryCloudStorageStatus = -1000;
    /// <summary>
    /// The attribute fixes the key in the stored text, while lookups by name use the C# name.
    /// Changing the key would leave stored values unread.
    /// </summary>
    [JsonProperty("m_List_Params")] public Dictionary<string, string> m_Dic_Params = [];
    public string m_GiftCode = "", m_DLCustomValue = "";
    /// <summary>
    /// Upper end of the windows that SumLevels adds up; the level itself is not part of them.
    /// </summary>
    public int u_lv_maxStart;
    [JsonProperty("m_List_LvTimesStartPre")] public Dictionary<int, int> m_Dic_LvTimesStartPre = [];
    /// <summary>
    /// Picks the one level whose count becomes c_lv_prop_consume.
    /// </summary>
    public int u_lv_maxComplte;
    [JsonProperty("m_List_LvConsumePre")] public Dictionary<int, int> m_Dic_LvConsumePre = [];
    /// <summary>
    /// StartDataMigration raises this to at least its own version and never lowers it.
    /// </summary>
    public int m_EventVersion;
    public Dictionary<string, int> m_HVStorageILists = [];
    public Dictionary<string, string> m_HVStorageSLists = [];
    public string m_Geo = "";
    public int m_Int_IsOpenATT, m_Int_DayGapInstall;
    public long m_Long_StartTimes;
    public List<HVSEventTaskModel> m_EventTaskLists = [];
    /// <summary>
    /// The keys are day numbers from Time.GetTotalDays() as text, not levels.
    /// </summary>
    public Dictionary<string, int> m_LvMainCompleteList = [], m_LvMainStartList = [];
    /// <summary>
    /// Day numbers on which the sums of three and seven days were last worked out, not amounts of
    /// days.
    /// </summary>
    public int m_Int_CompleteDays, m_Int_StartDays;
    public Dictionary<string, string> m_ABTestTagList = [];
    public Dictionary<string, int> m_UResList = [];
    [JsonProperty("m_EventUploadOnce")] public Dictionary<string, int> m_EventUploadOnceDics = [];
    [JsonProperty("m_EventUploadOnceDay")] public Dictionary<string, int> m_EventUploadOnceDayDics = [];
    [JsonProperty("m_ResLastCount")] public Dictionary<string, int> m_ResLastCountDics = [];
    [JsonProperty("m_DynamicUserProperty")] public Dictionary<string, int> m_DynamicUserPropertyDics = [];
    public List<string> m_UTagList = [], m_UAbTestList = [];
    /// <summary>
    /// May hold several entries for one product. GetIapBuyList takes the first, which is the oldest
    /// because new ones are added at the end.
    /// </summary>
    public List<HVSKeySValueModel> m_IapBuyList = [];
    public bool m_IsSub;
    public HVValidSubModel m_Obj_Valid_Sub = new();

    // Revenue since the last report at each mark
    public double helvo_ad_revenue_0005, helvo_ad_revenue_001, helvo_ad_revenue_002, helvo_ad_revenue_010,
        helvo_all_revenue_0005, helvo_all_revenue_001, helvo_all_revenue_002, helvo_all_revenue_010;
    public bool is_helvo_all_revenue_ltv_020;
    public double helvo_all_revenue_ltv_020;
    public bool is_helvo_all_revenue_ltv_050;
    public double helvo_all_revenue_ltv_050, helvo_aj_ad_revenue_010, helvo_aj_ltv_revenue;

    // Consumption and attributes set by the game
    [JsonProperty("m_List_LvPropConsumePre")] public Dictionary<int, int> m_Dic_LvPropConsumePre = [];
    public Dictionary<string, string> m_List_UCustomAttr = [];

    // What is reported about the player whenever it changes
    public string u_player_id = "", u_player_email = "";
    public int u_sub_state, u_ad_state, u_fb_like_state, u_pass_state;
    public string u_tag = "", u_tag_list = "";
    public double u_ltv;
    public int u_skill_level;
    public string u_abtest = "", u_abtest_list = "";
    public double u_total_memory;
    public string u_custom_attr = "";
    public int u_lv_max, u_lv_times_start, u_lv_times_complete, u_lv_times_failed, u_lv_times_revive, u_day, u_day_n, u_day_gap,
        u_day_cohort, u_iap_prediction, u_iap_times;
    public double u_iap_amount, u_iap_max;
    public string u_origin_network = "", u_origin_campaign = "", u_origin_adgroup = "", u_origin_creative = "",
        u_adjust_id = "", u_adjust_cost_type = "";
    public double u_adjust_cost_amount;
    public string u_adjust_cost_currency = "", u_yf_userid = "";
    /// <summary>
    /// The recency stays at 100 until there is a payment, since InitCommonProperties leaves it
    /// alone while m_List_PayModel is empty.
    /// </summary>
    public int u_tend_iap, u_tend_ad_video, u_tend_ad_ngs, u_rfm, u_rfm_recency = 100, u_rfm_frequency;
    public double u_rfm_monetary;
    /// <summary>
    /// u_online_times is in minutes and lacks the present visit, which GetCurrentOnlineTimes adds:
    /// 10 here and 150 seconds of play give 12.
    /// </summary>
    public int u_ad_ngs_times, u_ad_video_times, u_share_times, u_open_times, u_online_times;

    // Counters that start anew each day
    public int today_lv_times_complete, today_lv_times_start, today_ad_ngs_times, today_ad_video_times, today_iap_times,
        today_online_times;

    // Install, platform and market
    public int hv_install_data;
    public string hv_platform = "", hv_country = "";
    public int hv_version;
    public string hv_tag = "";
    public int hv_version_first;
    public string hv_lanuage = "";
    /// <summary>
    /// GetRFM puts the last three side by side as digits, so 3, 2 and 1 give 321. A part above 9
    /// would run into its neighbour.
    /// </summary>
    public int hv_firebase_iap_prediction, hv_current_week, hv_current_day_hour, hv_current_utc_year_week,
        hv_current_local_year_week, hv_video_gap, hv_ngs_gap, hv_start_gap, hv_ad_is_load = 1, hv_video_ecpm, hv_ngs_ecpm,
        res_xxx, xxxLine, hv_rfm_r, hv_rfm_f, hv_rfm_m;

    // Levels: the last days and the last levels
    public int u_lv_times_complete_d3, u_lv_times_complete_d7, u_lv_times_start_d3, u_lv_times_start_d7;
    public string u_res_list = "";
    public int c_iap_gap_lv = 10000, c_lv_times_failed, c_lv_times_winning, c_lv_difficulty, c_lv_times_start_pre3,
        c_lv_times_start_pre5, c_lv_times_start_pre7, c_lv_times_start_pre10, c_lv_times_start_pre20, c_lv_times_start_pre30,
        c_pass_lv, c_lv_consume, c_lv_consume_pre1, c_lv_consume_pre3, c_lv_consume_pre5, c_lv_consume_pre10, c_lv_prop_consume,
        TEMP_I_DAY_LASTOPEN;
}
