/*
 * Keeps the player's task points and the progress of each task by name.
 */
namespace Gridhold;

public sealed class UserTask
{
    public int dailyPoint;
    public int dailyClaimPoint;
    public int weeklyPoint;
    public int weeklyClaimPoint;
    public Dictionary<string, UserTaskArgs> dictUserTask = null!;

    public void InitData()
    {
        // A missing dictionary marks a record not set up yet; without this check a second call
        // would wipe the progress.
        if (dictUserTask is not null) return;
        ResetDaily();
        ResetWeekly();
    }

    public void ResetDaily()
    {
        dictUserTask = [];
        dailyPoint = dailyClaimPoint = 0;
    }

    public void ResetWeekly() => weeklyPoint = weeklyClaimPoint = 0;
}

public sealed class UserTaskArgs
{
    public int doneNum;
    public bool isClaim;
}
