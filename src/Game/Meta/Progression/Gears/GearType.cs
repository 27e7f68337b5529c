/*
 * Keys the groups of GameData.AllGear; GearSystem adds the BattleOnly group to the battle team.
 */
namespace Gridhold;

public enum GearType
{
    Tile = 0,
    Gear = 1,
    GearBranch = 2,
    BattleOnly = 3,
}
