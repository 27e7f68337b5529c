using System.Diagnostics;
using System.Runtime.InteropServices;
using Gridhold;
using Gridhold.LocalServices;

// Opens the window and runs the game in it. `--size 540x960` sets the window's size at the start,
// `--debug` opens the developers' tools, `--sandbox` puts their test battle behind the play button.
Log.Written += static (level, text) =>
{
    try
    {
        Console.WriteLine($"{level}: {text}");
    }
    catch (IOException)
    {
        // The terminal is gone, or the disk that keeps the log is full. The game doesn't need either.
    }
};

string folder = DiskStorage.UserFolder("Gridhold");
using FolderClaim? claim = FolderClaim.Take(folder);
if (claim is null)
{
    // The files belong to the other game, also for reading.
    Device.Connect();
    GameData.allLocalization = new();
    GameData.allLocalization.Init();
    string text = LocalizationUtility.GetLocalization("msg/msg_already_running");
    Console.Error.WriteLine(text);
    WindowHost.Tell("Gridhold", text);
    return 1;
}
Storage.Current = new DiskStorage(folder);
Sprites.CacheFolder = Path.Combine(folder, "cache", "art");
Sounds.CacheFolder = Path.Combine(folder, "cache", "sound");

(int width, int height) = (540, 960);
if (Array.IndexOf(args, "--size") is >= 0 and var at && at + 1 < args.Length
    && args[at + 1].Split('x') is [var first, var second] && int.TryParse(first, out int w) && int.TryParse(second, out int h))
{
    (width, height) = (w, h);
}

GameConfig.isDebugStart = args.Contains("--debug");
GameConfig.isSandboxStart = args.Contains("--sandbox");
// Players read faults only.
if (!GameConfig.isDebugStart) Log.Threshold = LogLevel.Error;

// Whoever logs out or stops the game in a terminal has closed it, and it saves as if by its window.
using var logout = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);

try
{
    using var host = new WindowHost("Gridhold", seed: (ulong)Stopwatch.GetTimestamp(), width, height, GameProgram.Prepare) { Icon = "app_icon" };
    if (!Fonts.Exist)
    {
        Console.Error.WriteLine("Gridhold needs fonts, and this system has none. Noto Sans will do.");
        return 1;
    }
    string copies = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.MyDocuments, Environment.SpecialFolderOption.DoNotVerify), "Gridhold");
    LocalNetwork.Start(new CloudFolder(new DiskStorage(copies), copies));
    GameProgram.Start();
    host.Run();
    return 0;
}
catch (NoDisplayException exception)
{
    Console.Error.WriteLine($"Gridhold needs a display with OpenGL. {exception.Message}");
    return 1;
}

static void Close(PosixSignalContext signal)
{
    signal.Cancel = true;
    App.Quit();
}
