/*
 * Names the event that sets a pin's state and the one raised once pinGraph is built.
 */
namespace Gridhold;

public static class EventNamePin
{
    public const string EVENT_ON_UPDATE_PIN = "EVENT_ON_UPDATE_PIN";
    public const string EVENT_ON_REST_PIN = "EVENT_ON_REST_PIN";
}
