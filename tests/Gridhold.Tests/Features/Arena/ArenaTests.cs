/*
 * Takes the arena through visits, days, seasons and fights in the running game. Visit opens the
 * page and, on the way, lets the arena draw a league, catch up on missed hours or close a season.
 * Fight starts a battle against the first opponent drawn, so it needs a Visit before it. Restart
 * saves, moves the clock and starts the program again, which is how time away and interrupted
 * fights are played. The tests then compare the saved arena data, the player's items and what is
 * on screen.
 */
namespace Gridhold.Tests;

/// <summary>The arena through its seasons, with the game started anew on each day.</summary>
public sealed class ArenaTests : GameTest
{
    private static readonly string[] team = ["pawn_102_missile", "pawn_104_frost", "pawn_103_bomb", "pawn_101_gatling"];

    private readonly BattleHarness game;
    private readonly PawnHarness pawns;

    public ArenaTests()
    {
        game = new BattleHarness(Loop);
        game.Open();
        pawns = new PawnHarness(game, Loop);
    }

    /// <summary>
    /// Read from GameData at each use, so that after a Restart the tests see the data then in force
    /// and not an object from before it.
    /// </summary>
    private static UserArena User => GameData.userData.userArena;

    private static int Tickets
    {
        get => ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PVP);
        // Writes the number straight into the user's items, without passing through ItemSystem.
        set => GameData.userData.userItem.userItemDict[ConstantItem.TOKEN_PVP] = value;
    }

    [Fact]
    public void The_first_visit_draws_a_league_and_pays_for_the_day()
    {
        Visit();
        // Both flags are already down after the visit: the new season and the new day have been
        // dealt with.
        Assert.Equal((15, 4, 0, false, false), (User.dummyPlayerList.Count, User.currentOpponent!.Count, User.arenaRank, User.isNewSeason, User.isNewDay));
        Assert.Empty(User.arenaLogList);
        // All of the league, and the player once more above the table.
        Assert.Equal(17, Scene.Current.FindAll<ArenaViewRankSlot>().Count(static slot => slot.Object.ActiveInHierarchy));
        // Claiming a second time on the same day must leave the number of boxes as it was after
        // the first.
        int before = Boxes();
        ArenaSystem.Instance.ClaimDailyReward();
        int paid = Boxes();
        ArenaSystem.Instance.ClaimDailyReward();
        Assert.True(paid > before);
        Assert.Equal(paid, Boxes());
    }

    [Fact]
    public void The_power_of_all_is_that_of_their_teams()
    {
        ArenaPlayerArgs player = new();
        // Keeps the player's arguments from the latest refresh of the page. Each Visit raises it,
        // so the variable is up to date after every one.
        EventManager.StartListening<UIArenaArgs>(ArenaEventName.EVENT_ARENA_REFRESH_UI, args => player = args.mainArgs.playerArgs);
        Visit();
        // Without a team it is that of the best.
        int best = player.ShownPower;
        Assert.NotEqual(0, best);
        // A single pawn in the formation must now count instead of the best team, so the power
        // falls below the earlier value.
        GameData.userData.userPawn.formation[0] = team[0];
        Visit();
        Assert.Equal(PawnUtil.GetPawnTotalPower(player.pawnDict), player.ShownPower);
        Assert.InRange(player.ShownPower, 1, best - 1);
    }

    [Fact]
    public void Hours_away_pass_once()
    {
        game.Run(2);
        Visit();
        int stage = User.defenceStage;
        // Rivals and player stand at the same hour of the season.
        Assert.All(User.dummyPlayerList, player => Assert.Equal(stage, player.grouthStage));
        int[] seeds = [.. User.dummyPlayerList.Select(static player => player.randomSeed)];
        // Ten hours after the start, the stage must have grown by exactly 10 for everybody.
        Restart(StartTime.AddHours(10));
        Visit();
        Assert.Equal(stage + 10, User.defenceStage);
        Assert.All(User.dummyPlayerList, player => Assert.Equal(stage + 10, player.grouthStage));
        // The same seeds in the same order: the league was kept and not drawn again.
        Assert.Equal(seeds, User.dummyPlayerList.Select(static player => player.randomSeed));
        int[] scores = [.. User.dummyPlayerList.Select(static player => player.score)];
        // Opening again within the same hour must not let the rivals score a second time.
        ArenaSystem.Instance.Open();
        game.Run(0.5);
        Assert.Equal(scores, User.dummyPlayerList.Select(static player => player.score));
    }

    /// <summary>
    /// The gems follow the new rank: both climbing from 0 and falling from 2 end at rank 1 and
    /// bring 250. Rank 4 is the highest, so even the first place stays there.
    /// </summary>
    [Theory]
    [InlineData(0, 5000, 1, 100 + 150)]
    [InlineData(2, 0, 1, 250)]
    [InlineData(4, 5000, 4, 1000)]
    public void A_season_ends_once_and_pays_for_the_new_rank(int rank, int score, int newRank, int gems)
    {
        // Set before the first visit, so that the league is drawn for this rank.
        User.arenaRank = rank;
        Visit();
        User.score = score;
        // With all rivals at 1000, a score of 5000 puts the player first and 0 puts them last.
        foreach (UserArenaDummyPlayer player in User.dummyPlayerList) player.score = 1000;
        int before = ItemSystem.Instance.GetItemNum(ConstantItem.GEM);
        Restart(StartTime.AddDays(7));
        Visit();
        Assert.Equal((newRank, 0, before + gems), (User.arenaRank, User.score, ItemSystem.Instance.GetItemNum(ConstantItem.GEM)));
        // The reward is there before the popup is read, and doesn't come twice.
        Restart(StartTime.AddDays(7).AddHours(1));
        Visit();
        Assert.Equal((newRank, before + gems), (User.arenaRank, ItemSystem.Instance.GetItemNum(ConstantItem.GEM)));
        // The league drawn for the new season has 23 rivals above rank 1 and 15 up to it.
        Assert.Equal(newRank > 1 ? 23 : 15, User.dummyPlayerList.Count);
    }

    /// <summary>
    /// At the highest rank nobody can go up, so that heading is missing. The headings must also
    /// come in this order.
    /// </summary>
    [Theory]
    [InlineData(3, "Going up", "Staying", "Going down")]
    [InlineData(4, "Staying", "Going down")]
    public void The_table_tells_what_can_happen(int rank, params string[] fates)
    {
        User.arenaRank = rank;
        Visit();
        SceneObject table = Scene.Current.FindAll<ArenaViewRank>().Single(static view => view.Object.ActiveInHierarchy).Object;
        Assert.Equal(fates, table.GetComponentsInChildren<Label>().Select(static label => label.Text).Where(static text => text is "Going up" or "Staying" or "Going down"));
    }

    [Fact]
    public void Who_comes_late_has_no_season_behind_them()
    {
        // The arena was never visited before, so more than two weeks later there is no old season
        // to settle, no change of rank and no popup.
        Restart(StartTime.AddDays(15));
        Visit();
        Assert.Equal((0, 15), (User.arenaRank, User.dummyPlayerList.Count));
        Assert.DoesNotContain(Scene.Current.FindAll<PopupArenaSeason>(), static popup => popup.Object.ActiveInHierarchy);
    }

    [Fact]
    public void A_fight_costs_a_ticket_and_settles_once()
    {
        Tickets = 2;
        // Strong gears make sure the fight is won, which the assertion below relies on.
        SetGears(60);
        Visit();
        Fight();
        Assert.Equal(1, Tickets);
        Assert.True(pawns.Fight().IsWon);
        // Declares the battle won once more after its end. Score and log must still show one
        // victory: 40 points and one entry.
        PawnBattleSystem.Instance.unitControl.DebugWinPawnBattle();
        game.Run(0.7);
        Assert.Equal((40, 1), (User.score, User.arenaLogList.Count));
        Assert.Null(User.currentOpponent);
        // The game ends under the result, without a word.
        Restart(StartTime.AddMinutes(9));
        // The fight was settled before the restart, so the ticket stays spent and nothing is
        // counted again.
        Assert.Equal((40, 1, 1), (User.score, User.arenaLogList.Count, Tickets));
    }

    [Fact]
    public void A_fight_that_the_game_ended_with_gives_its_ticket_back()
    {
        Tickets = 1;
        Visit();
        Fight();
        // Three seconds in, the fight is still undecided when the game ends, unlike in the test
        // above.
        game.Run(3);
        Assert.Equal(0, Tickets);
        Restart(StartTime.AddMinutes(9));
        // The ticket comes back, and the broken fight leaves neither points nor an entry in the
        // log.
        Assert.Equal((1, 0, 0), (Tickets, User.score, User.arenaLogList.Count));
    }

    [Fact]
    public void The_result_leads_back_to_the_arena()
    {
        Tickets = 1;
        SetGears(60);
        Visit();
        Fight();
        pawns.Fight();
        game.Until(static () => Scene.Current.FindAll<PopupArenaResult>().Any(), "There is no result");
        game.Run(1.2);
        // Limited to buttons of the result popup, because others may be within reach at the same
        // time.
        new Player(Loop).Tap(Player.Reachable<Button>().First(static button => button.Object.Path.Contains("popup_arena_result", StringComparison.Ordinal)));
        game.Until(static () => Scene.Current.FindAll<UIArena>().Any(static page => page.Object.ActiveInHierarchy), "The arena doesn't come back");
        game.Run(1);
        // A settled fight clears the opponents, so four of them show that the arena has drawn new
        // ones on the way back.
        Assert.Equal((GameStates.Home, 4), (Game.Instance.CurrentState, User.currentOpponent!.Count));
        // The only ticket went into the fight. The callback must therefore not run, and the popup
        // for buying appears instead.
        ArenaSystem.Instance.PrepareBattle(new ArenaPlayerArgs(), ArenaBattleOpponentType.Current, false, 0, static () => Assert.Fail("There is no ticket"));
        game.Run(0.5);
        Assert.Contains(Scene.Current.FindAll<PopupBuyItem>(), static popup => popup.Object.ActiveInHierarchy);
    }

    [Fact]
    public void Everywhere_the_name_stands_as_it_was_typed()
    {
        const string Name = "<b>Ada</b>";
        GameData.userData.userProfile.userName = Name;
        // The name was written straight into the data, so the header has to be told to show it.
        HeaderControl.OnRefreshProfile();
        Tickets = 1;
        SetGears(60);
        Visit();
        HashSet<string> places = [];
        Look();
        Fight();
        Look();
        pawns.Fight();
        game.Until(static () => Scene.Current.FindAll<PopupArenaResult>().Any(), "There is no result");
        Look();
        // Look passes where it finds no label at all, so at least four different places must have
        // been seen.
        Assert.True(places.Count >= 4, string.Join(", ", places));
        game.Run(1);

        void Look()
        {
            // Labels still showing the typed text, tags included, are looked up even where they
            // are hidden, and each must be marked as plain.
            foreach (Label label in Scene.Current.FindAll<Label>(includeInactive: true).Where(static label => label.Text == Name))
            {
                Assert.True(label.IsPlain, label.Object.Path);
                places.Add(label.Object.Path);
            }
        }
    }

    [Fact]
    public void Revenge_on_a_rival_moves_both_scores()
    {
        Tickets = 1;
        User.arenaRank = 4;
        Visit();
        User.score = 30;
        UserArenaDummyPlayer rival = User.dummyPlayerList[3];
        rival.score = 100;
        // A log entry made by hand: the seed ties it to the rival in the league.
        User.arenaLogList = [new UserArenaLog { randomSeed = rival.randomSeed, opponentType = ArenaBattleOpponentType.League, isRevengeable = true }];
        ArenaPlayerArgs opponent = ArenaSystem.FindOpponent(User.arenaLogList[0]);
        Assert.Equal((rival.pawnAverageLevel, 100), (opponent.pawnAverageLevel, opponent.score));
        // OnArenaBattleEnd gets only the outcome and takes the opponent from here, so this has to
        // be set first.
        PawnBattleData.arenaArgs = new ArenaBattleArgs { opponentArgs = opponent, opponentType = ArenaBattleOpponentType.League };
        ArenaSystem.Instance.OnArenaBattleEnd(false);
        // The score stops at zero, 30 less 50 giving 0, while the log keeps the full -50. The
        // rival gains 40, from 100 to 140.
        Assert.Equal((0, 140, true, -50), (User.score, rival.score, rival.isKilled, User.arenaLogList[^1].scoreChange));
        BattleBehaviourManager.Instance.SetPause(false);
        ArenaSystem.Instance.PrepareBattle(opponent, ArenaBattleOpponentType.League, true, 0, null);
        // The first entry is used up as soon as the revenge is prepared, before that fight is
        // decided.
        Assert.Equal((false, true), (User.arenaLogList[0].isRevengeable, User.arenaLogList[0].isDoneRevenge));
        game.Until(static () => Game.Instance.CurrentState == GameStates.PawnBattle, "There is no fight");
        game.Run(1);
    }

    /// <summary>
    /// Adds up boxes of every kind, so the test needn't know which ones a place pays.
    /// </summary>
    private static int Boxes() => GameData.userData.userItem.userItemDict.Where(static item => item.Key.StartsWith("item_loot_box", StringComparison.Ordinal)).Sum(static item => item.Value);

    private static void SetGears(int level)
    {
        foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = level;
    }

    private void Visit()
    {
        ArenaSystem.Instance.Open();
        game.Until(static () => Scene.Current.FindAll<UIArena>().Any(static page => page.Object.ActiveInHierarchy), "The arena doesn't open");
        game.Run(0.3);
    }

    private void Fight()
    {
        ArenaPlayerArgs opponent = new();
        // currentOpponent is null until a visit has drawn opponents, and again after a settled
        // fight.
        opponent.InitDummyPlayerViaUserData(User.currentOpponent![0]);
        pawns.Prepare(team, new PawnBattleArgs { pawmBattleType = PawnBattleType.Arena, arenaArgs = new ArenaBattleArgs { opponentArgs = opponent } });
        pawns.Start();
    }

    /// <summary>The machine ends the game, saved as it is, and starts it again at another time.</summary>
    private void Restart(DateTime time)
    {
        // Saved and flushed before the start, because the new run can only know what has been
        // written.
        GameData.OnSave();
        ReadWrite.Flush();
        double now = GameTime.RealNow;
        // The clock goes on from the given time: the real seconds since this call are added at
        // each reading. It has to be in place before the start, where the game may already ask for
        // the time.
        Clock.Source = () => time.AddSeconds(GameTime.RealNow - now);
        GameProgram.Start();
        game.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
        game.Run(1);
    }
}
