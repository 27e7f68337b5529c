namespace Gridhold;

/// <summary>One area: what it does to those inside, how often and how long.</summary>
public readonly record struct AreaHandlerData(
    List<string> triggerName, string statusName, string auraName, float baseDamage, BuffDurationType buffDurationType,
    float duration, float interval, string vfxName, string sfxName, ActorLayerMask affectLayerMask,
    BattleActorTeamType affectTeamType, string damageStatsName);
