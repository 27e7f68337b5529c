/*
 * Names the two events with which ActingSystem switches UIActing's mask.
 */
namespace Gridhold;

public static class EventNameActing
{
    public const string EVENT_ON_ACTING = "OnActingUI";
    public const string EVENT_STOP_ACTING = "StopActingUI";
}
