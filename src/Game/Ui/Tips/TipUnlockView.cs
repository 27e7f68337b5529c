namespace Gridhold;

/// <summary>A note that comes down from the top, stays a moment and goes back.</summary>
public sealed class TipUnlockView : Component
{
    private const float HiddenHeight = 300f;

    [Authored] private readonly Label textTip = null!;
    [Authored] private readonly SceneObject transformTip = null!;

    public void Init(string content)
    {
        textTip.Text = content;
        Tween.Kill(transformTip);
        transformTip.LocalPosition = new Vector2(0f, HiddenHeight);
        transformTip.TweenLocalMove(Vector2.Zero, 1f).SetEase(Ease.InOutSine).OnComplete(() =>
            transformTip.TweenLocalMoveY(HiddenHeight, 1f).SetDelay(0.5f).SetEase(Ease.InOutSine).OnComplete(Object.Destroy));
    }
}
