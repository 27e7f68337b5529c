namespace Gridhold.Engine;

/// <summary>
/// Questions about what is where. Triggers take part. Answers go into the caller's buffer, in a fixed order, and what
/// doesn't fit is left out; the result is the number written.
/// </summary>
public static class Physics
{
    public static int OverlapCircle(Vector2 center, float radius, int mask, Span<Collider?> results) =>
        Space.Overlap([center], radius, Bounds.Around(center, new Vector2(radius * 2f)), mask, results);

    /// <summary>Finds what a box touches that is turned by some degrees about its centre.</summary>
    public static int OverlapBox(Vector2 center, Vector2 size, float degrees, int mask, Span<Collider?> results)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        BoxCollider.FillBox(corners, center, size / 2f, degrees);
        Vector2 min = Vector2.Min(Vector2.Min(corners[0], corners[1]), Vector2.Min(corners[2], corners[3]));
        Vector2 max = Vector2.Max(Vector2.Max(corners[0], corners[1]), Vector2.Max(corners[2], corners[3]));
        return Space.Overlap(corners, 0f, new Bounds(min, max), mask, results);
    }

    public static int OverlapPoint(Vector2 point, int mask, Span<Collider?> results) => OverlapCircle(point, 0f, mask, results);

    /// <summary>Finds all that a line crosses, nearest first. What it starts in is hit at distance 0.</summary>
    public static int Linecast(Vector2 from, Vector2 to, int mask, Span<RayHit> results) =>
        Raycast(from, to - from, Vector2.Distance(from, to), mask, results);

    /// <summary>Finds all that a ray crosses, nearest first. What it starts in is hit at distance 0.</summary>
    public static int Raycast(Vector2 from, Vector2 direction, float distance, int mask, Span<RayHit> results)
    {
        // A ray without a direction meets only what it starts in.
        direction = direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction);
        return Space.Raycast(from, direction, direction == Vector2.Zero ? 0f : distance, mask, results);
    }

    private static PhysicsSpace Space => Scene.Current.Space;
}
