/*
 * Opens Home and then the chapter's map, and has Rest take the processor time of each while no
 * input comes.
 */
namespace Gridhold.Workshop;

/// <summary>What pages cost that nobody touches: the share of one core, over all threads.</summary>
public sealed class IdleMeasure : Measure
{
    private const double SECONDS = 20;

    public override string Name => "page";

    public override void Run(Action<string, double, string> figure)
    {
        Storage.Current = new MemoryStorage();
        Sprites.Density = 0.5f;
        using var host = new HeadlessHost();
        new BattleHarness(host.Loop).Open();
        figure("page.idle.home", Rest(host), "% of a core");
        SectorSystem.Instance.Open();
        figure("page.idle", Rest(host), "% of a core (the chapter's map)");
    }

    private static double Rest(HeadlessHost host)
    {
        // Until everything has come to rest.
        Show(host, SECONDS);
        TimeSpan start = Environment.CpuUsage.TotalTime;
        Show(host, SECONDS);
        // Processor time is summed over the process's threads: 1 s of work within the 20 s gives
        // 5, and several busy threads can exceed 100.
        return (Environment.CpuUsage.TotalTime - start).TotalSeconds / SECONDS * 100;
    }

    private static void Show(HeadlessHost host, double seconds)
    {
        // Ends by the real clock, not after a number of frames, as Rest divides by these seconds.
        for (double end = GameTime.RealNow + seconds; GameTime.RealNow < end;)
        {
            host.Tick();
            host.DrawChanges(540, 960);
        }
    }
}
