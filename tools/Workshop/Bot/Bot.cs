using System.Globalization;
using Gridhold.LocalServices;

namespace Gridhold.Workshop;

/// <summary>
/// Plays the real game from a fresh save, with taps and drags only. It can leave the game, come back hours later, and have
/// the program killed at any moment. All it does follows from its seed, so the same seed plays the same game again.
/// </summary>
public sealed class Bot : IDisposable
{
    private static readonly DateTime startTime = new(2030, 1, 7, 8, 0, 0, DateTimeKind.Utc);

    private const int LOG_LINES = 200;

    /// <summary>After so many taps it forgets what it has tried, or it would shun what it needed often.</summary>
    private const int MEMORY = 300;

    /// <summary>Enough to see the other end of most lists.</summary>
    private const int MAX_NOTCHES = 10;

    private readonly ulong seed;
    private readonly Dictionary<string, int> taps = [];
    private readonly List<string> acts = [];
    private readonly List<string> errors = [];
    private readonly Queue<string> log = new();

    /// <summary>Where the player may keep copies of the progress. It outlives the game.</summary>
    private readonly MemoryStorage copies = new();

    private readonly string? shots;
    private HeadlessHost host;
    private double secondsBefore;
    private int shot;

    /// <param name="shots">The folder for pictures, or none.</param>
    /// <param name="save">A folder with the files of a player who goes on, or none for a new one.</param>
    public Bot(ulong seed, string? shots = null, string? save = null)
    {
        this.seed = seed;
        this.shots = shots;
        if (shots is not null) Directory.CreateDirectory(shots);
        Log.Written += Listen;
        Storage.Current = new MemoryStorage();
        foreach (string path in save is null ? [] : Directory.GetFiles(save, "*", SearchOption.AllDirectories))
        {
            Storage.Current.Write(Path.GetRelativePath(save!, path).Replace('\\', '/'), File.ReadAllBytes(path));
        }
        Clock.Source = () => Time;
        Clock.Zone = TimeZoneInfo.Utc;
        Choice = new Rng(seed);
        host = Start();
    }

    public Player Hand => host.Player;

    /// <summary>The bot's own draws; the game's are left alone.</summary>
    public Rng Choice { get; }

    /// <summary>Who kills the game now and then, if anybody.</summary>
    public Reaper? Reaper { get; set; }

    /// <summary>Declines whatever the crew offers. The game must be winnable all the same.</summary>
    public bool IsAlone { get; init; }

    /// <summary>Seconds since the first start, through all restarts and absences.</summary>
    public double Now => secondsBefore + GameTime.RealNow;

    public DateTime Time => startTime.AddSeconds(Now);

    /// <summary>How often the game was started.</summary>
    public int Starts { get; private set; }

    /// <summary>Seconds of <see cref="Now"/> in which the game didn't run.</summary>
    public double Away { get; private set; }

    /// <summary>When something was done last, by <see cref="Now"/>.</summary>
    public double LastActAt { get; private set; }

    /// <summary>The path of what was tapped last.</summary>
    public string LastTouched { get; private set; } = "";

    /// <summary>What was logged as an error so far. A healthy game logs none.</summary>
    public IReadOnlyList<string> Errors => errors;

    public IReadOnlyList<string> Acts => acts;

    /// <summary>The game's last words.</summary>
    public IEnumerable<string> LastLog => log;

    /// <summary>Where each act is told as it happens, or nowhere.</summary>
    public Action<string>? Told { get; set; }

    public void Tap(Component target)
    {
        Reaper?.Look();
        LastTouched = target.Object.Path;
        Note($"tap {LastTouched}");
        try
        {
            Hand.Tap(target);
        }
        catch (InvalidOperationException)
        {
            // It went away under the finger.
            Note("too late");
        }
    }

