/*
 * Pays out finished tasks and the chests on the two point bars. OnCompleteTask turns a task into
 * daily and weekly points, and OnCompleteProgressReward turns points into chest rewards. Progress
 * lives in userTask, while uiTaskArgs is a copy for the page that OnRefreshReward renews. The
 * chest lists must have been built by InitData before chests are checked by index.
 */
namespace Gridhold;

/// <summary>What the player claims. It is booked before anything is paid or shown, so that one save holds both.</summary>
public sealed partial class TaskSystem
{
    /// <summary>
    /// A task without an entry in the player's list is not completable.
    /// </summary>
    public bool CheckIsTaskCompletable(string taskName) =>
        userTask.dictUserTask.TryGetValue(taskName, out UserTaskArgs? userArgs) && userArgs.doneNum >= GameData.allTask.dictTaskData[taskName].targetNum;

    public bool CheckIsRewardClaimable(int index, TaskType taskType) => taskType == TaskType.DailyTask
        ? userTask.dailyPoint >= uiTaskArgs.listDailyReward[index].pointNeeded
        : userTask.weeklyPoint >= uiTaskArgs.listWeeklyReward[index].pointNeeded;

    /// <summary>
    /// Claims are kept as one mark for each bar, not for each chest: every chest at or below the
    /// mark counts as claimed.
    /// </summary>
    public bool CheckIsRewardClaimed(int index, TaskType taskType) => taskType == TaskType.DailyTask
        ? userTask.dailyClaimPoint >= uiTaskArgs.listDailyReward[index].pointNeeded
        : userTask.weeklyClaimPoint >= uiTaskArgs.listWeeklyReward[index].pointNeeded;

    /// <summary>Takes the points of a finished task.</summary>
    public void OnCompleteTask(string taskName)
    {
        // The first check also proves that the entry exists, so the indexers below find it. The
        // second keeps a task from paying twice.
        if (!CheckIsTaskCompletable(taskName) || userTask.dictUserTask[taskName].isClaim) return;
        int points = GameData.allTask.dictTaskData[taskName].rewardPoint;
        userTask.dictUserTask[taskName].isClaim = true;
        userTask.dailyPoint += points;
        userTask.weeklyPoint += points;
        // Only the number handed to the effect is halved, rounded down: 5 points are booked as 5
        // and shown as 2.
        VFXControl.Instance.OnVFXFlayerBatch([new() { reward = ConstantItem.TOKEN_TASK, num = points / 2 }]);
        OnRefresh();
        // Raised after the booking, because TaskPinHandler answers it by looking for rewards that
        // still wait.
        ActionArgs.Raise(ActionType.TaskClaimed);
    }

    /// <summary>Opens all chests of the bar that the points have reached.</summary>
    public void OnCompleteProgressReward(TaskType taskType)
    {
        // The flags on the chests date from the last refresh, and points may have come in since.
        OnRefreshReward();
        List<TaskRewardItem> chests = taskType == TaskType.DailyTask ? uiTaskArgs.listDailyReward : uiTaskArgs.listWeeklyReward;
        List<TaskRewardItem> taken = chests.FindAll(static chest => chest is { isClaimed: false, isClaimable: true });
        if (taken.Count == 0) return;
        // The last chest taken sets the mark, which relies on the list rising by pointNeeded. With
        // chests at 20, 40 and 60 and 45 points, the mark becomes 40 and the chest at 60 stays
        // open to claim.
        if (taskType == TaskType.DailyTask) userTask.dailyClaimPoint = taken[^1].pointNeeded;
        else userTask.weeklyClaimPoint = taken[^1].pointNeeded;
        RewardSystem.Instance.OnReward([.. taken.Select(static chest => new RewardArgs { reward = chest.reward, num = chest.rewardNum })], RewardViewType.Overlay, null);
        OnRefreshReward();
        EventManager.TriggerEvent(EventNameTask.EVENT_TASK_REFRESH_REWARD, uiTaskArgs);
        ActionArgs.Raise(ActionType.TaskClaimed);
    }

    /// <summary>Brings both bars up to date.</summary>
    public void OnRefreshReward()
    {
        uiTaskArgs.dailyPoint = userTask.dailyPoint;
        uiTaskArgs.dailyClaimPoint = userTask.dailyClaimPoint;
        uiTaskArgs.weeklyPoint = userTask.weeklyPoint;
        uiTaskArgs.weeklyClaimPoint = userTask.weeklyClaimPoint;
        Mark(uiTaskArgs.listDailyReward, TaskType.DailyTask);
        Mark(uiTaskArgs.listWeeklyReward, TaskType.WeeklyTask);
    }

    /// <summary>
    /// The checks read the list in uiTaskArgs that taskType selects, so chests has to be that same
    /// list for the indexes to match.
    /// </summary>
    private void Mark(List<TaskRewardItem> chests, TaskType taskType)
    {
        for (int i = 0; i < chests.Count; i++)
        {
            chests[i].isClaimable = CheckIsRewardClaimable(i, taskType);
            chests[i].isClaimed = CheckIsRewardClaimed(i, taskType);
        }
    }
}
