/*
 * Carries out the ad styles that Run hands over: loading, video, interstitial or splash, banner
 * and native. The playing paths call Count before the native show call, and those whose outcome
 * comes back later as a text also set a listener first. Video and interstitial listeners stay
 * until a text for success or failure removes them. Results for the caller go through Answer,
 * which passes on only the first, so a timeout can come before the native answer and the caller
 * still hears one result.
 */
using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>Ads. The native side tells one after the other that an ad is shown, tapped, and how it ended.</summary>
internal sealed partial class HVOPSClick
{
    /// <summary>The place whose video is played when the wanted one doesn't come.</summary>
    private const string AnyVideo = "v_default";

    private const float VideoPatience = 20f;

    /// <summary>The native side has said something about the video.</summary>
    private bool isHeard;

    /// <summary>
    /// For a splash, PlayInterstitial skips the readiness check, the loading cover and the
    /// m_Bool_IsNGS mark, and uses another listener code and show call.
    /// </summary>
    private bool IsSplash => item.m_Node is LiveOpsNodes.Start or LiveOpsNodes.Resume;

    private void LoadAds()
    {
        if (HVUInvoke.Instance._AdStartLoadADS())
        {
            Count();
            Succeed();
        }
        else
        {
            Answer(SdkTexts.None);
        }
    }

    private void PlayVideo()
    {
        host.ShellAdLoading(true, false, null);
        host.StartRoutine(WaitForVideo());
    }

    /// <summary>
    /// A video that is ready must stay so for half a second, because networks take some back. One that is missing, or was
    /// taken back, gets eight seconds to come.
    /// </summary>
    private IEnumerator WaitForVideo()
    {
        bool isReady = IsVideoReady(item.m_Node);
        for (int left = 5; isReady && left > 0; left--)
        {
            yield return Pause.Real(0.1);
            isReady = IsVideoReady(item.m_Node);
        }
        // A drop ends the first loop at once: lost 0.2 seconds in, the video still gets eight
        // checks, a second apart. Once it is back it is played without another half second of
        // checks.
        for (int left = 8; !isReady && left > 0; left--)
        {
            yield return Pause.Real(1);
            isReady = IsVideoReady(item.m_Node);
        }
        // Nothing is counted or listened for yet, so a search that ends here leaves the day's
        // limit untouched.
        if (!isReady && !IsVideoReady(AnyVideo))
        {
            host.ShellAdLoading(false, false, null);
            Answer(HVResultAdType.noAds);
            yield break;
        }

        HVUCallback.Instance.AddOneListener(HInternalCode.AD_V_SHOW, OnVideo);
        Count();
        HVUInvoke.Instance._AdVideoShow(item.m_Node);
        // Any text sets isHeard, so a video that runs longer than this isn't cut off. After
        // silence the failure passed in below takes the ordinary end in OnVideo, which also
        // removes the listener.
        yield return Pause.Real(VideoPatience);
        // Not even a word that it is shown: the player mustn't wait for ever.
        if (!isHeard) OnVideo(SdkTexts.AdFailed);
    }

    private void OnVideo(string answer)
    {
        isHeard = true;
        host.ShellAdLoading(false, false, null);
        HVDUserData user = HVDUserData.GetInstance();
        if (answer == SdkTexts.AdClicked) user.USER_I_TIMES_CLICK_VIDEO++;
        // Other texts leave the listener in place for the ending one: tapped, then success, gives
        // one tap and one view.
        if (answer is not (SdkTexts.AdSuccess or SdkTexts.AdFailed)) return;

        HVUCallback.Instance.RemoveListener(HInternalCode.AD_V_SHOW);
        HelvoSDK.AdOpenAudioActive();
        if (answer == SdkTexts.AdFailed)
        {
            Answer(HVResultAdType.fail);
            return;
        }
        user.u_ad_video_times++;
        user.today_ad_video_times++;
        user.m_List_VideoTimes.Add(HVUTime.Instance.GetLocalTime());
        HVOPersona.Instance.SetGapVideo();
        HVDEvent.Instance.task_period_video_times();
        Succeed();
    }

