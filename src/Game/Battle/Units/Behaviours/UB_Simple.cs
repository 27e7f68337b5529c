/*
 * Takes a target, walks to it and attacks, in the states Idle, Approach and Attack. Without a
 * trackable target it goes Idle and then searches at intervals within its current attack range.
 * With one, the shrinked range decides between Approach and Attack, and HunterState.Enter starts
 * or stops motion and attack. CleanUp unhooks the handler that Init added.
 */
namespace Gridhold;

/// <summary>Hunts whatever comes into its range.</summary>
public sealed class UB_Simple : Component, IUnitBehavior
{
    /// <summary>
    /// Starts as Idle, the enum's zero value.
    /// </summary>
    private HunterState currentState;
    private IBattleActor? potentialTarget;
    private float detectTimer;
    private UnitBase unit = null!;

    public HunterState State => currentState;

    public void Init(UnitBase unit)
    {
        this.unit = unit;
        unit.OnUnitAttackExcute += UnitAttack;
    }

    public void UnitUpdate()
    {
        bool hasTarget = !IBattleActor.IsUntrackable(potentialTarget);
        // From Idle it goes to Approach first; the range is tested from the next update on.
        if (hasTarget && currentState == HunterState.Idle) ChangeState(HunterState.Approach);
        else if (hasTarget)
        {
            if (currentState == HunterState.Approach) unit.MoveToActor(potentialTarget!);
            ChangeState(unit.IsActorInShrinkedAttackRange(potentialTarget!) ? HunterState.Attack : HunterState.Approach);
        }
        else if (currentState != HunterState.Idle) ChangeState(HunterState.Idle);
        else LookAround();
    }

    public void CleanUp()
    {
        detectTimer = 0f;
        potentialTarget = null;
        unit.OnUnitAttackExcute -= UnitAttack;
    }

    private void LookAround()
    {
        detectTimer += GameTime.Delta;
        if (detectTimer <= UnitService.UNIT_SCAN_INTERSECT) return;
        detectTimer = 0f;
        unit.TrySearchOpponentActor(out potentialTarget, unit.dynamicArgs.currentAttackRange, true);
    }

    private void ChangeState(HunterState next)
    {
        if (next == currentState) return;
        currentState = next;
        next.Enter(unit);
    }

    private void UnitAttack() => unit.AttackAtActor(potentialTarget, 0f);
}
