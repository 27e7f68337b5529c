namespace Gridhold.Engine;

/// <summary>Plays single clips on demand.</summary>
public sealed class ClipPlayer : Component
{
    public bool IsPlaying { get; private set; }

    public void Play(string clip) => IsPlaying = true;

    public void Stop() => IsPlaying = false;

    /// <summary>Seconds of one round of a clip.</summary>
    public float Length(string clip) => 0f;
}
