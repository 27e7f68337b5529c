/*
 * Drives a real battle through the harness and measures it in two ways. Run prepares storage, deck
 * and debug switches, fights one wave unmeasured, and hands the next to MeasureWave, which only
 * ticks until the phase is no longer Fight. After the battle is back in Prepare, another wave is
 * started for MeasureCrowd, which refills the enemies before each frame and draws as well. The
 * order matters, as each part goes on with the battle the last one left.
 */
using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>
/// A full deck against a late wave: how fast it runs without a window, and what its frames leave behind. Then against a crowd
/// that never dwindles: what a drawn frame costs.
/// </summary>
public sealed class BattleMeasure : Measure
{
    private const int WAVE = 13;
    private const int CROWD = 300;
    private const int FRAMES = 900;

    private static readonly string[] gears =
        ["101_gatling", "102_missile", "104_frost", "105_laser", "106_tesla", "107_blade", "108_flamethrower", "110_pulse", "201_drone"];

    private static readonly string[] enemies =
        ["unit_zreep_melee_1", "unit_zreep_ranged_1", "unit_terrans_melee_1", "unit_terrans_ranged_1", "unit_iron_melee_1", "unit_iron_tank_1"];

    public override string Name => "battle";

    public override void Run(Action<string, double, string> figure)
    {
        Storage.Current = new MemoryStorage();
        Sprites.Density = 0.5f;
        using var host = new HeadlessHost();
        var battle = new BattleHarness(host.Loop);
        battle.Open();
        battle.Start(1, 5);
        battle.OpenBoard();
        FillDeck(battle);
        (GameConfig.debugToolRunTime, BattleData.isInvincible) = (DebugTool.On, true);
        BattleSystem.Instance.OnDebugWaveJump(WAVE - 1);
        // The runtime optimises what runs often, so the first wave is slow.
        battle.Fight();
        // Only starts the wave; MeasureWave does the ticks itself, to take the figures of each.
        BattleSystem.Instance.OnWaveFight();
        MeasureWave(battle, figure);
        battle.Until(static () => BattleSystem.Instance.Phase == BattlePhase.Prepare, "The wave doesn't end");
        BattleSystem.Instance.OnWaveFight();
        MeasureCrowd(battle, host, figure);
        using Process self = Process.GetCurrentProcess();
        // The working set is that of the whole process, so measures that ran before in the same
        // bench count too.
        figure("memory.battle", self.WorkingSet64 / 1e6, "MB");
    }

    private static void MeasureWave(BattleHarness battle, Action<string, double, string> figure)
    {
        var frames = new List<double>();
        var garbage = new List<double>();
        while (BattleSystem.Instance.Phase == BattlePhase.Fight)
        {
            long bytes = GC.GetAllocatedBytesForCurrentThread();
            double start = WorkClock.Milliseconds;
            battle.Tick();
            frames.Add(WorkClock.Milliseconds - start);
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
        }
        // Game time per frame over working time per frame: with a step of 1/60 s and a mean of 2
        // ms, the battle runs 8.3 times as fast as it is played.
        figure("battle.speed", GameTime.Step * 1000 / frames.Average(), "x");
        figure("battle.alloc", Percentile(garbage, 0.5), "B/frame");
        // Takes the mean, unlike the figure above, so that rare large allocations count. 500 bytes
        // a frame make 30000 a second at 60 frames.
        figure("battle.alloc.second", garbage.Average() * 60, "B/s");
    }

    private static void MeasureCrowd(BattleHarness battle, HeadlessHost host, Action<string, double, string> figure)
    {
        var updates = new List<double>();
        var frames = new List<double>();
        var waits = new List<double>();
        // The 60 rounds below zero run in full, but their figures are dropped.
        for (int i = -60; i < FRAMES; i++)
        {
            while (UnitSystem.Instance.enemyUnitList.Count < CROWD) Spawn();
            // Both clocks start after the crowd has been filled up, so creating the newcomers
            // isn't counted.
            long moment = Stopwatch.GetTimestamp();
            double start = WorkClock.Milliseconds;
            battle.Tick();
            double updated = WorkClock.Milliseconds;
            host.Draw(540, 960);
            // Frames of a paused battle would look cheap and spoil the figures unnoticed, so the
            // measure fails instead.
            if (BattleBehaviourManager.Instance.IsPaused) throw new InvalidOperationException("The battle stands still");
            // The first ones find the pictures of the newcomers.
            if (i < 0) continue;
            updates.Add(updated - start);
            frames.Add(WorkClock.Milliseconds - start);
            waits.Add(Stopwatch.GetElapsedTime(moment).TotalMilliseconds);
        }
        figure("battle.frame", Percentile(frames, 0.5), "ms of the main thread");
        figure("battle.frame.p99", Percentile(frames, 0.99), "ms of the main thread");
        figure("battle.frame.update", Percentile(updates, 0.5), "ms of the main thread");
        figure("battle.frame.all", Percentile(waits, 0.5), "ms until it is drawn, on this machine at this time");
    }

    /// <summary>Somewhere around the ship, from all sides.</summary>
    private static void Spawn()
    {
        (float sin, float cos) = MathF.SinCos(Rng.Rules.Range(0f, MathF.Tau));
        // Two separate draws, one for each axis, give an upright oval ring: straight to the side
        // it is 5 to 8 away, straight up or down 7 to 13.
        var place = new Vector2(cos * Rng.Rules.Range(5f, 8f), sin * Rng.Rules.Range(7f, 13f));
        UnitSystem.Instance.CreateUnit(Rng.Rules.Pick(enemies), place, BattleData.CurrentUnitLevel, true, "", true);
    }

    private static void FillDeck(BattleHarness battle)
    {
        int placed = 0;
        for (int cell = 0; cell < 35; cell++)
        {
            // Goes row by row, five cells each: cell 13 is x 3, y 2. The counter only moves on
            // when a gear was placed, so a refused one is tried again in the next cell and the
            // nine kinds stay evenly spread.
            if (battle.Place(gears[placed % gears.Length], 4, cell % 5, cell / 5)) placed++;
        }
    }
}
