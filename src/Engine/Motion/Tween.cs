using System.Runtime.CompilerServices;

namespace Gridhold.Engine;

/// <summary>
/// A change over time, made by the <c>Tween…</c> methods of objects and graphics or by <see cref="Value(float, float, float, Action{float})"/>.
/// It runs by itself on game time, eases out, and ends quietly when its target is destroyed. This is only a handle: once
/// the tween is over, every call on it does nothing.
/// </summary>
public readonly struct Tween : IEquatable<Tween>
{
    private readonly TweenState? state;
    private readonly int version;

    internal Tween(TweenState state)
    {
        this.state = state;
        version = state.Version;
    }

    /// <summary>All tweens that wait or run, for leak tests.</summary>
    public static int RunningCount => Tweens.RunningCount;

    /// <summary>Still waiting or running.</summary>
    public bool IsActive => state is not null && state.Version == version;

    /// <summary>Ends with the tween, whether it completes or is stopped.</summary>
    public Task Task => State is { } running ? (running.Waiting ??= new TaskCompletionSource()).Task : Task.CompletedTask;

    internal TweenState? State => IsActive ? state : null;

    /// <summary>
    /// Changes any number of an object from what it is at the start: <c>Tween.To(camera, 12f, 1f, c => c.OrthographicSize,
    /// (c, size) => c.OrthographicSize = size)</c>. The object is the tween's target.
    /// </summary>
    public static Tween To<T>(T subject, float to, float seconds, Func<T, float> get, Action<T, float> set) where T : class =>
        Tweens.To(subject, to, seconds, get, set);

    /// <summary>Changes any pair of numbers of an object.</summary>
    public static Tween To<T>(T subject, Vector2 to, float seconds, Func<T, Vector2> get, Action<T, Vector2> set) where T : class =>
        Tweens.To(subject, to, seconds, get, set);

    /// <summary>Changes any colour of an object.</summary>
    public static Tween To<T>(T subject, Rgba to, float seconds, Func<T, Rgba> get, Action<T, Rgba> set) where T : class =>
        Tweens.To(subject, to, seconds, get, set);

    public static Tween Value(float from, float to, float seconds, Action<float> step) => Tweens.Value(from, to, seconds, step);

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> step) => Tweens.Value(from, to, seconds, step);

    /// <summary>Counts through whole numbers.</summary>
    public static Tween Count(int from, int to, float seconds, Action<int> step) => Tweens.Count(from, to, seconds, step);

    /// <summary>Calls once after some time.</summary>
    public static Tween Call(float seconds, Action action) => Tweens.Add(null, 0f, null).SetDelay(seconds).OnComplete(action);

    /// <summary>Stops all tweens of a target or with an id. Those that shall complete jump to their end first.</summary>
    public static int Kill(object targetOrId, bool complete = false) => Tweens.Kill(targetOrId, complete);

    public Tween SetDelay(float seconds)
    {
        if (State is { } running) running.Delay = seconds;
        return this;
    }

    public Tween SetEase(Ease ease, float overshoot = Easing.DefaultOvershoot)
    {
        if (State is { } running) (running.Ease, running.Overshoot, running.Curve) = (ease, overshoot, null);
        return this;
    }

    public Tween SetEase(Curve curve)
    {
        if (State is { } running) running.Curve = curve;
        return this;
    }

    /// <summary>Plays several rounds; -1 for ever.</summary>
    public Tween SetLoops(int count, LoopKind kind = LoopKind.Restart)
    {
        if (State is { } running) (running.Loops, running.LoopKind) = (count == 0 ? 1 : count, kind);
        return this;
    }

    /// <summary>
    /// So many seconds after the last touch, an endless tween goes back to its start and waits there for the next: nobody
    /// looks, and a page that stands still needn't be drawn.
    /// </summary>
    public Tween SetPatience(double seconds)
    {
        if (State is { } running) running.Patience = seconds;
        return this;
    }

    /// <summary>Runs on real time, also while game time stands still.</summary>
    public Tween SetRealTime(bool isReal = true)
    {
        if (State is { } running) running.IsReal = isReal;
        return this;
    }

    /// <summary>Names what the tween belongs to: it is stopped by that and ends with it.</summary>
    public Tween SetTarget(object target)
    {
        if (State is { } running) running.Target = target;
        return this;
    }

    public Tween SetId(string id)
    {
        if (State is { } running) running.Id = id;
        return this;
    }

    /// <summary>When the delay is over.</summary>
    public Tween OnStart(Action action)
    {
        if (State is { } running) running.Started += action;
        return this;
    }

    /// <summary>After each change.</summary>
    public Tween OnStep(Action action)
    {
        if (State is { } running) running.Stepped += action;
        return this;
    }

    /// <summary>When the end is reached, not when it is stopped before.</summary>
    public Tween OnComplete(Action action)
    {
        if (State is { } running) running.Completed += action;
        return this;
    }

    /// <summary>When it is over either way, unless its target was destroyed.</summary>
    public Tween OnKill(Action action)
    {
        if (State is { } running) running.Killed += action;
        return this;
    }

    public void Pause()
    {
        if (State is { } running) running.IsPaused = true;
    }

    public void Resume()
    {
        if (State is { } running) running.IsPaused = false;
    }

    /// <summary>Jumps to the end.</summary>
    public void Complete() => Kill(true);

    public void Kill(bool complete = false)
    {
        if (State is { } running) Tweens.Kill(running, complete);
    }

    public TaskAwaiter GetAwaiter() => Task.GetAwaiter();

    public bool Equals(Tween other) => state == other.state && version == other.version;

    public override bool Equals(object? obj) => obj is Tween other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(state, version);

    public static bool operator ==(Tween left, Tween right) => left.Equals(right);

    public static bool operator !=(Tween left, Tween right) => !left.Equals(right);
}
