namespace Gridhold;

/// <summary>The side of the base a wall piece stands on; from 4 on they are corners.</summary>
public enum BaseWallDirection
{
    Top,
    Bottom,
    Left,
    Right,
    CornerTopLeft,
    CornerTopRight,
    CornerBottomLeft,
    CornerBottomRight,
}
