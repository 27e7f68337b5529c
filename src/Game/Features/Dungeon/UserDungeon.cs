/*
 * Keeps each dungeon's next level by dungeonName; DungeonSystem.Init adds missing ones at 1.
 */
namespace Gridhold;

public sealed class UserDungeon
{
    public Dictionary<string, int> dictDungeonLevel = null!;

    public void InitData() => dictDungeonLevel = [];
}
