/*
 * Evaluates a Catmull-Rom curve that passes through the start and all points, giving each segment
 * the same share of progress whatever its length.
 */
namespace Gridhold.Engine;

/// <summary>A smooth line through points.</summary>
public static class SmoothPath
{
    /// <summary>The place at progress 0 to 1 of the line that begins at <paramref name="start"/>.</summary>
    public static Vector2 At(ReadOnlySpan<Vector2> points, Vector2 start, float progress)
    {
        if (points.Length == 0) return start;
        float place = Math.Clamp(progress, 0f, 1f) * points.Length;
        // Of 4 points, progress 0.625 is place 2.5: segment 2, t 0.5. The limit keeps progress 1
        // in the last segment, with t = 1.
        int segment = Math.Min((int)place, points.Length - 1);
        float t = place - segment;
        Vector2 from = segment == 0 ? start : points[segment - 1];
        Vector2 to = points[segment];
        // The curve needs a neighbour on either side; at the ends it is made by extending the
        // segment straight on.
        Vector2 before = segment == 0 ? from - (to - from) : segment == 1 ? start : points[segment - 2];
        Vector2 after = segment == points.Length - 1 ? to + (to - from) : points[segment + 1];
        float t2 = t * t;
        return 0.5f * ((2f * from) + ((to - before) * t) + (((2f * before) - (5f * from) + (4f * to) - after) * t2)
            + (((3f * from) - before - (3f * to) + after) * t2 * t));
    }
}
