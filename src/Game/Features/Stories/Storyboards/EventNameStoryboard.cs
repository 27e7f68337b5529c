/*
 * Names the events by which StoryboardSystem tells UIStoryboard to reset and to close.
 */
namespace Gridhold;

public static class EventNameStoryboard
{
    public const string EVENT_STORYBOARD_OPEN = "EVENT_STORYBOARD_OPEN";
    public const string EVENT_STORYBOARD_CLOSE = "EVENT_STORYBOARD_CLOSE";
}
