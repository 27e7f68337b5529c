/*
 * Links one ability row to one unit in one of two ways. Event triggers are hooked to the unit
 * through CarrierEvents, while dynamic ones get a checker that BattleUpdate asks each time. Both
 * ways lead to Excute, which picks the target by the row and sends the hit through
 * AbilityExcutionManager. The manager also creates this object and ends it through CleanUp, which
 * releases what Init hooked.
 */
namespace Gridhold;

/// <summary>One ability of one unit: waits for its event or condition and applies it.</summary>
public sealed class UnitAbilityExcutioner : BattleBehaviour
{
    private AbilityArg abilityArg = null!;
    private HitArgs hitArgs = null!;
    private DynamicTriggerChecker? abilityDynamicChecker;
    private UnitBase self = null!;
    private bool dynamicOnlyDuringAttack;
    private bool isExcuted;
    /// <summary>
    /// True while there is a condition left to check; once BattleUpdate has cleared it, it stays
    /// false.
    /// </summary>
    private bool isDynamic;

    public UnitAbilityExcutioner Init(AbilityArg _abilityArg, UnitBase unit)
    {
        abilityArg = _abilityArg;
        self = unit;
        isDynamic = AbilityArg.IsTriggerTypeDynamic(abilityArg.abilityTriggerType);
        dynamicOnlyDuringAttack = abilityArg.abilityTriggerType == AbilityTriggerType.DuringAttack;
        hitArgs = new HitArgs(abilityArg);
        if (!isDynamic)
        {
            CarrierEvents.Add(self, abilityArg.abilityTriggerType, ExcuteAbility, ExcuteTargetingAbility);
            return this;
        }
        abilityDynamicChecker = DynamicTriggerChecker.Create(abilityArg.dynamicTriggerType, abilityArg.triggerArgs);
        // Without a checker the component stays switched off, so BattleUpdate has no null checker
        // to call.
        if (abilityDynamicChecker is null) return this;
        abilityDynamicChecker.OnConditionMet += ExcuteAbility;
        Enabled = true;
        return this;
    }

    public void CleanUp()
    {
        // Asks the row and not isDynamic, which may be false by now: a finished condition would
        // otherwise be treated as an event trigger.
        if (AbilityArg.IsTriggerTypeDynamic(abilityArg.abilityTriggerType))
        {
            Enabled = false;
            // Also stops a cycle checker that is halfway through its iterations.
            if (abilityDynamicChecker is not null) abilityDynamicChecker.OnConditionMet = null;
        }
        else CarrierEvents.Remove(self, abilityArg.abilityTriggerType, ExcuteAbility, ExcuteTargetingAbility);
        Object.Destroy();
    }

    /// <summary>
    /// Passes its own unit as the assigned target, so an Asign ability set off this way works on
    /// its carrier.
    /// </summary>
    public void ExcuteAbility() => Excute(self);

    /// <summary>The unit has hit someone, or only a place.</summary>
    public void ExcuteTargetingAbility(IDamagable? other) => Excute(other as UnitBase);

    public void ApplyAbilityOnActor(IBattleActor target)
    {
        AbilityExcutionManager.HandleAbility(hitArgs, self, target);
        VFXControl.Instance.OnCreateVFX(target.aimCenter, abilityArg._abilityVFXKey, 0f);
    }

    public void ApplyAbilityOnArea(UnitBase target)
    {
        // Sides are counted from the target, which is the carrier itself when Excute calls this.
        int mask = abilityArg.targetLayerType switch
        {
            TargetingTeamType.SameSide => Layers.Mask(target.Object.Layer),
            TargetingTeamType.OppositeSide => Layers.Mask(target.IsPlayerSide ? UnitService.EnemyLayer : UnitService.FriendlyLayer),
            _ => Layers.AnyMask,
        };
        // Read once, so the area effect appears where the search was made even if a hit moves the
        // target.
        Vector2 centre = target.aimCenter;
        using var actors = new Borrowed<IBattleActor>();
        BattleActorScanSystem.Instance.GetActorsInRange_Physics(actors.List, centre, abilityArg.radius, mask);
        foreach (IBattleActor actor in actors.List)
        {
            if (!IBattleActor.IsUntouchable(actor) && IBattleActor.IncludeActorLayer(self.attackLayer, actor.actorLayer)) ApplyAbilityOnActor(actor);
        }
        VFXControl.Instance.OnCreateVFX(centre, abilityArg.radius, abilityArg._areaVFXKey, 0f);
    }

    public override void BattleUpdate()
    {
        if (!isDynamic) return;
        if (!Alive(self) || self.IsDead)
        {
            isDynamic = false;
            return;
        }
        // The checker isn't asked between attacks, so its timer stands still until the next one.
        if (dynamicOnlyDuringAttack && !self.isAttacking) return;
        // Attack speed drives the timer: at a ratio of 1.5, a cycle of 3 seconds is passed after
        // about 2.
        isDynamic = abilityDynamicChecker!.CheckCondition(self, dynamicOnlyDuringAttack ? self.dynamicArgs.attackSpeedRatio : 1f);
    }

    private void Excute(UnitBase? assigned)
    {
        // What it does to its own unit doesn't set it off again: that would never end.
        if (isExcuted) return;
        isExcuted = true;
        self.OnExcuteAbility(abilityArg);
        // Leaves the manager's list before the effect runs, so a one-time ability can't be set off
        // again by it. Fire looks in that list afterwards to avoid a second clean-up.
        if (abilityArg.removeOnTriggered) AbilityExcutionManager.Instance.StopAbilityExcution(this);
        try
        {
            switch (abilityArg.abilityTargetType)
            {
                case AbilityTargetType.Self: ApplyAbilityOnActor(self); break;
                case AbilityTargetType.Area: ApplyAbilityOnArea(self); break;
                case AbilityTargetType.Asign when assigned is not null: ApplyAbilityOnActor(assigned); break;
                case AbilityTargetType.Asign: break;
                default: Log.Warning("Feature not implemented"); break;
            }
        }
        finally
        {
            // Runs even if an effect throws; otherwise the ability would stay locked.
            isExcuted = false;
        }
    }
}
