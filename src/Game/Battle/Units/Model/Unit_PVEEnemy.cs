/*
 * Adds targeting and melee damage to the basic unit. The enemy attacks either the base or one
 * actor, and ResetTargetToBase and AssignTargetUnit set targetActor, targetPos and isTargetingUnit
 * together. OnMeet and OnFlushTarget may turn it away from the base, ValidateTarget follows the
 * target or returns to the base, and HitCallback deals damage according to the current choice.
 */
namespace Gridhold;

/// <summary>An enemy of the waves. It goes for the player's base until a soldier calls it onto himself.</summary>
public sealed class Unit_PVEEnemy : UnitBase
{
    private const float MEETING_DISTANCE = 0.8f;

    public IBattleActor? targetActor;

    /// <summary>The point under attack: the nearest one of the base, or where the target unit stands.</summary>
    public Vector2 targetPos;

    public bool isTargetingUnit;

    public IBattleActor? m_targetActor => targetActor;

    public Vector2 m_targetPos => targetPos;

    public bool m_isTargetingUnit => isTargetingUnit;

    /// <summary>
    /// Compares by the order of the enum and uses the live size, so a change of size in battle
    /// counts.
    /// </summary>
    public bool IsRetargetable => dynamicArgs.currentSize <= UnitSize.Normal;

    public void ResetTargetToBase()
    {
        isTargetingUnit = false;
        targetActor = UnitSystem.Instance.GetBaseActor();
        targetPos = UnitSystem.Instance.GetClosetBasePointToUnit(this);
        unitViewBasic.SetTarget(targetActor);
    }

    public void AssignTargetUnit(IBattleActor actor)
    {
        targetActor = actor;
        targetPos = actor.position;
        isTargetingUnit = true;
        unitViewBasic.SetTarget(actor);
    }

    /// <summary>A building of the player's is on the way. The great ones don't stop for it.</summary>
    public void OnMeet(IBattleActor building)
    {
        if (isTargetingUnit || !IsRetargetable || !IBattleActor.IncludeActorLayer(attackLayer, building.actorLayer)) return;
        // With a radius of 0.3 and a range of 0.4 the building is taken from 1.5 away, before it
        // is in attack range.
        float reach = hitBoxRadius + dynamicArgs.currentAttackRange + MEETING_DISTANCE;
        if (IsPosInRange(building.GetClosestPointTo(aimCenter), reach)) AssignTargetUnit(building);
    }

    public void ValidateTarget()
    {
        if (IBattleActor.IsUntrackable(targetActor)) ResetTargetToBase();
        else targetPos = targetActor.position;
    }

    public bool ValidateBase() => IsBasementInAttackRange(ref targetPos);

    /// <summary>The first attack comes a little after the enemy has stopped; later ones go on where they were broken off.</summary>
    public void StartFirstOrNextAttack(ref bool hasAttacked)
    {
        if (hasAttacked)
        {
            StartAttack();
            return;
        }
        hasAttacked = true;
        // At speed 2 a melee unit waits 0.5 seconds and a ranged one 1. The caps of 1 and 2 also
        // hold at speed 0, where the float division gives infinity.
        float interval = 1f / dynamicArgs.currentAttackSpeed;
        StartAttack(IsRange ? Math.Min(2f * interval, 2f) : Math.Min(interval, 1f));
    }

    public void OnFlushTarget(FlushTargetArgs args)
    {
        UnitBase source = args.sourceUnit;
        if (!IBattleActor.IncludeActorLayer(attackLayer, source.actorLayer)) return;
        // Priority 0 takes a free enemy or one whose target is farther away, and 1 only a free
        // one. Other values skip the checks of size, range and current target.
        if (args.priority is 0 or 1)
        {
            if (!IsRetargetable || !IsPosInRange(source.position, args.range)) return;
            if (isTargetingUnit && (args.priority == 1 || !IsCloser(source))) return;
        }
        AssignTargetUnit(source);
    }

    /// <summary>
    /// The reduction isn't stored in dynamicArgs: a speed of 2 with a rate of 0.25 is passed on as
    /// 1.5.
    /// </summary>
    public override void RefreshMoveSpeed() =>
        RefreshMoveSpeed(dynamicArgs.currentMoveSpeed * (1f - BattleData.enemyMoveSpeedReductionRate));

    public override AttackData GetAttackData()
    {
        AttackData attack = base.GetAttackData();
        attack.damageStatsName = Object.Name;
        return attack;
    }

    public override void HitCallback(IDamagable? other)
    {
        base.HitCallback(other);
        // What follows is melee damage. It goes to the base or to targetActor, not to the object
        // passed in.
        if (IsRange) return;
        if (!isTargetingUnit)
        {
            UnitSystem.Instance.DamageBase(GetAttackData(), position);
            return;
        }
        if (IBattleActor.IsUntouchable(targetActor)) return;
        Vector2 centre = aimCenter;
        targetActor.TakeDamage(GetAttackData(), targetActor.GetHitPos(centre), targetActor.aimCenter - centre);
    }

    protected override void OnInit()
    {
        ResetTargetToBase();
        if (objectArgs.IsElite && HUD.Exists) HUD.Instance.CreateHudHealthComponent(this);
        if (!IsBoss) return;
        BattleData.bossShield.Value = (int)dynamicArgs.currentMaxShield;
        BattleData.bossHealth.Value = (int)dynamicArgs.currentMaxHealth;
        // Raised after both values are set, so that listeners don't read a new shield beside an
        // old health.
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ATTRIBUTE_UPDATE);
    }

    /// <summary>
    /// Needs a target, which the isTargetingUnit check before the call stands for. Squared
    /// distances sort like plain ones, and a tie keeps the present target.
    /// </summary>
    private bool IsCloser(UnitBase source) =>
        GetClosestSqDistanceTo(source.position) < GetClosestSqDistanceTo(targetActor!.position);
}
