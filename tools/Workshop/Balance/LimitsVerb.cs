namespace Gridhold.Workshop;

/// <summary>Finds how fast the enemies of a level may grow until every other fight is lost. Levels are made by it.</summary>
public sealed class LimitsVerb : Verb
{
    public override string Name => "limits";

    public override string Usage => "[1-1 2-3...] [--fights N] [--gear LEVEL] [--team strongest|starters|101_gatling&...]  the unitLevelGrowth with which half the fights of a level are won";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        Storage.Current = new MemoryStorage();
        new BattleHarness(new MainLoop(1)).Open();
        int gear = LevelsVerb.Option(args, "--gear", 0);
        int fights = LevelsVerb.Option(args, "--fights", 16);
        int team = Array.IndexOf(args, "--team") + 1;
        string[] owned = LevelsVerb.Owned(team > 0 ? args[team] : "strongest");
        foreach (LevelTrial level in LevelsVerb.Levels(args))
        {
            float growth = 8f;
            float sum = 0f;
            // Each win asks for more, each defeat for less, in ever smaller steps; the second half counts.
            for (int fight = 0; fight < fights; fight++)
            {
                bool isWon = (level with { Growth = growth }).Play(owned, gear > 0 ? gear : level.UsualGearLevel, (ulong)fight + 1).IsWon;
                growth *= MathF.Exp((isWon ? 1f : -1f) * 0.6f / (1f + (0.4f * fight)));
                if (fight >= fights / 2) sum += growth;
            }
            Console.WriteLine(FormattableString.Invariant($"{level.Chapter}-{level.Level}  {sum / (fights - (fights / 2)):0.0}"));
        }
        return 0;
    }
}
