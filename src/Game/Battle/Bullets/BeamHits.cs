namespace Gridhold;

/// <summary>Finds what a beam covers.</summary>
internal static class BeamHits
{
    private static readonly Collider?[] found = new Collider?[128];

    /// <summary>The colliders in a band along a line. The answer is read before the next question.</summary>
    public static ReadOnlySpan<Collider?> Along(Vector2 start, Vector2 end, float width, BattleActorTeamType team)
    {
        int count = Physics.OverlapBox((start + end) / 2f, new Vector2(width, Vector2.Distance(start, end)),
            (end - start).ToRotation(), BattleActorScanSystem.TeamToLayerMask(team), found);
        return found.AsSpan(0, count);
    }

    public static void Reset() => Array.Clear(found);
}
