namespace Gridhold;

/// <summary>The cells of every shape around its origin, the origin first, and where the shape's centre lies.</summary>
public static class GearShapes
{
    private static readonly (int dx, int dy)[] Solo = [(0, 0)];

    private static readonly (int dx, int dy)[][] Offsets =
    [
        Solo,
        [(0, 0), (0, 1)],
        [(0, 0), (0, 1), (0, -1)],
        [(0, 0), (1, 0)],
        [(0, 0), (1, 0), (-1, 0)],
        [(0, 0), (1, 0), (0, 1), (1, 1)],
        [(0, 0), (0, -1), (1, 0), (-1, 0)],
        [(0, 0), (0, 1), (1, 0), (-1, 0)],
        Solo,
        [(0, 0), (0, -1), (1, 0)],
        [(0, 0), (0, 1), (-1, 0)],
        [(0, 0), (-1, 0), (0, -1)],
        [(0, 0), (0, 1), (1, 0)],
        [(0, 0), (-1, 1), (0, 1), (1, 0)],
    ];

    /// <summary>What is no shape covers its origin alone.</summary>
    public static ReadOnlySpan<(int dx, int dy)> Cells(GearShape shape) =>
        (int)shape >= 0 && (int)shape < Offsets.Length ? Offsets[(int)shape] : Solo;

    /// <summary>From the origin to the centre, in cells.</summary>
    public static Vector2 Center(GearShape shape) => shape switch
    {
        GearShape.Ver2 => new Vector2(0f, 0.5f),
        GearShape.Hor2 => new Vector2(0.5f, 0f),
        GearShape.Square or GearShape.CBottomLeft1 => new Vector2(0.5f, 0.5f),
        GearShape.CTopLeft1 => new Vector2(0.5f, -0.5f),
        GearShape.CBottomRight1 => new Vector2(-0.5f, 0.5f),
        GearShape.CTopRight1 => new Vector2(-0.5f, -0.5f),
        _ => Vector2.Zero,
    };
}
