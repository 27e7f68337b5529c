namespace Gridhold;

/// <summary>One line that rises and fades.</summary>
public sealed class TipView : Component
{
    [Authored] private readonly Label textTip = null!;
    [Authored] private readonly SceneObject transformTip = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;

    /// <summary>Starts from the beginning, also in the middle of an earlier text.</summary>
    public void Init(string content)
    {
        Tween.Kill(transformTip);
        Tween.Kill(canvasGroup);
        Object.LocalPosition = Vector2.Zero;
        transformTip.LocalPosition = Vector2.Zero;
        transformTip.LocalScale = new Vector2(0.6f);
        canvasGroup.Alpha = 0f;
        textTip.Text = content;
        // Real time: a tip must not hang in a battle that stands still.
        transformTip.TweenScale(1f, 0.25f).SetEase(Ease.OutBack).SetRealTime();
        transformTip.TweenLocalMoveY(100f, 0.8f).SetEase(Ease.InOutSine).SetRealTime();
        canvasGroup.TweenAlpha(1f, 0.25f).SetEase(Ease.OutSine).SetRealTime();
        canvasGroup.TweenAlpha(0f, 0.25f).SetDelay(ReadSeconds(content)).SetEase(Ease.InSine).SetRealTime().OnComplete(() => Object.Active = false);
    }

    /// <summary>Long enough to look up from the finger and read it.</summary>
    private static float ReadSeconds(string content) => Math.Clamp(0.8f + (content.Length * 0.04f), 1.2f, 2.5f);
}
