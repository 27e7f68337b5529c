/*
 * Names the transition events; UITransition listens for the closing one.
 */
namespace Gridhold;

public static class EventNameTransit
{
    public const string EVENT_TRANSITION_OPEN_UI = "EVENT_TRANSITION_OPEN_UI";
    public const string EVENT_TRANSITION_CLOSE_UI = "EVENT_TRANSITION_CLOSE_UI";
}
