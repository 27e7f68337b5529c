/*
 * Plays drawn teams through the chosen levels and weighs each gear by comparing the teams that had
 * it with those that didn't. Run takes team numbers from --first upwards; Draw turns a number into
 * a team, which plays each level once per seed. Each team's mean success is printed at once and
 * kept in results, from which the gear table is worked out at the end.
 */
namespace Gridhold.Workshop;

/// <summary>
/// Lets teams of six gears, drawn by chance, fight levels: each should get through, and no gear should be useless or a must.
/// </summary>
public sealed class TeamsVerb : Verb
{
    public override string Name => "teams";

    public override string Usage => "[2-1 2-2...] [--teams N] [--first N] [--seeds N] [--gear LEVEL] [--growth N]  random teams of six gears fight levels: who wins how often, and what each gear adds";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        LevelsVerb.Open(args);
        string[] gears = [.. GameData.AllGear[GearType.Gear].Keys];
        LevelTrial[] levels = [.. LevelsVerb.Levels(args)];
        int seeds = LevelsVerb.Option(args, "--seeds", 1);
        int gearLevel = LevelsVerb.Option(args, "--gear", 0);
        int first = LevelsVerb.Option(args, "--first", 1);
        List<(string[] Team, float Success)> results = [];
        Console.WriteLine($"{"",4}  {string.Join("  ", levels.Select(static level => $"{level.Chapter}-{level.Level}"))}");
        for (int number = first; number < first + LevelsVerb.Option(args, "--teams", 10); number++)
        {
            string[] team = Draw(gears, number);
            List<string> wins = [];
            List<float> successes = [];
            foreach (LevelTrial level in levels)
            {
                // The seed is made of team number and trial, so a row can be played again alone
                // with --first and --teams 1. Team 2 with seed 3 plays 2003; up to 1000 seeds, no
                // two teams share one.
                TrialOutcome[] outcomes = [.. Enumerable.Range(1, seeds).Select(seed => level.Play(PlayerRecord.Arriving(level.Chapter, level.Level).With(team, gearLevel), (ulong)((1000 * number) + seed)))];
                wins.Add($"{outcomes.Count(static outcome => outcome.IsWon)}/{seeds}");
                successes.Add(outcomes.Average(static outcome => outcome.Success));
            }
            results.Add((team, successes.Average()));
            Console.WriteLine(FormattableString.Invariant($"{number,4}  {string.Join("  ", wins)}  {successes.Average():0.00}  {string.Join(' ', team)}"));
        }
        foreach (string gear in gears)
        {
            float[] with = [.. results.Where(result => result.Team.Contains(gear)).Select(static result => result.Success)];
            float[] without = [.. results.Where(result => !result.Team.Contains(gear)).Select(static result => result.Success)];
            // A gear that no team or every team had has nothing to be compared with, and gets no
            // line. Means of 1.30 with it and 0.90 without print +0.40.
            if (with.Length > 0 && without.Length > 0) Console.WriteLine(FormattableString.Invariant($"{gear,-16} {with.Average() - without.Average(),5:+0.00;-0.00}"));
        }
        return 0;
    }

    private static string[] Draw(string[] gears, int number)
    {
        // Shuffle works in place, so it gets a copy: the next number must start from the same
        // order to give the same team.
        string[] team = [.. gears];
        new Rng((ulong)number).Shuffle(team);
        return team[..EventNameGear.MAX_GEAR_EQUIP];
    }
}
