/*
 * Turns an attribute change into a change of the unit's current values in dynamicArgs.
 * TryApplyAttributeModify first asks ImmunityTo whether the unit can refuse, then sizes the change
 * with GetModifier and adds it. Most cases measure a rate against the base value in objectArgs,
 * not the current one, so repeated changes add up instead of compounding. Statuses rely on this:
 * they are undone by applying the same value with its sign turned.
 */
namespace Gridhold;

/// <summary>The one way in which statuses, triggers and summon modifiers change a unit's values.</summary>
public partial class UnitBase
{
    /// <summary>
    /// A rate of 0.2 on a reference of 50 gives 10, while a fixed 10 is 10 whatever the reference.
    /// A rate on a reference of 0 changes nothing.
    /// </summary>
    public static float GetModifier(float reference, ValueType valueType, float modifier) =>
        valueType == ValueType.Rate ? reference * modifier : modifier;

    /// <summary>Raises an attribute, or lowers it by a negative value. False when the unit is immune.</summary>
    public bool TryApplyAttributeModify(AttributeType attribute, ValueType valueType, float value, string statsName)
    {
        // Immunity refuses raises as well as cuts. AddStatus relies on the false to drop a status
        // before its tag is set.
        if (ImmunityTo(attribute) is { } immunity && objectArgs.CheckImmunity(immunity)) return false;
        switch (attribute)
        {
            case AttributeType.Damage:
                dynamicArgs.rawDamage += GetModifier(objectArgs.baseDamage, valueType, value);
                break;
            case AttributeType.CritRate:
                dynamicArgs.rawCriticRate += GetModifier(objectArgs.baseCriticRate, valueType, value);
                break;
            case AttributeType.CritDamage:
                dynamicArgs.rawCriticDamage += GetModifier(objectArgs.baseCriticDamage, valueType, value);
                break;
            case AttributeType.Health:
                // Health has no raw value to shift: a positive value heals up to the maximum, and
                // a negative one becomes a Physical hit that goes through TakeDamage.
                ApplyHealthModify(valueType, DamageType.Physical, value, 0f, 0f, statsName);
                break;
            case AttributeType.Armor:
                // Leaves armor as it is and only logs; the method still returns true.
                Log.Error("=== UnitBase: 护甲伤害不在使用trigger来修改， 请检查技能配置 ===");
                break;
            case AttributeType.Speed:
                dynamicArgs.rawSpeed += GetModifier(objectArgs.GetMoveSpeed, valueType, value);
                // Has to follow the change of rawSpeed, so that the refresh works from the new
                // value.
                RefreshMoveSpeed();
                break;
            case AttributeType.AttackRange:
                dynamicArgs.rawAttackRange += GetModifier(objectArgs.GetAttackRange(), valueType, value);
                break;
            case AttributeType.AttackSpeed:
                dynamicArgs.rawAttackSpeed += GetModifier(objectArgs.baseAttackSpeed, valueType, value);
                RefreshAttackSpeed();
                break;
            case AttributeType.Shield:
                // A rate is a share of the current maximum here, and the sum is held between 0 and
                // that maximum: at 90 of 100, a rate of 0.2 gives 110, cut to 100.
                float shield = dynamicArgs.currentShield
                    + GetModifier(dynamicArgs.currentMaxShield, valueType, value);
                dynamicArgs.currentShield = Math.Clamp(shield, 0f, dynamicArgs.currentMaxShield);
                break;
            case AttributeType.PhysicalResistance:
            case AttributeType.CryoResistance:
            case AttributeType.ElectroResistance:
            case AttributeType.ThermalResistance:
            case AttributeType.BiochemicalResistance:
                DamageType type = ResistedType(attribute);
                // The rate scales the unit's base resistance: a base of 0.2 and a rate of 0.5 add
                // 0.1. TakeDamage reads the sum as the share of a hit to remove.
                dynamicArgs.currentResistance[type] +=
                    GetModifier(objectArgs.resistanceDict[type], valueType, value);
                break;
            case AttributeType.ArmorPenetration:
                dynamicArgs.rawArmorPenetration += GetModifier(objectArgs.GetArmorPenetration, valueType, value);
                break;
            case AttributeType.ArmorBreak:
                dynamicArgs.rawArmorBreak += GetModifier(objectArgs.GetArmorBreak, valueType, value);
                break;
            case AttributeType.MaxAmmo:
                // Ammo is whole, and MathF.Round sends halves to the even number: a rate of 0.5 on
                // 5 gives 2.5, which becomes 2.
                dynamicArgs.ChangeMaxAmmo((int)MathF.Round(GetModifier(objectArgs.GetMaxAmmo, valueType, value)));
                break;
            case AttributeType.MaxHealth:
                dynamicArgs.ChangeMaxHealth(GetModifier(objectArgs.baseMaxHealth, valueType, value));
                break;
            case AttributeType.MaxArmor:
                dynamicArgs.ChangeMaxArmor(GetModifier(objectArgs.baseMaxArmor, valueType, value));
                break;
            case AttributeType.MaxShield:
                dynamicArgs.ChangeMaxShield(GetModifier(objectArgs.GetMaxShield(), valueType, value));
                break;
            default:
                Log.Error($"未实现的属性修改类型：{attribute}，请检查属性修改配置");
                break;
        }
        return true;
    }

    /// <summary>
    /// Null means that no immunity can block the attribute, so the change goes ahead unchecked.
    /// </summary>
    private static ImmunityType? ImmunityTo(AttributeType attribute) => attribute switch
    {
        AttributeType.Speed => ImmunityType.MoveSpeed,
        AttributeType.AttackSpeed => ImmunityType.AttackSpeed,
        AttributeType.PhysicalResistance => ImmunityType.PhysicalResistance,
        AttributeType.CryoResistance => ImmunityType.CryoResistance,
        AttributeType.ElectroResistance => ImmunityType.ElectroResistance,
        AttributeType.ThermalResistance => ImmunityType.ThermalResistance,
        AttributeType.BiochemicalResistance => ImmunityType.BiochemicalResistance,
        _ => null,
    };

    /// <summary>
    /// The fallback stands for PhysicalResistance, because the one caller passes in only the five
    /// resistances. A new resistance needs its own arm here, or it would change the physical one.
    /// </summary>
    private static DamageType ResistedType(AttributeType resistance) => resistance switch
    {
        AttributeType.CryoResistance => DamageType.Cryo,
        AttributeType.ElectroResistance => DamageType.Electro,
        AttributeType.ThermalResistance => DamageType.Thermal,
        AttributeType.BiochemicalResistance => DamageType.Biochemical,
        _ => DamageType.Physical,
    };
}
