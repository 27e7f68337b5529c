namespace Gridhold;

/// <summary>For development: every ad is watched within half a second.</summary>
public sealed class DevAdsManager : AdsManager
{
    public override void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted)
    {
        Begin(adData, callbackSucceed, callbackInterrupted);
        MessageManager.Instance.OnLoading();
        StartRoutine(TimerTick.StartRealtime(0.5f, () =>
        {
            MessageManager.Instance.CloseLoading();
            OnAdCompleted(false, "android", 0);
        }));
    }

    public override void OnInterstitialAd(AdData adData, Action? callbackDone, Action? callbackFailed)
    {
        (callbackInterstitialDone, callbackInterstitialFailed) = (callbackDone, callbackFailed);
        Log.Info($"=== DevAdsManager OnInterstitialAd:{adData.adType}&&{adData.hvNode} ===");
        OnAdInterstitialCompleted();
    }
}