    private void PlayInterstitial()
    {
        if (!IsSplash && !HVUInvoke.Instance._HasNAd(item.m_Node))
        {
            HVDUserData.GetInstance().m_Bool_IsNGS = false;
            Answer(HVResultAdType.noAds);
            return;
        }
        int code = IsSplash ? HInternalCode.AD_SPLASH_SHOW : HInternalCode.AD_N_SHOW;
        HVUCallback.Instance.AddOneListener(code, answer => OnInterstitial(code, answer));
        Count();
        if (IsSplash)
        {
            HVUInvoke.Instance._AdSplashShow(item.m_Node);
            return;
        }
        // The game goes on when no answer comes; what comes later is still counted.
        host.ShellAdLoading(true, true, () => Answer(HVResultAdType.fail));
        // Set before the show call, because the ending text clears it; set afterwards, it would
        // stay true if that text came at once.
        HVDUserData.GetInstance().m_Bool_IsNGS = true;
        HVUInvoke.Instance._AdNgsShow(item.m_Node);
    }

    /// <summary>
    /// An interstitial is booked when it is shown, not when it ends, so the ending calls Answer and
    /// not Succeed, which would book it twice. Shown and then failed therefore counts as a view and
    /// for the group, while the caller hears fail.
    /// </summary>
    private void OnInterstitial(int code, string answer)
    {
        if (!IsSplash) host.ShellAdLoading(false, false, null);
        HVDUserData user = HVDUserData.GetInstance();
        switch (answer)
        {
            case SdkTexts.AdShown:
                user.u_ad_ngs_times++;
                user.today_ad_ngs_times++;
                user.m_List_NgsTimes.Add(HVUTime.Instance.GetLocalTime());
                HVOPersona.Instance.SetGapNgs();
                HVDEvent.Instance.task_period_ngs_times();
                Book();
                break;
            case SdkTexts.AdClicked:
                user.USER_I_TIMES_CLICK_NGS++;
                break;
            case SdkTexts.AdSuccess or SdkTexts.AdFailed:
                user.m_Bool_IsNGS = false;
                HVUCallback.Instance.RemoveListener(code);
                HelvoSDK.AdOpenAudioActive();
                Answer(answer == SdkTexts.AdSuccess ? HVResultAdType.success : HVResultAdType.fail);
                break;
        }
    }

    private void ShowBanner(object[] args)
    {
        if (args is not [bool isBottom])
        {
            Answer(HVResultAdType.fail);
            return;
        }
        Count();
        // The caller has its answer without waiting for this listener. It hears one text, removes
        // itself whatever that says, and reports the success only if the banner was shown; Book
        // would report it too early.
        HVUCallback.Instance.AddOneListener(HInternalCode.AD_B_SHOW, answer =>
        {
            HVUCallback.Instance.RemoveListener(HInternalCode.AD_B_SHOW);
            if (answer == SdkTexts.AdShown) HVDEvent.Instance.onOpsSuccess(model.ID, model.ACTION, item.m_Node, item.m_OpsNodeParams, item.ExtraSets);
        });
        HVUInvoke.Instance._AdBannerShow(isBottom);
        HVOPSLoopType.Instance.Complete(model);
        Answer(HVResultAdType.success);
    }

    private void ShowNative(object[] args)
    {
        if (!HVUInvoke.Instance._HasNativeAd(item.m_Node))
        {
            Answer(HVResultAdType.noAds);
        }
        else if (args is [int width, int height, int x, int y])
        {
            Count();
            HVUInvoke.Instance._AdNativeShow(item.m_Node, width, height, x, y);
            Answer(HVResultAdType.success);
        }
        else
        {
            Answer(HVResultAdType.fail);
        }
    }

    private static bool IsVideoReady(string node) => HVUInvoke.Instance._HasVideoAd(node);
}
