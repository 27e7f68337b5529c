namespace Gridhold.Workshop;

/// <summary>Finds how fast the enemies of a level may grow until every other fight is lost. Levels are made by it.</summary>
public sealed class LimitsVerb : Verb
{
    public override string Name => "limits";

    public override string Usage => "[2-2 2-3...] [--player lazy|middling|keen] [--fights N] [--players FOLDER] [--team strongest|starters|101_gatling&...] [--gear LEVEL]  the unitLevelGrowth with which half the fights of a level are won";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        LevelTrial[] levels = [.. LevelsVerb.Levels(args)];
        if (levels.Length > 1)
        {
            Crew.Do(levels.Select(level => (string[])[Name, level.Name, .. args.SkipWhile(static arg => !arg.StartsWith('-'))]));
            return 0;
        }
        LevelsVerb.Open(args);
        LevelTrial trial = levels[0] with { Style = Enum.Parse<PlayerStyle>(LevelsVerb.Text(args, "--player") ?? "keen", true) };
        PlayerRecord player = LevelsVerb.Player(trial, args);
        int fights = LevelsVerb.Option(args, "--fights", 16);
        float growth = GameData.allLevel.dictLevelData[UtilityParse.GetLevelName(trial.Chapter, trial.Level, LevelType.Normal)].unitLevelGrowth;
        float sum = 0f;
        // Each win asks for more, each defeat for less, in ever smaller steps; the second half counts.
        for (int fight = 0; fight < fights; fight++)
        {
            bool isWon = (trial with { Growth = growth }).Play(player, (ulong)fight + 1).IsWon;
            growth *= MathF.Exp((isWon ? 1f : -1f) * 0.5f / (1f + (0.4f * fight)));
            if (fight >= fights / 2) sum += growth;
        }
        Console.WriteLine(FormattableString.Invariant($"{trial.Name}  {trial.Style,-8}  {sum / (fights - (fights / 2)):0.0}"));
        return 0;
    }
}
