/*
 * Mutes sounds and music through separate mixer groups, so one can be silent while the other plays
 * on. A group is muted at -80 and back at 0.
 */
namespace Gridhold;

/// <summary>Plays sounds and music by name.</summary>
public sealed class AudioControl : Singleton<AudioControl>
{
    public void PlaySFX(string? clipName, float volumeMultiplier = 1f) { }

    public void StopSFX(string clipName) { }

    public void PlayBGM(string clipName) { }

    public void MuteSound() => AudioMixer.SetVolume("group_sfx", -80f);

    public void UnMuteSound() => AudioMixer.SetVolume("group_sfx", 0f);

    public void MuteMusic() => AudioMixer.SetVolume("group_bgm", -80f);

    public void UnMuteMusic() => AudioMixer.SetVolume("group_bgm", 0f);
}
