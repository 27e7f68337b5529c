/*
 * Holds the table of daily tasks, keyed by taskName, the same key under which the player's
 * progress is kept in dictUserTask.
 */
namespace Gridhold;

/// <summary>A daily task.</summary>
public sealed class TaskData
{
    public string taskName = "";
    public int targetNum;

    /// <summary>
    /// TaskSystem looks this up with the indexer, so a name without a TaskBaseData row throws.
    /// </summary>
    [Ref(typeof(TaskBaseData))]
    public string taskBaseName = "";

    /// <summary>
    /// Paid in full to both the daily and the weekly points.
    /// </summary>
    public int rewardPoint;
}

/// <summary>The data asset "all_task".</summary>
public sealed class TaskDataCollection
{
    public List<TaskData> listTaskData = [];
}

public sealed class AllTask
{
    public Dictionary<string, TaskData> dictTaskData = [];

    public async Task Init() =>
        dictTaskData = await DataCollection.Load<TaskDataCollection, string, TaskData>("all_task", all => all.listTaskData, row => row.taskName);
}
