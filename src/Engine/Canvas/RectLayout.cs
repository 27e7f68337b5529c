namespace Gridhold.Engine;

/// <summary>
/// The rectangle of an interface object. Its corners hang on two anchors, given as shares of the parent's rectangle:
/// equal anchors pin a fixed size to a point, different ones stretch with the parent.
/// </summary>
public sealed class RectLayout
{
    private readonly SceneObject owner;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100f);
    private Vector2 size;
    private bool isSizeKnown;

    internal RectLayout(SceneObject owner, Vector2 position)
    {
        this.owner = owner;
        anchoredPosition = position;
    }

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point, as a share of the size, that is placed and turned about.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The pivot's place relative to the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (anchoredPosition == value) return;
            anchoredPosition = value;
            owner.MarkMoved();
        }
    }

    /// <summary>The size beyond what the anchors span.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    public Vector2 Size
    {
        get
        {
            if (isSizeKnown) return size;
            size = ((anchorMax - anchorMin) * ParentSize) + sizeDelta;
            isSizeKnown = true;
            return size;
        }
        set => SizeDelta = value - ((anchorMax - anchorMin) * ParentSize);
    }

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }

    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>The lower left corner in the object's own coordinates.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>The upper right corner in the object's own coordinates.</summary>
    public Vector2 Max => (Vector2.One - pivot) * Size;

    /// <summary>The middle in the world.</summary>
    public Vector2 WorldCenter => owner.ToWorld((Min + Max) / 2f);

    internal Vector2 LocalPosition
    {
        get => AnchorPoint + anchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    /// <summary>Waits for the layout at the end of the update.</summary>
    internal bool IsWaiting { get; set; }

    // Roots hang on the screen.
    private Vector2 ParentSize => owner.Parent is null ? Screen.Size : owner.Parent.Rect?.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint
    {
        get
        {
            Vector2 anchor = anchorMin + ((anchorMax - anchorMin) * pivot);
            if (owner.Parent is null) return Screen.Size * anchor;
            return owner.Parent.Rect is { } parent ? parent.Min + (parent.Size * anchor) : Vector2.Zero;
        }
    }

    /// <summary>Hangs the corners on the parent's corners, with a margin.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SizeDelta = new Vector2(-left - right, -bottom - top);
        AnchoredPosition = new Vector2((left * (1 - pivot.X)) - (right * pivot.X), (bottom * (1 - pivot.Y)) - (top * pivot.Y));
    }

    /// <summary>Whether a point of the world lies inside.</summary>
    public bool Contains(Vector2 point)
    {
        Vector2 local = owner.ToLocal(point);
        (Vector2 min, Vector2 max) = (Min, Max);
        return local.X >= min.X && local.Y >= min.Y && local.X < max.X && local.Y < max.Y;
    }

    /// <summary>Has the layouts around the object worked out again at the end of the update.</summary>
    public void MarkLayout() => UILayout.Mark(owner);

    /// <summary>Forgets the size, and with it those of all children, which may stretch with it.</summary>
    internal void ForgetSize(bool isNew = false)
    {
        // To know a size is to have asked for those above, so what is unknown here is unknown below.
        if (!isSizeKnown && !isNew) return;
        isSizeKnown = false;
        foreach (SceneObject child in owner.ChildList) child.Rect?.ForgetSize();
    }

    internal void Refresh()
    {
        ForgetSize();
        owner.MarkMoved();
        MarkLayout();
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Refresh();
    }
}
