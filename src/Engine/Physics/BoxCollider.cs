/*
 * Supplies a box as one convex part of four corners, refilled in the same array on each request,
 * and lends its corner calculation to box queries.
 */
namespace Gridhold.Engine;

public sealed class BoxCollider : Collider
{
    private readonly Vector2[][] parts = [new Vector2[4]];

    public Vector2 Size { get; set => Change(ref field, value); } = Vector2.One;

    private protected override Vector2[][] GetParts()
    {
        FillBox(parts[0], Offset, Size / 2f, 0f);
        return parts;
    }

    /// <summary>Writes the corners of a box that is turned about its centre.</summary>
    internal static void FillBox(Span<Vector2> corners, Vector2 center, Vector2 half, float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * (MathF.PI / 180f));
        Vector2 right = new Vector2(cos, sin) * half.X, up = new Vector2(-sin, cos) * half.Y;
        // Counter-clockwise from the lower left, as Convex needs: unturned, half sizes 2 and 1
        // about zero give (-2,-1), (2,-1), (2,1), (-2,1).
        corners[0] = center - right - up;
        corners[1] = center + right - up;
        corners[2] = center + right + up;
        corners[3] = center - right + up;
    }
}
