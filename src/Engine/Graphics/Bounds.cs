/*
 * Holds an upright rectangle as two corners, which cameras use for their view and to test whether
 * a renderer overlaps it.
 */
namespace Gridhold.Engine;

/// <summary>An upright rectangle in the world.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    public Vector2 Center => (Min + Max) / 2f;

    public Vector2 Size => Max - Min;

    public static Bounds Around(Vector2 center, Vector2 size) => new(center - (size / 2f), center + (size / 2f));

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    /// <summary>
    /// Rectangles that only touch at an edge count as overlapping.
    /// </summary>
    public bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && Min.Y <= other.Max.Y && Max.X >= other.Min.X && Max.Y >= other.Min.Y;

    public Bounds Include(Vector2 point) => new(Vector2.Min(Min, point), Vector2.Max(Max, point));

    /// <summary>The upright rectangle around this one after a transformation.</summary>
    public Bounds Transform(in Matrix3x2 matrix)
    {
        Vector2 center = Vector2.Transform(Center, matrix);
        Vector2 half = Size / 2f;
        // Absolute values keep the terms from cancelling when the matrix turns or mirrors: after a
        // quarter turn, half sizes (2, 1) give extents (1, 2).
        var extent = new Vector2(
            MathF.Abs(half.X * matrix.M11) + MathF.Abs(half.Y * matrix.M21),
            MathF.Abs(half.X * matrix.M12) + MathF.Abs(half.Y * matrix.M22));
        return new Bounds(center - extent, center + extent);
    }
}
