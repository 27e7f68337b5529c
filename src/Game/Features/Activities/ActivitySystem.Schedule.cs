namespace Gridhold;

/// <summary>Events come and go.</summary>
public sealed partial class ActivitySystem
{
    private static (int Index, int EndTime) Schedule => ActivitySchedule.At(GameData.userData.userServer.serverRegisterTime, Now);

    /// <summary>Lets the next event begin where one has ended, or none was yet.</summary>
    public void OnRenew()
    {
        bool isNew = false;
        foreach (ActivityType type in unlockType) isNew |= Renew(type, RewardViewType.Overlay);
        if (!isNew) return;
        EventManager.TriggerEvent(EventNameActivity.EVENT_ACTIVITY_REFRESH_ENTRANCE);
        ActionArgs.Raise(ActionType.UpdateActivity);
    }

    /// <summary>Starts the event of this week, unless one runs.</summary>
    public void ConfigActivityData(ActivityType type)
    {
        if (GetRecord(type) is not null) return;
        List<ActivityData> candidates = [.. GameData.allActivity.dictActivityData.Values.Where(activity => activity.activityType == type)];
        if (candidates.Count == 0) return;
        (int index, int endTime) = Schedule;
        string mythicGear = GetActivityGearName(Rarity.Mythic);
        userActivity.dictActivity[(int)type] = new()
        {
            activityName = candidates[index % candidates.Count].activityName,
            endTime = endTime,
            mythicGearName = mythicGear,
            arcaneGearName = GetActivityGearName(Rarity.Arcane),
            exchangeGearName = GetActivityExchangeGearName(mythicGear),
            marketData = [],
            dictTask = GetTasks(type)?.listActivityTaskSlotData.ToDictionary(static slot => slot.index, slot => new UserTaskArgs { doneNum = IsLoggedIn(slot) ? 1 : 0 }) ?? [],
            activityInfo = "",
            fundData = new(),
        };
    }

    /// <summary>The shards of the event's own gear: a fixed one, or any of its rarity.</summary>
    public static string GetActivityGearName(Rarity rarity)
    {
        ActivityGearData chosen = GameData.allActivity.activityGearData;
        string name = rarity switch { Rarity.Mythic => chosen.mythicGearName, Rarity.Arcane => chosen.arcaneGearName, _ => "" };
        if (name.Length == 0) name = PickGear(rarity) ?? (rarity == Rarity.Arcane ? PickGear(Rarity.Mythic) : null) ?? "";
        if (name.Length > 0) return ConstantItem.SHARD_GEAR_HEAD + name;
        Log.Error("获取活动装备失败");
        return ConstantItem.GEM;
    }

    /// <summary>The shards of another mythic gear, if there is one.</summary>
    public static string GetActivityExchangeGearName(string mythicGearName) =>
        PickGear(Rarity.Mythic, mythicGearName) is { } name ? ConstantItem.SHARD_GEAR_HEAD + name : mythicGearName;

    /// <summary>
    /// What the player has earned on the pass and not taken is paid before the event is gone. One that a wrong clock has
    /// ended comes back as it was left.
    /// </summary>
    private bool Renew(ActivityType type, RewardViewType view)
    {
        List<RewardArgs> owed = [];
        if (GetRecord(type) is { } record)
        {
            Term term = TermOf(type);
            record.endTime = term.Fit(record.endTime);
            PastActivity? past = term.TakeBack<PastActivity>(record.endTime);
            if (past is null && !HasEnded(record)) return false;
            if (HasEnded(record)) owed = TakeFundRewards(type, record);
            term.Keep(record.endTime, Pack(type, record));
            userActivity.dictActivity.Remove((int)type);
            if (HasEnded(record)) TakePass(GetPassName(type));
            if (past is not null) TakeUp(type, past);
        }
        ConfigActivityData(type);
        if (owed.Count > 0) RewardSystem.Instance.OnReward(owed, view, null, withTokens: false);
        return GetRecord(type) is not null;
    }

    /// <summary>A pass that was bought meanwhile is good for it.</summary>
    private void TakeUp(ActivityType type, PastActivity past)
    {
        userActivity.dictActivity[(int)type] = past.activity;
        Dictionary<string, int> items = GameData.userData.userItem.userItemDict;
        if (past.passes > items.GetValueOrDefault(GetPassName(type))) items[GetPassName(type)] = past.passes;
    }

    private static Term TermOf(ActivityType type) => new($"activity_{type}", ActivitySchedule.Longest);

    private static PastActivity Pack(ActivityType type, UserActivityData record) =>
        new() { activity = record, passes = ItemSystem.Instance.GetItemNum(GetPassName(type)) };

    /// <summary>One pass is for one event. One that was paid for twice is good for the next.</summary>
    private static void TakePass(string passName)
    {
        Dictionary<string, int> items = GameData.userData.userItem.userItemDict;
        if (items.GetValueOrDefault(passName) > 1) items[passName]--;
        else items.Remove(passName);
    }

    private static string? PickGear(Rarity rarity, string withoutShard = "")
    {
        List<GearArgs> gears = GearUtil.GetGears(rarity);
        gears.RemoveAll(gear => ConstantItem.SHARD_GEAR_HEAD + gear.gearName == withoutShard);
        return gears.Count == 0 ? null : Rng.Rules.Pick(gears).gearName;
    }

    /// <summary>Whoever finds an event in the middle of a day has come aboard already.</summary>
    private bool IsLoggedIn(ActivityTaskSlotData slot) =>
        dictTaskBase[slot.taskBaseName].actionType == ActionType.DailyLogin && !GameData.userData.userMisc.isNewDayLogin;

    private static ActivityTaskData? GetTasks(ActivityType type) => type == ActivityType.Short ? GameData.allActivity.activityShortTaskData : GameData.allActivity.activityLongTaskData;
}
