using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>Compares gears, skills and enemies in the developers' test battle: one gear alone, in the middle of the field.</summary>
public sealed class SandboxVerb : Verb
{
    private const float NEAREST = 9f;
    private const float FARTHEST = 11f;

    public override string Name => "sandbox";

    public override string Usage =>
        "GEAR... [SKILL...] [UNIT...] [--count N] [--level N] [--seconds N] [--shots OUT]  lets each gear fight alone against so many of the units: damage a second, and what the ship takes";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        string[] gears = [.. args.Where(static arg => char.IsDigit(arg[0]) && arg.Contains('_', StringComparison.Ordinal))];
        if (gears.Length == 0)
        {
            Console.WriteLine($"{Name} {Usage}");
            return 2;
        }
        string[] skills = [.. args.Where(static arg => arg.StartsWith("skill_", StringComparison.Ordinal))];
        string[] units = [.. args.Where(static arg => arg.StartsWith("unit_", StringComparison.Ordinal))];
        if (units.Length == 0) units = [SandboxBattleUnit.DEBUG_ENEMY_NAME];
        int seconds = LevelsVerb.Option(args, "--seconds", 30);
        int shots = Array.IndexOf(args, "--shots") + 1;

        Storage.Current = new MemoryStorage();
        GameConfig.isSandboxStart = true;
        using var host = new HeadlessHost();
        var battle = new BattleHarness(host.Loop);
        battle.Open();
        LobbySystem.Instance.OnPlay();
        battle.Run(1);
        foreach (string gear in gears)
        {
            Rng.Seed(7);
            UnitSystem.Instance.CleanUpBattleField();
            SandboxBattleSystem.Instance.SelectGear(gear);
            string baseName = GearUtil.GetBaseGearName(gear);
            foreach (string skill in skills)
            {
                if (GameData.AllSkill[skill].targetGearName is var target && (target.Length == 0 || target == gear || target == baseName)) SandboxBattleSystem.Instance.SelectSkill(gear, skill);
            }
            for (int second = 0; second < seconds; second++)
            {
                Fill(units, LevelsVerb.Option(args, "--count", 20), LevelsVerb.Option(args, "--level", 1));
                battle.Run(1);
            }
            Report(gear, seconds);
            if (shots > 0) Shoot(host, args[shots], gear);
        }
        return 0;
    }

    private static void Fill(string[] units, int count, int level)
    {
        for (int i = UnitSystem.Instance.GetCurrentEnemyCount(); i < count; i++)
        {
            UnitSystem.Instance.CreateUnit(units[i % units.Length], GeometryUtil.RandomPointInCircle(Vector2.Zero, NEAREST, FARTHEST), true, level, true, "", true);
        }
    }

    private static void Report(string gear, int seconds)
    {
        float dealt = BattleData.damageStatsArgs.Value.listDamageStats.Sum(static entry => entry.damage);
        string taken = string.Join("  ", BattleData.dictDamageTaken.Select(entry => string.Create(CultureInfo.InvariantCulture, $"{entry.Key} {entry.Value / seconds:0}/s")));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{gear,-24} {dealt / seconds,7:0}/s   the ship takes {(taken.Length > 0 ? taken : "nothing")}"));
    }

    private static void Shoot(HeadlessHost host, string folder, string gear)
    {
        Directory.CreateDirectory(folder);
        host.Screenshot(Path.Combine(folder, gear + ".png"), 540);
    }
}
