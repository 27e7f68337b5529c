namespace Gridhold;

/// <summary>
/// Events of some days. One of each kind runs at a time; around it are packs, an exchange, daily tasks and a pass.
/// </summary>
public sealed partial class ActivitySystem : Singleton<ActivitySystem>
{
    private readonly List<ActivityType> unlockType = [];
    private UserActivity userActivity = null!;
    private Dictionary<string, TaskBaseData> dictTaskBase = [];

    /// <summary>The point of the campaign behind which each kind begins. Long ones don't yet.</summary>
    private static readonly Dictionary<ActivityType, (int Chapter, int Level)> activityUnlock = new() { [ActivityType.Short] = (2, 4) };

    private static long Now => TimeManager.Instance.GetCurrentTimeSpan();

    public void Init()
    {
        userActivity = GameData.userData.userActivity;
        dictTaskBase = GameData.allTaskBase.dictTaskBaseData;
        AddComponent<RavePartyActivity>();
        SetLateGoods();
        CheckActivityUnlock();
        AddComponent<ActivityPinHandler>().Init();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    /// <summary>The record of a kind; there is none before its first event.</summary>
    public UserActivityData? GetRecord(ActivityType type) => userActivity.dictActivity.GetValueOrDefault((int)type);

    /// <summary>The events that run, in the order of their kinds.</summary>
    public IEnumerable<UserActivityData> GetRunning() => unlockType.Select(GetRecord).OfType<UserActivityData>().Where(static record => !HasEnded(record));

    public static bool HasEnded(UserActivityData record) => Now >= record.endTime;

    public static int GetSecondsLeft(UserActivityData record) => (int)Math.Clamp(record.endTime - Now, 0, int.MaxValue);

    public void CheckActivityUnlock()
    {
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        foreach ((ActivityType type, (int chapter, int level)) in activityUnlock)
        {
            if (!unlockType.Contains(type) && (progress.chapter > chapter || (progress.chapter == chapter && progress.level > level))) unlockType.Add(type);
        }
    }

    public void OnAction(ActionArgs args)
    {
        if (!TaskCount.IsCountable(args.action)) return;
        if (args.action == ActionType.LevelRewardClaimed) CheckActivityUnlock();
        if (args.action == ActionType.OnBackToLobby) OnRenew();
        if (!unlockType.Contains(ActivityType.Short) || GetRecord(ActivityType.Short) is not { } record) return;
        if (!OnCheckActivityTask(GameData.allActivity.activityShortTaskData!, record, args)) return;
        // Energy is spent on something that is only about to begin. It saves when it has, price and all.
        if (args.action != ActionType.UseEnergy) ActionArgs.Raise(ActionType.UpdateActivity);
    }

    /// <summary>Brings the open tasks forward that count this action, and tells whether there are any.</summary>
    public bool OnCheckActivityTask(ActivityTaskData table, UserActivityData record, ActionArgs args)
    {
        bool isAny = false;
        foreach (ActivityTaskSlotData slot in table.listActivityTaskSlotData)
        {
            TaskBaseData taskBase = dictTaskBase[slot.taskBaseName];
            if (taskBase.actionType != args.action || record.dictTask?.GetValueOrDefault(slot.index) is not { isClaim: false } task) continue;
            task.doneNum += TaskCount.Of(taskBase, args);
            isAny = true;
        }
        return isAny;
    }

    /// <summary>The event's tokens that come with a reward, if an event runs. Granting them is up to the caller.</summary>
    public RewardArgs? OnGetReward(RewardArgs? reward)
    {
        if (reward is null || !unlockType.Contains(ActivityType.Short) || GetRecord(ActivityType.Short) is not { } record || Now > record.endTime) return null;
        if (GameData.allActivity.dictActivityData.GetValueOrDefault(record.activityName ?? "") is not { } activity) return null;
        int num = (int)MathF.Ceiling(reward.num / 10f);
        OnAction(new ActionArgs { action = ActionType.GetActivityToken, value = num });
        return new RewardArgs { reward = GetTokenName(activity.activityViewType), num = num };
    }

    public static string GetTokenName(ActivityViewType view) => TOKEN_HEAD + view.ToString().ToLowerInvariant();

    public static string GetKeyName(ActivityViewType view) => KEY_HEAD + view.ToString().ToLowerInvariant();

    public static string GetPassName(ActivityType type) => "item_pass_fund_activity_" + type.ToString().ToLowerInvariant();

    /// <summary>What belongs to the events themselves, and so brings no tokens.</summary>
    public static bool IsOwnItem(string itemName) => itemName.StartsWith(TOKEN_HEAD, StringComparison.Ordinal) || itemName.StartsWith(KEY_HEAD, StringComparison.Ordinal);

    private const string TOKEN_HEAD = "item_token_activity_";
    private const string KEY_HEAD = "item_key_activity_";
}
