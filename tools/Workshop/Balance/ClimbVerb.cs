namespace Gridhold.Workshop;

/// <summary>Shows how strong a player's gears must be for the towers and the dungeons.</summary>
public sealed class ClimbVerb : Verb
{
    private static readonly string[][] teams =
    [
        ["pawn_101_gatling", "pawn_102_missile", "pawn_103_bomb", "pawn_104_frost", "pawn_201_drone"],
        ["pawn_102_missile", "pawn_104_frost", "pawn_106_tesla", "pawn_107_blade", "pawn_108_flamethrower"],
        ["pawn_101_gatling", "pawn_105_laser", "pawn_109_silo", "pawn_110_pulse", "pawn_202_drop_trooper"],
    ];

    private PawnHarness pawns = null!;
    private BattleHarness game = null!;
    private double seconds;

    public override string Name => "climb";

    public override string Usage => "[tower|dungeon] [--seeds N]  the level of gears with which half the fights of a floor or a boss are won, for three teams, and how long they take";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int seeds = LevelsVerb.Option(args, "--seeds", 3);
        Storage.Current = new MemoryStorage();
        Scene.Current.Clear();
        var loop = new MainLoop(1);
        game = new BattleHarness(loop);
        game.Open(PawnsVerb.Owner(1));
        pawns = new PawnHarness(game, loop);
        if (!args.Contains("dungeon"))
        {
            foreach (TowerArgs tower in GameData.allTower.Values)
            {
                foreach (int floor in (int[])[1, tower.towerHeight / 2, tower.towerHeight]) Report($"{tower.towerName} {floor,2}", seeds, seed => Floor(tower, floor, seed));
            }
        }
        if (!args.Contains("tower"))
        {
            foreach (DungeonData dungeon in GameData.allDungeon.dictDungeonData.Values.Where(static dungeon => !dungeon.isLocked))
            {
                foreach (int level in (int[])[1, 2, 5, 10, 20, 40, 80]) Report($"{dungeon.dungeonName} {level,2}", 1, _ => new PawnBattleArgs { dungeonArgs = dungeon, dungeonLevel = level });
            }
        }
        return 0;
    }

    /// <summary>The floor's own team, in a fight that settles nothing.</summary>
    private static PawnBattleArgs Floor(TowerArgs tower, int floor, int seed) => new()
    {
        pawmBattleType = PawnBattleType.Test,
        arenaArgs = new ArenaBattleArgs { opponentArgs = new ArenaPlayerArgs { pawnDict = TowerFloor.Build(tower, floor, 100000 + (seed * 7919)).enemyPawnDict } },
    };

    private void Report(string name, int seeds, Func<int, PawnBattleArgs> battle)
    {
        List<string> cells = [];
        foreach (string[] team in teams)
        {
            List<int> needed = [.. Enumerable.Range(1, seeds).Select(seed => Needed(team, battle(seed)))];
            needed.Sort();
            cells.Add(FormattableString.Invariant($"{needed[0],3}-{needed[^1],3} ({seconds:0} s)"));
        }
        Console.WriteLine($"{name}: {string.Join("  ", cells)}");
    }

    /// <summary>The lowest level that wins; every level above does as well, near enough.</summary>
    private int Needed(string[] team, PawnBattleArgs battle)
    {
        (int lost, int won) = (0, 101);
        while (won - lost > 1)
        {
            int level = (won + lost) / 2;
            foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = level;
            GameData.userData.userItem.userItemDict[ConstantItem.KEY_DUNGEON_1] = GameData.userData.userItem.userItemDict[ConstantItem.KEY_DUNGEON_2] = 2;
            pawns.Prepare(team, battle);
            pawns.Start();
            (bool isWon, double time) = pawns.Fight();
            pawns.Leave();
            if (isWon) (won, seconds) = (level, time);
            else lost = level;
        }
        return won;
    }
}
