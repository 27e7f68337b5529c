/*
 * Plays child tweens and calls on a common time line, driven by one outer tween whose Duration
 * follows Length. On each step the outer tween's Apply calls MoveTo, which goes through the steps
 * in the order they were added and puts each child at its own local time. Between rounds
 * TweenState calls Turn, which finishes the old round and, except for yoyo, rewinds for the next.
 * Children are marked as such and freed together by FreeChildren.
 */
using System.Runtime.CompilerServices;

namespace Gridhold.Engine;

/// <summary>Tweens, pauses and calls one after another, played as one.</summary>
public sealed class TweenSequence
{
    /// <summary>
    /// In order of adding, not of start: where two children write the same property at once, the
    /// one added later wins.
    /// </summary>
    private readonly List<Step> steps = [];
    private readonly Tween tween;
    /// <summary>
    /// Where Join begins. An interval moves it too: after a tween of 1 second and an interval, Join
    /// starts at 1, together with the interval. A callback leaves it alone.
    /// </summary>
    private double lastStart;
    /// <summary>
    /// Starts below zero, so that a callback at moment 0 counts as newly reached.
    /// </summary>
    private double time = -1;

    public TweenSequence()
    {
        // Linear, so that the children keep their own pace; an ease set on the sequence bends the
        // time of all of them.
        tween = Tweens.Add(null, 0f, static (state, t) => state.Sequence!.MoveTo(t * state.Duration)).SetEase(Ease.Linear);
        tween.State!.Sequence = this;
    }

    public bool IsActive => tween.IsActive;

    public Task Task => tween.Task;

    /// <summary>Nothing is left that it could move.</summary>
    internal bool IsOrphan
    {
        // Only children with a subject count. One that still lives keeps the sequence going, and
        // with none at all, as with callbacks alone, it isn't an orphan.
        get
        {
            bool any = false;
            foreach (Step step in steps)
            {
                if (step.Tween?.Subject is null) continue;
                if (!step.Tween.IsOrphan) return false;
                any = true;
            }
            return any;
        }
    }

    public static implicit operator Tween(TweenSequence sequence) => sequence.tween;

    /// <summary>Adds a tween after everything so far.</summary>
    public TweenSequence Append(Tween next) => Insert(Length, next);

    /// <summary>Plays a tween together with the one added last.</summary>
    public TweenSequence Join(Tween other) => Insert(lastStart, other);

    /// <summary>Plays a tween from a moment on.</summary>
    public TweenSequence Insert(double at, Tween other)
    {
        // A tween that is already over, or a sequence that is, makes this do nothing.
        if (other.State is not { } child || !IsActive) return this;
        // An endless child would make the length infinite, so it plays one round.
        if (child.Loops < 0) child.Loops = 1;
        child.IsChild = true;
        steps.Add(new Step(at, child, null));
        lastStart = at;
        // The child's total is read now, so a delay or loops set on it afterwards aren't counted.
        // Inserted at 1 with a delay of 0.5 and a duration of 2, it reaches to 3.5.
        Length = Math.Max(Length, at + child.Total);
        return this;
    }

    public TweenSequence AppendInterval(double seconds)
    {
        lastStart = Length;
        Length += seconds;
        return this;
    }

    public TweenSequence AppendCallback(Action action)
    {
        steps.Add(new Step(Length, null, action));
        return this;
    }

    public TweenSequence SetDelay(float seconds) => With(tween.SetDelay(seconds));

    public TweenSequence SetEase(Ease ease) => With(tween.SetEase(ease));

    public TweenSequence SetLoops(int count, LoopKind kind = LoopKind.Restart) => With(tween.SetLoops(count, kind));

    public TweenSequence SetRealTime(bool isReal = true) => With(tween.SetRealTime(isReal));

    public TweenSequence SetTarget(object target) => With(tween.SetTarget(target));

    public TweenSequence SetId(string id) => With(tween.SetId(id));

