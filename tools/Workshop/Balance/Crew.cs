using System.Diagnostics;

namespace Gridhold.Workshop;

/// <summary>Splits long work. A program holds one game only, so each part is a Workshop of its own, as many at a time as the machine has cores.</summary>
internal static class Crew
{
    /// <summary>Does the parts and prints what they say, in their order.</summary>
    /// <param name="parts">The arguments of each.</param>
    /// <returns>All lines.</returns>
    public static List<string> Do(IEnumerable<string[]> parts)
    {
        List<string> lines = [];
        foreach (string line in parts.AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount)
            .WithExecutionMode(ParallelExecutionMode.ForceParallelism).WithMergeOptions(ParallelMergeOptions.NotBuffered).SelectMany(Do))
        {
            Console.WriteLine(line);
            lines.Add(line);
        }
        return lines;
    }

    private static string[] Do(string[] part)
    {
        using Process process = Process.Start(new ProcessStartInfo("dotnet", [typeof(Crew).Assembly.Location, .. part]) { RedirectStandardOutput = true })!;
        string said = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return said.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }
}
