/*
 * Keeps a place on a Route as a segment index and a ratio from 0 to 1 along it. Segment i runs
 * from patrol point i to the next, and the route needs at least one point. Randomize takes the
 * place from a world position; UpdatePosBySpeed turns a speed into a share of the segment, and
 * UpdatePos moves on by it and returns the new point.
 */
namespace Gridhold;

/// <summary>Someone's place on a route.</summary>
public sealed class RouteTracker(Route route, int startSeg, float startRatio, bool isInvert)
{
    private const int ACCURACY = 10;

    public bool isInvert = isInvert;
    public int currentSeg = startSeg;
    public float currentRatio = startRatio;

    private int Count => route.patrolPoints.Length;

    /// <summary>Joins the route near a position, in either direction.</summary>
    public void Randomize(Vector2 position)
    {
        (currentSeg, currentRatio) = GetClosePosOnRoute(position, ACCURACY);
        currentRatio = Math.Clamp(currentRatio + Rng.Rules.Range(-0.1f, 0.1f), 0f, 1f);
        isInvert = Rng.Rules.Value() > 0.5f;
    }

    public Vector2 GetRandomPosOnRoute() => route.GetPoint(Rng.Rules.Range(0, Count), Rng.Rules.Value());

    public Vector2 UpdatePosBySpeed(float speed)
    {
        // A segment without length, such as the end of an open route, gives a step of 0 rather
        // than a division by zero.
        float length = route.GetSegLength(currentSeg);
        return UpdatePos(length > 0f ? GameTime.Delta * speed / length : 0f);
    }

    /// <summary>Goes on by a share of the current segment.</summary>
    public Vector2 UpdatePos(float dt)
    {
        // With isInvert the ratio rises towards the next patrol point, without it the ratio falls.
        currentRatio += isInvert ? dt : -dt;
        if (currentRatio > 1f)
        {
            // The rest goes into the next segment: 0.95 plus 0.1 becomes 0.05 there. A loop wraps
            // to segment 0, an open route stops at its last point.
            currentRatio -= 1f;
            if (++currentSeg >= Count) (currentSeg, currentRatio) = route.isLoop ? (0, currentRatio) : (Count - 1, 1f);
        }
        else if (currentRatio < 0f)
        {
            currentRatio += 1f;
            if (--currentSeg < 0) (currentSeg, currentRatio) = route.isLoop ? (Count - 1, currentRatio) : (0, 0f);
        }
        return route.GetPoint(currentSeg, currentRatio);
    }

    /// <summary>Samples the segments around the nearest patrol point.</summary>
    private (int Segment, float Ratio) GetClosePosOnRoute(Vector2 pos, int accuracy)
    {
        int nearest = 0;
        for (int i = 1; i < Count; i++)
        {
            if (SquaredDistance(i, 0f) < SquaredDistance(nearest, 0f)) nearest = i;
        }
        (int Segment, float Ratio) best = (nearest, 0f);
        float least = float.PositiveInfinity;
        // The closest spot may lie on either side of the nearest point, so the neighbouring
        // segments are sampled too; a tie keeps the earlier find.
        foreach (int segment in (int[])[nearest, (nearest + Count - 1) % Count, (nearest + 1) % Count])
        {
            for (int step = 0; step <= accuracy; step++)
            {
                float ratio = step / (float)accuracy;
                float distance = SquaredDistance(segment, ratio);
                if (distance >= least) continue;
                least = distance;
                best = (segment, ratio);
            }
        }
        return best;

        float SquaredDistance(int segment, float ratio) => Vector2.DistanceSquared(route.GetPoint(segment, ratio), pos);
    }
}
