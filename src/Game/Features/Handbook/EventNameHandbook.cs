/*
 * Names the events by which HandbookSystem tells UIHandbook to open and refresh.
 */
namespace Gridhold;

public static class EventNameHandbook
{
    public const string EVENT_HANDBOOK_ON_OPEN_UI = "EVENT_HANDBOOK_ON_OPEN_UI";
    public const string EVENT_HANDBOOK_ON_REFRESH_UI = "EVENT_HANDBOOK_ON_REFRESH_UI";
}
