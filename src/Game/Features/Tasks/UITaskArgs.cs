/*
 * Carries what the task page shows: UITask feeds the points, maxima and chests to its bars and
 * makes one row from each TaskViewArgs.
 */
namespace Gridhold;

public sealed class UITaskArgs : UIBaseArgs
{
    public int dailyPoint;
    public int dailyClaimPoint;
    public int weeklyPoint;
    public int weeklyClaimPoint;
    public List<TaskViewArgs> listTaskView = [];
    public List<TaskRewardItem> listDailyReward = [];
    public int maxDailyPoint;
    public List<TaskRewardItem> listWeeklyReward = [];
    public int maxWeeklyPoint;
}

public sealed class TaskViewArgs
{
    public string taskName = "";
    public string displayName = "";
    public int doneNum;
    /// <summary>
    /// Divisor of the row's bar, so it has to be above zero.
    /// </summary>
    public int targetNum;
    public int rewardPoint;
    public bool isClaimable;
    public bool isClaimed;

    /// <summary>Where the player does it.</summary>
    public FeatureType feature;
}
