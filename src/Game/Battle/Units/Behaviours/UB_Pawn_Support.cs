namespace Gridhold;

/// <summary>A companion that helps the member of its team who is worst off, itself included.</summary>
public sealed class UB_Pawn_Support : UB_Pawn_Basic
{
    private const float REACH = 50f;

    protected override void PawnLaunch()
    {
        BattleActorTeamType team = IBattleActor.PlayerSideToTeamType(self.IsPlayerSide);
        if (Alive(pawnUnitComponent)
            && UnitSystem.Instance.TryGetLowestHPActorInRange(
                out IBattleActor? ally,
                self.position,
                REACH,
                team,
                ActorLayerMask.Both))
        {
            pawnUnitComponent.PawnLaunchAtActor(ally!);
        }
    }
}
