namespace Gridhold.Engine;

/// <summary>What a tween remembers while it runs. States are used again, which <see cref="Version"/> tells to old handles.</summary>
internal sealed class TweenState
{
    private bool isStarted;
    private double position;

    public int Version { get; private set; }

    /// <summary>Over, and waiting to be used again.</summary>
    public bool IsFree { get; private set; }

    /// <summary>What the tween changes.</summary>
    public object? Subject { get; set; }

    /// <summary>What it is stopped by, and ends with.</summary>
    public object? Target { get; set; }

    public string? Id { get; set; }

    public float Duration { get; set; }

    public float Delay { get; set; }

    public Ease Ease { get; set; }

    public float Overshoot { get; set; }

    public Curve? Curve { get; set; }

    /// <summary>Rounds to play, -1 for ever.</summary>
    public int Loops { get; set; }

    public LoopKind LoopKind { get; set; }

    public bool IsReal { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>Seconds without a touch after which an endless tween rests.</summary>
    public double Patience { get; set; }

    public long BornIn { get; private set; }

    public Vector4 From { get; set; }

    public Vector4 To { get; set; }

    public Vector4 Extra { get; set; }

    /// <summary>Anything a kind of tween keeps besides: points of a path, the caller's callback.</summary>
    public object? Data { get; set; }

    /// <summary>How to get and set the property, as the typed functions the caller gave.</summary>
    public Delegate? Getter { get; set; }

    public Delegate? Setter { get; set; }

    /// <summary>Takes the starting value from the subject.</summary>
    public Func<TweenState, Vector4>? Read { get; set; }

    /// <summary>Puts the subject where progress and round say.</summary>
    public Action<TweenState, float>? Apply { get; set; }

    public Action? Started { get; set; }

    public Action? Stepped { get; set; }

    public Action? Completed { get; set; }

    public Action? Killed { get; set; }

    public TaskCompletionSource? Waiting { get; set; }

    public TweenSequence? Sequence { get; set; }

    /// <summary>Part of a sequence, which steps it.</summary>
    public bool IsChild { get; set; }

    /// <summary>How often the goal moved on under incremental loops.</summary>
    public int Round { get; private set; }

    public double Total => Loops < 0 ? double.PositiveInfinity : Delay + ((double)Duration * Loops);

    public bool IsOrphan => (Target is not null && !Lifetime.Alive(Target))
        || (Subject is not null && !Lifetime.Alive(Subject))
        || Sequence?.IsOrphan == true;

    public Vector4 Value(float progress)
    {
        Vector4 way = To - From;
        return From + (way * (progress + (LoopKind == LoopKind.Incremental ? Round : 0)));
    }

    public Vector2 Point(float progress)
    {
        Vector4 value = Value(progress);
        return new Vector2(value.X, value.Y);
    }

    /// <summary>Goes on by some seconds. True once it has reached its end.</summary>
    public bool Advance(double seconds)
    {
        double moment = position + seconds;
        if (Pointer.Rest > Patience)
        {
            // There and back again, it looks as at its start.
            double cycle = Duration * 2.0;
            moment = Math.Min(moment, Delay + (Math.Ceiling(((position - Delay) / cycle) - 1e-6) * cycle));
        }
        return MoveTo(moment);
    }

    /// <summary>Goes to a moment counted from the start of the delay.</summary>
    public bool MoveTo(double moment)
    {
        double total = Total;
        bool isOver = moment >= total - 1e-6;
        position = isOver && total < double.PositiveInfinity ? total : moment;
        double time = position - Delay;
        if (time < 0 && !isStarted) return false;
        if (!isStarted) Start();
        time = Math.Max(time, 0);
        double rounds = Duration > 0f ? time / Duration : isOver ? Math.Max(Loops, 1) : 0;
        int round = (int)Math.Min(rounds + 1e-9, int.MaxValue);
        float t = (float)(rounds - round);
        if (isOver || (Loops > 0 && round >= Loops))
        {
            round = Math.Max(Loops, 1) - 1;
            t = 1f;
        }
        if (round != Round) Sequence?.Turn(LoopKind, Round);
        Round = round;
        if (LoopKind == LoopKind.Yoyo && round % 2 == 1) t = 1f - t;
        Apply?.Invoke(this, Curve?.Evaluate(t) ?? Easing.Evaluate(Ease, Math.Max(t, 0f), Overshoot));
        Stepped?.Invoke();
        return isOver;
    }

    public void Reset(object? subject, float duration, Action<TweenState, float>? apply)
    {
        Subject = Target = subject;
        Apply = apply;
        Duration = Math.Max(duration, 0f);
        Ease = Ease.OutQuad;
        Overshoot = Easing.DefaultOvershoot;
        Loops = 1;
        LoopKind = LoopKind.Restart;
        BornIn = GameTime.Frame;
        position = 0;
        Round = 0;
        Delay = 0f;
        Patience = double.PositiveInfinity;
        isStarted = IsReal = IsPaused = IsChild = IsFree = false;
    }

    /// <summary>Lets go of everything, and of all handles.</summary>
    public void Free()
    {
        Version++;
        IsFree = true;
        Subject = Target = Data = null;
        Id = null;
        Curve = null;
        Getter = Setter = null;
        Read = null;
        Apply = null;
        Started = Stepped = Completed = Killed = null;
        Waiting = null;
        Sequence = null;
    }

    private void Start()
    {
        isStarted = true;
        if (Read is not null && Subject is not null) From = Read(this);
        Started?.Invoke();
    }
}
