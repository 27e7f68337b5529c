namespace Gridhold;

public static class GeometryUtil
{
    /// <summary>A point between two distances from the centre, each distance as likely as the others.</summary>
    public static Vector2 RandomPointInCircle(Vector2 center, float minR, float maxR)
    {
        Vector2 direction = Rng.Rules.InsideCircle().Normalized();
        return center + (direction * (maxR - Rng.Rules.Range(0f, maxR - minR)));
    }

    public static bool IsPointInCircle(Vector2 point, Vector2 circleCenter, float radius) =>
        Vector2.DistanceSquared(point, circleCenter) <= radius * radius;

    /// <summary>The centre of the circle that passes the point in the given direction.</summary>
    public static Vector2 GetRotateCenterOnPoint(Vector2 point, Vector2 dir, float radius, bool clockWise) =>
        point + (new Vector2(dir.Y, -dir.X).Normalized() * (clockWise ? radius : -radius));

    /// <summary>Where something that circles with a speed along the rim is by now.</summary>
    public static Vector2 GetCirclingPointPos(Vector2 center, float speed, float time, float phaseOffset, float radius, bool clockwise)
    {
        float turned = speed * time / radius;
        return GetCirclingPointPos(center, (clockwise ? -turned : turned) + phaseOffset, radius);
    }

    public static Vector2 GetCirclingPointPos(Vector2 center, float phase, float radius)
    {
        (float sin, float cos) = MathF.SinCos(phase);
        return center + (new Vector2(cos, sin) * radius);
    }

    public static Vector2 SmoothVec(Vector2 vec) => vec * vec * (new Vector2(3f) - (2f * vec));

    /// <summary>Noise from -1 to 1 that drifts smoothly with the place.</summary>
    public static float GetWorldRND(Vector2 pos, float seed, float scale) =>
        (2f * Noise.At((pos.X * scale) + seed, pos.Y * scale)) - 1f;
}
