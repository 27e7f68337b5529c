/*
 * Holds the arena's event names as constants, each equal to its identifier, so senders and
 * listeners share one spelling.
 */
namespace Gridhold;

public static class ArenaEventName
{
    public const string EVENT_ARENA_REFRESH_UI = "EVENT_ARENA_REFRESH_UI";
    public const string EVENT_ARENA_REFRESH_OPPONENT = "EVENT_ARENA_REFRESH_OPPONENT";
    public const string EVENT_ARENA_CLOSE_UI = "EVENT_ARENA_CLOSE_UI";
    public const string EVENT_REFRESH_TOKEN = "EVENT_REFRESH_TOKEN";
    public const string EVENT_ARENA_TAB_UI = "EVENT_ARENA_TAB_UI";
}
