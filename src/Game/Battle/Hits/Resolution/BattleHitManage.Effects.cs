/*
 * Carries out one hit on one actor from the effect names already gathered in a HitResolution.
 * Resolve deals the damage, then looks up each name and passes its row to the system for that
 * kind; a name without a row is logged and skipped, and the rest go on. Spores are planted before
 * the other effects, and their instant ones are cleared at the very end, so everything between
 * runs while they are in place.
 */
namespace Gridhold;

/// <summary>The order of a hit.</summary>
public sealed partial class BattleHitManage
{
    private static void Resolve(
        HitResolution hit, BattleBulletArgs bullet, IBattleActor target, Vector2 hitPos, Vector2 hitDir, bool isHitByPos, bool applyDamage)
    {
        if (applyDamage) target.TakeDamage(RollAttack(hit.Attack, bullet), hitPos, hitDir);

        using var spored = new Borrowed<IBattleActor>();
        foreach (string name in hit.listSporeArgs)
        {
            if (Find(GameData.allSpore, name, "found for Spore") is { } row) SporeEffectSystem.Instance.OnSpore(row, target, bullet, spored.List);
        }
        foreach (string name in hit.listHitTriggerArgs)
        {
            if (Find(GameData.allHitTrigger, name, "found for Trigger") is { } row) HitTriggerEffectSystem.Instance.OnTriggerByBullet(row, target, bullet);
        }
        // In a hit at a point, DoHitByPos has already handled relaunches, zones and by-position
        // effects once for the place. Without this check, and the two like it below, an explosion
        // that reaches five actors would repeat them five times.
        if (!isHitByPos)
        {
            foreach (string name in hit.listHitRelaunchArgs)
            {
                if (Find(GameData.allHitRelaunch, name, "found for Relaunch") is { } row) HitRelaunchEffectSystem.Instance.OnRelaunch(row, target, bullet);
            }
        }
        foreach (string name in hit.listHitStatusArgs)
        {
            if (Find(GameData.allHitStatus, name, "found for status") is { } row) HitStatusEffectSystem.Instance.OnStatus(row, target, bullet.attackLayer);
        }
        if (!isHitByPos)
        {
            foreach (string name in hit.listHitZoneArgs)
            {
                if (Find(GameData.allHitZone, name, "found for zone") is { } row) HitZoneEffectSystem.Instance.OnZone(row, target.position, bullet);
            }
        }
        foreach (string name in hit.listHitAuraArgs)
        {
            if (Find(GameData.allHitAura, name, "found for aura") is { } row) HitAuraEffectSystem.Instance.OnAura(row, target, bullet);
        }
        var unit = target as UnitBase;
        foreach (string name in hit.listHitSurroundAgrs)
        {
            if (Find(GameData.allHitSurround, name, "found for surround") is not { } row) continue;
            // The choice goes by type, not by life: a unit that the damage has just destroyed gets
            // no circling bullets, not even at its position.
            if (unit is not null) HitSurroundEffectSystem.Instance.OnSurround(row, unit, bullet);
            else HitSurroundEffectSystem.Instance.OnSurroundByPos(row, target.position, bullet);
        }
        if (unit is not null)
        {
            ApplyBattleEffects(hit.listBattleEffectKeys, bullet, unit);
            if (!isHitByPos) ApplyBattleEffects(hit.listBattleEffectByPosKeys, bullet, unit);
        }
        // Covers everyone the spores reached, not just the target. Those who died from the effects
        // in between are left out.
        foreach (IBattleActor actor in spored.List)
        {
            if (Alive(actor) && !actor.IsDead) (actor as IHitSporeable)?.ClearInstantList();
        }
    }

    /// <summary>
    /// Fills the hit's reused AttackData, so each field set here must be written every time or the
    /// last target's value would remain. An explosion rolls anew for each actor.
    /// </summary>
    private static AttackData RollAttack(AttackData attack, BattleBulletArgs bullet)
    {
        attack.isCrit = bullet.critRate > Rng.Rules.Value();
        // A crit on 40 damage with critDamage 0.5 deals 40 × (0.5 + CRIT_FACTOR); otherwise the 40
        // stay as they are.
        attack.damage = bullet.damage * (attack.isCrit ? bullet.critDamage + AttackData.CRIT_FACTOR : 1f);
        attack.damageStatsName = bullet.damageStatsName;
        attack.damageType = bullet.damageType;
        attack.armorBreak = bullet.armorBreak;
        attack.armorPenetration = bullet.armorPenetration;
        return attack;
    }

    private static void ApplyBattleEffects(List<string> names, BattleBulletArgs bullet, UnitBase unit)
    {
        foreach (string name in names)
        {
            if (Find(GameData.allBattleEffect, name, "found for BattleEffect") is { } row) HitBattleEffectSystem.Instance.OnBattleEffect(row, bullet, unit);
        }
    }
}
