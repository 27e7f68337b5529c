/*
 * Drives tweens from one shared list, with spent states kept in a pool for reuse. The starting
 * methods fill a state and append it; Update advances the states through Guard, and End frees a
 * finished one before running its callbacks. Freed states remain in the list until Sweep moves
 * them to the pool, so a callback can start or kill tweens while a loop walks the list. Nothing
 * here locks, so calls belong on one thread.
 */
namespace Gridhold.Engine;

/// <summary>Steps every tween, once each update after the components.</summary>
internal static class Tweens
{
    private static readonly List<TweenState> running = [];
    private static readonly Stack<TweenState> free = new();

    public static Tween Add(object? subject, float seconds, Action<TweenState, float>? apply)
    {
        TweenState state = free.TryPop(out TweenState? used) ? used : new TweenState();
        state.Reset(subject, seconds, apply);
        running.Add(state);
        return new Tween(state);
    }

    /// <summary>
    /// The number fills all four components and only X is read back. The static lambdas capture
    /// nothing, so they must cast Getter and Setter to exactly the delegate types passed in here.
    /// </summary>
    public static Tween To<T>(T subject, float to, float seconds, Func<T, float> get, Action<T, float> set) where T : class =>
        Add(subject, new Vector4(to), seconds, get, set,
            static s => new Vector4(((Func<T, float>)s.Getter!)((T)s.Subject!)),
            static (s, t) => ((Action<T, float>)s.Setter!)((T)s.Subject!, s.Value(t).X));

    public static Tween To<T>(T subject, Vector2 to, float seconds, Func<T, Vector2> get, Action<T, Vector2> set) where T : class =>
        Add(subject, new Vector4(to, 0f, 0f), seconds, get, set,
            static s => new Vector4(((Func<T, Vector2>)s.Getter!)((T)s.Subject!), 0f, 0f),
            static (s, t) => ((Action<T, Vector2>)s.Setter!)((T)s.Subject!, s.Point(t)));

    public static Tween To<T>(T subject, Rgba to, float seconds, Func<T, Rgba> get, Action<T, Rgba> set) where T : class =>
        Add(subject, (Vector4)to, seconds, get, set,
            static s => (Vector4)((Func<T, Rgba>)s.Getter!)((T)s.Subject!),
            static (s, t) => ((Action<T, Rgba>)s.Setter!)((T)s.Subject!, (Rgba)s.Value(t)));

    public static Tween Value(float from, float to, float seconds, Action<float> step) =>
        Value(new Vector4(from), new Vector4(to), seconds, step, static (state, t) => ((Action<float>)state.Data!)(state.Value(t).X));

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> step) =>
        Value(new Vector4(from, 0, 0), new Vector4(to, 0, 0), seconds, step, static (state, t) => ((Action<Vector2>)state.Data!)(state.Point(t)));

    /// <summary>
    /// Halves round to the even number: from 0 to 5, a t of 0.5 gives 2.5 and reports 2. Widening
    /// before the subtraction keeps distant ends from overflowing int.
    /// </summary>
    public static Tween Count(int from, int to, float seconds, Action<int> step)
    {
        // Single precision can't hold every whole number, so the way is worked out in double.
        return Value(0f, 1f, seconds, t => step((int)Math.Round(from + (((double)to - from) * t))));
    }

    private static Tween Value(Vector4 from, Vector4 to, float seconds, Delegate step, Action<TweenState, float> apply)
    {
        Tween tween = Add(null, seconds, apply);
        (tween.State!.From, tween.State.To, tween.State.Data) = (from, to, step);
        return tween;
    }

    public static int Kill(object targetOrId, bool complete)
    {
        int count = 0;
        // Callbacks may start new tweens of the same target; those stay.
        int before = running.Count;
        for (int i = 0; i < before; i++)
        {
            if (!Matches(running[i], targetOrId)) continue;
            count++;
            Kill(running[i], complete);
        }
        return count;
    }

    public static void Kill(TweenState state, bool complete)
    {
        if (complete)
        {
            int version = state.Version;
            // With negative Loops the goal is one delay plus one duration, so 1 and 2 seconds give
            // 3, instead of Total.
            Guard(state, static state => state.MoveTo(state.Loops < 0 ? state.Delay + state.Duration : state.Total));
            // The move runs caller code that may have killed this tween, or thrown and had Guard
            // end it; going on would end it twice.
            if (state.Version != version) return;
        }
        End(state, complete, true);
    }

    public static void Update()
    {
        // Taken before the walk, so tweens that callbacks append wait for a later update.
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            TweenState state = running[i];
            if (state.IsFree || state.IsChild || state.IsPaused || state.BornIn == GameTime.Frame) continue;
            if (state.IsOrphan)
            {
                // Its callbacks stay silent, but a waiting task is still completed.
                End(state, false, false);
                continue;
            }
            int version = state.Version;
            bool isOver = Guard(state, static state => state.Advance(state.IsReal ? GameTime.RealDelta : GameTime.Delta));
            if (isOver && state.Version == version) End(state, true, true);
        }
        Sweep();
    }

    public static int RunningCount => running.Count;

    /// <summary>
    /// Frees states directly rather than through End, which is where the callbacks are run.
    /// </summary>
    public static void Reset()
    {
        foreach (TweenState state in running)
        {
            if (!state.IsFree) state.Free();
        }
        Sweep();
    }

    /// <summary>
    /// The getter is only stored here, not called, so From is not yet set when this returns.
    /// </summary>
    private static Tween Add(object subject, Vector4 to, float seconds, Delegate get, Delegate set, Func<TweenState, Vector4> read, Action<TweenState, float> apply)
    {
        Tween tween = Add(subject, seconds, apply);
        TweenState state = tween.State!;
        (state.To, state.Getter, state.Setter, state.Read) = (to, get, set, read);
        return tween;
    }

    /// <summary>Ended states stay in the list until here, so that no walk over it is disturbed.</summary>
    private static void Sweep()
    {
        // Survivors slide forward in their old order: of A, a freed B and C, A and C take places 0
        // and 1, and the one left-over place is cut off.
        int kept = 0;
        for (int i = 0; i < running.Count; i++)
        {
            TweenState state = running[i];
            if (state.IsFree) free.Push(state);
            else running[kept++] = state;
        }
        running.RemoveRange(kept, running.Count - kept);
    }

    private static void End(TweenState state, bool isComplete, bool isTold)
    {
        (Action? completed, Action? killed, TaskCompletionSource? waiting) = (state.Completed, state.Killed, state.Waiting);
        state.Sequence?.FreeChildren();
        // Freed before the callbacks run, so that one which kills the same target again finds this
        // state already over. That is why the callbacks were copied out first.
        state.Free();
        if (isComplete && isTold) Call(completed);
        if (isTold) Call(killed);
        waiting?.TrySetResult();
    }

    /// <summary>
    /// A string is compared with Id by value, and anything else with Target by identity, ignoring
    /// overridden equality.
    /// </summary>
    private static bool Matches(TweenState state, object targetOrId) =>
        !state.IsFree && !state.IsChild && (targetOrId is string id ? state.Id == id : ReferenceEquals(state.Target, targetOrId));

    private static void Call(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The callback of a tween failed");
        }
    }

    /// <summary>A tween that fails is over; the others go on.</summary>
    private static bool Guard(TweenState state, Func<TweenState, bool> step)
    {
        try
        {
            return step(state);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "A tween failed");
            // The step may have ended the tween itself before throwing. The false result then
            // keeps Update from ending it again.
            if (!state.IsFree) End(state, false, false);
            return false;
        }
    }
}
