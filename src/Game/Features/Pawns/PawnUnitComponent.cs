namespace Gridhold;

/// <summary>What a pawn launches, and at whom.</summary>
public sealed class PawnUnitComponent : Component
{
    public void UpdateTarget() { }

    public bool HasValidTarget() => false;

    public void PawnLaunch() { }

    public void PawnLaunchAtActor(IBattleActor targetActor) { }

    public void CleanUp() { }
}
