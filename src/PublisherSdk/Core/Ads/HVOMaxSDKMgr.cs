namespace Gridhold.PublisherSdk;

/// <summary>The place for an ad plug-in: what it tells arrives as if the native part had told it.</summary>
public sealed class HVOMaxSDKMgr : SdkService<HVOMaxSDKMgr>
{
    /// <summary>The plug-in puts itself here, for whoever wants to ask it directly.</summary>
    public HVOMaxShowAds_Delegate? ShowAd_CallBack { get; set; }

    public HVOMaxHasAds_Delegate? HasAd_Callback { get; set; }

    public void AdSplashCallBack(E_HVOAdsType type) => Tell(AD_SPLASH_SHOW, type);

    public void AdNgsCallBack(E_HVOAdsType type) => Tell(AD_N_SHOW, type);

    public void AdVideoCallBack(E_HVOAdsType type) => Tell(AD_V_SHOW, type);

    private static void Tell(int code, E_HVOAdsType type) => HelvoSDK.CallBack?.Invoke(code, type.ToString());
}
