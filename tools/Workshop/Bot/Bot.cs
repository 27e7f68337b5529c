using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Plays the real game from a fresh save, with taps and drags only. All it does follows from its seed, so the same seed
/// plays the same game again.
/// </summary>
public sealed class Bot : IDisposable
{
    private static readonly DateTime startTime = new(2030, 1, 7, 12, 0, 0, DateTimeKind.Utc);

    private readonly HeadlessHost host;
    private readonly Dictionary<string, int> taps = [];
    private readonly List<string> acts = [];
    private readonly List<string> errors = [];
    private readonly string? shots;
    private int shot;

    /// <param name="shots">The folder for pictures, or none.</param>
    public Bot(ulong seed, string? shots)
    {
        this.shots = shots;
        if (shots is not null) Directory.CreateDirectory(shots);
        Log.Written += Listen;
        Storage.Current = new MemoryStorage();
        Clock.Source = static () => startTime.AddSeconds(GameTime.RealNow);
        host = new HeadlessHost(seed);
        Hand = new Player(host.Loop);
        Choice = new Rng(seed);
        GameProgram.Start();
    }

    public Player Hand { get; }

    /// <summary>The bot's own draws; the game's are left alone.</summary>
    public Rng Choice { get; }

    /// <summary>What was logged as an error so far. A healthy game logs none.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>The last acts, oldest first.</summary>
    public IEnumerable<string> LastActs => acts.TakeLast(30);

    public void Tap(Component target)
    {
        Note($"tap {target.Object.Path}");
        Hand.Tap(target);
    }

    public void Drag(SceneObject from, SceneObject to)
    {
        Note($"drag {from.Path} to {to.Path}");
        Hand.Drag(from, to);
    }

    /// <summary>Taps the first button whose path contains a text, if one is in reach.</summary>
    public bool TryTap(string path)
    {
        if (Player.Reachable<Button>().Find(button => button.Object.Path.Contains(path, StringComparison.Ordinal)) is not { } found) return false;
        Tap(found);
        Wait(0.5);
        return true;
    }

    /// <param name="what">Told in the list of acts.</param>
    public void Drag(string what, Vector2 from, Vector2 to)
    {
        Note($"drag {what} from {from:0} to {to:0}");
        Hand.Drag(from, to, 0.4);
    }

    public void Wait(double seconds) => Hand.Wait(seconds);

    /// <summary>Tries what it has tried least. Pure chance would seldom leave the first page.</summary>
    public void TapSomething()
    {
        List<Control> controls = Player.Reachable<Control>();
        if (controls.Count > 0)
        {
            int least = controls.Min(CountTaps);
            Control chosen = Choice.Pick(controls.FindAll(control => CountTaps(control) == least));
            taps[chosen.Object.Path] = least + 1;
            Tap(chosen);
        }
        Wait(0.5);
    }

    /// <summary>Keeps a picture of the moment.</summary>
    public void Shoot(string name)
    {
        if (shots is not null) host.Screenshot(Path.Combine(shots, $"{shot++:000}-{name}.png"), 540);
    }

    public void Dispose()
    {
        host.Dispose();
        Log.Written -= Listen;
    }

    private int CountTaps(Control control) => taps.GetValueOrDefault(control.Object.Path);

    private void Note(string act) => acts.Add(string.Create(CultureInfo.InvariantCulture, $"{GameTime.RealNow:0.0} s  {act}"));

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }
}
