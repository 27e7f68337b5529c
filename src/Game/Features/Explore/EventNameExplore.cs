/*
 * Names the events by which ExploreSystem tells the explore page what has changed; both sides must
 * use the same constant.
 */
namespace Gridhold;

public static class EventNameExplore
{
    public const string EVENT_EXPLORE_REFRESH_UI = "EVENT_EXPLORE_REFRESH_UI";
    public const string EVENT_EXPLORE_EXPLORE = "EVENT_EXPLORE_EXPLORE";
    public const string EVENT_EXPLORE_PASS_NODE = "EVENT_EXPLORE_PASS_NODE";
    public const string EVENT_EXPLORE_UPDATE_TIMER = "EVENT_EXPLORE_UPDATE_TIMER";
    public const string EVENT_EXPLORE_CLOSE_UI = "EVENT_EXPLORE_CLOSE_UI";
}
