/*
 * Starts the game in a fresh process with a player who is past the first game, ticks until Home is
 * there, draws it and prints two numbers. StartMeasure runs it several times and reads that line,
 * so nothing else may go to the standard output.
 */
using System.Diagnostics;
using System.Globalization;

namespace Gridhold.Workshop;

public sealed class StartVerb : Verb
{
    public override string Name => "start";

    public override string Usage => "[--first]  starts the game up to a drawn Home; prints milliseconds since the process began, and megabytes; --first draws the art anew";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        var storage = new MemoryStorage();
        Storage.Current = storage;
        // A folder named after the process starts out empty, so the art must be drawn; the shared
        // one keeps it for later starts.
        string cache = Path.Combine(Path.GetTempPath(), "gridhold", args.Contains("--first") ? $"first-{Environment.ProcessId}" : "art");
        Sprites.CacheFolder = cache;
        // As in a player's window from the first moment on.
        Sprites.Density = 0.5f;
        using var host = new HeadlessHost(meanwhile: GameProgram.Prepare);
        UserData player = new();
        player.Init();
        player.userProgress.isFirstGame = false;
        // The player must be stored before the game starts, which would otherwise find no record.
        ReadWrite.WriteUserdata(player);
        ReadWrite.Flush();
        GameProgram.Start();
        while (!Game.Exists || Game.Instance.CurrentState != GameStates.Home)
        {
            // The exit code 1 makes StartMeasure throw instead of waiting forever.
            if (GameTime.RealNow > 60) return 1;
            host.Tick();
        }
        host.Tick();
        host.Draw(540, 960);
        using Process self = Process.GetCurrentProcess();
        double milliseconds = (Clock.SystemTime() - self.StartTime.ToUniversalTime()).TotalMilliseconds;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{milliseconds:0} {self.WorkingSet64 / 1e6:0}"));
        if (args.Contains("--first") && Directory.Exists(cache)) Directory.Delete(cache, recursive: true);
        return 0;
    }
}
