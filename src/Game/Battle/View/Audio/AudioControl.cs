namespace Gridhold;

/// <summary>Plays sounds and music by name.</summary>
public sealed class AudioControl : Singleton<AudioControl>
{
    public void PlaySFX(string? clipName, float volumeMultiplier = 1f) { }

    public void StopSFX(string clipName) { }

    public void PlayBGM(string clipName) { }
}
