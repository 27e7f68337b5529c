using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Shows how hard the levels are. Three players fight them with the growth that a usual campaign brings: who never merges must
/// fall about half-way, who merges must get through. Run it whenever a gear, an enemy or a level changes.
/// </summary>
public sealed class LevelsVerb : Verb
{
    private const string OUT_OF_LINE = "OUT OF LINE";
    private const string SCRATCHED = "scratched";

    public override string Name => "levels";

    public override string Usage => "[2-2 2-3...] [--player lazy,middling,keen] [--fights N] [--players FOLDER] [--team strongest|starters|101_gatling&...] [--gear LEVEL] [--mode N [--asked PERCENT]] [--growth N] [--waves]  three kinds of players fight levels; tells which are too hard or too easy for one; with --asked, players have that share of the power which the mode names";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        PlayerStyle[] styles = [.. (Text(args, "--player") ?? "lazy,middling,keen").Split(',').Select(static name => Enum.Parse<PlayerStyle>(name, true))];
        LevelTrial[] levels = [.. Levels(args)];
        if (levels.Length * styles.Length == 1)
        {
            Fight(levels[0] with { Style = styles[0] }, args);
            return 0;
        }
        string[] options = [.. args.SkipWhile(static arg => !arg.StartsWith('-'))];
        // The first one given counts.
        List<string> lines = Crew.Do(from level in levels from style in styles select (string[])[Name, level.Name, "--player", $"{style}", .. options]);
        int wrong = lines.Count(static line => line.Contains(OUT_OF_LINE, StringComparison.Ordinal));
        if (styles.Contains(PlayerStyle.Keen))
        {
            int scratched = lines.Count(static line => line.Contains(SCRATCHED, StringComparison.Ordinal));
            Console.WriteLine($"The keen player's ship was {SCRATCHED} in {scratched} of {levels.Length} levels; it should be in a third");
            wrong += Math.Max(0, (levels.Length / 3) - scratched);
        }
        Console.WriteLine($"{wrong} levels out of line");
        return wrong == 0 ? 0 : 1;
    }

    private static void Fight(LevelTrial level, string[] args)
    {
        Open(args);
        level = level with { Mode = (ChapterMode)Option(args, "--mode", 0), Tell = args.Contains("--waves") ? Console.WriteLine : null };
        int fights = Option(args, "--fights", 6);
        PlayerRecord player = Player(level, args);
        TrialOutcome[] outcomes = level.Style == PlayerStyle.Lazy
            ? [.. Trios(player).Select(trio => level.Play(player, 1, trio)).OrderByDescending(static outcome => outcome.Waves).Take(fights)]
            : [.. Enumerable.Range(1, fights).Select(seed => level.Play(player, (ulong)seed))];
        int wins = outcomes.Count(static outcome => outcome.IsWon);
        float way = outcomes.Average(static outcome => outcome.Way);
        float health = wins == 0 ? 0f : outcomes.Where(static outcome => outcome.IsWon).Average(static outcome => outcome.Health);
        bool isInLine = level.Style switch
        {
            PlayerStyle.Lazy => wins == 0 && way is >= 0.35f and <= 0.65f,
            PlayerStyle.Middling => wins * 6 >= fights * 4,
            _ => wins * 6 >= fights * 5,
        };
        Console.WriteLine(FormattableString.Invariant(
            $"{level.Name}  {level.Style,-8}  won {wins}/{fights}  waves {way,4:P0} ({string.Join(' ', outcomes.Select(static outcome => outcome.Waves))} of {outcomes[0].TotalWaves})  base {health,4:P0}  {outcomes.Average(static outcome => outcome.Seconds) / 60,4:0.0} min{(level.Style == PlayerStyle.Keen && health < 0.8f ? "  " + SCRATCHED : "")}{(isInLine ? "" : "  " + OUT_OF_LINE)}"));
    }

    /// <summary>Every three gears of the team, so that the strongest are among them. The longest lasting count.</summary>
    private static IEnumerable<string[]> Trios(PlayerRecord player)
    {
        string[] team = [.. player.userGear.listEquipGear.Where(static gear => !GearUtil.IsSupport(gear))];
        for (int i = 0; i < team.Length; i++)
        {
            for (int j = i + 1; j < team.Length; j++)
            {
                for (int k = j + 1; k < team.Length; k++) yield return [team[i], team[j], team[k]];
            }
        }
    }

    /// <summary>Starts a game, so that there are tables to ask.</summary>
    internal static void Open(string[] args)
    {
        PlayerRecord.Folder = Text(args, "--players");
        Storage.Current = new MemoryStorage();
        new BattleHarness(new MainLoop(1)).Open();
    }

    /// <summary>Who arrives at the level, with another team if one is named.</summary>
    internal static PlayerRecord Player(LevelTrial level, string[] args)
    {
        PlayerRecord player = Option(args, "--asked", 0) is > 0 and int percent
            ? PlayerRecord.WithPower(level.AskedPower * percent / 100)
            : PlayerRecord.Arriving(level.Chapter, level.Level);
        return Text(args, "--team") is { } team ? player.With(Owned(team), Option(args, "--gear", 0)) : player;
    }

    /// <summary>The levels named, or all that ask for merging.</summary>
    internal static IEnumerable<LevelTrial> Levels(string[] args)
    {
        string[] names = [.. args.TakeWhile(static arg => !arg.StartsWith('-'))];
        IEnumerable<LevelTrial> levels = names.Length > 0
            ? names.Select(LevelTrial.Parse)
            : (from chapter in Enumerable.Range(2, 6) from level in Enumerable.Range(1, 5) select new LevelTrial(chapter, level)).Skip(1);
        if (Text(args, "--growth") is not { } growth) return levels;
        return levels.Select(level => level with { Growth = float.Parse(growth, CultureInfo.InvariantCulture) });
    }

    internal static int Option(string[] args, string name, int otherwise) =>
        Text(args, name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;

    internal static string? Text(string[] args, string name)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
    }

    /// <summary>What a player with such a team owns. The rarest gears come by luck, and who has none must get on, too.</summary>
    private static string[] Owned(string team) => team switch
    {
        "strongest" => [.. GameData.AllGear[GearType.Gear].Values.Where(static gear => gear.rarity <= Rarity.Epic).Select(static gear => gear.gearName)],
        "starters" => [],
        _ => team.Split('&'),
    };
}
