/*
 * Holds event names as constants, so that senders and listeners share one spelling.
 */
namespace Gridhold;

public static class EventNameLanding
{
    public const string EVENT_LOADING_REFRESH_UI = "EVENT_LOADING_REFRESH_UI";
    public const string EVENT_LOADING_CLOSE_UI = "EVENT_LOADING_CLOSE_UI";
}
