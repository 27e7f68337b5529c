/*
 * Keeps pending waits in one static list and completes their tasks from Update, which compares
 * them with the GameTime readings. GameTime must therefore advance between updates, or nothing but
 * cancelled waits will end. Until is built on Frame, so it asks its condition at once and then
 * after every such wait.
 */
namespace Gridhold.Engine;

/// <summary>Awaitable waits that end on the main thread, inside an update.</summary>
public static class Delay
{
    private static readonly List<Wait> waits = [];
    private static readonly List<Wait> due = [];
    private static long running;

    /// <summary>Waits on game time: stands still while the time scale is 0.</summary>
    public static Task Game(double seconds, CancellationToken cancel = default) => Add(GameTime.Now + seconds, false, cancel);

    /// <summary>Waits on real time.</summary>
    public static Task Real(double seconds, CancellationToken cancel = default) => Add(GameTime.RealNow + seconds, true, cancel);

    /// <summary>Continues in the next update.</summary>
    public static Task Frame(CancellationToken cancel = default) => Add(double.NegativeInfinity, true, cancel);

    /// <summary>Continues once the condition holds; it is asked once each update.</summary>
    public static async Task Until(Func<bool> condition, CancellationToken cancel = default)
    {
        while (!condition()) await Frame(cancel);
    }

    private static Task Add(double until, bool real, CancellationToken cancel)
    {
        var wait = new Wait(until, real, running++, GameTime.Frame, new TaskCompletionSource(), cancel);
        waits.Add(wait);
        return wait.Done.Task;
    }

    internal static void Update()
    {
        if (waits.Count == 0) return;
        due.Clear();
        for (int i = 0; i < waits.Count; i++)
        {
            Wait wait = waits[i];
            // A wait never ends in the frame that made it, even at 0 seconds, unless cancelled.
            // The 1e-9 absorbs rounding in summed times.
            bool over = wait.Cancel.IsCancellationRequested
                || (wait.Frame < GameTime.Frame && wait.Until <= (wait.Real ? GameTime.RealNow : GameTime.Now) + 1e-9);
            if (over) due.Add(wait);
        }
        if (due.Count == 0) return;
        // Removed before completion, because resumed code may run inside TrySetResult and add new
        // waits.
        waits.RemoveAll(due.Contains);
        // Deadlines are compared only within one clock; otherwise the order of creation decides.
        due.Sort((a, b) => a.Until != b.Until && a.Real == b.Real ? a.Until.CompareTo(b.Until) : a.Number.CompareTo(b.Number));
        foreach (Wait wait in due.ToArray())
        {
            // Asked again, since a continuation resumed earlier in this loop may have cancelled
            // this wait.
            if (wait.Cancel.IsCancellationRequested) wait.Done.TrySetCanceled(wait.Cancel);
            else wait.Done.TrySetResult();
        }
    }

    /// <summary>
    /// Drops waits without completing them, so code awaiting them never resumes.
    /// </summary>
    internal static void Reset()
    {
        waits.Clear();
        running = 0;
    }

    private sealed record Wait(double Until, bool Real, long Number, long Frame, TaskCompletionSource Done, CancellationToken Cancel);
}
