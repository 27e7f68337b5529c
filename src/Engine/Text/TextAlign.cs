namespace Gridhold.Engine;

/// <summary>Where a text sits in its rectangle.</summary>
public enum TextAlign
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

/// <summary>What happens to text that is larger than its rectangle.</summary>
public enum TextOverflow
{
    Visible,
    Ellipsis,
}
