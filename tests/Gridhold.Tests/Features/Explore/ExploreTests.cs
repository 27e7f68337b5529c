/*
 * Plays the explore map from saved nodes to paid rewards. A node goes from scanned (isExplored) to
 * counting down (isCounting), ready (isReadyToClaim) and cleared (isClear), where events and
 * fights skip the countdown. Load starts the game with chosen seeds, OpenPage returns the node
 * views in the order of the saved list, and Confirm presses the popup's button. Several tests
 * claim twice or restart the game, because rewards must be paid exactly once.
 */
namespace Gridhold.Tests;

/// <summary>A visit to the explore map: scanning, searching, fighting, and whatever the clock does meanwhile.</summary>
public sealed class ExploreTests : GameTest
{
    /// <summary>At the first level, whatever the game's content.</summary>
    private const int BATTLE = 123456;
    private const int CHEST = 500000;
    private const int EVENT = 100007;

    private readonly BattleHarness harness;

    /// <summary>
    /// The game isn't opened here, since every test first prepares its own player and opens the
    /// harness with it.
    /// </summary>
    public ExploreTests() => harness = new BattleHarness(Loop);

    private static ExploreSystem Explore => ExploreSystem.Instance;

    private static UserExplore User => GameData.userData.userExplore;

    private static int Tokens => ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PET);

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    [Fact]
    public void A_chest_is_scanned_searched_and_paid_once()
    {
        Load(CHEST, CHEST + 1);
        ExploreNodeView view = OpenPage()[0];
        Tap(view);
        // One second is too short for a scan, and the second tap meanwhile must not finish it; 2.5
        // seconds after the first tap it is done.
        Run(1);
        Tap(view);
        Assert.False(User.listExplore[0].isExplored);
        Run(1.5);
        Assert.True(User.listExplore[0].isExplored);

        Confirm(view);
        Assert.Equal((true, 120), (User.listExplore[0].isCounting, User.listExplore[0].remainTimer));
        // While the countdown of 120 seconds runs, a tap doesn't open the popup.
        Tap(view);
        Run(0.5);
        Assert.False(IsOpen<PopupExploreNodeInfo>());
        Run(121);
        // The end of the countdown only makes the chest ready; no tokens are paid until it is
        // claimed.
        Assert.Equal((true, false, 0), (User.listExplore[0].isReadyToClaim, User.listExplore[0].isCounting, Tokens));

        Confirm(view);
        // The node is already cleared, so playing or passing it again must add neither tokens nor
        // experience.
        Explore.OnPlayExplore(0);
        Explore.OnPassExplore();
        Assert.Equal((1000, 1, true, false), (Tokens, User.exploreExp, User.listExplore[0].isClear, view.Object.Active));
        Restart();
        Explore.OnPlayExplore(0);
        Assert.Equal((1000, 1), (Tokens, User.exploreExp));
    }

    [Fact]
    public void What_a_node_brings_explains_itself()
    {
        Load(CHEST);
        User.listExplore[0].isExplored = true;
        Tap(OpenPage()[0]);
        Run(0.5);
        // The last visible tile is the gear shard, whose usage text the tooltip has to show.
        new Player(Loop).Tap(Scene.Current.FindAll<ItemViewSlot>().Last(static tile => tile.Object.ActiveInHierarchy).Object);
        Run(0.5);
        Assert.Contains(LocalizationUtility.GetLocalization("item/use_shard_gear"), Scene.Current.FindAll<TooltipViewText>().Last().Object.GetComponentsInChildren<Label>().Select(static line => line.Text));
    }

    /// <summary>
    /// From 1800 seconds, an absence of 100 leaves about 1700 and one of 1800 or more completes the
    /// search. The huge value doesn't fit an int, so the sum must not wrap round. A save time in
    /// the future, as with -5000, counts as no absence.
    /// </summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(1800, true)]
    [InlineData(10_000_000_000, true)]
    [InlineData(-5000, false)]
    public void Searches_go_on_without_the_game_and_never_backwards(long away, bool isDone)
    {
        UserData player = BattleHarness.NewPlayer();
        // A login of today keeps the map; a login a day old would replace it.
        player.userAccount.loginTime = Clock.UnixSeconds;
        player.userAccount.saveTime = Clock.UnixSeconds - away;
        player.userExplore.listExplore = [new UserExploreData { randomSeed = CHEST, isExplored = true, isCounting = true, remainTimer = 1800 }];
        harness.Open(player);
        UserExploreData node = User.listExplore[0];
        Assert.Equal((isDone, !isDone), (node.isReadyToClaim, node.isCounting));
        // Up to ten seconds may pass while the game opens, so 100 seconds away allows 1690 to
        // 1700.
        if (!isDone) Assert.InRange(node.remainTimer, 1790 - Math.Max(0, away), 1800 - Math.Max(0, away));
    }

    [Fact]
    public void Fights_are_lost_and_won_on_the_field()
    {
        UserData player = BattleHarness.NewPlayer();
        player.userAccount.loginTime = Clock.UnixSeconds;
        player.userExplore.listExplore = [new UserExploreData { randomSeed = BATTLE, isExplored = true }];
        player.userTower.towerPassNum = 4;
        harness.Open(player);
        harness.Run(1);
        OpenPage();
        Assert.False(Fight(gearLevel: 1));
        Assert.Equal((false, 0, 0), (User.listExplore[0].isClear, User.exploreExp, Tokens));

        // Read before the victory, while the node is still the current one and nothing has been
        // paid.
        List<RewardArgs> rewards = Explore.GetCurrentEventReward();
        Assert.True(Fight(gearLevel: 100));
        Assert.Equal((true, 1), (User.listExplore[0].isClear, User.exploreExp));
        Assert.All(rewards, static reward => Assert.Equal(reward.num, ItemSystem.Instance.GetItemNum(reward.reward)));

        bool Fight(int gearLevel)
        {
            foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = gearLevel;
            var pawns = new PawnHarness(harness, Loop);
            // The battle is entered through the map and not from ready-made arguments, so the
            // result finds its way back to the node.
            pawns.Prepare(["pawn_102_missile", "pawn_104_frost", "pawn_103_bomb", "pawn_101_gatling"], () => Explore.OnPlayExplore(0));
            pawns.Start();
            bool isWon = pawns.Fight().IsWon;
            pawns.Leave();
            harness.Until(static () => IsOpen<UIExplore>(), "The map doesn't come back");
            return isWon;
        }
    }

    [Fact]
    public void A_fight_is_paid_once_also_if_the_game_ends_before_the_claim()
    {
        Load(BATTLE, CHEST);
        Explore.OnExplore(0);
        ExploreNodeView[] views = OpenPage();
        // Still being scanned when the fight begins.
        Tap(views[1]);
        // The scan takes longer than these two seconds, and the page goes away with the fight, so
        // two more seconds there don't complete it.
        Run(2);
        Explore.OnPlayExplore(0);
        harness.Until(static () => Game.Instance.CurrentState == GameStates.PawnBattle, "There is no fight");
        Run(2);
        Assert.False(User.listExplore[1].isExplored);

        EndSystem.Instance.OnPawnOpen(new EndArgs { isWin = false });
        // Claiming after a defeat pays nothing and leaves the node open, which is why it can be
        // fought again below.
        EndSystem.Instance.OnPawnClaim(1);
        Assert.Equal((false, 0), (User.listExplore[0].isClear, Tokens));
        harness.Until(static () => IsOpen<UIExplore>(), "The map doesn't come back");

        Explore.OnPlayExplore(0);
        harness.Until(static () => Game.Instance.CurrentState == GameStates.PawnBattle, "There is no second fight");
        Run(1);
        EndSystem.Instance.OnPawnOpen(new EndArgs { isWin = true });
        // The victory is known but not claimed. The first restart has to settle it with 1000
        // tokens and one experience; the second must add nothing.
        Restart();
        Assert.Equal((true, false, 1000, 1), (User.listExplore[0].isClear, User.listExplore[1].isClear, Tokens, User.exploreExp));
        Restart();
        Assert.Equal(1000, Tokens);
    }

    [Fact]
    public void Clearing_enough_nodes_opens_the_next_level_with_new_refreshes()
    {
        Load(EVENT);
        (User.exploreExp, User.exploreCount) = (4, 2);
        Explore.OnExplore(0);
        int before = Gems;
        Explore.OnPlayExplore(0);
        Run(0.5);
        Assert.Equal((2, 0, 0, before + 10), (User.exploreLevel, User.exploreExp, User.exploreCount, Gems));
        Assert.True(IsOpen<PopupExploreLevelup>());
    }

    [Fact]
    public void A_new_map_asks_before_anything_is_lost_and_there_are_only_so_many()
    {
        Load(CHEST, BATTLE);
        OpenPage();
        // Uncleared nodes would be lost, so only the question appears and both nodes stay.
        Explore.OnPreExplore();
        Run(0.5);
        Assert.Equal((2, true), (User.listExplore.Count, IsOpen<PopupExploreConfirm>()));
        PopupManager.Instance.CloseAll();
        // With every node cleared there is nothing to lose, so the new map comes at once and
        // counts as one refresh.
        foreach (UserExploreData node in User.listExplore) node.isClear = true;
        Explore.OnPreExplore();
        Run(3);
        Assert.Equal((3, 1), (User.listExplore.Count, User.exploreCount));
        // The scale is checked because nodes grow as they appear; near 1 means that they have
        // finished.
        Assert.Equal(3, Scene.Current.FindAll<ExploreNodeView>().Count(static view => view.Object is { ActiveInHierarchy: true, LocalScale.X: > 0.99f }));
        User.exploreCount = 2;
        List<UserExploreData> map = User.listExplore;
        Explore.OnPreExplore();
        // After two refreshes the very same list object must remain, which shows that no new map
        // was made.
        Assert.Same(map, User.listExplore);
    }

    [Fact]
    public void A_page_that_closes_amid_a_new_map_leaves_the_screen_free()
    {
        Load(CHEST);
        OpenPage();
        Explore.RefreshExplore();
        // Stops while the new nodes are still appearing. If closing the page then left the input
        // blocked, no button would be reachable.
        Run(0.1);
        Scene.Current.FindAll<UIExplore>().Single().CloseUI();
        Run(1);
        Assert.NotEmpty(Player.Reachable<Button>());
    }

    [Fact]
    public void A_new_day_brings_another_map_and_keeps_the_level_and_unopened_chests()
    {
        UserData player = BattleHarness.NewPlayer();
        // 86400 seconds is one day, so opening the game starts a new day and also credits the
        // whole night to the running search.
        player.userAccount.loginTime = player.userAccount.saveTime = Clock.UnixSeconds - 86400;
        (player.userExplore.exploreLevel, player.userExplore.exploreExp, player.userExplore.exploreCount) = (3, 4, 1);
        player.userExplore.listExplore =
        [
            new UserExploreData { randomSeed = CHEST, isClear = true },
            new UserExploreData { randomSeed = EVENT, isExplored = true },
            new UserExploreData { randomSeed = CHEST, isExplored = true, isReadyToClaim = true },
            // Done some time in the night.
            new UserExploreData { randomSeed = CHEST + 1, isExplored = true, isCounting = true, remainTimer = 1800 },
        ];
        harness.Open(player);
        // Two chests are kept, the ready one and the one that finished overnight, in front of the
        // five new nodes of level 3. The cleared chest and the merely scanned event are dropped.
        Assert.Equal((3, 4, 1, 2 + 5), (User.exploreLevel, User.exploreExp, User.exploreCount, User.listExplore.Count));
        Assert.Equal([true, true, false, false, false, false, false], User.listExplore.Select(static node => node.isReadyToClaim));
        Explore.OnPlayExplore(0);
        Explore.OnPlayExplore(1);
        // Two claims raise the kept experience from 4 to 6. Tokens have only a lower bound, since
        // at level 3 a chest can be harder than D and pay more than 1000.
        Assert.Equal(6, User.exploreExp);
        Assert.True(Tokens >= 2000);
    }

    [Fact]
    public void Chests_that_nobody_opens_leave_room_on_the_map()
    {
        Load(CHEST);
        User.exploreLevel = 10;
        for (int day = 0; day < 10; day++)
        {
            User.ResetDaily();
            if (day == 0) Explore.GenerateUserExplore();
            // Level 10 brings 10 new nodes a day, and at most four old chests are kept beside
            // them, so the map stays at 14 however many are left unopened.
            Assert.InRange(User.listExplore.Count, 10, 14);
            foreach (UserExploreData node in User.listExplore) node.isReadyToClaim = true;
        }
        Explore.Init();
        Assert.Equal(14, OpenPage().Length);
    }

    [Fact]
    public void What_was_searched_stays_a_chest_when_the_level_rises()
    {
        // The seed stands for a battle, but isReadyToClaim takes precedence: the node is paid like
        // a chest and no fight begins. Otherwise a finished search could turn into a fight once
        // its seed is read at another level.
        Load([new UserExploreData { randomSeed = BATTLE, isExplored = true, isReadyToClaim = true }]);
        Explore.OnPlayExplore(0);
        Assert.Equal((true, 1000, GameStates.Home), (User.listExplore[0].isClear, Tokens, Game.Instance.CurrentState));
    }

    [Fact]
    public void A_map_with_more_nodes_than_room_opens_all_the_same()
    {
        // Sixty nodes can't all be 200 apart on a map of 900 by 1400, so placing them has to end
        // without a free spot instead of searching on forever.
        Load([.. Enumerable.Range(CHEST, 60)]);
        Assert.Equal((GameStates.Home, 60), (Game.Instance.CurrentState, User.listExplore.Count));
    }

    private static bool IsOpen<T>() where T : Component => Scene.Current.FindAll<T>().Any(static component => component.Object.ActiveInHierarchy);

    /// <summary>Starts the game on a map of these nodes.</summary>
    private void Load(params int[] seeds) => Load([.. seeds.Select(static seed => new UserExploreData { randomSeed = seed })]);

    private void Load(List<UserExploreData> nodes)
    {
        UserData player = BattleHarness.NewPlayer();
        // Without a login of today the new day would replace the chosen nodes.
        player.userAccount.loginTime = Clock.UnixSeconds;
        player.userExplore.listExplore = nodes;
        harness.Open(player);
        harness.Run(1);
    }

    private ExploreNodeView[] OpenPage()
    {
        Explore.Open();
        Run(0.5);
        // Sorted by sibling index, so that view 0 belongs to the first saved node; the tests rely
        // on using one index for both.
        return [.. Scene.Current.FindAll<UIExplore>().Single().Object.GetComponentsInChildren<ExploreNodeView>().OrderBy(static view => view.Object.SiblingIndex)];
    }

    private void Tap(ExploreNodeView view) => new Player(Loop).Tap(view.GetComponent<Button>()!);

    /// <summary>Taps the node, and then what its popup proposes.</summary>
    private void Confirm(ExploreNodeView view)
    {
        Tap(view);
        Run(0.5);
        // Filtered by path, as other buttons may share the name. Single fails if the popup isn't
        // open or its button can't be reached.
        new Player(Loop).Tap(Player.Reachable<Button>().Single(static button => button.Object.Path.Contains("popup_explore_node_info") && button.Object.Name == "btnConfirm"));
        Run(0.5);
    }

    private void Restart()
    {
        // Saved and flushed first, because the new start reads only what has been written. Exists
        // is asked before Instance while the game is being built again.
        GameData.OnSave();
        ReadWrite.Flush();
        GameProgram.Start();
        harness.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
        harness.Run(1);
    }
}
