namespace Gridhold;

/// <summary>The targets a gear holds between its launches. Whom it has chosen it keeps for as long as it can see them.</summary>
public sealed class GearTargetManager
{
    private readonly List<IBattleActor> found = [];
    private GearTargetArgs args = null!;

    /// <summary>Oldest first.</summary>
    public List<IBattleActor> listTargetActor { get; } = [];

    public void Init(GearTargetArgs args)
    {
        this.args = args;
        listTargetActor.Clear();
    }

    public void ClearTarget() => listTargetActor.Clear();

    public void UpdateTarget()
    {
        listTargetActor.RemoveAll(static actor => IBattleActor.IsUntrackable(actor));
        int wanted = args.targetLimit - listTargetActor.Count;
        if (wanted <= 0) return;
        Vector2 start = args.startTrans.Position;
        BattleActorScanSystem.Instance.SearchActor(
            found, start, args.range, args.targetingType, args.hitTeamType, wanted, args.uniqueID, args.targetingLayer);
        foreach (IBattleActor actor in found)
        {
            // The search takes whoever touches the circle; a gear aims at those who stand in it.
            if (Vector2.Distance(actor.position, start) <= args.range) listTargetActor.Add(actor);
        }
    }

    public List<IBattleActor> GetActiveTargetList() => listTargetActor;
}
