using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Shows how hard the levels are, by letting a simple player fight them: with the team that the game calls the strongest,
/// which is what levels are balanced by, and with the gears everybody begins with.
/// </summary>
public sealed class LevelsVerb : Verb
{
    public override string Name => "levels";

    public override string Usage => "[1-1 2-3...] [--seeds N] [--gear LEVEL] [--team strongest|starters|101_gatling&...] [--mode N] [--growth N] [--waves]  fights levels headlessly: wins, waves, health left, minutes";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        Storage.Current = new MemoryStorage();
        new BattleHarness(new MainLoop(1)).Open();
        int seeds = Option(args, "--seeds", 3);
        int gear = Option(args, "--gear", 0);
        int team = Array.IndexOf(args, "--team") + 1;
        string[] teams = team > 0 ? [args[team]] : ["strongest", "starters"];
        foreach ((LevelTrial level, string gears) in Levels(args).SelectMany(level => teams.Select(gears => (level, gears))))
        {
            LevelTrial trial = level with { Mode = (ChapterMode)Option(args, "--mode", 0), Tell = args.Contains("--waves") ? Console.WriteLine : null };
            int gearLevel = gear > 0 ? gear : trial.UsualGearLevel;
            string[] owned = Owned(gears);
            TrialOutcome[] outcomes = [.. Enumerable.Range(1, seeds).Select(seed => trial.Play(owned, gearLevel, (ulong)seed))];
            Console.WriteLine(FormattableString.Invariant(
                $"{trial.Chapter}-{trial.Level}  {gears,-9} {gearLevel,2}  won {outcomes.Count(static outcome => outcome.IsWon)}/{seeds}  waves {string.Join(' ', outcomes.Select(static outcome => outcome.Waves))} of {outcomes[0].TotalWaves}  base {outcomes.Average(static outcome => outcome.Health):P0}  {outcomes.Average(static outcome => outcome.Seconds) / 60:0.0} min"));
        }
        return 0;
    }

    /// <summary>What a player with such a team owns. The rarest gears come by luck, and who has none must get on, too.</summary>
    internal static string[] Owned(string team) => team switch
    {
        "strongest" => [.. GameData.AllGear[GearType.Gear].Values.Where(static gear => gear.rarity <= Rarity.Epic).Select(static gear => gear.gearName)],
        "starters" => [],
        _ => team.Split('&'),
    };

    /// <summary>The levels named, or all.</summary>
    internal static IEnumerable<LevelTrial> Levels(string[] args)
    {
        string[] names = [.. args.Where(static arg => arg.Contains('-') && !arg.StartsWith('-'))];
        IEnumerable<LevelTrial> levels = names.Length > 0
            ? names.Select(LevelTrial.Parse)
            : from chapter in Enumerable.Range(1, LevelTrial.Chapters) from level in Enumerable.Range(1, 5) select new LevelTrial(chapter, level);
        int at = Array.IndexOf(args, "--growth") + 1;
        if (at == 0) return levels;
        float growth = float.Parse(args[at], CultureInfo.InvariantCulture);
        return levels.Select(level => level with { Growth = growth });
    }

    internal static int Option(string[] args, string name, int otherwise)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? int.Parse(args[at + 1], CultureInfo.InvariantCulture) : otherwise;
    }
}
