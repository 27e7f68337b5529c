using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>Shows how hard the levels are, by letting a simple player fight them.</summary>
public sealed class LevelsVerb : Verb
{
    public override string Name => "levels";

    public override string Usage => "[1-1 2-3...] [--seeds N] [--gear LEVEL] [--waves]  fights levels headlessly: wins, waves, health left, minutes";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int seeds = Option(args, "--seeds", 3);
        int gear = Option(args, "--gear", 1);
        bool showsWaves = args.Contains("--waves");
        string[] levels = [.. args.Where(arg => arg.Contains('-') && !arg.StartsWith('-'))];
        if (levels.Length == 0) levels = [.. from chapter in Enumerable.Range(1, 2) from level in Enumerable.Range(1, 5) select $"{chapter}-{level}"];
        foreach (string level in levels)
        {
            int[] parts = Array.ConvertAll(level.Split('-'), text => int.Parse(text, CultureInfo.InvariantCulture));
            List<Outcome> outcomes = [];
            for (int seed = 1; seed <= seeds; seed++) outcomes.Add(Play(parts[0], parts[1], (ulong)seed, gear, showsWaves));
            Console.WriteLine(Invariant(
                $"{level}  won {outcomes.Count(outcome => outcome.IsWon)}/{seeds}  waves {string.Join(' ', outcomes.Select(outcome => outcome.Waves))} of {BattleData.totalWave}  base {outcomes.Average(outcome => outcome.Health):P0}  {outcomes.Average(outcome => outcome.Seconds) / 60:0.0} min"));
        }
        return 0;
    }

    private static Outcome Play(int chapter, int level, ulong seed, int gear, bool showsWaves)
    {
        Storage.Current = new MemoryStorage();
        Scene.Current.Clear();
        var loop = new MainLoop(seed);
        UserData player = BattleHarness.NewPlayer();
        foreach (UserGearArgs owned in player.userGear.dictGear.Values) owned.level = gear;
        var harness = new BattleHarness(loop);
        harness.Open(player);
        var hand = new SimplePlayer();
        harness.Start(chapter, level);
        double start = GameTime.Now;
        BattlePhase phase = BattlePhase.Prepare;
        float health = 1f;
        while (phase == BattlePhase.Prepare)
        {
            hand.Prepare();
            int wave = BattleData.currentWave;
            double began = GameTime.Now;
            phase = harness.Fight();
            health = BaseControl.Instance.BaseObject!.GetHealthPercent();
            if (showsWaves) Console.WriteLine(Invariant($"{wave,4}  base {health,4:P0}  {GameTime.Now - began,3:0} s  skill level {BattleData.inGameLevel.Value}  tokens {BattleData.battleToken.Value} of {BattleData.battleTokenEarned}, rolls {BattleData.refreshCountTotal}  {Board()}"));
        }
        int waves = BattleData.currentWave - (BattleData.isPassLevel ? 0 : 1);
        return new Outcome(BattleData.isPassLevel, waves, health, GameTime.Now - start);
    }

    private static string Board() =>
        string.Join(' ', BattleGridControl.Instance.listBrickArgs.Values.OrderByDescending(static brick => brick.level).Select(static brick => $"{brick.gearName}:{brick.level}"));

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);

    internal static int Option(string[] args, string name, int otherwise)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? int.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;
    }

    private readonly record struct Outcome(bool IsWon, int Waves, float Health, double Seconds);
}
