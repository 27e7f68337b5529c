namespace Gridhold;

public sealed class UserActivity
{
    public Dictionary<int, UserActivityData> dictActivity = null!;

    public void InitData() => dictActivity = [];

    public void OnResetDaily()
    {
        foreach (UserActivityData activity in dictActivity.Values)
        {
            foreach (UserTaskArgs task in activity.dictTask?.Values ?? Enumerable.Empty<UserTaskArgs>())
            {
                task.doneNum = 0;
                task.isClaim = false;
            }
        }
    }
}

public sealed class UserActivityData
{
    public string? activityName;
    public int endTime;
    public string? mythicGearName;
    public string? arcaneGearName;
    public string? exchangeGearName;
    public Dictionary<int, int>? marketData;
    public Dictionary<int, UserTaskArgs>? dictTask;
    public string? activityInfo;
    public UserActivityFundData? fundData;
}

/// <summary>An event that has ended, with what was bought for it.</summary>
public sealed class PastActivity
{
    public UserActivityData activity = null!;
    public int passes;
}

public sealed class UserActivityFundData
{
    public int rewardProgress;
    public int rewardProgressVIP;
    public int point;
}
