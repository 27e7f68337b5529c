namespace Gridhold;

/// <summary>Puts a bubble beside an element, inside the screen, with its arrow on the element.</summary>
public static class TooltipPlacement
{
    private const float Gap = 30f;
    private const float ScreenMargin = 20f;
    private const float ArrowOverlap = 8f;

    /// <summary>The place of the bubble's middle.</summary>
    public static Vector2 CalculateTooltipPos(TooltipPosArgs posArgs, int width, int height)
    {
        SceneObject entry = posArgs.entryTransform;
        RectLayout rect = entry.Rect!;
        Vector2 middle = rect.WorldCenter;
        Vector2 size = rect.Size * entry.LossyScale;
        return middle + posArgs.direction switch
        {
            Direction.Top => new Vector2(0f, (size.Y / 2f) + (height / 2) + Gap),
            Direction.Bottom => new Vector2(0f, -(size.Y / 2f) - (height / 2) - Gap),
            Direction.Left => new Vector2(-(size.X / 2f) - (width / 2) - Gap, 0f),
            Direction.Right => new Vector2((size.X / 2f) + (width / 2) + Gap, 0f),
            _ => Vector2.Zero,
        };
    }

    /// <summary>Keeps a margin to the edges of the screen. What is too large begins at the left and at the bottom.</summary>
    public static void ClampToScreen(SceneObject bubble)
    {
        RectLayout rect = bubble.Rect!;
        Vector2 size = rect.Size;
        Vector2 lowest = (size * rect.Pivot) + new Vector2(ScreenMargin);
        Vector2 highest = Screen.Size - (size * (Vector2.One - rect.Pivot)) - new Vector2(ScreenMargin);
        bubble.Position = Vector2.Max(Vector2.Min(bubble.Position, highest), lowest);
    }

    /// <summary>Puts the arrow on the edge of the bubble that faces the element.</summary>
    public static void CalculateArrowPos(TooltipPosArgs posArgs, int width, int height, SceneObject arrow, Vector2 pos)
    {
        (float halfWidth, float halfHeight) = ((width / 2) - ArrowOverlap, (height / 2) - ArrowOverlap);
        (arrow.Position, arrow.LocalRotation) = posArgs.direction switch
        {
            Direction.Top => (new Vector2(posArgs.centerPoint.X, pos.Y - halfHeight), 0f),
            Direction.Bottom => (new Vector2(posArgs.centerPoint.X, pos.Y + halfHeight), 180f),
            Direction.Left => (new Vector2(pos.X + halfWidth, pos.Y), 90f),
            _ => (new Vector2(pos.X - halfWidth, pos.Y), -90f),
        };
    }
}
