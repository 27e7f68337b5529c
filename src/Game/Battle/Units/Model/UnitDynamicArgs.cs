/*
 * Copies a unit's starting values and keeps the changes a battle makes to them. The raw fields may
 * go below zero, and the matching current properties cut them off when read. Health, armor, shield
 * and ammo each live in a UnitGauge, which stores what is missing rather than what is left, so a
 * change of the maximum needs no second correction of the current value.
 */
namespace Gridhold;

/// <summary>
/// The live values of one unit. Changes are kept raw and cut off on reading, so that a unit leaves a debuff as strong as
/// it went in.
/// </summary>
public struct UnitDynamicArgs
{
    /// <summary>No effect speeds a unit's attacks up beyond this.</summary>
    private const float MAX_ATTACK_SPEED_RATIO = 4f;

    public Dictionary<DamageType, float> currentResistance;
    public UnitSize currentSize;
    public float rawSpeed;
    public float rawAttackSpeed;
    public float rawArmorBreak;
    public float rawArmorPenetration;
    public float rawDamage;
    public float rawCriticRate;
    public float rawCriticDamage;
    public float rawAttackRange;
    /// <summary>
    /// Has no raw counterpart and is read just as it is stored, without a lower limit.
    /// </summary>
    public float currentReloadSpeed;

    /// <summary>How many splits lie between this unit and one that was created whole.</summary>
    public int generation;

    public float baseAttackSpeed;
    private UnitGauge health;
    private UnitGauge armor;
    private UnitGauge shield;
    private UnitGauge ammo;

    public UnitDynamicArgs(UnitObjectArgs args)
    {
        // A new dictionary, so that changes made in battle don't reach the starting values.
        currentResistance = new Dictionary<DamageType, float>(args.resistanceDict);
        currentSize = args.GetUnitSize;
        rawSpeed = args.GetMoveSpeed;
        rawAttackSpeed = args.baseAttackSpeed;
        rawArmorBreak = args.GetArmorBreak;
        rawArmorPenetration = args.GetArmorPenetration;
        rawDamage = args.baseDamage;
        rawCriticRate = args.baseCriticRate;
        rawCriticDamage = args.baseCriticDamage;
        rawAttackRange = args.GetAttackRange();
        currentReloadSpeed = args.GetReloadSpeed;
        baseAttackSpeed = args.baseAttackSpeed;
        health = new UnitGauge(args.baseMaxHealth);
        armor = new UnitGauge(args.baseMaxArmor);
        shield = new UnitGauge(args.GetMaxShield());
        // Without a limit the gauge gets a maximum of 1 in place of the number in the data, which
        // may be zero.
        ammo = new UnitGauge(args.HasAmmoLimit ? args.GetMaxAmmo : 1);
    }

    /// <summary>
    /// With a raw speed of 2, a slow of 3 leaves -1, which reads as 0; taking the slow back adds 3
    /// and gives 2 again.
    /// </summary>
    public readonly float currentMoveSpeed => Math.Max(rawSpeed, 0f);

    /// <summary>
    /// With a base of 2, raw 10 reads as 8 and raw -1 as 0. A base of zero or less leaves nothing
    /// but 0.
    /// </summary>
    public readonly float currentAttackSpeed =>
        Math.Clamp(rawAttackSpeed, 0f, Math.Max(baseAttackSpeed, 0f) * MAX_ATTACK_SPEED_RATIO);

    public readonly float attackSpeedRatio => baseAttackSpeed > 0f ? currentAttackSpeed / baseAttackSpeed : 0f;

    public readonly float currentArmorBreak => Math.Max(rawArmorBreak, 0f);

    public readonly float currentArmorPenetration => Math.Max(rawArmorPenetration, 0f);

    public readonly float currentDamage => Math.Max(rawDamage, 0f);

    public readonly float currentCriticRate => Math.Max(rawCriticRate, 0f);

    public readonly float currentCriticDamage => Math.Max(rawCriticDamage, 0f);

    public readonly float currentAttackRange => Math.Max(rawAttackRange, 0f);

    public readonly float currentMaxHealth => health.Max;

    public readonly float currentMaxArmor => armor.Max;

    public readonly float currentMaxShield => shield.Max;

    public readonly int currentMaxAmmo => (int)ammo.Max;

    /// <summary>
    /// Setting 70 out of 100 is stored as 30 missing, so raising the maximum by 50 afterwards reads
    /// 120. A value below zero counts as zero.
    /// </summary>
    public float currentHealth
    {
        readonly get => health.Current;
        set => health.Current = value;
    }

    public float currentArmor
    {
        readonly get => armor.Current;
        set => armor.Current = value;
    }

    public float currentShield
    {
        readonly get => shield.Current;
        set => shield.Current = value;
    }

    public int currentAmmo
    {
        readonly get => (int)ammo.Current;
        set => ammo.Current = value;
    }

    public readonly float healthRatio => health.Ratio;

    public readonly float armorRatio => armor.Ratio;

    public readonly float shieldRatio => shield.Ratio;

    public void ChangeMaxHealth(float change) => health.ChangeMax(change);

    public void ChangeMaxArmor(float change) => armor.ChangeMax(change);

    public void ChangeMaxShield(float change) => shield.ChangeMax(change);

    public void ChangeMaxAmmo(int change) => ammo.ChangeMax(change);
}
