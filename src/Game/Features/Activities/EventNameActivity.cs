/*
 * Holds the EventManager keys for closed event popups and refreshed entrances.
 */
namespace Gridhold;

public static class EventNameActivity
{
    public const string EVENT_ACTIVITY_CLOSE_POPUP = "EVENT_ACTIVITY_CLOSE_POPUP";
    public const string EVENT_ACTIVITY_REFRESH_ENTRANCE = "EVENT_ACTIVITY_REFRESH_ENTRANCE";
}
