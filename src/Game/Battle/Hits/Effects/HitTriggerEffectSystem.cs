/*
 * Works out who is affected by a trigger row and with what values, then applies the change to each
 * of them. The bullet and actor entry points differ in how they choose the side and fill the
 * attack data; both end in OnTrigger, which gathers the actors and goes through them. The castle
 * path skips the search and acts on the base directly.
 */
namespace Gridhold;

/// <summary>Changes the actors around a hit at once: damage, healing, shields and whatever else an attribute holds.</summary>
public sealed class HitTriggerEffectSystem : Singleton<HitTriggerEffectSystem>
{
    public void OnTriggerByBullet(HitTriggerArgs hitTriggerArgs, IBattleActor targetActor, BattleBulletArgs bulletAttrData)
    {
        bool isShooterPlayer = bulletAttrData.sourceTeamType == BattleActorTeamType.PlayerSide;
        bool isAgainst = hitTriggerArgs.targetingTeamType == TargetingTeamType.OppositeSide;
        // The two flags differ exactly when the player's side is meant. A player's bullet against
        // the opposite side gives true and true, so the enemy side; an enemy's bullet against the
        // opposite side gives false and true, so the player's.
        OnTrigger(hitTriggerArgs, targetActor, IBattleActor.PlayerSideToTeamType(isShooterPlayer != isAgainst),
            GetTriggerAttackDataFromBullet(hitTriggerArgs, bulletAttrData), bulletAttrData.attackLayer);
    }

    /// <summary>The trigger of an area or an aura. It reaches the side of the one it acts from, whatever the row says.</summary>
    public void OnTriggerByActor(
        HitTriggerArgs hitTriggerArgs, IBattleActor targetActor, float baseDamage, string damageStatsName, ActorLayerMask triggerLayerMask)
    {
        // Only damage and its stats name are handed in, so crit, armor, cure and shield values
        // stay at their defaults.
        var attack = new TriggerAttackData
        {
            damageStatsName = damageStatsName,
            baseDamage = baseDamage,
            damageType = hitTriggerArgs.damageType,
            hitValueData = Change(hitTriggerArgs),
            isPushback = hitTriggerArgs.isPushback,
        };
        OnTrigger(hitTriggerArgs, targetActor, IBattleActor.PlayerSideToTeamType(targetActor.IsPlayerSide), attack, triggerLayerMask);
    }

    public void OnTriggerCastle(HitTriggerArgs hitTriggerArgs, BattleBulletArgs bulletAttrData)
    {
        // Without a base the trigger does nothing.
        if (!BaseControl.Exists || BaseControl.Instance.BaseObject is not { } baseObject) return;
        baseObject.ApplyTriggerAffect(
            GetTriggerAttackDataFromBullet(hitTriggerArgs, bulletAttrData), baseObject.position, hitTriggerArgs.vfxTrigger);
    }

    public void OnTrigger(
        HitTriggerArgs hitTriggerArgs,
        IBattleActor targetActor,
        BattleActorTeamType triggerTeamType,
        TriggerAttackData _triggerAttackData,
        ActorLayerMask triggerLayerMask)
    {
        using var actors = new Borrowed<IBattleActor>();
        BattleHitManage.GetActorByHit(actors.List, hitTriggerArgs.targetType, targetActor, triggerTeamType,
            hitTriggerArgs.range, hitTriggerArgs.targetNum, triggerLayerMask);
        // Read once before anyone is changed, so all actors get the same origin even if the target
        // is moved during the loop.
        Vector2 source = targetActor.position;
        // The area's effect is shown even when nobody was found in it.
        if (hitTriggerArgs.targetType == TargetType.Area)
        {
            VFXControl.Instance.OnCreateVFX(source, hitTriggerArgs.range, hitTriggerArgs.vfxAreaTrigger, 0f);
        }
        foreach (IBattleActor actor in actors.List)
        {
            // Hurting one may have cleared the field of the others.
            if (Alive(actor)) actor.ApplyTriggerAffect(_triggerAttackData, source, hitTriggerArgs.vfxTrigger);
        }
    }

    /// <summary>
    /// Damage type comes from the row, not from the bullet. The crit chance is passed on unrolled,
    /// unlike in a direct hit.
    /// </summary>
    public static TriggerAttackData GetTriggerAttackDataFromBullet(HitTriggerArgs hitTriggerArgs, BattleBulletArgs bulletAttrData) => new()
    {
        damageStatsName = bulletAttrData.damageStatsName,
        baseDamage = bulletAttrData.damage,
        criticRate = bulletAttrData.critRate,
        criticDamage = bulletAttrData.critDamage,
        damageType = hitTriggerArgs.damageType,
        armorBreak = bulletAttrData.armorBreak,
        armorPenetration = bulletAttrData.armorPenetration,
        hitValueData = Change(hitTriggerArgs),
        isPushback = hitTriggerArgs.isPushback,
        cure = bulletAttrData.cure,
        shieldRecovery = bulletAttrData.shieldRecovery,
    };

    private static UnitHitValueData Change(HitTriggerArgs row) => new(row.attributeType, row.valueType, row.value);
}
