namespace Gridhold.Workshop;

/// <summary>Fights battles of pawns in the real game: for tests, balancing and pictures.</summary>
public sealed class PawnHarness(BattleHarness game, MainLoop loop)
{
    private static PawnBattleUnitControl Field => PawnBattleSystem.Instance.unitControl;

    /// <summary>Goes to the formation, with a team of the player's against one that the game has made up.</summary>
    public void Prepare(IReadOnlyList<string> team, IReadOnlyList<string> enemies, int enemyLevel, int enemyStar = 0)
    {
        Dictionary<int, PawnInBattleArgs> pawns = [];
        for (int i = 0; i < enemies.Count; i++) pawns[i] = new PawnInBattleArgs { pawnName = enemies[i], level = enemyLevel, star = enemyStar };
        Prepare(team, new PawnBattleArgs { pawmBattleType = PawnBattleType.Test, arenaArgs = new ArenaBattleArgs { opponentArgs = new ArenaPlayerArgs { pawnDict = pawns } } });
    }

    /// <summary>The fight against a dungeon's boss, with a key for it.</summary>
    public static PawnBattleArgs Dungeon(int number, int level)
    {
        DungeonData dungeon = GameData.allDungeon.dictDungeonData[$"dungeon_{number:D2}"];
        GameData.userData.userItem.userItemDict[dungeon.costItemName] = 1;
        return new PawnBattleArgs { pawmBattleType = PawnBattleType.Dungeon, dungeonArgs = dungeon, dungeonLevel = level };
    }

    public void Prepare(IReadOnlyList<string> team, PawnBattleArgs battle) => Prepare(team, () => LevelControl.OnPlayPawnBattle(battle));

    /// <param name="enter">Whatever leads a player to the formation.</param>
    public void Prepare(IReadOnlyList<string> team, Action enter)
    {
        Dictionary<int, string> formation = GameData.userData.userPawn.formation;
        formation.Clear();
        for (int i = 0; i < team.Count; i++) formation[i] = team[i];
        enter();
        game.Until(static () => Field.PlayerPawns.Count > 0 && Player.Reachable<Button>().Exists(IsPlay), "The formation doesn't open");
    }

    private static bool IsPlay(Button button) => button.Object.Name == "btnPlay" && button.Object.Path.Contains("popup_pawn_edit", StringComparison.Ordinal);

    public void Start() => new Player(loop).Tap(Player.Reachable<Button>().First(IsPlay));

    /// <summary>Fights to the end. Tells who has won, and in how many seconds from the meeting of the teams.</summary>
    public (bool IsWon, double Seconds) Fight()
    {
        double start = GameTime.Now + PawnBattleUnitControl.TRAVEL_SECONDS;
        game.Until(static () => !Field.isFighting, "The fight doesn't end");
        return (Field.GetEnemyUnitHealth() <= 0f, GameTime.Now - start);
    }

    /// <summary>Takes what the fight has brought and goes home.</summary>
    public void Leave()
    {
        game.Until(static () => Game.Instance.CurrentState == GameStates.Home || Player.Reachable<Button>().Exists(IsClaim), "The fight leads nowhere");
        if (Game.Instance.CurrentState != GameStates.Home) new Player(loop).Tap(Player.Reachable<Button>().First(IsClaim));
        game.Until(static () => Game.Instance.CurrentState == GameStates.Home, "The fight leads nowhere");
        game.Run(0.5);
    }

    private static bool IsClaim(Button button) => button.Object.Name == "objBtnClaim";
}
