namespace Gridhold;

public enum DamageType
{
    Physical = 0,
    Cryo = 1,
    Electro = 2,
    Thermal = 3,
    Biochemical = 4,
    All = 999,
}

/// <summary>Everything that statuses, triggers and modifiers can change. The numbers stand in the tables.</summary>
public enum AttributeType
{
    Damage = 0,
    CritRate = 1,
    CritDamage = 2,
    Health = 3,
    Armor = 4,
    Speed = 5,
    AttackRange = 6,
    AttackSpeed = 7,
    EffectRange = 8,
    Shield = 9,
    DamageToStructure = 10,
    DamageToShield = 11,
    PhysicalResistance = 12,
    CryoResistance = 13,
    ElectroResistance = 14,
    ThermalResistance = 15,
    ArmorPenetration = 16,
    MaxAmmo = 17,
    SummonLimit = 18,
    Cure = 19,
    ShieldRecovery = 20,
    MaxHealth = 21,
    MaxArmor = 22,
    MaxShield = 23,
    ArmorBreak = 24,
    BiochemicalResistance = 25,
    ManaRecovery = 26,
    FinalDamage = 27,
    Invincible = 28,
}

/// <summary>A fixed amount, or a share of a reference value.</summary>
public enum ValueType
{
    Fixed = 0,
    Rate = 1,
}

public enum BuffDurationType
{
    Permanent = 0,
    OverTime = 1,
}

public enum StatusEffectType
{
    Buff = 0,
    Debuff = 1,
}
