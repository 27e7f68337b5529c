/*
 * Plays whole pawn battles and checks how they start, settle, pay and lead back home.
 * PawnHarness.Prepare sets up both teams on the field, Start begins the fight and Fight runs it to
 * its result; the tests then read the field, the items and the pages. PawnBattleData, GameData and
 * the system instances are shared state, so a battle has to be prepared before its figures mean
 * anything. Tower, Against and Pawns build the enemies, and Press stands for the player's finger.
 */
namespace Gridhold.Tests;

/// <summary>Battles of pawns in the real game, from the formation back home.</summary>
public sealed class PawnBattleTests : GameTest
{
    private static readonly string[] team = ["pawn_101_gatling", "pawn_102_missile", "pawn_201_drone"];
    private readonly BattleHarness game;
    private readonly PawnHarness pawns;

    public PawnBattleTests()
    {
        game = new BattleHarness(Loop);
        // Home has to be open before a battle is prepared, because the tests change the loaded
        // GameData and expect to come back to this state.
        game.Open();
        pawns = new PawnHarness(game, Loop);
    }

    private static PawnBattleUnitControl Field => PawnBattleSystem.Instance.unitControl;

    [Fact]
    public void Equal_teams_meet_in_the_middle_and_fight_until_one_has_fallen()
    {
        pawns.Prepare(team, team, 1);
        Vector2[] before = [.. Field.PlayerPawns.Select(static pawn => pawn.position)];
        // The pawns wait below the arena by more than the travel distance, and the start moves
        // each of them up by exactly ARENA_TRAVEL. That is why the places are recorded before
        // Start and compared after 2.3 seconds.
        Assert.All(Field.PlayerPawns, static pawn => Assert.True(pawn.position.Y < -CameraManager.ARENA_TRAVEL));
        Assert.Equal(Field.GetPlayerUnitHealth(), PawnBattleData.maxPlayerHealth);
        Assert.Equal(PawnBattleData.maxEnemyHealth, PawnBattleData.maxPlayerHealth);
        pawns.Start();
        game.Run(2.3);
        Assert.Equal(before.Select(static place => place.Y + CameraManager.ARENA_TRAVEL), Field.PlayerPawns.Select(static pawn => pawn.position.Y), (a, b) => MathF.Abs(a - b) < 0.01f);
        Assert.InRange(pawns.Fight().Seconds, 10, 45);
        // A minimum of 0 means that at least one side has nobody left, whichever it is; equal
        // teams have no fixed winner.
        Assert.Equal(0, Math.Min(PawnBattleData.playerPawnCount, PawnBattleData.enemyPawnCount));
        game.Run(1);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Assert.Empty(UnitSystem.Instance.playerUnitList);
        Assert.Null(CameraManager.Instance.screenTex);
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(1, false)]
    public void A_tower_fight_settles_once_and_pays_once(int ownLevel, bool isWon)
    {
        // The player's pawns take their level from the gear of the same name, so raising the gears
        // makes the team strong. The enemy goes the other way: level 20 meets 1 and wins, level 1
        // meets 40 and loses.
        foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = ownLevel;
        pawns.Prepare(team, Tower(isWon ? 1 : 40));
        pawns.Start();
        Assert.Equal(isWon, pawns.Fight().IsWon);
        // The fight is already settled here, so this second ending must not disturb the claim
        // checked below.
        Field.DebugWinPawnBattle();
        game.Run(0.6);
        PawnBattleData.AddItemReward(ConstantItem.GEM, 5);
        // The end page is opened as won in both rows, so the payment doesn't hang on the fight
        // above. Two claims of 5 gems must leave 5, not 10.
        EndSystem.Instance.OnPawnOpen(new EndArgs { isWin = true });
        EndSystem.Instance.OnClaim(1);
        EndSystem.Instance.OnClaim(1);
        Assert.Equal(5, ItemSystem.Instance.GetItemNum(ConstantItem.GEM));
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
    }

    [Fact]
    public void A_fight_in_which_nobody_is_hurt_is_lost_after_half_a_minute()
    {
        pawns.Prepare(team, Tower(1));
        pawns.Start();
        game.Run(2.1);
        // With their behavior switched off after the walk-in, no pawn can hurt another and only
        // the time limit can end the fight. It still runs at about 22 seconds and is over at about
        // 34.
        foreach (UnitBase pawn in Field.PlayerPawns.Concat(Field.EnemyPawns)) pawn.SwitchUnitBehavior(false);
        game.Run(20);
        Assert.True(Field.isFighting);
        game.Run(12);
        Assert.False(Field.isFighting);
        Assert.Contains(Scene.Current.FindAll<UIEnd>(), static page => page.Object.ActiveInHierarchy);
    }

