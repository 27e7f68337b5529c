/*
 * Turns a BattleBulletArgs record into damage. DoHit rolls for a critical hit and hands the target
 * an AttackData; DoHitByPos gathers the actors within effectRange of a point and sends each
 * through DoHit. HitValidation tells callers whether an actor is touchable and on the side to be
 * hit.
 */
namespace Gridhold;

/// <summary>Every hit of a battle goes through here.</summary>
public sealed class BattleHitManage : Singleton<BattleHitManage>
{
    private readonly List<IBattleActor> reached = [];

    /// <summary>
    /// hitTeamType is the side that gets hit, not the attacker's; any value but the two sides
    /// accepts both.
    /// </summary>
    public static bool HitValidation(BattleActorTeamType hitTeamType, IBattleActor? hitActor) =>
        !IBattleActor.IsUntouchable(hitActor) && hitTeamType switch
        {
            BattleActorTeamType.PlayerSide => hitActor.IsPlayerSide,
            BattleActorTeamType.OpponentSide => !hitActor.IsPlayerSide,
            _ => true,
        };

    public void DoHit(BattleBulletArgs battleBulletArgs, IBattleActor target, Vector2 hitPos, Vector2 hitDir,
        bool needInit, bool isHitByPos, bool applyDamage, bool ignoreDeath)
    {
        if (!ignoreDeath && IBattleActor.IsUntouchable(target)) return;
        if (!applyDamage) return;
        // A critical hit multiplies the damage by critDamage plus CRIT_FACTOR, any other by 1.
        bool isCrit = battleBulletArgs.critRate > Rng.Rules.Value();
        target.TakeDamage(new AttackData
        {
            damageStatsName = battleBulletArgs.damageStatsName,
            damageType = battleBulletArgs.damageType,
            damage = battleBulletArgs.damage * (isCrit ? battleBulletArgs.critDamage + AttackData.CRIT_FACTOR : 1f),
            isCrit = isCrit,
            armorBreak = battleBulletArgs.armorBreak,
            armorPenetration = battleBulletArgs.armorPenetration,
        }, hitPos, hitDir);
    }

    public void DoHitByPos(BattleBulletArgs bulletAttrData, Vector2 pos)
    {
        BattleActorScanSystem.Instance.GetEffectedActor(reached, pos, bulletAttrData.effectRange, TargetingType.Random,
            bulletAttrData.hitTeamType, -1, 0, bulletAttrData.attackLayer);
        // Walks a copy, because a hit that sets off another area hit would refill the shared list.
        foreach (IBattleActor actor in reached.ToArray())
        {
            DoHit(bulletAttrData, actor, actor.GetHitPos(pos), BulletMath.Normalize(actor.aimCenter - pos), false, true, true, false);
        }
    }

    public void DoHitCastle(BattleBulletArgs bulletAttrData, Vector2 pos)
    {
    }
}
