namespace Gridhold.PublisherSdk;

/// <summary>Ads. How a shown one went comes later, under the code by which it was asked for.</summary>
public sealed partial class HVUInvoke
{
    private const string SHOW = "show", BOTTOM = "bottom";

    private bool isLoading;

    public bool _AdStartLoadADS()
    {
        if (isLoading) return false;
        HelvoSDK.Invoke(AD_START_LOAD);
        return isLoading = true;
    }

    public bool _HasNAd(string node) => IsYes(AD_N_HAS, node);

    public bool _HasVideoAd(string node) => IsYes(AD_V_HAS, node);

    public bool _HasNativeAd(string node) => IsYes(AD_NATIVE_HAS, node);

    /// <summary>Only one of the ad networks can tell whether it has a banner; the others always try.</summary>
    public bool _AdIsBanner() => !HelvoSDK.UTIsAndroid() || HelvoSDK.UTGetSDKPlatfromCode() != 2 || IsYes(AD_B_HAS);

    public int _AdGetBannerHeight() => HVUtil.ParseInt(HelvoSDK.Invoke(AD_B_GET_HEIGHT));

    public void _AdBannerShow(bool isBottom) => Send(AD_B_SHOW, (SHOW, true), (BOTTOM, isBottom));

    public void _AdBannerHide() => Send(AD_B_SHOW, (SHOW, false));

    public void _AdNativeShow(string node, int width, int height, int x, int y) =>
        Send(AD_NATIVE_SHOW, (SHOW, true), ("node", node), ("width", width), ("height", height), ("x", x), ("y", y));

    public void _AdNativeHide() => Send(AD_NATIVE_SHOW, (SHOW, false));

    public void _AdNgsShow(string node)
    {
        HelvoSDK.AdCloseAudioActive();
        HelvoSDK.Invoke(AD_N_SHOW, node);
    }

    public void _AdSplashShow(string node) => HelvoSDK.Invoke(AD_SPLASH_SHOW, node);

    public void _AdVideoShow(string node)
    {
        HelvoSDK.AdCloseAudioActive();
        HelvoSDK.Invoke(AD_V_SHOW, node);
    }

    /// <summary>What a thousand videos earn.</summary>
    public int _AdVideoECPM() => Thousand(AD_GET_VIDEO_ECPM);

    public int _AdNgsECPM() => Thousand(AD_GET_NGS_ECPM);

    private static int Thousand(int code) => (int)((float)HVUtil.ParseDouble(HelvoSDK.Invoke(code)) * 1000f);
}
