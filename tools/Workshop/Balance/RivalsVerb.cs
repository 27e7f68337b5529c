namespace Gridhold.Workshop;

/// <summary>Shows how hard the arena and the explore map are for players along the campaign.</summary>
public sealed class RivalsVerb : Verb
{
    private BattleHarness game = null!;
    private PawnHarness pawns = null!;

    public override string Name => "rivals";

    public override string Usage => "FOLDER... [--fights N]  lets the best teams of saved players fight in the arena, at each rank, and on the explore map, at each difficulty: the share of wins";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int fights = LevelsVerb.Option(args, "--fights", 10);
        foreach (string folder in args.TakeWhile(static arg => !arg.StartsWith('-')))
        {
            Storage.Current = new MemoryStorage();
            Scene.Current.Clear();
            var loop = new MainLoop(1);
            game = new BattleHarness(loop);
            game.Open(SaveFormat.Read<UserData>(File.ReadAllText(Path.Combine(folder, "user", "userdata.json"))));
            pawns = new PawnHarness(game, loop);
            string[] team = [.. PawnUtil.GetBestTeam()];
            Console.WriteLine($"{Path.GetFileName(folder)}: {string.Join(' ', team.Select(static pawn => $"{pawn}:{GameData.userData.userGear.dictGear[GameData.allPawn.dictPawnData[pawn].gearName].level}"))}");
            for (int rank = 0; rank <= 4; rank++)
            {
                GameData.userData.userArena.arenaRank = rank;
                Report($"  rank {rank}", team, fights, static seed =>
                {
                    var opponent = new ArenaPlayerArgs();
                    opponent.InitDummyOpponentBySeed(100000 + (seed * 7919));
                    return opponent.pawnDict;
                });
            }
            foreach (ExploreDifficulty difficulty in ExploreSystem.Instance.GetDifficultyList(GameData.userData.userExplore.exploreLevel))
            {
                Report($"  signal {difficulty}", team, fights, seed => Enumerable.Range(seed * 7919, 7919)
                    .Select(ExploreSystem.Instance.GenerateExploreData).First(signal => signal.difficulty == difficulty).pawnDict);
            }
        }
        return 0;
    }

    private void Report(string name, string[] team, int fights, Func<int, Dictionary<int, PawnInBattleArgs>> enemies)
    {
        List<(float Power, bool IsWon, double Seconds)> results = [];
        int own = PawnUtil.GetPlayerTeamPower(team);
        for (int seed = 1; seed <= fights; seed++)
        {
            Dictionary<int, PawnInBattleArgs> enemy = enemies(seed);
            pawns.Prepare(team, new PawnBattleArgs { pawmBattleType = PawnBattleType.Test, arenaArgs = new ArenaBattleArgs { opponentArgs = new ArenaPlayerArgs { pawnDict = enemy } } });
            pawns.Start();
            (bool isWon, double seconds) = pawns.Fight();
            pawns.Leave();
            results.Add(((float)PawnUtil.GetPawnTotalPower(enemy) / own, isWon, seconds));
        }
        Console.WriteLine(FormattableString.Invariant($"{name}: won {results.Count(static fight => fight.IsWon)} of {fights}, {results.Average(static fight => fight.Seconds):0} s; power of the others, + for a victory: {string.Join(' ', results.OrderBy(static fight => fight.Power).Select(static fight => $"{fight.Power:0.00}{(fight.IsWon ? "+" : "-")}"))}"));
    }
}
