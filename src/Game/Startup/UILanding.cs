/*
 * Draws the loading page from two events that InitManager sends. The first moves the bar and the
 * percentage and shows or hides the hint; the second fades the page out and then destroys it.
 * OnStart subscribes to both and picks the logo by the system's language. Tweens and dots run on
 * real time.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The loading page. It fades out when the game has started.</summary>
public sealed class UILanding : Singleton<UILanding>
{
    private const float StepSeconds = 0.05f;
    private const float FadeSeconds = 0.35f;

    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly SceneObject rectBar = null!;
    [Authored] private readonly Label textProgress = null!;
    [Authored] private readonly Label textVersion = null!;
    [Authored] private readonly Label textHint = null!;
    [Authored] private readonly SceneObject objDebugHint = null!;
    [Authored] private readonly Image imgLogo = null!;

    /// <summary>
    /// The routine that writes the hint's dots; null until a hint is first asked for.
    /// </summary>
    private Routine? dots;
    /// <summary>
    /// The progress on show now, which may lag behind the last event while a tween runs.
    /// </summary>
    private float progressNum;

    public Sprite? spriteLogoDefault { get; set; }

    public Sprite? spriteLogoZH { get; set; }

    public Sprite? spriteLogoJA { get; set; }

    protected override void OnStart()
    {
        textHint.Object.Active = false;
        EventManager.StartListening<LandingUIArgs>(EventNameLanding.EVENT_LOADING_REFRESH_UI, OnLoadingProgressUI);
        EventManager.StartListening<LandingUIArgs>(EventNameLanding.EVENT_LOADING_CLOSE_UI, OnCloseUI);
        ShowVersion();
        objDebugHint.Active = GameConfig.main.debugTool == DebugTool.On;
        imgLogo.Sprite = Utility.GetSystemLanguageCode() switch
        {
            "zhs" or "zht" => spriteLogoZH,
            "ja" => spriteLogoJA,
            _ => spriteLogoDefault,
        };
    }

    private void OnLoadingProgressUI(LandingUIArgs args)
    {
        ShowVersion();
        // Two tweens would both write the bar, so the old one ends first. The new one starts from
        // what is shown: if the bar is at 0.25 on its way to 0.3 and 0.4 arrives, it runs from
        // 0.25 to 0.4.
        Tween.Kill(this);
        Tween.Value(progressNum, args.currentProgress, StepSeconds, Show).SetEase(Ease.Linear).SetRealTime().SetTarget(this);
        // PlayHintAnimation never ends by itself, so an old routine would go on writing the label
        // beside the new one.
        dots?.Stop();
        textHint.Object.Active = args.isShowHintText;
        if (!args.isShowHintText) return;
        dots = StartRoutine(PlayHintAnimation(LocalizationUtility.GetLocalization("page/landing/page_landing_title")));
    }

    /// <summary>The publisher's part is known only once it has started.</summary>
    private void ShowVersion() => textVersion.Text = $"{Device.AppVersion}\n{HelvoSDK.OPStrategyVersion()}";

    private void Show(float progress)
    {
        progressNum = progress;
        // The bar grows by its right anchor, a fraction of the parent's width; the height stays as
        // it is.
        rectBar.Rect!.AnchorMax = new Vector2(progress, rectBar.Rect.AnchorMax.Y);
        // The cast cuts off and doesn't round: 0.999 shows as 99%, so 100% appears only at the
        // very end.
        textProgress.Text = $"{(int)(progress * 100)}%";
    }

    private IEnumerator PlayHintAnimation(string hint)
    {
        for (int count = 0; ; count++)
        {
            // Counts 0, 1 and 2 give one, two and three dots, and count 3 begins again with one.
            textHint.Text = hint + new string('.', (count % 3) + 1);
            yield return Pause.Real(0.5);
        }
    }

    private void OnCloseUI(LandingUIArgs args) =>
        Tween.Value(1f, 0f, FadeSeconds, alpha => canvasGroup.Alpha = alpha).SetEase(Ease.OutSine).SetRealTime().OnComplete(Object.Destroy);
}
