namespace Gridhold;

/// <summary>The tasks' red dot: something can be claimed.</summary>
public sealed class TaskPinHandler : Component
{
    public const string TASK_PIN_ID = "pin_task";

    public void Init()
    {
        CheckTaskPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public void CheckTaskPin()
    {
        bool isWaiting = GlobalFeatureData.CheckIsUnlock(FeatureType.Task) && IsWaiting(GameData.userData.userTask);
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(TASK_PIN_ID, isWaiting));
    }

    private static bool IsWaiting(UserTask user) =>
        user.dailyPoint >= TaskUtil.GetNextDailyPoint(user.dailyClaimPoint)
        || user.weeklyPoint >= TaskUtil.GetNextWeeklyPoint(user.weeklyClaimPoint)
        || HasDone(user);

    /// <summary>A task is done that hasn't been claimed.</summary>
    internal static bool HasDone(UserTask user) => GameData.allTask.dictTaskData.Values.Any(task => TaskSystem.IsOpen(task)
        && user.dictUserTask.TryGetValue(task.taskName, out UserTaskArgs? args) && !args.isClaim && args.doneNum >= task.targetNum);

    /// <summary>The day's login counts only after the home screen has opened, so what was counted is looked at as well.</summary>
    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.OnBackToLobby or ActionType.TaskClaimed) CheckTaskPin();
    }
}
