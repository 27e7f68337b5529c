/*
 * Carries the settings an AuraHandler keeps for its whole life, and from which AreaHandlerData is
 * filled when the aura covers an area.
 */
namespace Gridhold;

/// <summary>One aura: what it does, to whom and how long.</summary>
public readonly record struct AuraHandlerData(
    string auraName, TargetType targetType, float range, List<string> triggerName, string statusName,
    BuffDurationType buffDurationType, float duration, float effectInterval, float baseDamage, string damageStatsName,
    string vfxStayName, ActorLayerMask affectLayerMask, BattleActorTeamType affectTeamType)
{
    /// <summary>
    /// The row gives effects and timing, while damage, side and layers come from the hit or area
    /// that hands out the aura.
    /// </summary>
    public AuraHandlerData(HitAuraArgs row, float baseDamage, string damageStatsName, BattleActorTeamType affectTeamType, ActorLayerMask affectLayerMask)
        : this(row.hitAuraName, row.targetType, row.range, row.listTriggerName, row.statusName, row.durationType, row.duration,
            row.interval, baseDamage, damageStatsName, row.vfxStayName, affectLayerMask, affectTeamType)
    {
    }
}
