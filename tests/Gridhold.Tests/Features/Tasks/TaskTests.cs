/*
 * Tests the daily tasks at three depths: the bare counting and chest rules, the task page driven
 * by taps, and the claims as they reach the save file. The first two theories call TaskCount and
 * TaskUtil directly; the other tests bring the game to the home screen first. Progress enters
 * through raised actions, claims go through the page's buttons or TaskSystem, and the results are
 * read back from the shared GameData.userData and the pin graph.
 */
namespace Gridhold.Tests;

/// <summary>The daily tasks, from what they count to the chests they open.</summary>
public sealed class TaskTests : UiTest
{
    private static UserTask User => GameData.userData.userTask;

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    [Theory]
    [InlineData(ActionType.UseEnergy, TaskActionType.UseEnergy, 5)]
    [InlineData(ActionType.UseEnergy, TaskActionType.None, 0)]
    [InlineData(ActionType.LevelEnd, TaskActionType.Kill, 12)]
    [InlineData(ActionType.LevelEnd, TaskActionType.EliteKill, 3)]
    [InlineData(ActionType.LevelEnd, TaskActionType.BossKill, 2)]
    [InlineData(ActionType.LevelEnd, TaskActionType.Merge, 7)]
    [InlineData(ActionType.LevelEnd, TaskActionType.EarnBattleToken, 90)]
    [InlineData(ActionType.LevelEnd, TaskActionType.PassLevel, 1)]
    [InlineData(ActionType.LevelEnd, TaskActionType.Login, 0)]
    [InlineData(ActionType.GearUpgrade, TaskActionType.GearUpgrade, 1)]
    public void An_action_counts_as_much_as_the_task_asks_for(ActionType action, TaskActionType kind, int expected)
    {
        (BattleData.enemyKilled, BattleData.eliteKilled, BattleData.bossKilled) = (12, 3, 2);
        (BattleData.mergeCount, BattleData.battleTokenEarned, BattleData.isPassLevel) = (7, 90, true);
        // The value 5 counts only for energy. The level-end kinds take the BattleData totals set
        // above, a gear upgrade counts 1 despite the 5, and a kind that doesn't fit the action,
        // such as Login at a level's end, gives 0.
        Assert.Equal(expected, TaskCount.Of(new() { actionType = action, taskActionType = kind }, new() { action = action, value = 5 }));
    }

    /// <summary>
    /// Both lookups take the points of the last opened chest and answer int.MaxValue when none
    /// follows. 100 is the end of the daily row, and 20 is no step of the weekly one, so that
    /// lookup finds nothing after it.
    /// </summary>
    [Theory]
    [InlineData(0, 20, 140)]
    [InlineData(20, 40, int.MaxValue)]
    [InlineData(100, int.MaxValue, int.MaxValue)]
    [InlineData(560, int.MaxValue, 700)]
    public void The_next_chest_follows_the_last_one(int opened, int daily, int weekly)
    {
        TaskUtil.InitData();
        Assert.Equal((daily, weekly), (TaskUtil.GetNextDailyPoint(opened), TaskUtil.GetNextWeeklyPoint(opened)));
    }

