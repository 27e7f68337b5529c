/*
 * Plays conversations through PlotSystem and sequences through PlotSequenceSystem, as a player
 * would, with taps and passing time. A test triggers a plot with a callback, lets time run or
 * taps, and then checks the callback, the coins, the pause state and the open UI. Callbacks add
 * different amounts to one counter where several plots compete, so that the sum tells which of
 * them ran. Time moves only through Run, hence a check straight after a call sees what happened
 * inside that call.
 */
namespace Gridhold.Tests;

public sealed class PlotTests : UiTest
{
    /// <summary>
    /// Read from the assets, so a plot added to all_plot is tested without a change here.
    /// </summary>
    public static TheoryData<string> AllPlots => [.. Assets.Get<PlotDataCollection>("all_plot")!.listPlotData.Select(static plot => plot.plotName)];

    [Theory]
    [MemberData(nameof(AllPlots))]
    public void Every_conversation_can_be_tapped_through(string plotName)
    {
        StartToHome();
        PlotData plot = GameData.AllPlot[plotName];
        int had = plot.rewardName.Length > 0 ? ItemSystem.Instance.GetItemNum(plot.rewardName) : 0;
        bool isDone = false;
        PlotSystem.Instance.OnTriggerPlot(plotName, () => isDone = true);
        int taps = 0;
        // Forty rounds of half a second bound the wait; a plot that hangs fails at the assertion
        // after the loop.
        for (int i = 0; i < 40 && !isDone; i++)
        {
            Run(0.5);
            // Bubbles in battle pass by themselves, so only time is given to them.
            if (isDone || plot.sceneType == PlotSceneType.BattleBubble) continue;
            Player.Tap(Player.Reachable<Button>()[^1]);
            taps++;
        }
        Assert.True(isDone);
        Run(0.5);
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
        if (plot.rewardName.Length > 0) Assert.Equal(had + plot.rewardNum, ItemSystem.Instance.GetItemNum(plot.rewardName));
        // A line takes up to two taps, one to finish its typing and one to go on, with one to
        // spare: three lines allow seven.
        Assert.InRange(taps, 0, 2 * plot.listPlotItem.Count + 1);
    }

    [Fact]
    public void A_conversation_waits_for_an_answer_and_pays_once()
    {
        StartToHome();
        int coins = ItemSystem.Instance.GetItemNum(ConstantItem.COIN);
        int done = 0;
        PlotSystem.Instance.OnTriggerPlot("plot_welcome", () => done++);
        Run(0.5);
        SceneObject surface = Find("maskContinueCanvasGroup");
        Player.Tap(surface);
        Run(0.5);
        // While the answer is awaited, the surface that continues the talk is out of reach and the
        // tap throws.
        Assert.Throws<InvalidOperationException>(() => Player.Tap(Find("objOption").Parent!.Find("maskContinueCanvasGroup")!));
        Player.Tap(Find("objOption").GetComponentsInChildren<Button>().Last());
        Run(0.4);
        Assert.Equal([Text("plot_welcome/1"), Text("plot_welcome/who")], Lines());
        for (int i = 0; i < 3; i++)
        {
            Player.Tap(surface);
            Run(0.4);
        }
        // The reward is booked before the conversation has ended: the coins are there while the
        // callback has not run.
        Assert.Equal((0, coins + 1000), (done, ItemSystem.Instance.GetItemNum(ConstantItem.COIN)));
        // Asked for again, it stays where it is.
        PlotSystem.Instance.OnTriggerPlot("plot_welcome", () => done += 10);
        // The second trigger replaced the callback but kept the place and the reward. This tap
        // ends the talk with 10, where 11 would mean that the first callback ran as well.
        Player.Tap(surface);
        Run(0.4);
        Assert.Equal((10, coins + 1000), (done, ItemSystem.Instance.GetItemNum(ConstantItem.COIN)));
    }

    [Fact]
    public void Remarks_go_by_themselves_and_hold_nothing_up()
    {
        StartToHome();
        bool isDone = false;
        PlotSystem.Instance.OnTriggerPlot("plot_bubble_first_wave", () => isDone = true);
        Run(0.5);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
        Assert.Contains(Player.Reachable<Button>(), static button => button.Object.Path.Contains("objBtnPlay", StringComparison.Ordinal));
        // That makes 6.3 seconds since the trigger, still too early; the next 1.2 bring it to 7.5,
        // when the remark must be over.
        Run(5.8);
        Assert.False(isDone);
        Run(1.2);
        Assert.True(isDone);
    }

    [Fact]
    public void A_new_conversation_takes_over_with_all_that_the_old_one_held()
    {
        StartToHome();
        int done = 0;
        PlotSystem.Instance.OnTriggerPlot("plot_bubble_first_wave", () => done++);
        Run(1);
        PlotSystem.Instance.OnTriggerPlot("plot_boss_01", () => done += 10);
        Run(4);
        // The remark's wait is gone: the first line of the other still stands.
        Assert.Equal(Text("plot_boss_01/1"), Find("content").GetComponent<Label>()!.Text);
        PlotSystem.Instance.OnTriggerPlot("plot_bubble_first_wave", () => done += 100);
        Run(8);
        // The callbacks add 1, 10 and 100, so exactly 100 means that the two replaced
        // conversations never reported an end.
        Assert.Equal(100, done);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void A_text_types_itself_until_it_is_tapped()
    {
        StartToHome();
        PlotSystem.Instance.OnTriggerPlot("plot_boss_02", null);
        Run(0.1);
        Label content = Find("content").GetComponent<Label>()!;
        Assert.InRange(content.Text.Length, 1, 20);
        // The first tap completes the line at once, with no time passing; only the second goes on
        // to the next line.
        Player.Tap(Player.Reachable<Button>()[^1]);
        Assert.Equal(Text("plot_boss_02/1"), content.Text);
        Player.Tap(Player.Reachable<Button>()[^1]);
        Run(1);
        Assert.Equal(Text("plot_boss_02/2"), content.Text);
    }

    [Fact]
    public void What_does_not_exist_is_over_at_once()
    {
        StartToHome();
        ExpectError("there is no plot nothing");
        ExpectError("there is no sequence nothing");
        ExpectError("there is no tutorial nothing");
        int done = 0;
        PlotSystem.Instance.OnTriggerPlot("nothing", () => done++);
        PlotSequenceSystem.Instance.OnStartPlotSeq("nothing", () => done++);
        TutSystem.Instance.OnTriggerTut("nothing", null, false, () => done++);
        // No time has run since the calls, so the three callbacks must have come from within them;
        // a caller waiting for one would otherwise hang.
        Assert.Equal(3, done);
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
    }

    [Fact]
    public void Leaving_the_scene_ends_its_stories()
    {
        StartToHome();
        bool isDone = false;
        PlotSequenceSystem.Instance.OnStartPlotSeq("seq_tavern", () => isDone = true);
        Run(0.5);
        Game.Instance.OnChangeState(GameStates.Pause);
        Run(5);
        Assert.Null(PlotSystem.Instance.currentPlotData);
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
        // A story cut off by a change of state is dropped without its callback, so what should
        // follow it does not start.
        Assert.False(isDone);
    }

    private static IEnumerable<string> Lines() =>
        Find("objLobby").GetComponentsInChildren<PlotLobbySlotView>().Select(static line => line.Object.GetComponentInChildren<Label>()!.Text);

    private static string Text(string key) => LocalizationUtility.GetPlotLocalization("plot/" + key);
}
