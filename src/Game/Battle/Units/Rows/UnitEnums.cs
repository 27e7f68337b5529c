namespace Gridhold;

/// <summary>What kind of unit is built. 1 to 5 are the enemies of the waves.</summary>
public enum UnitType
{
    PVE_Melee = 1,
    PVE_Ranged = 2,
    PVE_Tank = 3,
    PVE_Elite = 4,
    PVE_Boss = 5,
    Agent = 8,
    Hero = 9,
}

public enum UnitRace
{
    None = 0,
    Zreep = 1,
    Terrans = 2,
    Iron = 3,
    Starion = 4,
    Ithari = 5,
    Nether = 6,
    Strong = 7,
}

/// <summary>The behaviour a unit gets when its body brings none of its own.</summary>
public enum UnitBehaviorType
{
    PVE_Enemy = 0,
    DefaultControlable = 1,
    Drone = 2,
    BombDrone = 3,
    Soldier = 4,
    Simple = 5,
    Pawn_Basic = 6,
    Pawn_Support = 7,
    Customize = 255,
}

public enum FacingType
{
    Auto = 0,
    Horizontal = 1,
    AlignVelocity = 2,
}

public enum UnitSize
{
    Smaller = 0,
    Small = 1,
    Normal = 2,
    Large = 3,
    Largest = 4,
}

/// <summary>The word the handbook shows for a value.</summary>
public enum AttributeValueType
{
    Unknown = 0,
    VeryLow = 1,
    Low = 2,
    Normal = 3,
    High = 4,
    VeryHigh = 5,
}

public enum ImmunityType
{
    MoveSpeed = 0,
    AttackSpeed = 1,
    PhysicalResistance = 2,
    CryoResistance = 3,
    ElectroResistance = 4,
    ThermalResistance = 5,
    BiochemicalResistance = 6,
}
