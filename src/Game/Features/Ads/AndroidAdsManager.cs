/*
 * Passes each request to HelvoSDK under the name of its node and turns the boolean that comes back
 * into the completed or failed path of AdsManager. The callbacks are stored before the SDK is
 * asked, because the answer finds them in the fields.
 */
namespace Gridhold;

/// <summary>Asks the publisher's services, which decide what is shown at each place.</summary>
public sealed class AndroidAdsManager : AdsManager
{
    public override void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted)
    {
        Begin(adData, callbackSucceed, callbackInterrupted);
        // Opens the notice without a callback, so its end settles nothing; only the SDK's answer
        // does.
        MsgAdNotice.Announce();
        HelvoSDK.AdVideoShow(adData.hvNode.ToString(), (bool isSeen) =>
        {
            if (isSeen) OnAdCompleted(false, "android", 0);
            else OnAdFailed();
        });
    }

    public override void OnInterstitialAd(AdData adData, Action? callbackDone, Action? callbackFailed)
    {
        (callbackInterstitialDone, callbackInterstitialFailed) = (callbackDone, callbackFailed);
        Log.Info($"=== AndroidAdsManager OnInterstitialAd:{adData.adType}&&{adData.hvNode} ===");
        HelvoSDK.AdNgsShow(adData.hvNode.ToString(), isShown =>
        {
            if (isShown) OnAdInterstitialCompleted();
            else OnAdInterstitialFailed();
        });
    }

    public override void LoadAD()
    {
        Log.Info("=== AndroidAdsManager LoadAD ===");
        HelvoSDK.AdStartLoadADS();
    }
}
