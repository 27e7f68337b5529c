namespace Gridhold;

/// <summary>For the developers' tools.</summary>
public sealed partial class TaskSystem
{
    private const int MORE_THAN_ANY_TASK = 99999;

    /// <summary>Finishes the first task that isn't.</summary>
    public void OnDebugCompleteFirstTask()
    {
        if (listTask.Find(task => IsOpen(task) && !CheckIsTaskCompletable(task.taskName)) is not { } first) return;
        userTask.dictUserTask[first.taskName].doneNum += MORE_THAN_ANY_TASK;
        OnRefresh();
    }

    /// <summary>The tasks begin anew, as on the next day.</summary>
    public void OnDebugRefreshDaily()
    {
        userTask.dictUserTask = [];
        TaskUtil.InitData();
        TakeTables();
        OnRefresh();
    }
}
