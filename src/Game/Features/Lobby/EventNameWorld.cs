/*
 * Names the events with which WorldSystem tells UIWorld to refresh or close.
 */
namespace Gridhold;

public static class EventNameWorld
{
    public const string EVENT_WORLD_REFRESH_UI = "EVENT_WORLD_REFRESH_UI";
    public const string EVENT_WORLD_CLOSE_UI = "EVENT_WORLD_CLOSE_UI";
}
