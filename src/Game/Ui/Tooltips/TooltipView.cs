namespace Gridhold;

/// <summary>A bubble: filled, sized to its content, placed, and opened with a little jump.</summary>
public abstract class TooltipView : Component
{
    /// <summary>Bubbles without one don't point at anything.</summary>
    [Authored(Optional = true)] public SceneObject? arrow;

    protected static int MaxWidth => (int)(0.8f * Screen.Width);

    public void Init(TooltipContentArgs contentArgs, TooltipPosArgs posArgs)
    {
        (int width, int height) = Fill(contentArgs);
        Object.Rect!.Size = new Vector2(width, height);
        Object.Position = TooltipPlacement.CalculateTooltipPos(posArgs, width, height);
        TooltipPlacement.ClampToScreen(Object);
        if (arrow is not null) TooltipPlacement.CalculateArrowPos(posArgs, width, height, arrow, Object.Position);
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.25f).SetEase(Ease.OutBack).SetRealTime();
    }

    /// <summary>Fills the bubble and returns its size.</summary>
    protected abstract (int Width, int Height) Fill(TooltipContentArgs contentArgs);
}
