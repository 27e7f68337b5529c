/*
 * Lists the event's daily tasks with their progress and counts down to the next day. OnOpen keeps
 * the args with the table's slots, and RefreshUI joins them with the player's counts from the
 * event's record. A claim goes to ActivitySystem with RefreshUI as its callback, which sorts the
 * list anew.
 */
namespace Gridhold;

/// <summary>The event's tasks of the day.</summary>
public sealed class PopupActivityTask : PopupBase
{
    [Authored] private readonly TimeViewBase timeViewBase = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ActivityTaskSlot slotTemplate = null!;

    private PopupActivityTaskArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = (args as PopupActivityTaskArgs)!;
        timeViewBase.Refresh(TimeManager.Instance.GetSecondUntilNextDay(), null);
        RefreshUI();
    }

    public override void OnClose()
    {
        EventManager.TriggerEvent(EventNameActivity.EVENT_ACTIVITY_CLOSE_POPUP);
        base.OnClose();
    }

    /// <summary>What can be claimed comes first, what is done with last.</summary>
    private void RefreshUI()
    {
        // Also guards the callback of a claim, when the popup is closed or the record is gone.
        if (!IsOpen || ActivitySystem.Instance.GetRecord((ActivityType)args.activityID)?.dictTask is not { } tasks) return;
        container.DestroyChildren();
        // Slots that the record has no entry for are left out. False sorts first: a finished
        // unclaimed task is (false, false), an open one (false, true), a claimed one starts with
        // true. Ties go by index.
        foreach ((ActivityTaskSlotData slot, UserTaskArgs task) in args.listActivityTaskSlotArgs.Where(slot => tasks.ContainsKey(slot.index)).Select(slot => (slot, task: tasks[slot.index]))
            .OrderBy(static row => row.task.isClaim).ThenBy(static row => row.task.doneNum < row.slot.targetNum).ThenBy(static row => row.slot.index))
        {
            slotTemplate.Clone(container).Init(slot, task, args.activityViewType, OnClickClaim);
        }
    }

    private void OnClickClaim(ActivityTaskSlotData slot) => ActivitySystem.Instance.OnClickActivityTaskClaim(args.activityID, slot, args.activityViewType, RefreshUI);
}
