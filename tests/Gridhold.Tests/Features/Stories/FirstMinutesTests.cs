/*
 * Plays the opening as a new player would: the staged first battle, the story, the profile and the
 * first real fight with its lesson. Further tests leave that path by fighting early, quitting the
 * opening battle or meeting a lesson with no tokens. Until waits for a state or fails after a time
 * limit, and Drag moves things between positions that Cell and Offer work out on the screen.
 * Lessons are followed by their name in TutSystem, so each step must wait for its lesson before
 * acting.
 */
namespace Gridhold.Tests;

/// <summary>A new player's first minutes, by taps and drags, with some wrong ones.</summary>
public sealed class FirstMinutesTests : UiTest
{
    private static BattleGridControl Grid => BattleGridControl.Instance;

    [Fact]
    public void From_the_first_start_into_the_first_real_fight()
    {
        GameProgram.Start();
        Until(() => TutSystem.Exists && TutSystem.Instance.currentTutName == "tut_c000_00_b00_fight", 20);
        Run(0.5);

        // There is one answer, and no harm in looking for others.
        Assert.Equal([(1, 2)], Grid.GetAllUnlockedGridList().Select(static cell => (cell.x, cell.y)));
        Assert.True(BattleInputControl.Instance.isGridDragForbidden);
        Assert.Empty(Player.Reachable<Button>());
        // Neither drag may change anything: dragging on the grid is forbidden, and the cell (3, 3)
        // is still locked.
        Drag(Cell(2, 4), Cell(1, 2));
        Drag(Offer(), Cell(3, 3));
        Assert.Single(BattleBrickShopControl.Instance.listSlot);
        Assert.Equal("tut_c000_00_b00_fight", TutSystem.Instance.currentTutName);
        Drag(Offer(), Cell(1, 2));
        Assert.Equal("101_gatling_5_1", Grid.GetMappingBrick(1, 2)!.args.gearName);
        Run(1);
        Player.Tap(Assert.Single(Player.Reachable<Button>()));
        Assert.False(BattleInputControl.Instance.isGridDragForbidden);
        Assert.True(BattleData.isOnFight);

        // The old fortress falls, whatever stands on it.
        Until(() => BaseControl.Instance.BaseObject!.Health <= 0f, 60);
        Until(() => IsShown("ui_storyboard"), 5);
        Run(1);
        // A touch beside the skip button must not end the story.
        Player.Tap(new Vector2(540f, 900f));
        Run(1);
        Assert.True(IsShown("ui_storyboard"));
        Player.Tap(Find("objSkip"));
        Run(0.5);
        Player.Tap(new Vector2(540f, 900f));
        Player.Tap(new Vector2(540f, 900f));
        Until(() => IsShown("ui_profile_id"), 10);
        Assert.False(GameData.userData.userProgress.isFirstGame);
        Run(1);
        Player.Tap(Player.Reachable<Button>()[^1]);

        // Talk, and the way to the first planet.
        for (int i = 0; i < 12 && Game.Instance.CurrentState == GameStates.Home; i++)
        {
            Run(1.5);
            // Asked again, because the battle may have begun while the game ran on.
            if (Game.Instance.CurrentState == GameStates.Home) Player.Tap(Player.Reachable<Button>()[^1]);
        }
        Until(() => TutSystem.Instance.currentTutName == "tut_c001_01_m01_deploy_gear", 15);
        Run(0.5);
        Assert.True(BattleInputControl.Instance.isTutorialHelper);
        // Three offers go side by side into one row. The lesson holds until the last of them is
        // placed.
        Drag(Offer(), Cell(1, 3));
        Drag(Offer(), Cell(2, 3));
        Assert.Single(BattleBrickShopControl.Instance.listSlot);
        Drag(Offer(), Cell(3, 3));
        Assert.Empty(BattleBrickShopControl.Instance.listSlot);
        Assert.False(BattleInputControl.Instance.isTutorialHelper);
        Run(1);
        Player.Tap(Assert.Single(Player.Reachable<Button>()));
        Run(1);
        Assert.Equal(BattlePhase.Fight, BattleSystem.Instance.Phase);
        Assert.Null(TutSystem.Instance.currentTutName);
    }

