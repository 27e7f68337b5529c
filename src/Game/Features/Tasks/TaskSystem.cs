namespace Gridhold;

/// <summary>
/// The daily tasks. Each counts what the player does and pays points; the points open the chests of the day and of the
/// week.
/// </summary>
public sealed partial class TaskSystem : Singleton<TaskSystem>
{
    private Dictionary<string, TaskBaseData> dictTaskBase = [];
    private List<TaskData> listTask = [];
    private UserTask userTask = null!;

    public UITaskArgs uiTaskArgs { get; private set; } = new();

    public void Init()
    {
        TaskUtil.InitData();
        AddComponent<TaskPinHandler>().Init();
        TakeTables();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Nobody is asked for what the ship doesn't have yet.</summary>
    public static bool IsOpen(TaskData task)
    {
        FeatureType feature = GameData.allTaskBase.dictTaskBaseData[task.taskBaseName].feature;
        return feature == FeatureType.None || GlobalFeatureData.CheckIsUnlock(feature);
    }

    public void OnAction(ActionArgs args)
    {
        if (!TaskCount.IsCountable(args.action)) return;
        foreach (TaskData task in listTask)
        {
            TaskBaseData taskBase = dictTaskBase[task.taskBaseName];
            if (taskBase.actionType != args.action) continue;
            if (!userTask.dictUserTask.TryGetValue(task.taskName, out UserTaskArgs? userArgs) || userArgs.isClaim) continue;
            OnCheckTask(taskBase, userArgs, args);
            // Energy is spent on something that is only about to begin. It saves when it has, price and all.
            if (args.action != ActionType.UseEnergy) ActionArgs.Raise(ActionType.TaskClaimed);
        }
    }

    public void OnCheckTask(TaskBaseData taskBase, UserTaskArgs userArgs, ActionArgs args) => userArgs.doneNum += TaskCount.Of(taskBase, args);

    public void OnRefresh()
    {
        InitData();
        SortList();
        OnRefreshReward();
        EventManager.TriggerEvent(EventNameTask.EVENT_TASK_REFRESH_UI, uiTaskArgs);
    }

    /// <summary>What can be claimed comes first, what is done with last.</summary>
    public void SortList() => uiTaskArgs.listTaskView =
    [
        .. uiTaskArgs.listTaskView.OrderBy(static view => view.isClaimed).ThenByDescending(static view => view.isClaimable).ThenByDescending(static view => view.doneNum),
    ];

    /// <summary>The tasks that the player can do, as they stand.</summary>
    public void InitData()
    {
        uiTaskArgs.listTaskView = [.. listTask.Where(task => userTask.dictUserTask.ContainsKey(task.taskName) && IsOpen(task)).Select(View)];
        uiTaskArgs.listDailyReward = TaskUtil.GetDailyRewardList();
        uiTaskArgs.listWeeklyReward = TaskUtil.GetWeeklyRewardList();
        uiTaskArgs.maxDailyPoint = uiTaskArgs.listDailyReward[^1].pointNeeded;
        uiTaskArgs.maxWeeklyPoint = uiTaskArgs.listWeeklyReward[^1].pointNeeded;
    }

    private TaskViewArgs View(TaskData task)
    {
        TaskBaseData taskBase = dictTaskBase[task.taskBaseName];
        UserTaskArgs userArgs = userTask.dictUserTask[task.taskName];
        return new()
        {
            taskName = task.taskName,
            displayName = taskBase.displayName,
            feature = taskBase.feature,
            doneNum = userArgs.doneNum,
            targetNum = task.targetNum,
            rewardPoint = task.rewardPoint,
            isClaimable = CheckIsTaskCompletable(task.taskName),
            isClaimed = userArgs.isClaim,
        };
    }

    private void TakeTables()
    {
        dictTaskBase = GameData.allTaskBase.dictTaskBaseData;
        listTask = [.. GameData.allTask.dictTaskData.Values];
        userTask = GameData.userData.userTask;
        // A new day has emptied the list, and a new version may have more tasks.
        if (userTask.dictUserTask is null || userTask.dictUserTask.Count < listTask.Count)
        {
            userTask.ResetDaily();
            foreach (TaskData task in listTask) userTask.dictUserTask![task.taskName] = new();
        }
        InitData();
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("task", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_task", ["coin", "gem"]);
        OnRefresh();
    }
}
