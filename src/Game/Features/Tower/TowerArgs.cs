/*
 * Describes one tower, from which TowerFloor works out the team of each floor.
 */
namespace Gridhold;

/// <summary>A row of "tower_data".</summary>
public sealed class TowerArgs
{
    public string towerName = "";

    [TextRef]
    public string displayName = "";

    /// <summary>Floors.</summary>
    public int towerHeight;

    /// <summary>
    /// Floors slide from min to max by floor / towerHeight: levels 10 to 20 over 10 floors give 15
    /// on floor 5.
    /// </summary>
    public int enemyMinLevel;
    public int enemyMaxLevel;
    public int enemyMinSlot;
    public int enemyMaxSlot;
}
