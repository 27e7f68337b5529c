namespace Gridhold;

/// <summary>A patrol route through points, open or closed to a loop.</summary>
public sealed class Route(IReadOnlyList<Vector2> patrolPoints, bool isLoop)
{
    public readonly Vector2[] patrolPoints = [.. patrolPoints];
    public readonly bool isLoop = isLoop;

    public float totalLength => Enumerable.Range(0, patrolPoints.Length).Sum(GetSegLength);

    /// <summary>A point on the way from one patrol point to the next.</summary>
    public Vector2 GetPoint(int startPoint, float t) =>
        Vector2.Lerp(patrolPoints[startPoint], patrolPoints[Next(startPoint)], Math.Clamp(t, 0f, 1f));

    /// <summary>The length of the way to the next point; 0 at the end of an open route.</summary>
    public float GetSegLength(int startPoint) => Vector2.Distance(patrolPoints[startPoint], patrolPoints[Next(startPoint)]);

    private int Next(int point) =>
        isLoop ? (point + 1) % patrolPoints.Length : Math.Min(point + 1, patrolPoints.Length - 1);
}
