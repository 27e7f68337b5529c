/*
 * Answers requests locally: with the debug tool off MsgAdNotice decides, otherwise a half-second
 * timer completes the ad, and interstitials are done at once.
 */
namespace Gridhold;

/// <summary>Works without any service. Players see the same notice as otherwise; developers needn't wait for it.</summary>
public sealed class DevAdsManager : AdsManager
{
    public override void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted)
    {
        Begin(adData, callbackSucceed, callbackInterrupted);
        if (GameConfig.main.debugTool == DebugTool.Off)
        {
            // In the middle of a battle this answers true at once without a notice; otherwise
            // Escape leads to OnAdFailed.
            MsgAdNotice.Show(isSeen =>
            {
                if (isSeen) OnAdCompleted(false, "android", 0);
                else OnAdFailed();
            });
            return;
        }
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
        // Runs callbackDone before this method returns, so the fields have to be set by now.
        OnAdInterstitialCompleted();
    }
}