    [Fact]
    public void Drones_come_at_the_level_of_their_pawn_and_may_fall_without_loss()
    {
        GameData.userData.userGear.dictGear["201_drone"].level = 12;
        pawns.Prepare(["pawn_201_drone"], ["pawn_201_drone"], 7);
        pawns.Start();
        // The pawn itself stands at index 0 of each unit list and its drone joins at index 1, so a
        // count above 1 means that the drone is there.
        game.Until(static () => UnitSystem.Instance.playerUnitList.Count > 1 && UnitSystem.Instance.enemyUnitList.Count > 1, "No drone comes");
        Assert.Equal((12, 7), (UnitSystem.Instance.playerUnitList[1].currentLevel, UnitSystem.Instance.enemyUnitList[1].currentLevel));
        UnitSystem.Instance.RemoveUnitImmediately(UnitSystem.Instance.playerUnitList[1]);
        UnitSystem.Instance.RemoveUnitImmediately(UnitSystem.Instance.enemyUnitList[1]);
        // Drones are units but not pawns: removing both leaves the pawn counts at 1 and the fight
        // running.
        Assert.Equal((true, 1, 1), (Field.isFighting, PawnBattleData.playerPawnCount, PawnBattleData.enemyPawnCount));
    }

    [Fact]
    public void The_key_of_a_lost_dungeon_is_given_back_and_nothing_else()
    {
        GameData.userData.userProgress.normalProgress.chapter = 3;
        ActivitySystem.Instance.CheckActivityUnlock();
        ActivitySystem.Instance.OnRenew();
        // Without a running activity the check for activity items further down would pass for
        // nothing, so the chapter is raised and the activities renewed first.
        Assert.NotEmpty(ActivitySystem.Instance.GetRunning());
        PawnBattleArgs dungeon = PawnHarness.Dungeon(1, 90);
        string key = dungeon.dungeonArgs.costItemName;
        pawns.Prepare(team, dungeon);
        Assert.Equal("unit_dungeon_01", Assert.Single(Field.EnemyPawns).UnitKey);
        pawns.Start();
        // The key is spent while the fight runs. Only this 0 makes the 1 after the defeat a proof
        // that it was given back.
        Assert.Equal(0, ItemSystem.Instance.GetItemNum(key));
        Assert.False(pawns.Fight().IsWon);
        game.Run(1);
        Assert.Equal(1, ItemSystem.Instance.GetItemNum(key));
        Assert.DoesNotContain(GameData.userData.userItem.userItemDict, static item => item.Value > 0 && ActivitySystem.IsOwnItem(item.Key));
        game.Until(static () => Player.Reachable<Button>().Exists(static button => button.Object.Name == "objBtnClaim"), "Nothing leads on");
        string[] texts = [.. Scene.Current.FindAll<Label>().Where(static label => label.Object.ActiveInHierarchy).Select(static label => label.Text)];
        Assert.Contains("Continue", texts);
        Assert.Contains(LocalizationUtility.GetLocalization("page/end/advice_crew"), texts);
    }

    [Fact]
    public void Whoever_has_no_team_begins_with_choosing_one()
    {
        // The battle is asked for directly, not through Prepare, which would bring a team along.
        // With an empty formation the game opens the choice of pawns instead of the fight.
        LevelControl.OnPlayPawnBattle(Tower(1));
        game.Until(static () => Player.Reachable<Button>().Exists(static button => button.Object.Name == "btnConfirm"), "There is nothing to choose");
        game.Run(0.5);
        new Player(Loop).Tap(Player.Reachable<Button>().First(static button => button.GetComponent<PawnEditSlot>() is not null));
        game.Run(0.5);
        Press("btnConfirm");
        Press("btnPlay");
        Assert.True(Field.isFighting);
        Assert.Equal(["pawn_101_gatling"], GameData.userData.userPawn.formation.Values);
    }