    [Fact]
    public void Who_fights_before_the_lesson_comes_needs_no_lesson()
    {
        GameProgram.Start();
        Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Battle && Player.Reachable<Button>().Count > 0, 20);
        // Starts the fight before the lesson has come up. A lesson appearing now would pause a
        // battle that is already running.
        Player.Tap(Player.Reachable<Button>()[^1]);
        Assert.True(BattleData.isOnFight);
        Run(3);
        Assert.Null(TutSystem.Instance.currentTutName);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void Without_power_the_fortress_falls_soon_however_few_attack_it()
    {
        GameProgram.Start();
        Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Battle && Player.Reachable<Button>().Count > 0, 20);
        Player.Tap(Player.Reachable<Button>()[^1]);
        // So much health that the few attackers can't be the reason for the fall, which must still
        // come within 45 seconds.
        BaseControl.Instance.BaseObject!.Health = 1e9f;
        Until(() => IsShown("ui_storyboard"), 45);
    }

    [Fact]
    public void The_page_is_whole_after_an_opening_battle_that_was_left()
    {
        GameProgram.Start();
        Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Battle && Player.Reachable<Button>().Count > 0, 20);
        // The opening battle hides this button, and leaving that battle early must not keep it
        // hidden in the next one.
        Assert.False(IsShown("btn_preview"));
        Game.Instance.OnChangeState(GameStates.Pause);
        Game.Instance.OnChangeState(GameStates.Home);
        Run(1);
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null);
        Run(7);
        Assert.True(IsShown("btn_preview"));
    }

    [Fact]
    public void The_deck_can_be_enlarged_by_someone_without_tokens_and_with_a_full_shop()
    {
        StartToHome();
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null);
        Until(() => TutSystem.Instance.currentTutName == "tut_c001_01_m01_deploy_gear", 20);
        // Ends the lesson that is running, so that the one for enlarging the deck can be triggered
        // by hand.
        TutSystem.Instance.OnLeaveScene();
        // Spends every token, so the lesson has to work without the player paying.
        BattleData.UseBattleToken(BattleData.battleToken);
        BattleData.currentWave.Value = 3;
        // The values above were set behind the page's back, so it has to be told to draw them.
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_MERGE_REFRESH_UI, new UIBattleMergeArgs());
        bool isDone = false;
        TutSystem.Instance.OnTriggerTut("tut_c001_01_m03_expand", null, false, () => isDone = true);
        Run(1);
        Player.Tap(Assert.Single(Player.Reachable<Button>()));
        Run(1);
        BattleBrickObjectUI tile = BattleBrickShopControl.Instance.Items.Single(static item => item.args.gearType == GearType.Tile);
        int cells = Grid.GetAllUnlockedGridList().Count;
        // This cell is already open, so the tile has no place there and the lesson goes on.
        Drag(tile.Object.Position, Cell(2, 3));
        Assert.False(isDone);
        // Looked up again, since the refused drag may have replaced the object in the shop.
        tile = BattleBrickShopControl.Instance.Items.Single(static item => item.args.gearType == GearType.Tile);
        (int x, int y) = Edge(tile.args.shape);
        // The offset for the shape is in cells. Multiplying it by the distance between two
        // neighbouring cells on the screen turns it into pixels.
        Drag(tile.Object.Position, Cell(x, y) + (BattleUtil.GetGearWorldPosOffset(tile.args.shape) * (Cell(1, 0) - Cell(0, 0)).X));
        Assert.True(isDone);
        Assert.True(Grid.GetAllUnlockedGridList().Count > cells);
        Assert.Equal(3, BattleBrickShopControl.Instance.listSlot.Count);
    }

    /// <summary>
    /// Searches row by row for the first place where the whole shape lies on closed cells and
    /// touches an open one. It throws if there is none.
    /// </summary>
    private static (int X, int Y) Edge(GearShape shape) =>
        (from y in Enumerable.Range(0, BattleGridControl.GRID_HEIGHT)
         from x in Enumerable.Range(0, BattleGridControl.GRID_WIDTH)
         where Grid.CheckIsAllGridLockOrBlock(x, y, shape) && Grid.CheckIsContainUnlockOrUnblockAdjacentGrid(x, y, shape)
         select (x, y)).First();

    private static Vector2 Cell(int x, int y) => CameraManager.Instance.WorldToScreenPos(Grid.GetWorldPosFromAxis(x, y));

    /// <summary>
    /// Asked for on each drag, because the first offer changes once one has been placed.
    /// </summary>
    private static Vector2 Offer() => BattleBrickShopControl.Instance.Items.First().Object.Position;

    /// <summary>
    /// The pause afterwards lets the dropped piece settle before the next step looks at it.
    /// </summary>
    private void Drag(Vector2 from, Vector2 to)
    {
        Player.Drag(from, to, 0.3);
        Run(0.6);
    }

    /// <summary>
    /// Tests the condition before the first tick, so a state that already holds costs no time.
    /// </summary>
    private void Until(Func<bool> condition, double seconds)
    {
        for (double end = GameTime.RealNow + seconds; !condition();)
        {
            Assert.True(GameTime.RealNow < end, "It doesn't come");
            Tick();
        }
    }
}
