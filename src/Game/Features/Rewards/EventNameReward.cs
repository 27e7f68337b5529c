/*
 * Names the event that brings the opened reward page its content.
 */
namespace Gridhold;

public static class EventNameReward
{
    public const string EVENT_REWARD_OPEN_UI = "EVENT_REWARD_OPEN_UI";
}
