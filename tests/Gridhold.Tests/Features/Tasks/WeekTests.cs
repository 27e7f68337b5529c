/*
 * Plays through days by restarting the game under a clock that the test moves itself. Begin ties
 * Clock.Source to the field today and must run first; Restart then shifts that field and starts
 * the game again from its save. PlayDay claims whatever a day offers, and the tests compare tasks,
 * check-in and items before and after.
 */
namespace Gridhold.Tests;

/// <summary>Days that begin with a start of the game: what they give back, and what a wrong clock does to them.</summary>
public sealed class WeekTests : UiTest
{
    /// <summary>What the tasks of an early day bring.</summary>
    private const int POINTS = 105;

    /// <summary>
    /// The clock reads this field at each call, so a change moves the game's time at once.
    /// </summary>
    private DateTime today = StartTime;

    private static UserTask Tasks => GameData.userData.userTask;

    private static UserCheckIn CheckIn => GameData.userData.userCheckIn;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    [Fact]
    public void A_week_pays_everything_once_for_each_day_and_once_for_the_week()
    {
        Begin();
        // The first start is on a Monday.
        for (int day = 1; day <= 8; day++)
        {
            (int gems, int stars, int checkIn) = (Items[ConstantItem.GEM], Items.GetValueOrDefault(ConstantItem.TOKEN_STAR), day == 8 ? 1 : day);
            // A new day clears the daily points and keeps the weekly ones, so day 3 begins with 2
            // × 105 = 210. Day 8 is the next Monday and begins at 0.
            Assert.Equal((0, 0, day == 8 ? 0 : POINTS * (day - 1)), (Tasks.dailyPoint, Tasks.dailyClaimPoint, Tasks.weeklyPoint));
            Assert.Equal((checkIn - 1, checkIn), (CheckIn.checkInDay, CheckIn.canReceiveDay));
            // The second pass repeats all claims after a restart on the same day and must add
            // nothing.
            for (int start = 0; start < 2; start++)
            {
                PlayDay();
                Restart(days: 0);
            }
            int gifts = CheckInSystem.getReward(GameData.allCheckIn.dictCheckInData[(day == 8 ? "check_in_later_" : "check_in_first_") + checkIn].reward).Where(static gift => gift.reward == ConstantItem.GEM).Sum(static gift => gift.num);
            // Day 7 ends at 7 × 105 = 735 weekly points, past the chest at 700.
            Assert.Equal(gems + 50 + gifts + (day == 7 ? 150 : 0), Items[ConstantItem.GEM]);
            // Day 4 ends at exactly 420 weekly points.
            Assert.Equal(stars + (day == 4 ? 3 : 0) + (checkIn == 6 ? 10 : 0), Items.GetValueOrDefault(ConstantItem.TOKEN_STAR));
            Restart(days: 1);
        }
    }

    [Fact]
    public void A_clock_set_back_loses_nothing_and_blocks_nothing()
    {
        Begin();
        PlayDay();
        int gems = Items[ConstantItem.GEM];
        Restart(days: -10);
        Assert.Equal((POINTS, 100, POINTS, 1, 1), (Tasks.dailyPoint, Tasks.dailyClaimPoint, Tasks.weeklyPoint, CheckIn.checkInDay, CheckIn.canReceiveDay));
        Assert.Equal(gems, Items[ConstantItem.GEM]);
        Restart(days: 1);
        // The new date still lies nine days before the first one, yet it counts as a new day.
        Assert.Equal((0, 2), (Tasks.dailyPoint, CheckIn.canReceiveDay));
        PlayDay();
        Assert.Equal(gems + 50, Items[ConstantItem.GEM]);
    }

    /// <summary>Everything that can be done today, and everything that can be taken for it.</summary>
    private static void PlayDay()
    {
        Tasks.dictUserTask.Values.ToList().ForEach(static task => task.doneNum += 10000);
        // The keys are copied first, so that a claim may change the dictionary during the loop.
        foreach (string task in Tasks.dictUserTask.Keys.Where(static task => TaskSystem.IsOpen(GameData.allTask.dictTaskData[task])).ToList()) TaskSystem.Instance.OnCompleteTask(task);
        TaskSystem.Instance.OnCompleteProgressReward(TaskType.DailyTask);
        TaskSystem.Instance.OnCompleteProgressReward(TaskType.WeeklyTask);
        // Tries all seven days; only the one that is due may pay.
        for (int day = 1; day <= 7; day++) CheckInSystem.Instance.OnReceive(day);
    }

    private void Begin()
    {
        Clock.Source = () => today.AddSeconds(GameTime.RealNow);
        StartToHome(change: static player => player.userProgress.normalProgress.level = 2);
    }

    private void Restart(int days)
    {
        // The next start reads the save, so pending writes must be on disk first.
        ReadWrite.Flush();
        today = today.AddDays(days);
        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
    }
}
