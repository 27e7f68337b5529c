namespace Gridhold.Tests;

/// <summary>Real levels of the real game, from the landing to their end.</summary>
public sealed partial class WholeBattleTests : GameTest
{
    private readonly List<string> popups = [];
    private List<BattleBrickArgs> offers = [];
    private BattleHarness harness;

    public WholeBattleTests()
    {
        harness = Open(Loop);
    }

    private static BattleSystem System => BattleSystem.Instance;

    private static BaseObject Base => BaseControl.Instance.BaseObject!;

    [Fact]
    public void A_won_wave_is_saved_and_the_next_prepared()
    {
        StartArmed();
        Assert.Equal(BattlePhase.Prepare, harness.Fight());
        Assert.Equal(2, BattleData.currentWave.Value);
        Assert.Equal(15, BattleData.battleTokenEarned);
        Assert.Equal(0, UnitSystem.Instance.GetCurrentEnemyCount());
        UserBattleData saved = UserBattleData.Load();
        Assert.Equal((true, 1, 1), (saved.isReady, saved.currentWave, GameData.userData.userProgress.normalProgress.bestWave));
    }

    [Fact]
    public void A_fallen_base_can_stand_again_once()
    {
        harness.Start(1, 1);
        harness.Place("301_power", 1, 2, 3);
        Assert.Equal(BattlePhase.Fallen, harness.Fight());
        System.OnPause();
        Assert.Empty(popups);
        harness.Run(3.1);
        Assert.Equal(["popup_battle_revive"], popups);

        BattleBehaviourManager.Instance.SetPause(false);
        System.OnRevive();
        Assert.Equal((BattlePhase.Prepare, 1, Base.MaxHealth), (System.Phase, BattleData.currentWave.Value, Base.Health));
        Assert.Equal((0, true), (UserBattleData.Load().currentWave, UserBattleData.Load().isReady));

        Assert.Equal(BattlePhase.Fallen, harness.Fight());
        harness.Run(3.1);
        Assert.Equal((BattlePhase.Settled, 1), (System.Phase, popups.Count));
    }

    [Fact]
    public void A_wave_that_is_won_can_not_be_lost_any_more()
    {
        StartArmed();
        System.OnWaveFight();
        harness.Until(() => System.Phase == BattlePhase.Won, "The wave isn't won");
        Base.OnDamage(1e9f);
        Assert.Equal(BattlePhase.Won, System.Phase);
        harness.Run(1.1);
        Assert.Equal((BattlePhase.Prepare, 2), (System.Phase, BattleData.currentWave.Value));
        Base.OnDamage(100);
        Assert.Equal(Base.MaxHealth - 100, Base.Health);
    }

    [Fact]
    public void A_wave_that_is_lost_can_not_be_won_any_more()
    {
        StartArmed();
        System.OnWaveFight();
        harness.Until(() => System.enemySpawner.isSpawnComplete, "The enemies don't come");
        Base.OnDamage(1e9f);
        UnitSystem.Instance.KillAllUnits();
        harness.Run(2);
        Assert.Equal((BattlePhase.Fallen, 1), (System.Phase, BattleData.currentWave.Value));
    }

    [Fact]
    public void The_end_of_a_wave_waits_for_what_the_player_is_choosing()
    {
        StartArmed();
        System.OnWaveFight();
        harness.Until(() => System.Phase == BattlePhase.Won, "The wave isn't won");
        BattleBehaviourManager.Instance.SetPause(true);
        harness.Run(5);
        Assert.Equal(BattlePhase.Won, System.Phase);
        BattleBehaviourManager.Instance.SetPause(false);
        Tick(2);
        Assert.Equal(BattlePhase.Prepare, System.Phase);
    }

    [Fact]
    public void A_lesson_whose_moment_has_passed_is_left_out()
    {
        StartArmed();
        harness.Fight();
        // The third wave teaches to expand the deck.
        harness.Fight();
        Run(1);
        System.OnWaveFight();
        Run(2);
        Assert.Null(TutSystem.Instance.currentTutName);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void Nothing_of_a_battle_outlives_it()
    {
        StartArmed();
        System.OnWaveFight();
        harness.Until(() => System.Phase == BattlePhase.Won, "The wave isn't won");
        LevelControl.OnQuitLevel(false);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        harness.Run(5);
        Assert.Equal((BattlePhase.None, 1), (System.Phase, BattleData.currentWave.Value));
        Assert.Null(BaseControl.Instance.BaseObject);
        Assert.False(UserBattleData.Load().isReady);
        Assert.Empty(popups);
    }

    [Fact]
    public void A_wave_without_enemies_ends()
    {
        StartArmed();
        MapControl.Instance.LevelData.spawnPointData.Clear();
        ExpectError("the map has no main point for wave 1");
        Assert.Equal(BattlePhase.Prepare, harness.Fight());
    }

    [Fact]
    public void An_empty_board_does_not_fight()
    {
        harness.Start(1, 1);
        Assert.False(System.OnWaveFight());
        Assert.Equal(BattlePhase.Prepare, System.Phase);
    }

    [Fact]
    public void The_opening_battle_falls_at_last_and_leads_home()
    {
        GameData.userData.userProgress.isFirstGame = true;
        bool isOver = false;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => isOver |= args.action == ActionType.CompleteOpeningBattle);
        LevelControl.OnPlayLevel(LevelType.Normal, 0, 0, ChapterMode.Normal, null);
        harness.Until(() => BattleGridControl.Instance.listBrickObject.Count > 10, "The opening board isn't set");
        harness.Run(1);
        Assert.True(System.OnWaveFight());
        harness.Run(20);
        Assert.Equal(Base.MaxHealth, Base.Health);
        harness.Until(() => UIMain.Instance.groupActive.Find("ui_storyboard") is not null, "The opening battle doesn't end");
        harness.Run(1);
        Assert.False(isOver);
        StoryboardSystem.Instance.OnClose();
        harness.Until(() => isOver, "The story leads nowhere");
        Assert.False(GameData.userData.userProgress.isFirstGame);
        harness.Run(1);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
    }

    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        List<string> first = Record();
        List<string> second = Record();
        Assert.Equal(first, second);
    }

    private static string[] Board() => [.. BattleGridControl.Instance.listBrickArgs.Values.Select(brick => $"{brick.gearName} {brick.level} {brick.x} {brick.y}")];

    private void StartArmed()
    {
        harness.Start(1, 1);
        harness.Place("101_gatling", 4, 1, 2);
        harness.Place("101_gatling", 4, 2, 3);
        harness.Place("101_gatling", 4, 3, 4);
    }

    private BattleHarness Open(MainLoop loop)
    {
        var opened = new BattleHarness(loop);
        opened.Open();
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, args =>
        {
            // New enemies are shown beside the fight and hold nothing up.
            if (args is not PopupBattleBioArgs) popups.Add(args.target);
        });
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, args => offers = args.listBrickArgs!);
        return opened;
    }

    private List<string> Record()
    {
        Scene.Current.Clear();
        Tick();
        var loop = new MainLoop(seed: 1);
        harness = Open(loop);
        StartArmed();
        System.OnWaveFight();
        List<string> record = [];
        while (System.Phase == BattlePhase.Fight && record.Count < 5000)
        {
            loop.Tick();
            record.Add($"{Rng.Rules.State} {BattleData.enemyCount.Value} {BattleData.totalDamage} {Base.Health}");
        }
        return record;
    }
}
