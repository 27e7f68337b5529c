/*
 * Keys of the events that tell listeners the task page or its chests have changed.
 */
namespace Gridhold;

public static class EventNameTask
{
    public const string EVENT_TASK_REFRESH_UI = "EVENT_TASK_REFRESH_UI";
    public const string EVENT_TASK_REFRESH_REWARD = "EVENT_TASK_REFRESH_REWARD";
}
