/*
 * Names the event that TimeManager triggers once a second with TimeArgs.
 */
namespace Gridhold;

public static class EventNameTime
{
    public const string EVENT_TIME_TICK = "EVENT_TIME_TICK";
}
