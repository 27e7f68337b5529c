/*
 * Names the events through which ArchivesSystem tells UIArchives to open, refresh or show a text.
 */
namespace Gridhold;

public static class EventNameArchives
{
    public const string EVENT_ARCHIVES_ON_OPEN_UI = "EVENT_ARCHIVES_ON_OPEN_UI";
    public const string EVENT_ARCHIVES_ON_REFRESH_UI = "EVENT_ARCHIVES_ON_REFRESH_UI";
    public const string EVENT_ARCHIVES_ON_OPEN_INFO = "EVENT_ARCHIVES_ON_OPEN_INFO";
}
