using System.Diagnostics;
using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>How long a player waits for Home, and the memory it takes there. Each start is a process of its own.</summary>
public sealed class StartMeasure : Measure
{
    private const int STARTS = 5;

    public override string Name => "start";

    public override void Run(Action<string, double, string> figure)
    {
        (double home, double memory) = Start();
        figure("start.home", home, "ms");
        figure("start.first", Start("--first").Milliseconds, "ms, with all art still to be drawn");
        figure("memory.home", memory, "MB");
    }

    /// <summary>The median of the times, and the most memory.</summary>
    private static (double Milliseconds, double Memory) Start(params string[] options)
    {
        var times = new List<double>();
        double memory = 0;
        for (int i = 0; i < STARTS; i++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
            // Run by "dotnet", the process is not the Workshop itself.
            if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") start.ArgumentList.Add(typeof(StartMeasure).Assembly.Location);
            start.ArgumentList.Add("start");
            // Optimises when players' programs do, not at once as the Workshop: that would only hold up the start. In hexadecimal.
            start.Environment["DOTNET_TC_CallCountingDelayMs"] = "64";
            foreach (string option in options) start.ArgumentList.Add(option);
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
