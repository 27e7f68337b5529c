namespace Gridhold.PublisherSdk;

/// <summary>Who sees no ads, and what the ad networks tell.</summary>
public sealed partial class HelvoSDK
{
    private const int REMOVED = 1, REMOVED_FOR_NOW = 2;

    public static void AdBannerHide() => HVUInvoke.Instance._AdBannerHide();

    public static void AdNativeHide() => HVUInvoke.Instance._AdNativeHide();

    public static void AdExitShow() => Invoke(AD_EXIT_SHOW);

    /// <summary>Opens the ad network's own page for developers.</summary>
    public static void AdOpenDebugger() => Invoke(AD_SHOW_DEBUGGER);

    /// <summary>Gives the sound back to the game after an ad. Only one system has to be asked for it.</summary>
    public static void AdOpenAudioActive()
    {
        if (UTIsIOS()) Invoke(AD_OPEN_AUDIO_ACTIVE);
    }

    public static void AdCloseAudioActive()
    {
        if (UTIsIOS()) Invoke(AD_CLOSE_AUDIO_ACTIVE);
    }

    public static bool AdIsBanner() => HVUInvoke.Instance._AdIsBanner();

    public static bool AdIsVideo(string node) => HVUInvoke.Instance._HasVideoAd(node);

    public static int AdGetBannerHeight() => HVUInvoke.Instance._AdGetBannerHeight();

    /// <summary>Removes ads for good, or brings them back.</summary>
    public static void UserSetRemoveAds(bool isRemoveAds) => Data.u_ad_state = isRemoveAds ? REMOVED : 0;

    /// <summary>Removes ads for a while. Who has paid for it isn't touched.</summary>
    public static void UserSetTempRemoveAds(bool isRemoveAds)
    {
        if (Data.u_ad_state != REMOVED) Data.u_ad_state = isRemoveAds ? REMOVED_FOR_NOW : 0;
    }

    public static bool UserHasPerpetualRemoveAds() => Data.u_ad_state == REMOVED;

    public static bool UserHasRemoveAds() => Data.u_ad_state is REMOVED or REMOVED_FOR_NOW || UserStatusSub();

    public static bool UserStatusSub() => Data.u_sub_state > 0;

    /// <summary>An ad has earned something: "name&amp;value&amp;kind".</summary>
    private static void OnAdRevenue(string answer)
    {
        if (answer.Split('&') is not [var name, var amount, .. var rest]) return;
        double value = HVUtil.ParseDouble(amount);
        AddRevenue(value);
        HVDEvent.Instance.onEventLTV(name, value, rest is ["video" or "ngs", ..] ? rest[0] : "ad");
    }

    /// <summary>The same for the analytics: "platform_source_format_unit_value_currency".</summary>
    private static void OnAdRevenueEvent(string answer)
    {
        if (answer.Split('_') is not [var platform, var source, var format, var unit, var amount, var currency, ..]) return;
        HVOFirebaseMgr.Instance.PostEvnetByRevenuePard(platform, source, format, unit, HVUtil.ParseDouble(amount), currency);
    }

    internal static void AddRevenue(double value)
    {
        Data.today_ltv += value;
        Data.u_ltv += value;
        Data.current_ltv += value;
    }

    /// <summary>An ad was shown, closed or rewarded: "what&amp;type&amp;network".</summary>
    private static void OnAdShow(string answer)
    {
        if (answer.Split('&') is not [var what, var type, var network, ..]) return;
        if (what == "ad_show") HVDEvent.Instance.onAdShow(type, network);
        else if (what == "ad_close") HVDEvent.Instance.onAdClose(type, network);
        else if (what == "ad_reward") HVDEvent.Instance.onAdReward(type, network);
    }
}
