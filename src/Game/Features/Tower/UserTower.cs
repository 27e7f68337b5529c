/*
 * Holds how far the player has climbed; dictTowerProgress is null until it is set, for a new
 * record by InitData.
 */
namespace Gridhold;

public sealed class UserTower
{
    public Dictionary<string, int> dictTowerProgress = null!;
    public int towerPassNum;
    /// <summary>
    /// 0 means not drawn yet; TowerSystem.Init then draws one and keeps it.
    /// </summary>
    public int randomSeed;

    public void InitData() => dictTowerProgress = [];
}
