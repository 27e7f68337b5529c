namespace Gridhold;

/// <summary>The targets a gear holds between its launches. Whom it has chosen it keeps for as long as it can see them.</summary>
public sealed class GearTargetManager
{
    public List<IBattleActor> listTargetActor = [];
    private GearTargetArgs args = null!;

    public void Init(GearTargetArgs args)
    {
        this.args = args;
        listTargetActor.Clear();
    }

    public void ClearTarget() => listTargetActor.Clear();

    public void UpdateTarget()
    {
    }

    public List<IBattleActor> GetActiveTargetList() => listTargetActor;
}
