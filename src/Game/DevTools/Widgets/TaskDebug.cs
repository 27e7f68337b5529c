/*
 * Hands two button presses to the task system, which does the work.
 */
namespace Gridhold;

public sealed class TaskDebug : DebuggerSharedMenu
{
    private void OnCompleteFirstTask() => TaskSystem.Instance.OnDebugCompleteFirstTask();

    private void OnRefreshDaily() => TaskSystem.Instance.OnDebugRefreshDaily();
}