    [Fact]
    public void Taps_take_the_points_and_open_the_chests()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 2);
        ActionArgs.Raise(ActionType.UseEnergy, value: 99);
        ActionArgs.Raise(ActionType.GearUpgrade);
        ActionArgs.Raise(ActionType.TaskClaimed);
        Assert.True(PinSystem.Instance.pinGraph[TaskPinHandler.TASK_PIN_ID].isPined);
        Player.Tap(Find("feature_entrance_task").GetComponentInChildren<Button>()!);
        Run(1);
        // Three are done: the login as well.
        for (int left = 3; left > 0; left--)
        {
            // The list is read anew in each pass because a claimed task loses its button: 3, then
            // 2, then 1.
            List<Button> claims = Buttons("objBtnClaim");
            Assert.Equal(left, claims.Count);
            Player.Tap(claims[0]);
            Run(0.3);
        }
        // A claim adds the same points to the day and to the week.
        Assert.Equal((35, 35), (User.dailyPoint, User.weeklyPoint));
        int tokens = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TAVERN);
        // 35 points reach the daily chest at 20 but neither the next one at 40 nor the weekly one
        // at 140, so exactly one chest can be claimed.
        Player.Tap(Assert.Single(Buttons("btnClaim")));
        Run(1);
        Assert.Equal((20, tokens + 1), (User.dailyClaimPoint, ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TAVERN)));
        Player.Press(KeyCode.Escape);
        Run(0.5);
        Assert.Empty(Buttons("btnClaim"));
        // With the three tasks and the only reachable chest taken, nothing is left to claim and
        // the pin must go out.
        Assert.False(PinSystem.Instance.pinGraph[TaskPinHandler.TASK_PIN_ID].isPined);

        // A chest out of reach tells what it holds.
        Player.Tap(Buttons("listViewRewardSlot")[^1]);
        Run(0.5);
        Assert.Contains(Scene.Current.FindAll<Label>(), static label => label.Text.EndsWith(" ×150", StringComparison.Ordinal));

        // The others lead to where they are done.
        Player.Tap(Buttons("objBtnGo")[0]);
        Run(1);
        Assert.Equal((false, true), (IsShown("ui_task"), IsShown("ui_sector")));
    }

    [Fact]
    public void Nobody_is_asked_for_what_is_not_open_and_an_early_day_still_fills_the_bar()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 2);
        TaskSystem.Instance.OnRefresh();
        List<TaskViewArgs> tasks = TaskSystem.Instance.uiTaskArgs.listTaskView;
        Assert.All(tasks, static task => Assert.True(task.feature == FeatureType.None || GlobalFeatureData.CheckIsUnlock(task.feature)));
        Assert.DoesNotContain(tasks, static task => task.feature == FeatureType.Dungeon);
        // The last daily chest stands at 100 points, so the tasks offered this early must be worth
        // at least that much together.
        Assert.True(tasks.Sum(static task => task.rewardPoint) >= 100);
        // A locked task with progress must not light the pin. The login is marked as claimed, as
        // it would light the pin by itself.
        User.dictUserTask["task_dungeon"].doneNum = 5;
        User.dictUserTask["task_login"].isClaim = true;
        ActionArgs.Raise(ActionType.OnBackToLobby);
        Assert.False(PinSystem.Instance.pinGraph[TaskPinHandler.TASK_PIN_ID].isPined);
    }

    [Fact]
    public void Claims_pay_once_and_every_save_holds_the_claim_with_its_reward()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 2);
        int gems = Gems;
        var saves = new List<(bool IsClaimed, bool IsPaid)>();
        // Saves in the middle of each action and reads the file back, so a claim stored without
        // its reward, or the reverse, would show up as an unequal pair.
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, _ =>
        {
            GameSaver.Instance.OnSave();
            // The write has to be finished before the file is read.
            ReadWrite.Flush();
            UserData saved = ReadWrite.ReadUserData()!;
            saves.Add((saved.userTask.dailyClaimPoint == 100, saved.userItem.userItemDict[ConstantItem.GEM] > gems));
        });
        TaskSystem.Instance.OnCompleteTask("task_login");
        TaskSystem.Instance.OnCompleteTask("task_login");
        // Nothing was done for this task, so it adds no points; the second login claim adds none
        // either, which leaves 10.
        TaskSystem.Instance.OnCompleteTask("task_gear");
        Assert.Equal(10, User.dailyPoint);
        User.dailyPoint = 100;
        TaskSystem.Instance.OnCompleteProgressReward(TaskType.DailyTask);
        TaskSystem.Instance.OnCompleteProgressReward(TaskType.DailyTask);
        Assert.Equal((100, gems + 50), (User.dailyClaimPoint, Gems));
        // Without a save made after the claim, the comparison below would hold for pairs of false
        // alone.
        Assert.Contains((true, true), saves);
        Assert.All(saves, static save => Assert.Equal(save.IsClaimed, save.IsPaid));
    }

    private static List<Button> Buttons(string name) => Player.Reachable<Button>().FindAll(button => button.Object.Name == name);
}
