namespace Gridhold.Engine;

/// <summary>Directions and turns in the plane. Angles are degrees, counter-clockwise.</summary>
public static class VectorExtensions
{
    private const float ZeroLength = 0.00001f;

    /// <summary>The vector at length 1, or zero when it has next to no length.</summary>
    public static Vector2 Normalized(this Vector2 vector)
    {
        float length = vector.Length();
        return length > ZeroLength ? vector / length : Vector2.Zero;
    }

    public static Vector2 Rotate(this Vector2 vector, float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * (MathF.PI / 180f));
        return new Vector2((vector.X * cos) - (vector.Y * sin), (vector.X * sin) + (vector.Y * cos));
    }

    /// <summary>The turn from one direction to another by the shorter way, from -180 to 180.</summary>
    public static float AngleTo(this Vector2 from, Vector2 to) =>
        MathF.Atan2((from.X * to.Y) - (from.Y * to.X), Vector2.Dot(from, to)) * (180f / MathF.PI);

    /// <summary>The rotation of an object whose up axis points along this vector.</summary>
    public static float ToRotation(this Vector2 up) => Vector2.UnitY.AngleTo(up);

    /// <summary>A share of the turn from one vector to another, by the shorter way; the length changes evenly.</summary>
    public static Vector2 Slerp(this Vector2 from, Vector2 to, float share)
    {
        share = Math.Clamp(share, 0f, 1f);
        float fromLength = from.Length();
        float toLength = to.Length();
        if (fromLength * toLength < 1e-15f) return Vector2.Lerp(from, to, share);
        float angle = from.AngleTo(to);
        // A turn right round has no side of its own; a nudge gives it one.
        if (Math.Abs(angle) > 175f) angle = from.AngleTo(to.Rotate(5f));
        return (from / fromLength).Rotate(angle * share) * float.Lerp(fromLength, toLength, share);
    }
}
