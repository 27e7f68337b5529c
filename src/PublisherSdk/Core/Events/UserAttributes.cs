/*
 * Names the fields of the player's record that go into reports, and reads one of them by its name.
 * The change reporters build their AttributeChanges over Watched, and one of them adds u_res_list
 * to it. HVDEvent walks WithEveryEvent for an event being posted, calls Read for a name and adds
 * the result with TryAdd, so a value the event already carries wins. Many names stand in both
 * lists, so a field can travel as a change of the player and again inside events.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Which fields of the player's record are reported, and when.</summary>
internal static class UserAttributes
{
    /// <summary>Reported by themselves whenever they change.</summary>
    public static readonly string[] Watched =
    [
        "u_player_id", "u_player_email", "u_sub_state", "u_ad_state", "u_pass_state", "u_fb_like_state", "u_tag", "u_tag_list",
        "u_ltv", "u_skill_level", "u_abtest", "u_abtest_list", "u_total_memory", "u_lv_max", "u_lv_times_start",
        "u_lv_times_complete", "u_lv_times_failed", "u_lv_times_revive", "u_day", "u_day_n", "u_day_gap", "u_day_cohort",
        "u_iap_prediction", "hv_firebase_iap_prediction", "u_iap_times", "u_iap_amount", "u_iap_max", "u_origin_network",
        "u_origin_campaign", "u_origin_adgroup", "u_origin_creative", "u_adjust_id", "u_adjust_cost_type",
        "u_adjust_cost_amount", "u_adjust_cost_currency", "u_yf_userid", "u_tend_iap", "u_tend_ad_video", "u_tend_ad_ngs",
        "u_rfm", "u_rfm_recency", "u_rfm_frequency", "u_rfm_monetary", "u_ad_ngs_times", "u_ad_video_times", "u_share_times",
        "u_open_times", "u_online_times", "u_lv_times_complete_d3", "u_lv_times_complete_d7", "u_lv_times_start_d3",
        "u_lv_times_start_d7",
    ];

    /// <summary>Sent with every data event.</summary>
    public static readonly string[] WithEveryEvent =
    [
        "u_ltv", "u_lv_max", "u_ad_state", "u_pass_state", "u_tag", "u_day_gap", "u_iap_times", "u_ad_ngs_times",
        "u_ad_video_times", "hv_firebase_iap_prediction", "u_skill_level", "c_iap_gap_lv", "c_lv_consume",
        "c_lv_times_failed", "c_lv_times_winning", "c_lv_difficulty", "u_lv_times_complete_d3", "u_lv_times_complete_d7",
        "u_lv_times_complete", "u_lv_times_start_d3", "u_lv_times_start_d7", "u_lv_times_start", "u_lv_times_failed",
        "u_lv_times_revive", "u_abtest", "u_day", "u_day_n", "u_day_cohort", "u_rfm", "u_rfm_recency", "u_rfm_frequency",
        "u_rfm_monetary", "today_lv_times_complete", "today_lv_times_start", "today_ad_ngs_times", "today_ad_video_times",
        "today_iap_times", "u_tend_iap", "u_iap_max", "u_tend_ad_video", "u_tend_ad_ngs", "c_lv_times_start_pre3",
        "c_lv_times_start_pre5", "c_lv_times_start_pre7", "c_lv_times_start_pre10", "c_lv_times_start_pre20",
        "c_lv_times_start_pre30", "c_pass_lv", "u_res_list", "u_sub_state", "c_lv_consume_pre1", "c_lv_consume_pre3",
        "c_lv_consume_pre5", "c_lv_consume_pre10", "u_iap_amount", "u_origin_campaign", "c_lv_prop_consume", "u_custom_attr",
        "u_player_email",
    ];

    /// <summary>
    /// Looks the field up by its text, so the compiler doesn't check the lists: after renaming a
    /// field in HVDUserData, the name here must follow, or the lookup finds nothing and GetValue
    /// throws. It only reads what is stored, which is why AddWhatIsKnown calls GetDay, GetRFM and
    /// the like first.
    /// </summary>
    public static object Read(HVDUserData data, string name) => HVDUserData.FindProfileField(name)!.GetValue(data)!;
}
