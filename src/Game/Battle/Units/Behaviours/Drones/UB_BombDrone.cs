namespace Gridhold;

/// <summary>Circles over the field, drops its bombs on an enemy picked at random, and lands when they are spent.</summary>
public sealed class UB_BombDrone : UB_DroneBasic
{
    /// <summary>Radians on the cruising circle before the first bomb.</summary>
    public float bombDropPhaseDelay = 0.5f;

    protected override DroneState TakeOffUpdate()
    {
        self.unitMovement.SetVelocityVector(Vector2.UnitY, true);
        stateTimer += GameTime.Delta;
        if (stateTimer <= takeOffTime) return DroneState.Empty;
        Search();
        return DroneState.Cruise;
    }

    protected override DroneState CruiseUpdate()
    {
        if (self.needReload) return DroneState.PreReturn;
        stateTimer += GameTime.Delta;
        Circle();
        if (IBattleActor.IsUntrackable(potentialTarget))
        {
            if (!IsScanDue) return DroneState.Empty;
            scanTime = stateTimer;
            Search();
        }
        else if (circleMovement.currentPhase > bombDropPhaseDelay) self.StartAttack();
        return DroneState.Empty;
    }

    protected override void DroneAttack()
    {
        if (self.needReload) self.StopAttack();
        else self.AttackAtActor(potentialTarget, 0f);
    }

    private void Search()
    {
        float radius = self.dynamicArgs.currentAttackRange * UnitService.UNIT_SEARCH_RANGE_MULTIPLIER;
        self.TrySearchOpponentActor(out potentialTarget, radius, true);
    }
}