    [Fact]
    public void Every_fighter_has_one_health_bar_however_often_the_team_changes()
    {
        pawns.Prepare(team, PawnHarness.Dungeon(1, 1));
        // The search also counts inactive bars, so a bar left over from an earlier team would
        // show. Three pawns and one dungeon enemy make 4 after both rounds.
        for (int i = 0; i < 2; i++)
        {
            Press("btnEdit");
            Press("btnConfirm");
            Assert.Equal(team.Length + 1, Scene.Current.FindAll<PawnHealthBar>().Count());
        }
    }

    [Fact]
    public void A_defeat_leads_to_the_gears_and_no_further()
    {
        pawns.Prepare(team, PawnHarness.Dungeon(1, 90));
        pawns.Start();
        Assert.False(pawns.Fight().IsWon);
        game.Until(static () => Player.Reachable<Button>().Exists(static button => button.Object.Name == "objBtnGears"), "Nothing leads to the gears");
        Press("objBtnGears");
        // The time lets the pages change, so that a dungeon page opening late on top of the gears
        // would be caught.
        game.Run(2);
        Assert.Contains(Scene.Current.FindAll<UIGear>(), static page => page.Object.ActiveInHierarchy);
        Assert.DoesNotContain(Scene.Current.FindAll<UIDungeon>(), static page => page.Object.ActiveInHierarchy);
    }

    [Fact]
    public void An_empty_enemy_is_beaten_at_once()
    {
        pawns.Prepare(team, [], 1);
        pawns.Start();
        // With nobody to beat, the fight is over by the time Start returns, and the way home needs
        // no further input.
        Assert.False(Field.isFighting);
        game.Until(static () => Game.Instance.CurrentState == GameStates.Home, "The fight leads nowhere");
    }

    [Fact]
    public void Leaving_the_formation_costs_nothing_and_blocks_nothing()
    {
        // A single token tells the two cases apart: closing the formation keeps it, and starting
        // the fight spends it. The same arena arguments serve twice, so leaving must not make them
        // unusable.
        GameData.userData.userItem.userItemDict[ConstantItem.TOKEN_PVP] = 1;
        PawnBattleArgs arena = new() { pawmBattleType = PawnBattleType.Arena, arenaArgs = Against(1) };
        pawns.Prepare(team, arena);
        Press("btnClose");
        game.Run(1);
        Assert.Equal((GameStates.Home, 1), (Game.Instance.CurrentState, ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PVP)));
        Assert.NotEmpty(Player.Reachable<Button>());
        Assert.DoesNotContain(Scene.Current.FindAll<PopupPawnEdit>(), static popup => popup.Object.ActiveInHierarchy);

        pawns.Prepare(team, arena);
        pawns.Start();
        Assert.Equal(0, ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PVP));
    }

    [Fact]
    public void A_fight_that_the_game_ended_with_is_forgotten()
    {
        pawns.Prepare(team, Tower(1));
        pawns.Start();
        game.Run(3);
        // Starts the game anew in the middle of a fight. Until the new Game exists its Instance
        // can't be asked, hence the check of Exists first.
        GameProgram.Start();
        game.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't reach Home");
        game.Run(1);
        Assert.False(UserBattleData.Load().isReady);
        Assert.NotEmpty(Player.Reachable<Button>());
    }

    private static ArenaBattleArgs Against(int level) => new()
    {
        opponentArgs = new ArenaPlayerArgs { displayName = "Vex", avatarName = "avatar_002", pawnDict = Pawns(level) },
    };

    private static PawnBattleArgs Tower(int level) => new()
    {
        pawmBattleType = PawnBattleType.Tower,
        towerArgs = new TowerBattleArgs { floor = 1, opponentAvatarName = "avatar_901", enemyPawnDict = Pawns(level) },
    };

    /// <summary>
    /// Keys are the places in the team: Pawns(40) gives 0 to the gatling, 1 to the missile and 2 to
    /// the drone, all at level 40.
    /// </summary>
    private static Dictionary<int, PawnInBattleArgs> Pawns(int level) =>
        team.Index().ToDictionary(static pawn => pawn.Index, pawn => new PawnInBattleArgs { pawnName = pawn.Item, level = level });

    private void Press(string name)
    {
        // First throws when no reachable button has the name, so a covered or missing button fails
        // the test here. The short run lets the page react before the next tap.
        new Player(Loop).Tap(Player.Reachable<Button>().First(button => button.Object.Name == name));
        game.Run(0.3);
    }
}
