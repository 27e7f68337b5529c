/*
 * Sets two teams of five against each other and measures up to 900 frames of their fight. The
 * battle harness has to be open before the pawn harness is built on it, and the fight runs on a
 * little and is drawn once before the figures are taken.
 */
using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>A fight between full teams of pawns, with everything that is seen of it.</summary>
public sealed class PawnMeasure : Measure
{
    private const int Frames = 900;

    public override string Name => "pawns";

    public override void Run(Action<string, double, string> figure)
    {
        Storage.Current = new MemoryStorage();
        using var host = new HeadlessHost();
        var game = new BattleHarness(host.Loop);
        game.Open(PawnsVerb.Owner(20));
        var pawns = new PawnHarness(game, host.Loop);
        string[] all = [.. GameData.allPawn.dictPawnData.Keys];
        // Takes the first ten pawns of the table, five a side, so the table must hold at least
        // ten.
        pawns.Prepare(all[..5], all[5..10], 20);
        pawns.Start();
        game.Run(4);
        // The first picture takes the sheets along.
        host.Draw(540, 960);
        var times = new List<double>(Frames);
        var garbage = new List<double>(Frames);
        // A fight that is decided early ends the loop, and the figures then rest on fewer frames.
        for (int i = 0; i < Frames && PawnBattleSystem.Instance.unitControl.isFighting; i++)
        {
            long bytes = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            host.Tick();
            // Read before the drawing, so it holds the garbage of the tick alone, while the time
            // covers both.
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
            host.Draw(540, 960);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        figure("pawns.frame", Percentile(times, 0.5), "ms");
        figure("pawns.frame.p99", Percentile(times, 0.99), "ms");
        figure("pawns.alloc", Percentile(garbage, 0.5), "B/frame");
        figure("pawns.alloc.second", garbage.Average() * 60, "B/s");
    }
}
