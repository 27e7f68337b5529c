/*
 * CheckPins works out three pins from the first running event and raises one update for each. It
 * runs once in Init and again after the actions that OnAction lets through.
 */
namespace Gridhold;

/// <summary>The events' red dots: keys for the board or a prize of it, finished tasks, and tiers of the pass.</summary>
public sealed class ActivityPinHandler : Component
{
    public void Init()
    {
        CheckPins();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public static void CheckPins()
    {
        ActivitySystem system = ActivitySystem.Instance;
        UserActivityData? record = system.GetRunning().FirstOrDefault();
        // Without a running event each test stops at the null check, and the pin is told to go
        // out.
        Tell("pin_activity_map", record is not null && (ItemSystem.Instance.GetItemNum(RavePartyActivity.KEY) > 0 || RavePartyActivity.HasLevelReward(record)));
        Tell("pin_activity_task", record is not null && HasTask(record));
        Tell("pin_activity_fund", record is not null && system.HasFundReward(ActivityType.Short));
    }

    /// <summary>
    /// A task without a record does not count. With a target of 5, the dot is off at 4, on at 5,
    /// and off again once claimed.
    /// </summary>
    private static bool HasTask(UserActivityData record) => GameData.allActivity.activityShortTaskData!.listActivityTaskSlotData.Exists(slot =>
        record.dictTask?.GetValueOrDefault(slot.index) is { isClaim: false } task && task.doneNum >= slot.targetNum);

    private static void Tell(string pin, bool isOn) => EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(pin, isOn));

    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.OnBackToLobby or ActionType.UpdateActivity or ActionType.ItemReward) CheckPins();
    }
}
