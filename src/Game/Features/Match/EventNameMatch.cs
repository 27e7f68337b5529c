/*
 * Names the events by which MatchSystem opens and closes UIMatch.
 */
namespace Gridhold;

public static class EventNameMatch
{
    public const string EVENT_MATCH_OPEN_UI = "EVENT_MATCH_OPEN_UI";
    public const string EVENT_MATCH_CLOSE_UI = "EVENT_MATCH_CLOSE_UI";
}
