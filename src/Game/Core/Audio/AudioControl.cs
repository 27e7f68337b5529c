/*
 * Plays music and ambience on one looping source each and passes effects on to SFXPlayerManager.
 * Init must run first: it creates the sources and players and then applies the saved switches;
 * until then the play and stop calls do nothing. Muting works on the volume of the mixer groups
 * and not on the sources, so a track can be chosen while music is off and is heard once it is
 * switched on.
 */
namespace Gridhold;

/// <summary>Everything that is heard: effects by name, one piece of music, one ambience, and the switches of the settings.</summary>
public sealed partial class AudioControl : Singleton<AudioControl>
{
    private const string GroupBGM = "group_bgm";
    private const string GroupAmbient = "group_ambient";
    private const string GroupSFX = "group_sfx";

    /// <summary>Decibels.</summary>
    public float bgmVolume = -10f;
    public float ambientVolume = -14f;
    public float sfvVolume;
    public bool isSound;
    public bool isMusic;

    private AudioSource? m_bgm;
    private AudioSource? m_ambient;

    /// <summary>None until <see cref="Init"/>; nothing is heard before it.</summary>
    public SFXPlayerManager? sfxPlayerManager { get; private set; }

    /// <summary>
    /// The sources must exist before the switches are applied, because UnMuteMusic restarts the
    /// music source. A setting that was never saved counts as on.
    /// </summary>
    public void Init()
    {
        m_bgm = AddLoop(GroupBGM);
        m_ambient = AddLoop(GroupAmbient);
        sfxPlayerManager = new SFXPlayerManager(Object);
        if (Prefs.GetInt("music", 1) == 1) UnMuteMusic();
        else MuteMusic();
        if (Prefs.GetInt("sound", 1) == 1) UnMuteSound();
        else MuteSound();
    }

    public void PlaySFX(string? clipName, float volumeMultiplier = 1f) => sfxPlayerManager?.PlaySFX(clipName, volumeMultiplier);

    public void StopSFX(string clipName) => sfxPlayerManager?.StopSFX(clipName);

    public void StopAllSFX() => sfxPlayerManager?.StopAllSFX();

    /// <summary>A track that plays already begins anew.</summary>
    public async void PlayBGM(string clipName)
    {
        if (m_bgm is null) return;
        AudioClip? clip = await GameAssets.GetAudioAsync(clipName);
        // The source may have been destroyed while the clip was loading, so it is checked again
        // after the wait.
        if (Alive(m_bgm)) Play(m_bgm, clip);
    }

    /// <summary>An empty name ends the ambience; one that plays already goes on.</summary>
    public async void PlayAmbient(string? clipName)
    {
        if (m_ambient is null) return;
        if (string.IsNullOrEmpty(clipName))
        {
            // Clearing the clip also makes the check below fail next time, so the same ambience
            // can start again.
            m_ambient.Clip = null;
            return;
        }
        if (m_ambient.Clip?.Name == clipName) return;
        AudioClip? clip = await GameAssets.GetAudioAsync(clipName);
        if (Alive(m_ambient)) Play(m_ambient, clip);
    }

    /// <summary>
    /// Takes the clip away, so RestartBGM has nothing to play until PlayBGM sets a new one.
    /// </summary>
    public void StopBGM()
    {
        if (m_bgm is not null) m_bgm.Clip = null;
    }

    public void RestartBGM() => m_bgm?.Play();

    /// <summary>
    /// Sets the flag and the levels only; saving the choice in Prefs is left to the caller.
    /// </summary>
    public void MuteMusic()
    {
        isMusic = false;
        AudioMixer.SetVolume(GroupBGM, AudioMixer.Mute);
        AudioMixer.SetVolume(GroupAmbient, AudioMixer.Mute);
    }

    public void UnMuteMusic()
    {
        isMusic = true;
        AudioMixer.SetVolume(GroupBGM, bgmVolume);
        AudioMixer.SetVolume(GroupAmbient, ambientVolume);
        // Only the music is started again; the ambience just gets its level back.
        RestartBGM();
    }

    public void MuteSound()
    {
        isSound = false;
        AudioMixer.SetVolume(GroupSFX, AudioMixer.Mute);
    }

    public void UnMuteSound()
    {
        isSound = true;
        AudioMixer.SetVolume(GroupSFX, sfvVolume);
    }

    /// <summary>
    /// A failed load arrives here as null and takes the previous clip off the source.
    /// </summary>
    private static void Play(AudioSource source, AudioClip? clip)
    {
        source.Clip = clip;
        source.Play();
    }

    private AudioSource AddLoop(string group)
    {
        AudioSource source = AddComponent<AudioSource>();
        (source.Group, source.Loop) = (group, true);
        return source;
    }
}
