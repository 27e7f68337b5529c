namespace Gridhold;

/// <summary>What tasks count.</summary>
public sealed class TaskBaseData
{
    public string taskBaseName = "";
    public TaskActionType taskActionType;
    public ActionType actionType;

    [TextRef]
    public string displayName = "";

    /// <summary>Where the player does it. Nobody is asked for it before that is open.</summary>
    public FeatureType feature;
}

/// <summary>The data asset "all_task_base".</summary>
public sealed class TaskBaseDataCollection
{
    public List<TaskBaseData> listTaskBaseData = [];
}

public sealed class AllTaskBase
{
    public Dictionary<string, TaskBaseData> dictTaskBaseData = [];

    public async Task Init() =>
        dictTaskBaseData = await DataCollection.Load<TaskBaseDataCollection, string, TaskBaseData>("all_task_base", all => all.listTaskBaseData, row => row.taskBaseName);
}
