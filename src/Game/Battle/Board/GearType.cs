namespace Gridhold;

/// <summary>What a brick carries, and the group of its row in the gear table.</summary>
public enum GearType
{
    Tile = 0,
    Gear = 1,
    GearBranch = 2,
    BattleOnly = 3,
}
