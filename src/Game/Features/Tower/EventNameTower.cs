/*
 * Names the events by which TowerSystem fills and closes the tower page.
 */
namespace Gridhold;

public static class EventNameTower
{
    public const string EVENT_TOWER_INIT_TOWER_UI = "EVENT_TOWER_INIT_TOWER_UI";
    public const string EVENT_TOWER_REFRESH_UI = "EVENT_TOWER_REFRESH_UI";
    public const string EVENT_TOWER_CLOSE_UI = "EVENT_TOWER_CLOSE_UI";
}
