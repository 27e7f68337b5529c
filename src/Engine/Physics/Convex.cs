namespace Gridhold.Engine;

/// <summary>
/// Exact tests of convex outlines. Their corners run counter-clockwise; a single corner with a radius is a circle, and
/// only circles have a radius.
/// </summary>
internal static class Convex
{
    /// <summary>Whether the two share a point.</summary>
    public static bool Touches(ReadOnlySpan<Vector2> a, float radiusA, ReadOnlySpan<Vector2> b, float radiusB)
    {
        float reach = radiusA + radiusB;
        if (a.Length == 1) return Vector2.DistanceSquared(a[0], Closest(b, 0f, a[0])) <= reach * reach;
        if (b.Length == 1) return Vector2.DistanceSquared(b[0], Closest(a, 0f, b[0])) <= reach * reach;
        return !IsApart(a, b) && !IsApart(b, a);
    }

    /// <summary>The nearest point of the outline or its inside.</summary>
    public static Vector2 Closest(ReadOnlySpan<Vector2> corners, float radius, Vector2 point)
    {
        if (corners.Length == 1)
        {
            Vector2 away = point - corners[0];
            float distance = away.Length();
            return distance <= radius ? point : corners[0] + (away * (radius / distance));
        }
        bool isInside = true;
        float area = 0f;
        float least = float.MaxValue;
        Vector2 nearest = point;
        Vector2 start = corners[^1];
        foreach (Vector2 end in corners)
        {
            Vector2 edge = end - start;
            isInside &= Cross(edge, point - start) >= 0f;
            area += Cross(start - corners[0], end - corners[0]);
            float share = Math.Clamp(Vector2.Dot(point - start, edge) / Math.Max(edge.LengthSquared(), 1e-12f), 0f, 1f);
            Vector2 candidate = start + (edge * share);
            float distance = Vector2.DistanceSquared(point, candidate);
            if (distance < least) (least, nearest) = (distance, candidate);
            start = end;
        }
        // Nothing is inside an outline that was squashed to a line.
        return isInside && area > 0f ? point : nearest;
    }

    /// <summary>Follows a ray to the outline. One that starts inside has arrived at once.</summary>
    /// <param name="direction">Of length 1.</param>
    public static bool Raycast(
        ReadOnlySpan<Vector2> corners, float radius, Vector2 from, Vector2 direction, float length, out float distance, out Vector2 normal)
    {
        (distance, normal) = (0f, -direction);
        if (Closest(corners, radius, from) == from) return true;
        if (corners.Length == 1)
        {
            Vector2 toCenter = corners[0] - from;
            float along = Vector2.Dot(toCenter, direction);
            float half = (radius * radius) - toCenter.LengthSquared() + (along * along);
            if (half < 0f) return false;
            distance = along - MathF.Sqrt(half);
            normal = Vector2.Normalize(from + (direction * distance) - corners[0]);
            return distance >= 0f && distance <= length;
        }
        // The ray is inside between the last edge it enters through and the first it leaves through.
        float leave = length;
        Vector2 start = corners[^1];
        foreach (Vector2 end in corners)
        {
            Vector2 edge = end - start;
            var outward = new Vector2(edge.Y, -edge.X);
            float gap = Vector2.Dot(start - from, outward);
            float approach = Vector2.Dot(direction, outward);
            if (approach == 0f)
            {
                if (gap < 0f) return false;
            }
            else if (approach < 0f)
            {
                if (gap / approach > distance) (distance, normal) = (gap / approach, Vector2.Normalize(outward));
            }
            else
            {
                leave = Math.Min(leave, gap / approach);
            }
            start = end;
        }
        return distance <= leave;
    }

    private static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);

    /// <summary>Whether an edge of the first has all of the second on its outer side.</summary>
    private static bool IsApart(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        Vector2 start = a[^1];
        foreach (Vector2 end in a)
        {
            bool isOutside = true;
            foreach (Vector2 corner in b) isOutside &= Cross(end - start, corner - start) < 0f;
            if (isOutside) return true;
            start = end;
        }
        return false;
    }
}
