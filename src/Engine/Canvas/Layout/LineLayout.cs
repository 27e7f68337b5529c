namespace Gridhold.Engine;

/// <summary>What rows and columns share.</summary>
public abstract class LineLayout : LayoutGroup
{
    private float spacing;
    private bool fillWidth;
    private bool fillHeight;
    private bool reverse;

    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Children share the whole width: evenly along the line, each all of it across.</summary>
    public bool FillWidth { get => fillWidth; set => Set(ref fillWidth, value); }

    /// <summary>Children share the whole height: evenly along the line, each all of it across.</summary>
    public bool FillHeight { get => fillHeight; set => Set(ref fillHeight, value); }

    /// <summary>The last child comes first.</summary>
    public bool Reverse { get => reverse; set => Set(ref reverse, value); }

    /// <summary>0 for a row, 1 for a column.</summary>
    protected abstract int Axis { get; }
}
