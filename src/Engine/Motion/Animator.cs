namespace Gridhold.Engine;

/// <summary>
/// Plays the states of a machine in content/motion. It starts over from the entry state whenever its object becomes
/// active, and drops triggers set while it is not.
/// </summary>
public sealed class Animator : Component
{
    private static readonly MotionClip still = new("", 0f, true, [], [], "", 0);
    private readonly Dictionary<string, float> values = [];
    // Room from the start: a unit's first trigger is often its death, in the midst of a battle.
    private readonly HashSet<string> triggers = new(3);
    private MotionMachine? plan;
    private MotionRig? rig;
    private MotionState? state;
    private MotionState? next;
    private MotionRun? run;
    private MotionRun? nextRun;
    private float blend;
    private float blendTime;
    private bool isAtRest;

    /// <summary>The machine's name.</summary>
    public string Machine { get; set; } = "";

    /// <summary>The family whose own clips are taken where it has them: "walker" plays "walker_run" for "run".</summary>
    public string Family { get; set; } = "";

    public float Speed { get; set; } = 1f;

    /// <summary>Runs on real time, also while game time stands still.</summary>
    public bool RealTime { get; set; }

    /// <summary>After the game's own components, so that what they set this frame shows this frame.</summary>
    public override int UpdateOrder => 1000;

    /// <summary>The state being played.</summary>
    public string State => (state ?? Plan?.Entry)?.Name ?? "";

    /// <summary>The state being blended to, or empty.</summary>
    public string NextState => next?.Name ?? "";

    /// <summary>Rounds of the state's clip played so far: 1 is its end.</summary>
    public float NormalizedTime => run?.Rounds ?? 0f;

    private MotionMachine? Plan => plan ??= MotionLibrary.Machine(Machine);

    public void SetTrigger(string name)
    {
        if (Object.ActiveInHierarchy) triggers.Add(name);
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void SetBool(string name, bool value) => values[name] = value ? 1f : 0f;

    public void SetFloat(string name, float value) => values[name] = value;

    public float GetFloat(string name, float fallback = 0f) => values.GetValueOrDefault(name, fallback);

    /// <summary>Jumps to the start of a state.</summary>
    public void Play(string name)
    {
        if (Plan?.Find(name) is { } found) Enter(found);
        else Log.Error($"{Object.Path}: machine {Machine} has no state {name}");
    }

    protected internal override void OnEnable()
    {
        if (Plan is null)
        {
            Log.Error($"{Object.Path}: there is no machine \"{Machine}\"");
            return;
        }
        // Switched off by itself it only pauses.
        if (state is not null) return;
        if (rig is null)
        {
            // All at once, so that a unit in the midst of a battle makes no garbage when it turns to attack or dies.
            rig = new MotionRig(Object);
            foreach (MotionState each in Plan.States) rig.Run(Clip(each, Family));
        }
        rig.TakeRest();
        triggers.Clear();
        Enter(Plan.Entry);
    }

    protected internal override void OnDisable()
    {
        if (Object.ActiveInHierarchy) return;
        run?.Stop();
        nextRun?.Stop();
        rig?.ShowRest();
        state = next = null;
        run = nextRun = null;
    }

    protected internal override void OnUpdate()
    {
        if (state is null || run is null) return;
        float seconds = (RealTime ? GameTime.RealDelta : GameTime.Delta) * Speed;
        MotionRun playing = run;
        playing.Advance(seconds * Rate(state));
        // A call may have played another state or switched the object off.
        if (run != playing) return;
        if (next is not null && nextRun is not null)
        {
            nextRun.Advance(seconds * Rate(next));
            if (run != playing) return;
            blendTime += seconds;
            if (blendTime >= blend) Arrive();
        }
        else if (Open() is { } path && Plan!.Find(path.To) is { } to)
        {
            Go(to, path.Blend);
        }
        Show();
    }

    private static MotionClip Clip(MotionState state, string family) =>
        state.Clip.Length == 0 ? still : MotionLibrary.Clip(state.Clip, family) ?? still;

    /// <summary>Reports clips, parts and methods that the machine asks for and this object lacks.</summary>
    internal void Verify()
    {
        if (Plan is null)
        {
            Log.Error($"{Object.Path}: there is no machine \"{Machine}\"");
            return;
        }
        var all = new MotionRig(Object);
        foreach (MotionState each in Plan.States)
        {
            if (each.Clip.Length > 0 && MotionLibrary.Clip(each.Clip, Family) is null) ContentFaults.Report(Plan.File, each.Line, $"There is no clip {each.Clip}");
            all.Run(Clip(each, Family)).Verify();
        }
    }

    private void Enter(MotionState to)
    {
        if (rig is null) return;
        next = null;
        nextRun = null;
        MotionRun? before = run;
        before?.Stop();
        state = to;
        run = Begin(to);
        if (before != run) before?.Leave(run);
        isAtRest = false;
        Show();
    }

    private void Go(MotionState to, float seconds)
    {
        // A state that leads to itself starts over; there is nothing to blend with.
        if (seconds <= 0f || to == state)
        {
            Enter(to);
            return;
        }
        next = to;
        nextRun = Begin(to);
        (blend, blendTime, isAtRest) = (seconds, 0f, false);
    }

    private void Arrive()
    {
        MotionRun before = run!;
        if (before != nextRun) before.Stop();
        (state, run) = (next, nextRun);
        (next, nextRun) = (null, null);
        if (before != run) before.Leave(run!);
    }

    private MotionRun Begin(MotionState to)
    {
        MotionRun begun = rig!.Run(Clip(to, Family));
        begun.Start(to.Offset.Length > 0 ? GetFloat(to.Offset) : 0f);
        return begun;
    }

    private void Show()
    {
        if (isAtRest || run is null) return;
        if (nextRun is not null) nextRun.Show(run, Math.Clamp(blendTime / blend, 0f, 1f));
        else run.Show();
        // A clip that is over lets go of its parts, so that code may move them.
        isAtRest = nextRun is null && run.IsOver;
    }

    private float Rate(MotionState of) => GetFloat(of.Speed, 1f);

    private MotionPath? Open()
    {
        foreach (MotionPath path in Plan!.FromAny)
        {
            if ((path.To != state!.Name || UsesTrigger(path)) && IsOpen(path)) return Take(path);
        }
        foreach (MotionPath path in state!.Paths)
        {
            if (IsOpen(path)) return Take(path);
        }
        return null;
    }

    private bool UsesTrigger(MotionPath path)
    {
        foreach (MotionCondition condition in path.Conditions)
        {
            if (triggers.Contains(condition.Name)) return true;
        }
        return false;
    }

    private bool IsOpen(MotionPath path)
    {
        if (run!.Rounds < path.After - 1e-4f) return false;
        foreach (MotionCondition condition in path.Conditions)
        {
            float value = triggers.Contains(condition.Name) ? 1f : GetFloat(condition.Name);
            bool holds = condition.Test switch
            {
                MotionTest.Set => value != 0f,
                MotionTest.NotSet => value == 0f,
                MotionTest.Above => value > condition.Value,
                _ => value < condition.Value,
            };
            if (!holds) return false;
        }
        return true;
    }

    private MotionPath Take(MotionPath path)
    {
        foreach (MotionCondition condition in path.Conditions) triggers.Remove(condition.Name);
        return path;
    }
}
