/*
 * Hands a zone row to the launch manager as an area object at a point; the bullet overload only
 * unpacks damage, side and layers, so the zone is given those values and not the bullet itself.
 */
namespace Gridhold;

/// <summary>Leaves areas on the ground.</summary>
public sealed class HitZoneEffectSystem : Singleton<HitZoneEffectSystem>
{
    public void OnZone(HitZoneArgs hitZoneArgs, Vector2 pos, BattleBulletArgs bulletAttrData) => OnZone(
        hitZoneArgs, pos, bulletAttrData.damage, bulletAttrData.damageStatsName, bulletAttrData.hitTeamType, bulletAttrData.attackLayer);

    public void OnZone(HitZoneArgs hitZoneArgs, Vector2 pos, float damage, string damageStatsName,
        BattleActorTeamType affectTeamType, ActorLayerMask affectLayerMask) => BattleSystem.Instance.launchManager.OnCreateAreaObj(
            pos, new AreaHandlerData(hitZoneArgs, damage, damageStatsName, affectTeamType, affectLayerMask), hitZoneArgs.range);
}
