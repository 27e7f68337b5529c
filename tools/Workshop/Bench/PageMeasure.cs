using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>How long pages and popups take until they are seen the first time, and again.</summary>
public sealed class PageMeasure : Measure
{
    public override string Name => "page";

    public override void Run(Action<string, double, string> figure)
    {
        using var host = new HeadlessHost();
        var canvas = new SceneObject("pages");
        canvas.AddComponent<Canvas>();
        // Sheets are drawn once after each change of the art, not at each start.
        foreach (string sprite in Sprites.Addresses) Assets.Get<Sprite>(sprite);
        var slowest = (Milliseconds: 0d, Name: "");
        var again = new List<double>();
        // No player opens a showcase, with the letters of all languages on one page.
        // Before the player can open anything, the root with the loading page has been on the screen.
        Open("ui_root", canvas, host);
        foreach (string address in Assets.Addresses<Template>().Where(IsPage))
        {
            double first = Open(address, canvas, host);
            if (first > slowest.Milliseconds) slowest = (first, address);
            again.Add(Open(address, canvas, host));
        }
        figure("page.open", slowest.Milliseconds, $"ms ({slowest.Name})");
        figure("page.again", again.Count == 0 ? 0 : again.Max(), "ms");
        canvas.Destroy();
        Spawn("body_zreep_melee", figure);
    }

    private static bool IsPage(string address) =>
        address.StartsWith("ui_", StringComparison.Ordinal) || address.StartsWith("popup_", StringComparison.Ordinal) || address.StartsWith("msg_", StringComparison.Ordinal);

    /// <summary>What an enemy costs that comes into a battle.</summary>
    private static void Spawn(string address, Action<string, double, string> figure)
    {
        const int count = 500;
        Template template = Assets.Get<Template>(address)!;
        var times = new List<double>();
        long memory = 0;
        for (int i = 0; i < count; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            SceneObject made = template.Instantiate();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
            memory = GC.GetAllocatedBytesForCurrentThread() - before;
            made.Destroy();
        }
        figure("page.spawn", Percentile(times, 0.5), "us");
        figure("page.spawn.memory", memory, "bytes");
    }

    private static double Open(string address, SceneObject canvas, HeadlessHost host)
    {
        long start = Stopwatch.GetTimestamp();
        SceneObject page = Assets.Get<Template>(address)!.Preview(canvas);
        host.Tick();
        host.Draw(540, 960);
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        page.Destroy();
        host.Tick();
        return time;
    }
}
