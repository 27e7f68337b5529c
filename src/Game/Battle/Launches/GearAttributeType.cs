namespace Gridhold;

/// <summary>The launch values that skills may change.</summary>
public enum GearAttributeType
{
    Trajectory = 0,
    AttackSpeed = 1,
    Range = 2,
    LaunchCount = 3,
    LaunchPathNum = 4,
    Interval = 5,
    SummonLimit = 6,
    HealthBonus = 7,
    Penetration = 8,
    SectorMultiple = 9,
    ShieldBonus = 10,
}
