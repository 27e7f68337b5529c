/*
 * Holds a unit's auras by name, so that a repeated hit prolongs an aura and doesn't stack it.
 * HitAuraEffectSystem reaches it through Of and ApplyAura, and an AuraHandler that has run out
 * reports back through RemoveAura.
 */
namespace Gridhold;

/// <summary>The auras that hits gave a unit, one of each name.</summary>
public sealed class AuraHandlerControl : Component
{
    private readonly Dictionary<string, AuraHandler> auraHandlerDict = [];

    public UnitBase context { get; private set; } = null!;

    /// <summary>
    /// Creates the control at first use and sets its context, so callers needn't prepare the unit.
    /// </summary>
    public static AuraHandlerControl Of(UnitBase unit)
    {
        if (unit.GetComponent<AuraHandlerControl>() is { } present) return present;
        var control = unit.AddComponent<AuraHandlerControl>();
        control.Init(unit);
        return control;
    }

    public void Init(UnitBase _context) => context = _context;

    public void ApplyAura(HitAuraArgs hitAuraArgs, float _baseDamage, string _damageStatsName,
        BattleActorTeamType _affectTeanType, ActorLayerMask _affectLayerMask)
    {
        if (auraHandlerDict.TryGetValue(hitAuraArgs.hitAuraName, out AuraHandler? present))
        {
            // The aura keeps the damage and side of the hit that first gave it.
            present.RefreshAura();
            return;
        }
        var aura = AddComponent<AuraHandler>();
        auraHandlerDict.Add(hitAuraArgs.hitAuraName, aura);
        aura.Init(new AuraHandlerData(hitAuraArgs, _baseDamage, _damageStatsName, _affectTeanType, _affectLayerMask));
    }

    /// <summary>An aura that an area gave has the name, but not the place.</summary>
    public void RemoveAura(string auraKey, AuraHandler aura)
    {
        // Compares the instance too: an area's aura running out mustn't free the name while a
        // hit's aura still holds it.
        if (auraHandlerDict.GetValueOrDefault(auraKey) == aura) auraHandlerDict.Remove(auraKey);
    }
}
