namespace Gridhold.Workshop;

/// <summary>Shows what merging is worth: one better gear must do more than the two it was made of.</summary>
public sealed class MergesVerb : Verb
{
    private const int SECONDS = 60;

    /// <summary>Some gears hit a single enemy only by chance.</summary>
    private const int GIANTS = 6;

    private const float STURDY = 1e7f;
    private const int CROWD = 60;

    public override string Name => "merges";

    public override string Usage => "[101_gatling...]  how much more a gear does to a crowd and to a giant after each merge than before; two gears become one, so it should be more than 2";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        Storage.Current = new MemoryStorage();
        if (args.Length != 1)
        {
            new BattleHarness(new MainLoop(1)).Open();
            string[] gears = args.Length > 0 ? args : [.. GameData.AllGear[GearType.Gear].Keys.Where(static gear => !GearUtil.IsSupport(gear))];
            return Crew.Do(gears.Select(gear => (string[])[Name, gear])).Exists(static line => line.Contains('!', StringComparison.Ordinal)) ? 1 : 0;
        }
        var range = new ShootingRange();
        List<string> steps = [];
        for (int level = 1; level < 4; level++) steps.Add(Step(range, args[0], level, args[0]));
        foreach (string branch in (string[])["_5_1", "_5_2"]) steps.Add(Step(range, args[0], 4, args[0] + branch));
        Console.WriteLine($"{args[0],-18} {string.Join("   ", steps)}");
        return 0;
    }

    /// <summary>What the next level does to the same enemies. A branch may be for crowds or for giants; the better of both counts.</summary>
    private static string Step(ShootingRange range, string gear, int level, string next)
    {
        float giant = AgainstGiants(range, gear, level);
        float each = giant / SECONDS;
        float crowd = range.Measure(gear, level, [], SECONDS, CROWD, _ => each).Damage;
        giant = AgainstGiants(range, next, level + 1) / giant;
        crowd = range.Measure(next, level + 1, [], SECONDS, CROWD, _ => each).Damage / crowd;
        return FormattableString.Invariant($"{crowd,4:0.0} {giant,4:0.0}{(MathF.Max(crowd, giant) < 2f ? '!' : ' ')}");
    }

    private static float AgainstGiants(ShootingRange range, string gear, int level) =>
        Enumerable.Range(7, GIANTS).Average(seed => range.Measure(gear, level, [], SECONDS, 1, static _ => STURDY, (ulong)seed).Damage);
}
