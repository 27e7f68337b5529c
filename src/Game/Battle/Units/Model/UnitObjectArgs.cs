/*
 * Works out a unit's starting values from its UnitArgs and a level. The constructor settles the
 * level and scales health, armor and damage by it; OverrideAttribute and ApplyGlobalBonus may then
 * replace some of the results. UnitBase.Init hands the object to UnitDynamicArgs, which copies the
 * values, so such changes belong before Init. Most of the properties just pass on the unit's data.
 */
namespace Gridhold;

/// <summary>The values of one unit at its level, before anything in the battle changes them.</summary>
public sealed class UnitObjectArgs
{
    /// <summary>
    /// A unit that isn't ranged gets this reach, whatever range its data names.
    /// </summary>
    public const float MELEE_RANGE = 0.4f;

    public readonly UnitArgs unitArgs;

    /// <summary>The level asked for. Whom the unit brings gets it too: the harder modes add theirs to each by itself.</summary>
    public readonly int rowLevel;

    /// <summary>
    /// The level the values are scaled by; for an enemy it can be higher than rowLevel.
    /// </summary>
    public int unitLevel;
    public float baseMaxHealth;
    public float baseMaxArmor;
    public float baseDamage;
    public float baseAttackSpeed;
    public float baseCriticRate;
    public float baseCriticDamage;
    public readonly Dictionary<DamageType, float> resistanceDict = [];

    public UnitObjectArgs(UnitArgs args, int level, bool isEnemy)
    {
        unitArgs = args;
        unitLevel = rowLevel = Math.Max(level, 1);
        // Must come before the AtLevel calls, which read unitLevel. An enemy asked for at level 3
        // in a mode numbered 2 is scaled at 23, while rowLevel stays 3.
        if (isEnemy) unitLevel += 10 * (int)BattleData.chapterMode;
        baseMaxHealth = AtLevel(args.health);
        baseMaxArmor = AtLevel(args.armor);
        baseDamage = AtLevel(args.damage);
        baseAttackSpeed = args.attackSpeed;
        baseCriticRate = args.criticRate;
        baseCriticDamage = args.criticDamage;
        // Goes through the enum by number, both ends included, so each type in that range gets an
        // entry; one missing from the data becomes 0.
        for (DamageType type = DamageType.Physical; type <= DamageType.Biochemical; type++)
        {
            resistanceDict[type] = args.resistanceDict.GetValueOrDefault(type);
        }
    }

    public string DisplayKey => unitArgs.displayName;

    public string body => unitArgs._body;

    public string UnitName => unitArgs.unitName;

    public FacingType facingType => unitArgs.facingType;

    public ActorLayerMask AttackLayer => unitArgs.attackLayer;

    public int GetMaxLevel => unitArgs.maxLevel;

    public float GetArmorBreak => unitArgs.armorBreak;

    public float GetArmorPenetration => unitArgs.armorPenetration;

    public float GetDamageToStructure => unitArgs.damageToStructure;

    public float GetDamageToSheild => unitArgs.damageToShield;

    public float GetMoveSpeed => unitArgs.moveSpeed;

    public float GetReloadSpeed => unitArgs.reloadSpeed;

    public int GetMaxAmmo => unitArgs.maxAmmo;

    public int GetComboTime => unitArgs.comboTime;

    public float GetComboIntersection => unitArgs.comboIntersect;

    public DamageType GetDamageType => unitArgs.damageType;

    public UnitRace GetRace => unitArgs.unitRace;

    public ActorLayer GetMotionType => unitArgs.motionType;

    public UnitSize GetUnitSize => unitArgs.unitSize;

    public UnitBehaviorType GetUnitBehaviorType => unitArgs.unitBehaviorType;

    public UnitType GetUnitType => unitArgs.unitType;

    public List<string> GetAbilityList => unitArgs.abilityList;

    public bool IsPlayDieAnimation => unitArgs.isPlayDieAnimation;

    public BulletArgs? GetBulletArgs => unitArgs.bulletArgs;

    public string GetAudioAssetKey => unitArgs.audioAssetKey;

    public string GetVFXAssetKey => unitArgs.vfxAssetKey;

    public bool IsRange => unitArgs.isRange;

    public int GetCurrentLevel => unitLevel;

    public bool HasBullet => unitArgs.bulletArgs is not null;

    /// <summary>
    /// A melee unit has no limit even when its data names one, and for a ranged unit a maximum
    /// below 1 means none.
    /// </summary>
    public bool HasAmmoLimit => unitArgs.maxAmmo >= 1 && IsRange;

    /// <summary>Elites are left out: they count for themselves.</summary>
    public bool IsPVEEnemy =>
        GetUnitType is UnitType.PVE_Melee or UnitType.PVE_Ranged or UnitType.PVE_Tank or UnitType.PVE_Boss;

    public bool IsBoss => GetUnitType == UnitType.PVE_Boss;

    public bool IsElite => GetUnitType == UnitType.PVE_Elite;

    /// <summary>
    /// Scaled anew on each call, since the shield has no base field that OverrideAttribute could
    /// replace.
    /// </summary>
    public float GetMaxShield() => AtLevel(unitArgs.shield);

    public float GetAttackRange() => IsRange ? unitArgs.range : MELEE_RANGE;

    public bool CheckImmunity(ImmunityType type) => unitArgs.immunityTypeList.Contains(type);

    /// <summary>Replaces a value before the unit is built.</summary>
    public void OverrideAttribute(AttributeType attributeType, float value)
    {
        // Sets the value outright instead of adding to it. A type without a case here changes
        // nothing and leaves a warning in the log.
        switch (attributeType)
        {
            case AttributeType.Damage:
                baseDamage = value;
                break;
            case AttributeType.CritRate:
                baseCriticRate = value;
                break;
            case AttributeType.CritDamage:
                baseCriticDamage = value;
                break;
            case AttributeType.AttackSpeed:
                baseAttackSpeed = value;
                break;
            case AttributeType.MaxHealth:
                baseMaxHealth = value;
                break;
            case AttributeType.MaxArmor:
                baseMaxArmor = value;
                break;
            default:
                Log.Warning($"Overriding on {attributeType} value is not possible");
                break;
        }
    }

    /// <summary>Gives a unit of the player what the player's gears enjoy.</summary>
    public void ApplyGlobalBonus()
    {
        BattleDamageTypeBonus bonus = GlobalBonusData.battleDamageTypeBonus[GetDamageType];
        // The bonuses are added up before they multiply: 100 damage with 0.2 and 0.1 becomes 130.
        // A second call would build on that and give 169, so call this once per object.
        OverrideAttribute(AttributeType.Damage, baseDamage * (1f + BattleData.gearDamageBonus + bonus.damageBonus));
        // Critical values grow by addition: a rate of 0.1 with a bonus of 0.05 becomes 0.15.
        OverrideAttribute(AttributeType.CritRate, baseCriticRate + bonus.critRateBonus);
        OverrideAttribute(AttributeType.CritDamage, baseCriticDamage + bonus.critDamageBonus);
        OverrideAttribute(
            AttributeType.AttackSpeed,
            baseAttackSpeed * (1f + BattleData.gearSpeedBonus + bonus.attackSpeedBonus));
    }

    /// <summary>
    /// Reads unitLevel at the moment of the call, so a later change of the level reaches the shield
    /// but not the values already stored.
    /// </summary>
    private float AtLevel(Vector2 minmax) =>
        BattleFormula.GetUnitAttributeByLevel(minmax, unitLevel, unitArgs.maxLevel);
}
