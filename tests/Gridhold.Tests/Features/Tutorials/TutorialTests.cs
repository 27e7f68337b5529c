/*
 * Tests lessons and the plot sequences built on them, played on the home screen through real taps.
 * A lesson starts through TutSystem.OnTriggerTut, directly or by way of Start, which registers a
 * lesson of one step or none. Its callback sets isDone, the sign that it has ended, whether by the
 * player or by force. AssertFree then checks that no mask, pause or running lesson is left to hold
 * the player up.
 */
namespace Gridhold.Tests;

public sealed class TutorialTests : UiTest
{
    /// <summary>
    /// Within this class the name hides the System namespace.
    /// </summary>
    private static TutSystem System => TutSystem.Instance;

    [Fact]
    public void The_pressed_button_goes_on_with_the_lesson_and_does_its_own_work()
    {
        StartToHome();
        bool isDone = false;
        System.OnTriggerTut("tut_home_play", null, false, () => isDone = true);
        Run(1);
        Assert.True(IsShown("objDialog"));
        // The mask leaves just the wanted button within reach.
        Assert.Single(Player.Reachable<Button>());
        Player.Tap(Player.Reachable<Button>()[0]);
        Run(1.5);
        Assert.True(IsShown("ui_sector"));
        Assert.False(isDone);
        Player.Tap(Player.Reachable<Button>()[0]);
        // The last press ends the lesson at once, without a tick in between.
        Assert.True(isDone);
        Run(3);
        Assert.Equal((GameStates.Battle, 1, 1), (Game.Instance.CurrentState, BattleData.chapterID, BattleData.levelID));
    }

    [Fact]
    public void A_button_that_can_not_be_found_ends_the_lesson()
    {
        StartToHome();
        ExpectError("强制结束教程: btn_nowhere");
        bool isDone = false;
        Start(new TutDataAction { dialogKey = "plot/tut_t1007/2", tutActionType = TutActionType.BUTTON_ACTION, btnEventKey = "btn_nowhere" }, () => isDone = true);
        Run(1.8);
        // The lesson is still looking for its button and blocks the others. It gives up between
        // 1.8 and 2.4 seconds after the start, and the callback runs all the same.
        Assert.Empty(Player.Reachable<Button>());
        Run(0.6);
        Assert.True(isDone);
        AssertFree();
    }

    [Fact]
    public void A_button_that_gets_out_of_reach_ends_the_lesson()
    {
        StartToHome();
        ExpectError("强制结束教程: btn_lobby_play");
        System.OnTriggerTut("tut_home_play", null, false, null);
        Run(1);
        // The popup covers the button that the lesson is waiting for.
        EnergySystem.Instance.OnPopupAddEnergy();
        Run(3);
        Assert.Null(System.currentTutName);
        PopupManager.Instance.CloseAll();
        Run(0.5);
        AssertFree();
        // The button is itself again.
        Player.Tap(Find("objBtnPlay").GetComponentInChildren<Button>()!);
        Run(1.5);
        Assert.True(IsShown("ui_sector"));
    }

    [Fact]
    public void What_the_player_has_opened_meanwhile_does_not_hide_the_lesson()
    {
        StartToHome();
        EnergySystem.Instance.OnPopupAddEnergy();
        Run(0.5);
        // Here the popup was open before the lesson, which therefore has to clear the way to its
        // button instead of giving up.
        System.OnTriggerTut("tut_home_play", null, false, null);
        Run(3);
        Assert.Equal("btnPlay", Assert.Single(Player.Reachable<Button>()).Object.Name);
    }

    [Fact]
    public void A_new_lesson_lets_go_of_what_the_old_one_held()
    {
        StartToHome();
        Start(new TutDataAction { dialogKey = "plot/tut_t1007/2", tutActionType = TutActionType.CUSTOM_ACTION, customAction = TutCustomAction.TUT_TAVERN_SUMMON_GEAR }, null);
        Run(0.2);
        Assert.True(System.isOnTutorial);
        // While the step waits for a summon, the play button is kept from acting.
        Assert.False(Find("objBtnPlay").GetComponentInChildren<Button>()!.CanAct);
        bool isDone = false;
        Start(new TutDataAction { dialogKey = "plot/tut_t1007/2", dialogPosition = TutDialogPosition.Mid }, () => isDone = true);
        Assert.False(System.isOnTutorial);
        // A summon means nothing any more.
        ActionArgs.Raise(ActionType.SummonGearSuccess);
        Run(0.3);
        Player.Tap(new Vector2(500f, 900f));
        // A tap this early doesn't close the dialog; a second later the same tap does.
        Assert.False(isDone);
        Run(1);
        Player.Tap(new Vector2(500f, 900f));
        Assert.True(isDone);
        AssertFree();
    }

