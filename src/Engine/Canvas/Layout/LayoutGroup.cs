namespace Gridhold.Engine;

/// <summary>
/// Places the children of its object. Each keeps its own size unless a <see cref="LayoutElement"/> or
/// <see cref="SizeToContent"/> on it says otherwise, or the group fills its room with them.
/// </summary>
public abstract class LayoutGroup : LayoutComponent
{
    private Padding padding;
    private TextAlign childAlign = TextAlign.TopLeft;

    public Padding Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children stand when there is room left.</summary>
    public TextAlign ChildAlign { get => childAlign; set => Set(ref childAlign, value); }

    /// <summary>The size that the children need along an axis (0 across, 1 up), padding included.</summary>
    internal abstract float Measure(int axis);

    /// <summary>Gives the children sizes and places along an axis.</summary>
    internal abstract void Arrange(int axis);

    /// <summary>The padding before the first child and in all.</summary>
    protected (float Before, float Both) Edges(int axis) =>
        axis == 0 ? (padding.Left, padding.Width) : (padding.Top, padding.Height);

    /// <summary>The share of the room left over that lies before the children.</summary>
    protected float Lead(int axis) => axis == 0 ? (int)childAlign % 3 / 2f : (int)childAlign / 3 / 2f;

    /// <summary>Puts a child at a distance from the left or upper edge.</summary>
    protected void Place(SceneObject child, int axis, float from)
    {
        RectLayout rect = child.Rect!;
        RectLayout room = Object.Rect!;
        Vector2 place = child.LocalPosition;
        float wanted = axis == 0
            ? room.Min.X + from + (rect.Pivot.X * rect.Width)
            : room.Max.Y - from - ((1f - rect.Pivot.Y) * rect.Height);
        if (Math.Abs(place[axis] - wanted) < 0.01f) return;
        place[axis] = wanted;
        child.LocalPosition = place;
    }
}
