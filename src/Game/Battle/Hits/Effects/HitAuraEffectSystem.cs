/*
 * Passes an aura row on to the target's AuraHandlerControl, with damage, side and layers from the
 * bullet.
 */
namespace Gridhold;

/// <summary>Gives auras to units.</summary>
public sealed class HitAuraEffectSystem : Singleton<HitAuraEffectSystem>
{
    public void OnAura(HitAuraArgs hitAuraArgs, IBattleActor target, BattleBulletArgs battleBulletArgs)
    {
        // Other actors and units no longer alive are passed over.
        if (target is not UnitBase unit || !Alive(unit)) return;
        AuraHandlerControl.Of(unit).ApplyAura(hitAuraArgs, battleBulletArgs.damage, battleBulletArgs.damageStatsName,
            battleBulletArgs.hitTeamType, battleBulletArgs.attackLayer);
    }
}
