namespace Gridhold.Engine;

/// <summary>Plays one clip at a time, and short ones over it. Its play time runs by the clock, also where nothing can be heard.</summary>
public sealed class AudioSource : Component
{
    private readonly List<Voice> shots = [];
    private Voice? voice;
    private double clipEnd;
    private double shotsEnd;

    /// <summary>Another clip is heard from the next <see cref="Play"/> on; none ends the one that plays.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (field != value) StopClip();
            field = value;
        }
    }

    /// <summary>A factor from 0 up; 1 is as recorded.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            if (voice is not null) voice.Volume = value;
        }
    } = 1f;

    public bool Loop { get; set; }

    /// <summary>The group of <see cref="AudioMixer"/> that sets the level.</summary>
    public string Group { get; set; } = "";

    /// <summary>True while anything of this source sounds, or would if there were a loudspeaker.</summary>
    public bool IsPlaying => GameTime.RealNow < Math.Max(clipEnd, shotsEnd);

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        StopClip();
        if (Clip is null || !IsActiveAndEnabled) return;
        clipEnd = Loop ? double.PositiveInfinity : GameTime.RealNow + Clip.Length;
        voice = AudioMixer.Start(Clip, Group, Volume, Loop);
    }

    /// <summary>Plays a clip once over whatever plays already.</summary>
    /// <param name="clip">The clip.</param>
    /// <param name="volume">A factor on the source's own.</param>
    /// <param name="pitch">Speed and height; 1 is as recorded.</param>
    public void PlayOneShot(AudioClip clip, float volume = 1f, float pitch = 1f)
    {
        if (!IsActiveAndEnabled) return;
        if (!IsPlaying) shots.Clear();
        shotsEnd = Math.Max(shotsEnd, GameTime.RealNow + (clip.Length / pitch));
        if (AudioMixer.Start(clip, Group, Volume * volume, loop: false, pitch) is { } shot) shots.Add(shot);
    }

    /// <summary>Ends everything this source plays.</summary>
    public void Stop()
    {
        StopClip();
        foreach (Voice shot in shots) shot.IsStopped = true;
        shots.Clear();
        shotsEnd = 0;
    }

    protected internal override void OnDisable() => Stop();

    private void StopClip()
    {
        if (voice is not null) voice.IsStopped = true;
        voice = null;
        clipEnd = 0;
    }
}
