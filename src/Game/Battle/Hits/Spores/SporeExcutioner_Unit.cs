/*
 * Hooks DoHit to the unit's event through CarrierEvents; adding and removing must name the same
 * trigger type.
 */
namespace Gridhold;

public sealed class SporeExcutioner_Unit : SporeExcutionerBasic<UnitBase>
{
    protected override void AddStaticSpore() => CarrierEvents.Add(self, args.sporeArgs.abilityTriggerType, DoHit, DoHit);

    protected override void CleanUpStaticSpore() => CarrierEvents.Remove(self, args.sporeArgs.abilityTriggerType, DoHit, DoHit);
}
