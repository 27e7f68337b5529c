/*
 * Names the event by which EndSystem hands UIEnd its result.
 */
namespace Gridhold;

public static class EndEventName
{
    public const string EVENT_END_INIT_UI = "EVENT_END_INIT_UI";
}
