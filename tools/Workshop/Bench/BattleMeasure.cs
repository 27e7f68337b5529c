using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>A late wave against a full deck: how fast it runs without a window, what a drawn frame costs, and what frames leave behind.</summary>
public sealed class BattleMeasure : Measure
{
    private const int Wave = 15;

    private static readonly string[] gears =
        ["101_gatling", "102_missile", "104_frost", "105_laser", "106_tesla", "107_blade", "108_flamethrower", "110_pulse", "201_drone"];

    public override string Name => "battle";

    public override void Run(Action<string, double, string> figure)
    {
        Storage.Current = new MemoryStorage();
        using var host = new HeadlessHost();
        Sprites.Density = 0.5f;
        var battle = new BattleHarness(host.Loop);
        battle.Open();
        battle.Start(1, 5);
        battle.OpenBoard();
        FillDeck(battle);

        BattleSystem.Instance.OnDebugWaveJump(Wave);
        (GameConfig.debugToolRunTime, BattleData.isInvincible) = (DebugTool.On, true);
        BattleSystem.Instance.OnWaveFight();
        battle.Run(5);
        var frames = new List<double>();
        var drawn = new List<double>();
        var garbage = new List<double>();
        while (BattleSystem.Instance.Phase == BattlePhase.Fight && frames.Count < 3600)
        {
            long bytes = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            battle.Tick();
            frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
            host.Draw(540, 960);
            drawn.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        figure("battle.frame", Percentile(drawn, 0.5), "ms");
        figure("battle.frame.p99", Percentile(drawn, 0.99), "ms");
        figure("battle.speed", GameTime.Step * 1000 / frames.Average(), "x");
        figure("battle.alloc", Percentile(garbage, 0.5), "B/frame");
        figure("battle.alloc.second", garbage.Average() * 60, "B/s");
        using Process self = Process.GetCurrentProcess();
        figure("memory.battle", self.WorkingSet64 / 1e6, "MB");
    }

    private static void FillDeck(BattleHarness battle)
    {
        int placed = 0;
        for (int cell = 0; cell < 35; cell++)
        {
            if (battle.Place(gears[placed % gears.Length], 4, cell % 5, cell / 5)) placed++;
        }
    }
}
