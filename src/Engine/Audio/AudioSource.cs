namespace Gridhold.Engine;

/// <summary>Plays one clip at a time, and short ones over it.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip { get; set; }

    /// <summary>A factor from 0 up; 1 is as recorded.</summary>
    public float Volume { get; set; } = 1f;

    public bool Loop { get; set; }

    /// <summary>The group of <see cref="AudioMixer"/> that sets the level.</summary>
    public string Group { get; set; } = "";

    /// <summary>True while anything of this source can be heard, or could be if there were a device.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play() => IsPlaying = Clip is not null;

    /// <summary>Plays a clip once over whatever plays already.</summary>
    public void PlayOneShot(AudioClip clip, float volume = 1f) { }

    /// <summary>Ends everything this source plays.</summary>
    public void Stop() => IsPlaying = false;
}
