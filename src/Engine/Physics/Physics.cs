namespace Gridhold.Engine;

/// <summary>
/// Questions about what is where. Triggers take part. Answers go into the caller's buffer, in a fixed order, and what
/// doesn't fit is left out; the result is the number written.
/// </summary>
public static class Physics
{
    public static int OverlapCircle(Vector2 center, float radius, int mask, Span<Collider?> results) => 0;

    /// <summary>Finds what a box touches that is turned by some degrees about its centre.</summary>
    public static int OverlapBox(Vector2 center, Vector2 size, float degrees, int mask, Span<Collider?> results) => 0;

    public static int OverlapPoint(Vector2 point, int mask, Span<Collider?> results) => 0;

    /// <summary>Finds all that a line crosses, nearest first. What it starts in is hit at distance 0.</summary>
    public static int Linecast(Vector2 from, Vector2 to, int mask, Span<RayHit> results) => 0;

    /// <summary>Finds all that a ray crosses, nearest first. What it starts in is hit at distance 0.</summary>
    public static int Raycast(Vector2 from, Vector2 direction, float distance, int mask, Span<RayHit> results) => 0;
}
