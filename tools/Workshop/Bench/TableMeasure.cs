using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>How long all tables and collections take to load, the first time and again.</summary>
public sealed class TableMeasure : Measure
{
    public override string Name => "tables";

    public override void Run(Action<string, double, string> figure)
    {
        using var host = new HeadlessHost();
        new SceneObject("[CSVLoader]").AddComponent<CSVLoader>();
        figure("tables.first", Load(), "ms");
        figure("tables.again", Load(), "ms");
    }

    private static double Load()
    {
        long start = Stopwatch.GetTimestamp();
        GameData.LoadTables().GetAwaiter().GetResult();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
