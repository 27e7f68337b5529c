using System.Diagnostics;
using Gridhold.LocalServices;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Gridhold.Tests;

/// <summary>
/// Gives each test a fresh engine without a window, sound or disk. A test fails when anything logs an error that it
/// didn't expect, because the game logs its faults and goes on.
/// </summary>
public abstract class GameTest : IDisposable
{
    private readonly SynchronizationContext? contextBefore = SynchronizationContext.Current;
    private readonly List<string> expected = [];
    private readonly List<string> tolerated = [];
    private readonly List<string> errors = [];

    protected GameTest()
    {
        Log.Written += Listen;
        Storage.Current = Files;
        Clock.Source = () => StartTime.AddSeconds(GameTime.RealNow);
        Clock.Zone = TimeZoneInfo.Utc;
        Screen.Height = Screen.MinHeight;
        Device.Language = Localizer.Language = "en";
        // A game that an earlier test started has put its own texts and services here.
        (TemplateTexts.Get, TemplateTexts.Exists) = (static key => key, static _ => true);
        LocalNetwork.Start(others: static _ => Task.FromResult(new HttpReply(0, [], "There is no network in tests")));
        Shelves.Clear();
        Loop = new MainLoop(seed: 1);
    }

    /// <summary>The moment at which every test begins.</summary>
    protected static DateTime StartTime { get; } = new(2030, 1, 7, 12, 0, 0, DateTimeKind.Utc);

    protected MainLoop Loop { get; }

    /// <summary>All that the test's game has written.</summary>
    protected MemoryStorage Files { get; } = new();

    /// <summary>Announces an error: one that contains the text must be logged before the test ends.</summary>
    protected void ExpectError(string text) => expected.Add(text);

    /// <summary>Lets errors with this text pass, whether they come or not.</summary>
    protected void Tolerate(string text) => tolerated.Add(text);

    /// <summary>Lets a number of updates pass.</summary>
    protected void Tick(int count = 1)
    {
        for (int i = 0; i < count; i++) Loop.Tick();
    }

    /// <summary>Lets real seconds pass, update by update.</summary>
    protected void Run(double seconds) => Tick((int)Math.Ceiling((seconds / GameTime.Step) - 1e-3));

    /// <summary>Updates until the task ends, and returns its result or throws its fault.</summary>
    protected T Await<T>(Task<T> task)
    {
        Await((Task)task);
        return task.Result;
    }

    protected void Await(Task task)
    {
        var patience = Stopwatch.StartNew();
        for (int tick = 1; !task.IsCompleted; tick++)
        {
            Assert.True(patience.Elapsed.TotalSeconds < 20, "Nothing came of the task");
            Tick();
            // Work in the background needs time of the machine, not of the game.
            if (tick % 10 == 0) Task.WaitAny([task], 1);
        }
        task.GetAwaiter().GetResult();
    }

    /// <summary>
    /// Bytes that an act leaves to the collector, by the best of its turns. Code leaves more until the runtime has optimised
    /// it, which takes a busy machine seconds; so an act gets as long to come down to what is allowed.
    /// </summary>
    protected static long GarbageOf(Action act, long allowed = 0)
    {
        long least = long.MaxValue;
        for (var patience = Stopwatch.StartNew(); least > allowed && patience.Elapsed.TotalSeconds < 10;)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            act();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            if (least > allowed) Task.WaitAny([new TaskCompletionSource().Task], 10);
        }
        return least;
    }

    public virtual void Dispose()
    {
        Scene.Current.Clear();
        Tick();
        Log.Written -= Listen;
        SynchronizationContext.SetSynchronizationContext(contextBefore);
        GC.SuppressFinalize(this);
        List<string> missing = expected.FindAll(text => !errors.Exists(error => error.Contains(text)));
        Assert.True(missing.Count == 0, "Expected errors that were not logged: " + string.Join("; ", missing));
        List<string> surprises = errors.FindAll(error => !expected.Exists(error.Contains) && !tolerated.Exists(error.Contains));
        Assert.True(surprises.Count == 0, "Errors in the log:\n" + string.Join("\n", surprises));
    }

    private void Listen(LogLevel level, string text)
    {
        if (level != LogLevel.Error) return;
        lock (errors) errors.Add(text);
    }
}
