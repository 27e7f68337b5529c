namespace Gridhold;

/// <summary>Ads as players meet them. This edition of the game shows a short notice of its own in their place.</summary>
public sealed class AndroidAdsManager : AdsManager
{
    public override void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted)
    {
        Begin(adData, callbackSucceed, callbackInterrupted);
        MessageManager.Instance.OnShowMessage(new MsgAdNoticeArgs
        {
            target = "msg_ad_notice",
            onEnd = isWatched =>
            {
                if (isWatched) OnAdCompleted(false, "android", 0);
                else OnAdFailed();
            },
        });
    }

    public override void OnInterstitialAd(AdData adData, Action? callbackDone, Action? callbackFailed)
    {
        (callbackInterstitialDone, callbackInterstitialFailed) = (callbackDone, callbackFailed);
        Log.Info($"=== AndroidAdsManager OnInterstitialAd:{adData.adType}&&{adData.hvNode} ===");
        OnAdInterstitialCompleted();
    }
}
