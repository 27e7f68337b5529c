/*
 * Names the profile's events, so that senders and listeners can share one constant.
 */
namespace Gridhold;

public static class EventNameProfile
{
    public const string EVENT_PROFILE_REFRESH_UI = "EVENT_PROFILE_REFRESH_UI";
    public const string EVENT_PROFILE_STARTUP_INIT_UI = "EVENT_PROFILE_STARTUP_INIT_UI";
    public const string EVENT_PROFILE_STARTUP_REFRESH_UI = "EVENT_PROFILE_STARTUP_REFRESH_UI";
}
