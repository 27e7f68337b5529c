/*
 * Draws progress by moving the anchors of rectBar, with 0 as the left end and 1 as the right. The
 * short OnSetFill jumps to a value; the long one stops a running fill, fixes the edge it grows
 * from and moves the other edge there evenly.
 */
namespace Gridhold;

/// <summary>A bar whose fill is the part of it between its left and right anchor.</summary>
public sealed class SlicedBar : Component
{
    [Authored] public SceneObject rectBar = null!;

    private RectLayout Bar => rectBar.Rect!;

    public void OnSetFill(float progress) => Bar.AnchorMax = new Vector2(progress, Bar.AnchorMax.Y);

    /// <param name="isReset">Start from empty.</param>
    /// <param name="isFlip">Fill from the right edge.</param>
    public void OnSetFill(float progress, float duration, bool isReset = false, Action? onComplete = null, bool isFlip = false)
    {
        Tween.Kill(rectBar);
        progress = Math.Clamp(progress, 0f, 1f);
        (float left, float right) = (Bar.AnchorMin.X, Bar.AnchorMax.X);
        // Both anchors on the same edge make the bar empty.
        if (isReset) left = right = isFlip ? 1f : 0f;
        if (isFlip) right = 1f;
        else left = 0f;
        SetAnchors(left, right);
        // Only one edge travels. A flipped fill of 0.3 ends with anchors 0.7 and 1, a plain one
        // with 0 and 0.3.
        Vector2 min = new(isFlip ? 1f - progress : left, Bar.AnchorMin.Y);
        Vector2 max = new(isFlip ? right : progress, Bar.AnchorMax.Y);
        Tween tween = rectBar.TweenAnchors(min, max, duration).SetEase(Ease.Linear);
        if (onComplete is not null) tween.OnComplete(onComplete);
    }

    private void SetAnchors(float left, float right)
    {
        Bar.AnchorMin = new Vector2(left, Bar.AnchorMin.Y);
        Bar.AnchorMax = new Vector2(right, Bar.AnchorMax.Y);
    }
}
