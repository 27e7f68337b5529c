/*
 * Ties a trigger type to one event of a unit, so that an ability needn't know which event it waits
 * for. UnitAbilityExcutioner calls Add when it starts and Remove when it is cleaned up, with the
 * same trigger and methods both times. The two switches mirror each other, and a trigger added to
 * one needs its line in the other.
 */
namespace Gridhold;

/// <summary>The events of a unit that set off abilities and spores.</summary>
internal static class CarrierEvents
{
    /// <summary>
    /// OnHitTarget is the one event that hands over who was hit, so it takes fireAtTarget; the
    /// others take fire.
    /// </summary>
    public static void Add(UnitBase unit, AbilityTriggerType trigger, Action fire, Action<IDamagable?> fireAtTarget)
    {
        switch (trigger)
        {
            case AbilityTriggerType.OnSpawn: unit.OnUnitSpawn += fire; break;
            case AbilityTriggerType.OnHitTarget: unit.OnUnitHitTarget += fireAtTarget; break;
            case AbilityTriggerType.OnGetHit: unit.OnUnitGetHit += fire; break;
            case AbilityTriggerType.OnDeath: unit.OnUnitDie += fire; break;
            case AbilityTriggerType.OnEnterAttackMode: unit.OnUnitEnterAttackMode += fire; break;
            case AbilityTriggerType.OnAttack: unit.OnUnitAttackExcute += fire; break;
            case AbilityTriggerType.OnPostDeath: unit.OnPostUnitDie += fire; break;
            case AbilityTriggerType.OnCall: break;
            default: Log.Warning("Ability not implemented!"); break;
        }
    }

    /// <summary>
    /// A handler comes off only if it has the same object and method as the one put on.
    /// </summary>
    public static void Remove(UnitBase unit, AbilityTriggerType trigger, Action fire, Action<IDamagable?> fireAtTarget)
    {
        switch (trigger)
        {
            case AbilityTriggerType.OnSpawn: unit.OnUnitSpawn -= fire; break;
            case AbilityTriggerType.OnHitTarget: unit.OnUnitHitTarget -= fireAtTarget; break;
            case AbilityTriggerType.OnGetHit: unit.OnUnitGetHit -= fire; break;
            case AbilityTriggerType.OnDeath: unit.OnUnitDie -= fire; break;
            case AbilityTriggerType.OnEnterAttackMode: unit.OnUnitEnterAttackMode -= fire; break;
            case AbilityTriggerType.OnAttack: unit.OnUnitAttackExcute -= fire; break;
            case AbilityTriggerType.OnPostDeath: unit.OnPostUnitDie -= fire; break;
            // There was no event to hook, so there is none to release.
            case AbilityTriggerType.OnCall: break;
            default: Log.Warning("Ability not implemented!"); break;
        }
    }
}