    public TweenSequence OnStart(Action action) => With(tween.OnStart(action));

    public TweenSequence OnStep(Action action) => With(tween.OnStep(action));

    public TweenSequence OnComplete(Action action) => With(tween.OnComplete(action));

    public TweenSequence OnKill(Action action) => With(tween.OnKill(action));

    public void Pause() => tween.Pause();

    public void Resume() => tween.Resume();

    public void Kill(bool complete = false) => tween.Kill(complete);

    public TaskAwaiter GetAwaiter() => Task.GetAwaiter();

    /// <summary>Ends a round before the next begins, so that nothing at its end is skipped.</summary>
    internal void Turn(LoopKind kind, int round)
    {
        // The round given is the one that ends. Odd yoyo rounds run backwards and so finish at 0.
        bool isBack = kind == LoopKind.Yoyo && round % 2 == 1;
        MoveTo(isBack ? 0 : Length);
        // The next yoyo round sets out from where this one ended, so nothing is rewound.
        if (kind == LoopKind.Yoyo) return;
        // Rewound from last to first, so that where several children change one property, the
        // earliest added has the last word with its starting value.
        for (int i = steps.Count - 1; i >= 0; i--)
        {
            if (steps[i].Tween is { IsOrphan: false } child) child.MoveTo(0);
            steps[i].IsDone = false;
        }
        // Lets callbacks at moment 0 run again in the new round.
        time = -1;
    }

    /// <summary>
    /// Freeing raises each child's version, which ends its handles; the empty list also stops a
    /// MoveTo loop that is under way.
    /// </summary>
    internal void FreeChildren()
    {
        foreach (Step step in steps) step.Tween?.Free();
        steps.Clear();
    }

    private double Length
    {
        get;
        set
        {
            field = value;
            if (tween.State is { } state) state.Duration = (float)value;
        }
    }

    /// <summary>
    /// The argument is there for its effect: the outer tween has been changed by the time this
    /// returns the sequence for chaining.
    /// </summary>
    private TweenSequence With(Tween _) => this;

    private void MoveTo(double now)
    {
        // A callback runs when its start lies after the old moment and not after the new one: from
        // 0.9 to 1.1 passes a start of 1.
        double before = time;
        time = now;
        // A callback may stop the sequence, which empties the list.
        for (int i = 0; i < steps.Count; i++)
        {
            Step step = steps[i];
            if (step.Tween is { } child)
            {
                if (!child.IsOrphan) Move(step, child, now - step.Start);
            }
            else if (before < step.Start && step.Start <= now + 1e-6)
            {
                step.Call!();
            }
        }
    }

    private static void Move(Step step, TweenState child, double local)
    {
        if (local < 0)
        {
            // A child not yet touched is left alone, since moving it could start it and read its
            // starting value before earlier children have done their work.
            if (step.IsDone || step.IsTouched) child.MoveTo(0);
            step.IsDone = step.IsTouched = false;
            return;
        }
        // A finished child isn't applied again, or it would overwrite later children on the same
        // property and complete once more.
        if (step.IsDone && local >= child.Total - 1e-6) return;
        // Callbacks inside the child's MoveTo may stop the sequence and free the child. The
        // version shows that, and Completed is then left uncalled.
        int version = child.Version;
        step.IsTouched = true;
        step.IsDone = child.MoveTo(local);
        if (step.IsDone && child.Version == version) child.Completed?.Invoke();
    }

    /// <summary>
    /// Holds either a tween or a call, never both; MoveTo relies on Call being set when Tween is
    /// null.
    /// </summary>
    private sealed class Step(double start, TweenState? tween, Action? call)
    {
        public double Start { get; } = start;

        public TweenState? Tween { get; } = tween;

        public Action? Call { get; } = call;

        public bool IsDone { get; set; }

        /// <summary>
        /// Set once the child has been moved, and cleared when time goes back before its start.
        /// </summary>
        public bool IsTouched { get; set; }
    }
}
