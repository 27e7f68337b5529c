/*
 * Names the events by which DungeonSystem refreshes and closes UIDungeon.
 */
namespace Gridhold;

public static class EventNameDungeon
{
    public const string EVENT_ON_DUNGEON_REFRESH_UI = "EVENT_ON_DUNGEON_REFRESH_UI";
    public const string EVENT_ON_DUNGEON_CLOSE_UI = "EVENT_ON_DUNGEON_CLOSE_UI";
}
