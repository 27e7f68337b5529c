/*
 * Keys for EventManager: SectorSystem triggers the init, refresh, close and warp events, and
 * UISector listens to the first three.
 */
namespace Gridhold;

public static class EventNameSector
{
    public const string EVENT_SECTOR_INIT_UI = "EVENT_SECTOR_INIT_UI";
    public const string EVENT_SECTOR_REFRESH_UI = "EVENT_SECTOR_REFRESH_UI";
    public const string EVENT_SECTOR_CLOSE_UI = "EVENT_SECTOR_CLOSE_UI";
    public const string EVENT_SECTOR_WARP = "EVENT_SECTOR_WARP";
    public const string EVENT_SECTOR_OPEN_INFO = "EVENT_SECTOR_OPEN_INFO";
}
