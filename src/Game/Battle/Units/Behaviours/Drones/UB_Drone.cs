/*
 * Fills in the states that UB_DroneBasic leaves open; each update returns the next state, or Empty
 * to stay. TakeOff and Cruise search for a target, Approach flies at it until it is in the
 * shrinked range, and SurroundTarget circles it. A lost target leads back to Cruise, one that gets
 * out of range to Approach.
 */
namespace Gridhold;

/// <summary>Hunts the closest enemy and circles it while firing. It stays until it is sent back or falls.</summary>
public sealed class UB_Drone : UB_DroneBasic
{
    private bool IsTargetGone => !Alive(potentialTarget) || potentialTarget.IsDead;

    protected override DroneState TakeOffUpdate()
    {
        self.unitMovement.SetVelocityVector(Object.Up, true);
        stateTimer += GameTime.Delta;
        if (stateTimer <= takeOffTime) return DroneState.Empty;
        return Search() ? DroneState.Approach : DroneState.Cruise;
    }

    protected override DroneState CruiseUpdate()
    {
        stateTimer += GameTime.Delta;
        Circle();
        if (!IsScanDue) return DroneState.Empty;
        scanTime = stateTimer;
        return Search() ? DroneState.Approach : DroneState.Empty;
    }

    protected override DroneState ApproachUpdate()
    {
        if (IsTargetGone) return DroneState.Cruise;
        stateTimer += GameTime.Delta;
        SteerTo(potentialTarget!.position, rotateLerpSpeed);
        return self.IsActorInShrinkedAttackRange(potentialTarget) ? DroneState.SurroundTarget : DroneState.Empty;
    }

    protected override DroneState SurroundTargetUpdate()
    {
        if (IsTargetGone) return DroneState.Cruise;
        stateTimer += GameTime.Delta;
        // The centre follows the target while the phase runs on, so the circle travels with a
        // moving enemy.
        circleMovement.rotatingCenter = potentialTarget!.position;
        Circle();
        return self.IsActorInAttackRange(potentialTarget) ? DroneState.Empty : DroneState.Approach;
    }

    private bool Search() => self.TrySearchOpponentActor(out potentialTarget, searchRadius, false);
}
