namespace Gridhold;

/// <summary>The little geometry that all bullets share. Angles are degrees, counter-clockwise.</summary>
public static class BulletMath
{
    /// <summary>The direction of a vector, or zero when it is too short to have one.</summary>
    public static Vector2 Normalize(Vector2 vector)
    {
        float length = vector.Length();
        return length <= 1e-5f ? Vector2.Zero : vector / length;
    }

    public static float SignedAngle(Vector2 from, Vector2 to)
    {
        float lengths = from.Length() * to.Length();
        if (lengths < 1e-15f) return 0f;
        float angle = MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1f, 1f)) * (180f / MathF.PI);
        return (from.X * to.Y) - (from.Y * to.X) >= 0f ? angle : -angle;
    }

    public static Vector2 Turn(Vector2 vector, float degrees)
    {
        if (degrees == 0f) return vector;
        (float sin, float cos) = MathF.SinCos(degrees * (MathF.PI / 180f));
        return new Vector2((vector.X * cos) - (vector.Y * sin), (vector.X * sin) + (vector.Y * cos));
    }

    /// <summary>Turns from one vector to another the short way, changing the length evenly.</summary>
    public static Vector2 Slerp(Vector2 from, Vector2 to, float share)
    {
        share = Math.Clamp(share, 0f, 1f);
        float length = float.Lerp(from.Length(), to.Length(), share);
        return Normalize(Turn(from, SignedAngle(from, to) * share)) * length;
    }

    /// <summary>Points the object's up side along a direction.</summary>
    public static void Face(SceneObject subject, Vector2 direction) =>
        subject.Rotation = (MathF.Atan2(direction.Y, direction.X) * (180f / MathF.PI)) - 90f;

    public static float EaseIn(float t) => t * t;

    public static float EaseOut(float t) => t * (2f - t);

    public static float Clamp01(float value) => Math.Clamp(value, 0f, 1f);
}
