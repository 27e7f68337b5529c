/*
 * Flies two halves to their authored places, springs the text up, then fades the whole out,
 * reports back and destroys itself.
 */
namespace Gridhold;

/// <summary>A warning whose two halves fly in from the sides before its text springs up.</summary>
public sealed class BannerMsgWarning : Component
{
    private const float FlySeconds = 0.5f;
    private const float Drop = 300f;
    private const float TextSize = 72f;

    [Authored] private readonly SceneObject transHubLeft = null!;
    [Authored] private readonly SceneObject transHubRight = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly Label content = null!;

    public void Init(UIBannerMsgArgs args, Action<UIBannerMsgArgs> callback)
    {
        content.Text = args.content;
        // Keeps the text unseen until the left half has landed.
        content.FontSize = 0f;
        FlyIn(transHubLeft, -Screen.Width).OnComplete(() => content.TweenFontSize(TextSize, FlySeconds).SetEase(Ease.OutElastic));
        FlyIn(transHubRight, Screen.Width);
        // Runs from Init: flight and spring take a second together, so a lifeTime below 1 starts
        // fading before the text has settled.
        canvasGroup.TweenAlpha(0f, 0.3f).SetDelay(args.lifeTime).OnComplete(() =>
        {
            callback(args);
            Object.Destroy();
        });
    }

    /// <summary>
    /// Takes the present position as the goal, so it must be read before the half is moved away.
    /// </summary>
    private static Tween FlyIn(SceneObject half, float from)
    {
        Vector2 place = half.Position;
        half.Position = place + new Vector2(from, -Drop);
        return half.TweenMove(place, FlySeconds);
    }
}
