using System.Diagnostics;
using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// How long a player waits for Home, and the memory it takes there. Each start is a process of its own, compiled ahead as the
/// play command does it.
/// </summary>
public sealed class StartMeasure : Measure
{
    private const int STARTS = 5;

    public override string Name => "start";

    public override void Run(Action<string, double, string> figure)
    {
        string program = CompileAhead();
        (double home, double memory) = Start(program);
        figure("start.home", home, "ms");
        figure("start.first", Start(program, "--first").Milliseconds, "ms, with all art still to be drawn");
        figure("memory.home", memory, "MB");
    }

    private static string CompileAhead()
    {
        string project = Path.GetDirectoryName(Content.Root)!;
        string folder = Path.Combine(project, "out", "bench");
        string[] words = ["publish", Path.Combine(project, "tools", "Workshop"), "-c", "Release", "--ucr", "--no-self-contained", "-p:PublishReadyToRun=true", "-o", folder];
        using Process compiler = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        string answer = compiler.StandardOutput.ReadToEnd();
        compiler.WaitForExit();
        return compiler.ExitCode == 0 ? Path.Combine(folder, "Workshop.dll") : throw new InvalidOperationException(answer);
    }

    /// <summary>The median of the times, and the most memory.</summary>
    private static (double Milliseconds, double Memory) Start(string program, params string[] options)
    {
        var times = new List<double>();
        double memory = 0;
        for (int i = 0; i < STARTS; i++)
        {
            var start = new ProcessStartInfo("dotnet", [program, "start", .. options]) { RedirectStandardOutput = true };
            // Optimises when players' programs do, not at once as the Workshop: that would only hold up the start. In hexadecimal.
            start.Environment["DOTNET_TC_CallCountingDelayMs"] = "64";
            using Process process = Process.Start(start)!;
            string[] answer = process.StandardOutput.ReadToEnd().Trim().Split(' ');
            process.WaitForExit();
            if (process.ExitCode != 0 || answer.Length != 2) throw new InvalidOperationException("The game doesn't reach Home");
            times.Add(double.Parse(answer[0], CultureInfo.InvariantCulture));
            memory = Math.Max(memory, double.Parse(answer[1], CultureInfo.InvariantCulture));
        }
        return (Percentile(times, 0.5), memory);
    }
}
