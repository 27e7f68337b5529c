namespace Gridhold.Engine;

/// <summary>Plays single clips on demand. The last picture of a clip stays.</summary>
public sealed class ClipPlayer : Component
{
    private MotionRig? rig;
    private MotionRun? run;

    /// <summary>The clip meant when none is named.</summary>
    public string Clip { get; set; } = "";

    /// <summary>Plays <see cref="Clip"/> whenever the object becomes active.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>Runs on real time, also while game time stands still.</summary>
    public bool RealTime { get; set; }

    public float Speed { get; set; } = 1f;

    public bool IsPlaying => run is not null;

    public override int UpdateOrder => 1000;

    public void Play() => Play(Clip);

    public void Play(string clip)
    {
        if (MotionLibrary.Clip(clip) is not { } found)
        {
            Log.Error($"{Object.Path}: there is no clip \"{clip}\"");
            return;
        }
        rig ??= new MotionRig(Object);
        MotionRun begun = rig.Run(found);
        run?.Stop();
        if (run is not null && run != begun) run.Leave(begun);
        run = begun;
        run.Start();
        run.Show();
    }

    public void Stop()
    {
        run?.Stop();
        run = null;
    }

    /// <summary>Seconds of one round of a clip.</summary>
    public float Length(string clip) => MotionLibrary.Clip(clip)?.Length ?? 0f;

    /// <summary>Reports parts and methods that the clip asks for and this object lacks.</summary>
    internal void Verify()
    {
        if (Clip.Length == 0) return;
        if (MotionLibrary.Clip(Clip) is { } clip) new MotionRig(Object).Run(clip).Verify();
        else Log.Error($"{Object.Path}: there is no clip \"{Clip}\"");
    }

    protected internal override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected internal override void OnDisable() => Stop();

    protected internal override void OnUpdate()
    {
        if (run is not { } playing) return;
        playing.Advance((RealTime ? GameTime.RealDelta : GameTime.Delta) * Speed);
        if (run != playing) return;
        playing.Show();
        if (playing.IsOver) run = null;
    }
}
