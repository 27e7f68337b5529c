/*
 * Carries the settings that AreaHandler reads throughout its life. One constructor takes them from
 * a zone row, the other from an aura, whose effectInterval becomes the interval and whose duration
 * is kept, so that area and aura last equally long.
 */
namespace Gridhold;

/// <summary>One area: what it does to those inside, how often and how long.</summary>
public readonly record struct AreaHandlerData(
    List<string> triggerName, string statusName, string auraName, float baseDamage, BuffDurationType buffDurationType,
    float duration, float interval, string vfxName, string sfxName, ActorLayerMask affectLayerMask,
    BattleActorTeamType affectTeamType, string damageStatsName)
{
    /// <summary>
    /// The row says what the area does and when; damage, side and layers come from the caller.
    /// </summary>
    public AreaHandlerData(HitZoneArgs row, float baseDamage, string damageStatsName, BattleActorTeamType affectTeamType, ActorLayerMask affectLayerMask)
        : this(row.listTriggerName, row.statusName, row.auraName, baseDamage, row.durationType, row.duration, row.interval,
            row.vfxName, row.sfxName, affectLayerMask, affectTeamType, damageStatsName)
    {
    }

    /// <summary>The area that travels with an aura.</summary>
    public AreaHandlerData(in AuraHandlerData aura)
        : this(aura.triggerName, aura.statusName, "", aura.baseDamage, aura.buffDurationType, aura.duration, aura.effectInterval,
            "", "", aura.affectLayerMask, aura.affectTeamType, aura.damageStatsName)
    {
    }
}