    [Fact]
    public void A_summon_ends_the_step_that_waits_for_it()
    {
        StartToHome();
        bool isDone = false;
        Start(new TutDataAction { dialogKey = "plot/tut_t1007/2", tutActionType = TutActionType.CUSTOM_ACTION, customAction = TutCustomAction.TUT_TAVERN_SUMMON_GEAR }, () => isDone = true);
        // An action of another kind must not end the step.
        ActionArgs.Raise(ActionType.GearUpgrade);
        Assert.False(isDone);
        ActionArgs.Raise(ActionType.SummonGearSuccess);
        Assert.True(isDone);
        AssertFree();
    }

    [Fact]
    public void A_lesson_without_steps_is_over_at_once()
    {
        StartToHome();
        bool isDone = false;
        Start(null, () => isDone = true);
        // No step means nothing to wait for, so the callback runs within the call that starts the
        // lesson.
        Assert.True(isDone);
        AssertFree();
    }

    [Theory]
    [InlineData("tut_t1006", 2, 0.6)]
    [InlineData("tut_t1007", 4, 1.5)]
    [InlineData("tut_t1007", 7, 0.8)]
    [InlineData("tut_t1010", 2, 0.6)]
    [InlineData("plot_t1015", 2, 0.25)]
    [InlineData("tut_t1007", 2, 0)]
    public void Some_steps_let_a_page_arrive_first(string tutName, int step, double seconds)
    {
        StartToHome();
        double start = GameTime.Now;
        Task waiting = TutUtility.InitTutCustomStep(new TutData { tutName = tutName }, step);
        // The mask is up before the first tick, so no tap can slip in during the wait. The last
        // row waits 0 seconds and must show none.
        Assert.Equal(seconds > 0, IsShown("objMask"));
        Await(waiting);
        Assert.Equal(seconds, GameTime.Now - start, 0.02);
        Assert.False(IsShown("objMask"));
    }

    [Fact]
    public void The_growing_of_a_gear_is_taught_from_the_bridge_and_back()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.level = 2);
        bool isDone = false;
        PlotSequenceSystem.Instance.OnStartPlotSeq("seq_gears", () => isDone = true);
        TapThrough(() => isDone);
        Assert.Equal(2, GameData.userData.userGear.dictGear["104_frost"].level);
        Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
    }

    [Fact]
    public void The_first_round_in_the_tavern_brings_something_new()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.level = 3);
        bool isDone = false;
        PlotSequenceSystem.Instance.OnStartPlotSeq("seq_tavern", () => isDone = true);
        TapThrough(() => isDone);
        Assert.Equal(1, GameData.userData.userTavern.totalSummonCount);
        AssertFree();
    }

    /// <summary>Each sequence of the home screen must leave the player something to press at every moment.</summary>
    private void TapThrough(Func<bool> isOver)
    {
        for (int i = 0; i < 40 && !isOver(); i++)
        {
            Run(1.2);
            // Gives a page up to 3 more seconds to offer a button.
            for (int wait = 0; wait < 30 && Player.Reachable<Button>().Count == 0; wait++) Run(0.1);
            // With nothing to press, the index fails on the empty list, and so does the test.
            Player.Tap(Player.Reachable<Button>()[^1]);
        }
        Assert.True(isOver());
        Run(4);
    }

    private static void Start(TutDataAction? step, Action? onComplete)
    {
        // The count grows with each lesson added, so a second call in the same test gets another
        // name.
        string name = $"test{GameData.AllTutorial.Count}";
        GameData.AllTutorial[name] = new TutData { tutName = name, listAction = step is null ? [] : [step] };
        System.OnTriggerTut(name, null, false, onComplete);
    }

    private static void AssertFree()
    {
        Assert.Null(System.currentTutName);
        Assert.False(System.isOnTutorial);
        Assert.False(IsShown("objMask"));
        Assert.False(IsShown("holeMask"));
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
        Assert.NotEmpty(Player.Reachable<Button>());
    }
}
