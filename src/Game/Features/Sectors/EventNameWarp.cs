/*
 * Holds the event keys of the warp page, each value equal to its constant's name.
 */
namespace Gridhold;

public static class EventNameWarp
{
    public const string EVENT_WARP_OPEN_UI = "EVENT_WARP_OPEN_UI";
    public const string EVENT_WARP_CLOSE_UI = "EVENT_WARP_CLOSE_UI";
    public const string EVENT_WARP_REFRESH_UI = "EVENT_WARP_REFRESH_UI";
}
