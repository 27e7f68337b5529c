/*
 * Redraws the task page from two events that both carry UITaskArgs. The full refresh updates the
 * bars and rebuilds the rows; the reward refresh updates only the bars and leaves the rows
 * standing.
 */
namespace Gridhold;

/// <summary>The tasks of the day, and the chests that their points open.</summary>
public sealed class UITask : UIBase
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly TaskViewSlot slotTemplate = null!;
    [Authored] private readonly TaskViewReward taskDailyReward = null!;
    [Authored] private readonly TaskViewReward taskWeeklyReward = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UITaskArgs>(EventNameTask.EVENT_TASK_REFRESH_UI, OnRefresh);
        EventManager.StartListening<UITaskArgs>(EventNameTask.EVENT_TASK_REFRESH_REWARD, RefreshProgress);
    }

    private void OnRefresh(UITaskArgs args)
    {
        RefreshProgress(args);
        // The old rows must go first, since each refresh clones the template once per task and
        // they would pile up.
        container.DestroyChildren();
        foreach (TaskViewArgs view in args.listTaskView) slotTemplate.Clone(container).Init(view, this);
    }

    private void RefreshProgress(UITaskArgs args)
    {
        taskDailyReward.Init(args.dailyPoint, args.maxDailyPoint, args.listDailyReward, TaskType.DailyTask);
        taskWeeklyReward.Init(args.weeklyPoint, args.maxWeeklyPoint, args.listWeeklyReward, TaskType.WeeklyTask);
    }
}
