namespace Gridhold.Workshop;

/// <summary>Shows how long pawns fight, and who is worth how much.</summary>
public sealed class PawnsVerb : Verb
{
    public override string Name => "pawns";

    public override string Usage => "[--level N] [--seeds N] [--size N] [--same] [--duels]  lets teams of one level fight, or teams against themselves, or each pawn against each: wins and seconds";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int level = LevelsVerb.Option(args, "--level", 10);
        int seeds = LevelsVerb.Option(args, "--seeds", 20);
        int size = LevelsVerb.Option(args, "--size", 5);
        Storage.Current = new MemoryStorage();
        Scene.Current.Clear();
        var loop = new MainLoop(1);
        var game = new BattleHarness(loop);
        game.Open(Owner(level));
        var pawns = new PawnHarness(game, loop);
        string[] all = [.. GameData.allPawn.dictPawnData.Keys];
        Dictionary<string, Record> records = all.ToDictionary(static name => name, static _ => new Record());
        List<double> seconds = [];
        if (args.Contains("--duels"))
        {
            foreach (string one in all)
            {
                foreach (string other in all) Fight([one], [other]);
            }
        }
        else
        {
            for (int seed = 1; seed <= seeds; seed++)
            {
                var dice = new SeededRandom(seed);
                string[] team = Draw(dice);
                Fight(team, args.Contains("--same") ? team : Draw(dice));
            }
        }
        foreach ((string name, Record record) in records.OrderByDescending(static entry => entry.Value.Share))
        {
            Console.WriteLine(FormattableString.Invariant($"{name,-26} won {record.Won,3} of {record.Fought,3}  {record.Share,4:P0}  {record.Seconds / Math.Max(record.Fought, 1),5:0.0} s"));
        }
        seconds.Sort();
        Console.WriteLine(FormattableString.Invariant($"{seconds.Count} fights of level {level}: {seconds[0]:0.0} to {seconds[^1]:0.0} s, median {seconds[seconds.Count / 2]:0.0} s"));
        return 0;

        string[] Draw(SeededRandom dice) => [.. all.OrderBy(_ => dice.Next(0, 1000)).Take(size)];

        void Fight(string[] team, string[] enemies)
        {
            pawns.Prepare(team, enemies, level);
            pawns.Start();
            (bool isWon, double time) = pawns.Fight();
            game.Until(static () => Game.Instance.CurrentState == GameStates.Home, "The fight leads nowhere");
            seconds.Add(time);
            foreach (string name in team) records[name].Add(isWon, time);
            foreach (string name in enemies) records[name].Add(!isWon, time);
        }
    }

    /// <summary>Somebody with every gear at one level.</summary>
    public static UserData Owner(int level)
    {
        UserData player = BattleHarness.NewPlayer();
        foreach (string gear in (string[])["101_gatling", "102_missile", "103_bomb", "104_frost", "105_laser", "106_tesla", "107_blade", "108_flamethrower", "109_silo", "110_pulse", "201_drone", "202_drop_trooper", "203_mine"])
        {
            player.userGear.OnUnlockGear(gear);
            player.userGear.dictGear[gear].level = level;
        }
        return player;
    }

    private sealed class Record
    {
        public int Won { get; private set; }

        public int Fought { get; private set; }

        public double Seconds { get; private set; }

        public double Share => (double)Won / Math.Max(Fought, 1);

        public void Add(bool isWon, double seconds)
        {
            Fought++;
            Seconds += seconds;
            if (isWon) Won++;
        }
    }
}
