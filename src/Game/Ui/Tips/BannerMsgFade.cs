/*
 * Fades a banner in, holds it, fades it out, then reports back and destroys itself.
 */
namespace Gridhold;

/// <summary>A text on a band that fades in and out.</summary>
public sealed class BannerMsgFade : Component
{
    private const float FadeSeconds = 0.3f;

    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly Label text = null!;

    public void Init(UIBannerMsgArgs args, Action<UIBannerMsgArgs> callback)
    {
        text.Text = args.content;
        canvasGroup.Alpha = 0f;
        canvasGroup.TweenAlpha(1f, FadeSeconds);
        // The delay runs from Init and so includes the fade-in: a lifeTime of 2 ends after 2.3
        // seconds.
        canvasGroup.TweenAlpha(0f, FadeSeconds).SetDelay(args.lifeTime).OnComplete(() =>
        {
            callback(args);
            Object.Destroy();
        });
    }
}
