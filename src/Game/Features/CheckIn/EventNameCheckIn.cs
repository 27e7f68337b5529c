/*
 * Event keys that make UICheckIn rebuild its slots or re-read what is claimed.
 */
namespace Gridhold;

public static class EventNameCheckIn
{
    public const string EVENT_CHECK_IN_ON_REFRESH_UI = "EVENT_CHECK_IN_ON_REFRESH_UI";
    public const string EVENT_CHECK_IN_ON_RECEIVE = "EVENT_CHECK_IN_ON_RECEIVE";
}
