/*
 * Shows whether ads are ready and what they earn, and plays them on demand through HVUInvoke and
 * HelvoSDK. RefreshAdButtons enables each button by availability, and the button handlers start or
 * hide the ads.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Plays ads without asking the strategy.</summary>
public sealed partial class HVUIGatekeeperSV
{
    [Authored] private readonly Button btnBanner = null!;
    [Authored] private readonly Button btnInterstitial = null!;
    [Authored] private readonly Button btnVideo = null!;
    [Authored] private readonly Label textEarnings = null!;

    /// <summary>
    /// Remembers what this panel last asked for, so the same button shows and hides by turns.
    /// </summary>
    private bool isBannerShown;

    private void RefreshAdButtons()
    {
        SetUsable(btnBanner, HelvoSDK.AdIsBanner());
        SetUsable(btnInterstitial, HVUInvoke.Instance._HasNAd(""));
        SetUsable(btnVideo, HelvoSDK.AdIsVideo(""));
        // Dividing by 1000f keeps the fraction: 2500 is written as 2.5, with a point in every
        // culture.
        textEarnings.Text = string.Create(CultureInfo.InvariantCulture,
            $"A thousand earn: interstitials {HVUInvoke.Instance._AdNgsECPM() / 1000f}, videos {HVUInvoke.Instance._AdVideoECPM() / 1000f}");
    }

    private void OnBanner()
    {
        isBannerShown = !isBannerShown;
        if (isBannerShown) HVUInvoke.Instance._AdBannerShow(true);
        else HelvoSDK.AdBannerHide();
    }

    private void OnInterstitial()
    {
        // The listener is registered before the ad is asked for, so that it is in place when the
        // code is raised; when called, it removes the listener for that code.
        HVUCallback.Instance.AddOneListener(HInternalCode.AD_N_SHOW, static _ => HVUCallback.Instance.RemoveListener(HInternalCode.AD_N_SHOW));
        HVUInvoke.Instance._AdNgsShow("");
    }

    private void OnVideo()
    {
        HVUCallback.Instance.AddOneListener(HInternalCode.AD_V_SHOW, static _ => HVUCallback.Instance.RemoveListener(HInternalCode.AD_V_SHOW));
        HVUInvoke.Instance._AdVideoShow("");
    }

    private void OnAdDebugger() => HelvoSDK.AdOpenDebugger();
}
