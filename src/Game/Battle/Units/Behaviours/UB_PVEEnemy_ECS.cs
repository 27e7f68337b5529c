/*
 * Drives an enemy between Move and Attack. In Move each update hands targetPos to the agent; once
 * the base or a targeted unit is in reach it attacks, and it moves again when neither is. Init
 * must run first, as it fetches the agent and hooks up the attack, which CleanUp unhooks.
 */
namespace Gridhold;

/// <summary>An enemy that leaves its way to an agent on its body.</summary>
public sealed class UB_PVEEnemy_ECS : Component, IUnitBehavior
{
    private EnemyState state;
    private UnitAgent_SetDest unitAgent_SetDest = null!;
    private Unit_PVEEnemy self = null!;
    private bool hasAttacked;

    public void Init(UnitBase unit)
    {
        self = (Unit_PVEEnemy)unit;
        unitAgent_SetDest = Object.GetOrAddComponent<UnitAgent_SetDest>();
        // Idle first, because ChangeState ignores a change to the current state and Move must run
        // its entry steps.
        state = EnemyState.Idle;
        ChangeState(EnemyState.Move);
        self.OnUnitAttackExcute += ExcuteAttack;
    }

    public void UnitUpdate()
    {
        if (self.isTargetingUnit) self.ValidateTarget();
        // The base is looked at only without a unit target, so this call leaves targetPos alone
        // during a fight with a unit.
        bool isNearBase = !self.isTargetingUnit && self.IsBasementInAttackRange(ref self.targetPos);
        if (state == EnemyState.Move)
        {
            unitAgent_SetDest.SetDestination(self.targetPos);
            if (isNearBase || (self.isTargetingUnit && self.IsActorInShrinkedAttackRange(self.targetActor!)))
            {
                ChangeState(EnemyState.Attack);
            }
        }
        else if (state == EnemyState.Attack
            && !isNearBase
            && !(self.isTargetingUnit && self.IsActorInAttackRange(self.targetActor!)))
        {
            ChangeState(EnemyState.Move);
        }
    }

    public void CleanUp() => self.OnUnitAttackExcute -= ExcuteAttack;

    private void ChangeState(EnemyState next)
    {
        if (next == state) return;
        state = next;
        if (next == EnemyState.Move)
        {
            self.StopAttack();
            self.unitViewBasic.PlayRunAnimation();
        }
        else if (next == EnemyState.Attack)
        {
            // The agent would otherwise keep its last destination and go on towards it.
            unitAgent_SetDest.SetDestination(self.position);
            self.StopMotion();
            self.StartFirstOrNextAttack(ref hasAttacked);
        }
    }

    private void ExcuteAttack() => self.AttackAtPos(self.targetPos, 0f);
}