    /// <param name="what">Told in the list of acts.</param>
    public void Tap(string what, Vector2 place)
    {
        Note($"{what} at {place:0}");
        Hand.Tap(place);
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

    public void Wait(double seconds)
    {
        if (Reaper is null)
        {
            Hand.Wait(seconds);
            return;
        }
        for (double end = Now + seconds; Now < end;)
        {
            Hand.Wait(GameTime.Step);
            Reaper.Look();
        }
    }

    /// <summary>Closes the game, as one should, and starts it again some time later.</summary>
    public void Leave(double seconds)
    {
        Note(string.Create(CultureInfo.InvariantCulture, $"leave the game for {seconds / 60:0} minutes"));
        Stop();
        secondsBefore += seconds;
        Away += seconds;
        host = Start();
    }

    /// <summary>Minimises the window for a while.</summary>
    public void Hide(double seconds)
    {
        Note(string.Create(CultureInfo.InvariantCulture, $"hide the window for {seconds / 60:0} minutes"));
        HeadlessHost.Hide(seconds);
        Away += seconds;
        LastActAt = Now;
    }

    public void Resize(int height)
    {
        Note($"the screen is now {height} high");
        Screen.Height = height;
    }

    public Vector2 Anywhere() => new(Choice.Range(0f, Screen.Width), Choice.Range(0f, Screen.Height));

    /// <summary>A hasty double tap, sometimes with a second finger on the glass.</summary>
    public void TapTwice()
    {
        List<Control> controls = Player.Reachable<Control>();
        if (controls.Count == 0) return;
        bool isSecondFinger = Choice.Value() < 0.3f;
        Vector2 elsewhere = Anywhere();
        Note(isSecondFinger ? "with two fingers and twice:" : "twice:");
        if (isSecondFinger) Pointer.Down(elsewhere, 1);
        Tap(Choice.Pick(controls));
        Hand.Tap(Pointer.Position);
        if (isSecondFinger) Pointer.Up(elsewhere, 1);
        Wait(0.5);
    }

    /// <summary>The window is closed at whatever moment, and the game started again.</summary>
    public void Close()
    {
        Stop();
        host = Start();
    }

    /// <summary>The program dies at once and is started again. What hadn't reached the disk is lost.</summary>
    /// <returns>The disk as the new game finds it.</returns>
    public Storage Kill()
    {
        var disk = new MemoryStorage();
        foreach (string path in Storage.Current.List("")) disk.Write(path, Storage.Current.ReadBytes(path)!);
        Stop();
        Storage.Current = disk;
        host = Start();
        return disk;
    }

    /// <summary>Tries something that it has seldom tried. Pure chance would hardly leave the first page.</summary>
    public void TapSomething()
    {
        List<Control> controls = Player.Reachable<Control>();
        if (controls.Count > 0)
        {
            Control chosen = Enumerable.Range(0, 4).Select(_ => Choice.Pick(controls)).MinBy(CountTaps)!;
            if (taps.Values.Sum() >= MEMORY) taps.Clear();
            taps[chosen.Object.Path] = CountTaps(chosen) + 1;
            if (chosen is ScrollView list) Scroll(list, Choice.Range(-MAX_NOTCHES, MAX_NOTCHES));
            else Tap(chosen);
        }
        Wait(0.5);
    }

    /// <summary>Turns the wheel over a list until something in it can be touched.</summary>
    public void Reveal(Control target)
    {
        if (target.Object.GetComponentInParent<ScrollView>() is not { } list) return;
        Scroll(list, MAX_NOTCHES);
        for (float place = -1f; place != list.VerticalPosition && !Player.Reachable<Control>().Contains(target);)
        {
            place = list.VerticalPosition;
            Scroll(list, -2);
        }
    }

    /// <summary>Keeps a picture of the moment.</summary>
    public void Shoot(string name)
    {
        if (shots is not null) Picture(Path.Combine(shots, $"{shot++:000}-{name}.png"));
    }

    public void Picture(string path) => host.Screenshot(path, 540);

    public void Note(string act)
    {
        string line = string.Create(CultureInfo.InvariantCulture, $"{(int)(Now / 3600)}:{Now / 60 % 60:00.00}  {act}");
        acts.Add(line);
        LastActAt = Now;
        Told?.Invoke(line);
    }

    public void Dispose()
    {
        host.Dispose();
        Log.Written -= Listen;
    }

    private HeadlessHost Start()
    {
        // Each start brings other luck, also where the same things are done again.
        var started = new HeadlessHost(seed + (1000 * (ulong)Starts++));
        LocalNetwork.Start(new CloudFolder(copies, "copies"));
        GameProgram.Start();
        LastActAt = Now;
        return started;
    }

    private void Stop()
    {
        host.Dispose();
        // A program that has ended leaves nothing alive.
        Scene.Current.Clear();
        secondsBefore += GameTime.RealNow;
    }

    /// <param name="notches">Of the mouse wheel; positive is up, or to the left.</param>
    private void Scroll(ScrollView list, int notches)
    {
        Note($"wheel {notches} over {list.Object.Path}");
        Hand.Wheel(list.Object.Rect!.WorldCenter, notches);
        Wait(0.5);
    }

    private int CountTaps(Control control) => taps.GetValueOrDefault(control.Object.Path);

    private void Listen(LogLevel level, string text)
    {
        log.Enqueue($"{level}: {text}");
        if (log.Count > LOG_LINES) log.Dequeue();
        if (level == LogLevel.Error) errors.Add(text);
    }
}
