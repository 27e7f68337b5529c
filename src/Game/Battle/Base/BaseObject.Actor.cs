/*
 * Lets scans and attacks treat the base like other battle actors. A hit enters through TakeDamage,
 * which shows the effect, adds up the damage and hands it to OnDamage; that drains the shield and
 * then health through the Shield and Health setters, which notify the views. ApplyTriggerAffect
 * sends harmful triggers the same way and applies healing directly. Distances are taken to the hit
 * box, which exists once Init has run.
 */
namespace Gridhold;

/// <summary>The base as something to be aimed at and hit.</summary>
public sealed partial class BaseObject
{
    public bool IsDead => health <= 0f;

    public BattleActorType battleActorType => BattleActorType.Basement;

    public bool isValid => true;

    /// <summary>
    /// Stays true while invincible, unlike isTouchable, so enemies keep aiming at the base.
    /// </summary>
    public bool isTrackable => true;

    public bool isTouchable => !invincible;

    public bool IsPlayerSide => true;

    public float currentHealth => health;

    public float healthRatio => health / maxHealth;

    public Vector2 aimCenter => hitBox?.Bounds.Center ?? position;

    public Vector2 position => Object.Position;

    public ActorLayer actorLayer => ActorLayer.Land;

    /// <summary>
    /// Measures to the base's position, not to the edge of its hit box as GetClosestSqDistanceTo
    /// does.
    /// </summary>
    public bool IsPosInRange(Vector2 pos, float range) => Vector2.DistanceSquared(pos, position) <= range * range;

    public float GetClosestSqDistanceTo(Vector2 pos) => Vector2.DistanceSquared(pos, GetClosestPointTo(pos));

    public Vector2 GetClosestPointTo(Vector2 pos) => hitBox?.ClosestPoint(pos) ?? position;

    public Vector2 GetHitPos(Vector2 attackObjPos) => GetClosestPointTo(attackObjPos);

    public bool CanBeHitUniqueBullet(int uniqueID) =>
        uniqueID <= 0 || GetComponent<HitEffected>()?.isHitEffected(uniqueID) != true;

    public void TakeDamage(AttackData attackData, Vector2 hitPos, Vector2 hitDir)
    {
        // Turns the direction into degrees with up as 0: (0, 1) gives 0 and (1, 0) gives -90.
        float angle = (MathF.Atan2(hitDir.Y, hitDir.X) * (180f / MathF.PI)) - 90f;
        VFXControl.Instance.OnCreateVFX(hitPos, VFX_BASE_DAMAGE_DEFAULT, angle);
        // The extra damage to shields is capped at the shield left, so it can't spill over to
        // health. With a shield of 10, damage 20 and 15 extra, the sum is 30 and health loses 20.
        float damage = attackData.damage + attackData.damageToStructure + MathF.Min(attackData.damageToShield, shield);
        if (attackData.attackerName.Length > 0)
        {
            // Counted before OnDamage decides whether the hit is ignored.
            BattleData.dictDamageTaken[attackData.attackerName] = BattleData.dictDamageTaken.GetValueOrDefault(attackData.attackerName) + damage;
        }
        OnDamage(damage);
    }

    /// <summary>The shield takes what it can, health the rest.</summary>
    public void OnDamage(float damage)
    {
        if (invincible || IsOutOfDanger) return;
        if (BattleData.isInvincible && GameConfig.debugToolRunTime == DebugTool.On) return;
        if (shield > 0f)
        {
            // The setter has no lower bound, so the field may turn negative and hold what the
            // shield couldn't take. With a shield of 10 and damage 25 it becomes -15, health drops
            // by 15, and the shield is set to 0.
            Shield = shield - damage;
            if (shield < 0f)
            {
                float rest = shield;
                Health = health + rest;
                Shield = 0f;
            }
        }
        else
        {
            Health = health - damage;
        }
        OnGetHit?.Invoke();
    }

    public void ApplyTriggerAffect(TriggerAttackData triggerAttackData, Vector2 sourcePos, string vfxName)
    {
        UnitHitValueData hitValue = triggerAttackData.hitValueData;
        switch (hitValue.attributeType)
        {
            case AttributeType.Health:
                // The sign of this value picks the branch; the damage itself is read from the
                // AttackData. A value of -20 heals 20, up to the maximum.
                float value = Amount(hitValue, triggerAttackData.baseDamage);
                // As with units, a trigger that takes nothing heals.
                if (value > 0f) TakeDamage(new AttackData(triggerAttackData), GetClosestPointTo(sourcePos), Vector2.Zero);
                else Health = MathF.Min(maxHealth, health - value);
                break;
            case AttributeType.Cure:
                Health = MathF.Min(maxHealth, health + Amount(hitValue, triggerAttackData.cure));
                break;
            case AttributeType.ShieldRecovery:
                Shield = shield + Amount(hitValue, triggerAttackData.shieldRecovery);
                // The Shield setter doesn't store the share, so it is done here.
                shieldPercent = Ratio(shield, maxShield);
                break;
            default:
                Log.Error($"Trigger Type {hitValue.attributeType} Not Implemented for basement");
                break;
        }
    }

    /// <summary>
    /// A fixed value is used as it is; otherwise it is a factor, rounded to two decimals with
    /// halves going to the even digit: 33 times 0.125 is 4.125 and gives 4.12.
    /// </summary>
    private static float Amount(UnitHitValueData hitValue, float ofBase) =>
        hitValue.valueType == ValueType.Fixed ? hitValue.value : (float)Math.Round(ofBase * hitValue.value, 2);
}
