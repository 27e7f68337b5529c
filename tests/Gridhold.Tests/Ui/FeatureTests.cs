/*
 * Checks how progress opens features, how newly opened ones are announced, and how the red dots,
 * called pins in the code, follow the state of the game. Most tests start to home with a chosen
 * chapter and level, then change GameData or call a system directly and look at the events raised
 * or the objects shown. Unlocks pass through two stages, an event after the reward is claimed and
 * a queued task that home plays when it is entered. Pins form a tree in which a parent answers for
 * its children.
 */
namespace Gridhold.Tests;

public sealed class FeatureTests : UiTest
{
    /// <summary>
    /// The tavern opens at chapter 1, level 3. The last row shows that the chapter counts before
    /// the level: 2 - 1 is further than 1 - 3 although its level is lower.
    /// </summary>
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(1, 2, false)]
    [InlineData(1, 3, true)]
    [InlineData(1, 5, true)]
    [InlineData(2, 1, true)]
    public void A_feature_opens_with_the_players_progress(int chapter, int level, bool isUnlocked)
    {
        StartToHome(change: player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (chapter, level));
        Assert.Equal(isUnlocked, GlobalFeatureData.CheckIsUnlock(FeatureType.Tavern));
        Assert.False(GlobalFeatureData.CheckIsUnlock(FeatureType.Guild));
        Assert.True(GlobalFeatureData.CheckIsUnlock(FeatureType.Lobby));
        Assert.Equal(isUnlocked, GlobalFeatureData.GetIsUnlock(FeatureType.Tavern));
    }

    [Fact]
    public void The_campaign_opens_one_thing_at_a_time_and_says_why()
    {
        StartToHome();
        FeatureData[] shown = [.. GameData.allFeature.dictFeatureData.Values.Where(static row => row.isUnlockView)];
        Assert.All(shown, static row => Assert.NotEmpty(row.info));
        // No two announced features share a chapter and level, so there is never a tie about which
        // one comes next.
        Assert.Equal(shown.Length, shown.Select(static row => (row.chapterID, row.levelID)).Distinct().Count());
        Assert.Equal(["Tavern", "New gears for your team. Summon your first one!", "Unlocks at Level 1 - 3"], FeatureLock.Describe(FeatureLock.FindNext()!.featureType));
        // Chapter 9 lies beyond every announced feature, so there is no next one and null is the
        // answer.
        GameData.userData.userProgress.normalProgress.chapter = 9;
        Assert.Null(FeatureLock.FindNext());
    }

    [Theory]
    [InlineData(2, 3, FeatureType.Dungeon, FeatureType.Tower)]
    [InlineData(3, 3, FeatureType.Dungeon, FeatureType.Tower, FeatureType.Arena, FeatureType.Ad_Gear)]
    public void The_world_shows_what_is_open_and_what_comes_next(int chapter, int level, params FeatureType[] shown)
    {
        StartToHome(change: player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (chapter, level));
        Player.Tap(Find("tab_world"));
        Run(1);
        // The order counts as well as the content, since the sequences are compared one by one.
        Assert.Equal(shown, Find("cards").Children.Where(static card => card.Active).Select(static card => card.GetComponent<FeatureHandler>()!.feature));
        Player.Tap(Find("cards").Children[0]);
        Run(1);
        Assert.True(IsShown("objDungeon"));
    }

    [Fact]
    public void What_a_won_level_unlocks_is_shown_at_home_and_flies_to_its_button()
    {
        // One level short of the tavern, so that the step to level 3 unlocks exactly one feature.
        StartToHome(change: static player => player.userProgress.normalProgress.level = 2);
        var raised = new List<FeatureType>();
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, args => raised.Add(args.featureType));
        GameData.userData.userProgress.normalProgress.level = 3;
        ActionArgs.Raise(ActionType.LevelEnd);
        // The end of the level alone must not announce anything; the event waits until the reward
        // has been claimed.
        Assert.Empty(raised);
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Assert.Equal([FeatureType.Tavern], raised);
        Run(0.2);
        Assert.True(IsShown("feature_entrance_tavern"));

        // Home is entered again.
        Game.Instance.OnChangeState(GameStates.Pause);
        // Entering home is what plays the queued task, so the state has to be left and entered
        // again.
        Game.Instance.OnChangeState(GameStates.Home);
        Run(3.2);
        Player.Tap(Find("ui_feature").GetComponentInChildren<Button>()!);
        Run(2);
        // After the tap the task must be gone from the record, and neither its panel nor the mask
        // may be left on the screen.
        Assert.Empty(GameData.userData.userSequenceTask.listSeqTask);
        Assert.False(IsShown("ui_feature"));
        Assert.False(IsShown("objMask"));
    }

    [Fact]
    public void Tasks_run_one_after_another_even_if_one_is_over_at_once()
    {
        StartToHome();
        string plot = GameData.AllPlot.Keys.First();
        SequenceTaskSystem.Instance.AddPlotSeq("never_heard_of");
        SequenceTaskSystem.Instance.AddPlot(plot);
        SequenceTaskSystem.Instance.AddPlot(plot);
        SequenceTaskSystem.Instance.AddFeatureSeq(FeatureType.Shop);
        // Four calls leave three tasks, and the feature stands first although it was added last.
        Assert.Equal([SequenceTaskType.Feature, SequenceTaskType.Plot, SequenceTaskType.Plot], GameData.userData.userSequenceTask.listSeqTask.Select(static task => task.seqTaskType));
        int saved = 0;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => saved += args.action == ActionType.OnSeqTaskComplete ? 1 : 0);
        SequenceTaskSystem.Instance.OnStarTriggerSeq();
        SequenceTaskSystem.Instance.OnStarTriggerSeq();
        Run(3.2);
        // Starting twice and waiting 3.2 seconds reports no completed task and leaves three in the
        // list. The counter only rises for OnSeqTaskComplete; other actions add 0.
        Assert.Equal((0, 3), (saved, GameData.userData.userSequenceTask.listSeqTask.Count));
    }

    [Fact]
    public void A_parent_shows_its_dot_while_any_child_does()
    {
        var root = new PinNode { isPined = true };
        PinNode[] children = [new() { isPined = true, parentNode = root }, new() { isPined = true, parentNode = root }];
        root.childNodes = [.. children];
        var seen = new List<bool>();
        root.PinUI_Update = seen.Add;
        // The parent hears true while the second child is still on, false once both are off, and
        // true when the first comes back. Switching off a child that is already off reports
        // nothing, so four calls give three entries.
        children[0].SetNewPinState(false);
        children[1].SetNewPinState(false);
        children[1].SetNewPinState(false);
        children[0].SetNewPinState(true);
        Assert.Equal([true, false, true], seen);
    }

    [Fact]
    public void The_developers_switch_turns_every_dot_on_and_off()
    {
        StartToHome();
        PinSystem.Instance.SwitchTestPin();
        Assert.All(PinSystem.Instance.pinGraph.Values, static pin => Assert.True(pin.isPined));
        // The second call turns every pin off and doesn't bring back the states from before the
        // first.
        PinSystem.Instance.SwitchTestPin();
        Assert.All(PinSystem.Instance.pinGraph.Values, static pin => Assert.False(pin.isPined));
    }

    /// <summary>
    /// At level 4 the limit is exactly 20 shards. At level 5 the same 20 are too few and 30 are
    /// enough, so the need grows with the level.
    /// </summary>
    [Theory]
    [InlineData(4, 19, false)]
    [InlineData(4, 20, true)]
    [InlineData(5, 20, false)]
    [InlineData(5, 30, true)]
    public void New_shards_tell_whether_a_gear_can_grow(int level, int shards, bool canGrow)
    {
        // The player owns this one gear only, so no other can add a report of its own.
        StartToHome(change: player => player.userGear.dictGear = new() { ["101_gatling"] = new() { level = level } });
        var told = new List<bool>();
        PinSystem.Instance.OnGearPinCheck += told.Add;
        // Writing to the dictionary tells nobody, so the change is reported by hand below. The
        // item's name is "item_shard_gear_" followed by the gear's key.
        GameData.userData.userItem.userItemDict["item_shard_gear_101_gatling"] = shards;
        PinSystem.Instance.OnItemChanged(new ItemChangeArgs { listItem = ["item_coin", "item_shard_gear_101_gatling"] });
        PinSystem.Instance.CheckGearStartPin();
        // One report is expected from both calls together, even though the change lists coins as
        // well.
        Assert.Equal([canGrow], told);
    }

    [Fact]
    public void Dots_follow_what_features_report()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 3);
        SceneObject dot = Find("feature_entrance_tavern").Find("pinObject")!;
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs("pin_tavern", false));
        Assert.False(dot.Active);
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs("pin_tavern", true));
        Assert.True(dot.Active);
        // A pin that doesn't exist has to be ignored; the test fails if the event throws.
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs("pin_of_nobody", true));
    }
}
