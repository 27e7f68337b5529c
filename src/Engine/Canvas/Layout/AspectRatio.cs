/*
 * Derives one side from the other, or both from the parent's room, by a fixed ratio. UILayout lays
 * out widths before heights and calls Apply only where no group has placed the object; a group
 * asks Wanted instead.
 */
namespace Gridhold.Engine;

/// <summary>Keeps its object's width and height in proportion.</summary>
public sealed class AspectRatio : LayoutComponent
{
    private float ratio = 1f;
    private AspectMode mode;

    /// <summary>Width divided by height.</summary>
    public float Ratio { get => ratio; set => Set(ref ratio, value); }

    public AspectMode Mode { get => mode; set => Set(ref mode, value); }

    /// <summary>
    /// Null for the side that is given, and for both sides in the modes that follow the parent.
    /// </summary>
    internal float? Wanted(int axis) => mode switch
    {
        AspectMode.WidthSetsHeight when axis == 1 => Object.Rect!.Width / ratio,
        AspectMode.HeightSetsWidth when axis == 0 => Object.Rect!.Height * ratio,
        _ => null,
    };

    internal void Apply(int axis)
    {
        RectLayout rect = Object.Rect!;
        if (Wanted(axis) is { } size)
        {
            UILayout.SetSize(rect, axis, size);
        }
        else if (axis == 1 && mode is AspectMode.FitParent or AspectMode.CoverParent)
        {
            Vector2 room = Object.Parent is null ? Screen.Size : Object.Parent.Rect?.Size ?? Vector2.Zero;
            bool isWide = room.X / Math.Max(1f, room.Y) > ratio;
            // In a room of 200 by 100 with ratio 1, isWide is true: FitParent gives 100 by 100,
            // CoverParent 200 by 200.
            rect.Size = isWide == (mode == AspectMode.FitParent) ? new Vector2(room.Y * ratio, room.Y) : new Vector2(room.X, room.X / ratio);
        }
    }
}
