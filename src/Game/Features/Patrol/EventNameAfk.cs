/*
 * Names the patrol's two refreshes: the whole page, or the time alone.
 */
namespace Gridhold;

public static class EventNameAfk
{
    public const string EVENT_AFK_REFRESH_UI = "EVENT_AFK_REFRESH_UI";
    public const string EVENT_AFK_REFRESH_TIME = "EVENT_AFK_REFRESH_TIME";
}
