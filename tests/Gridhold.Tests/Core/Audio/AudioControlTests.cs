/*
 * Checks which player a sound effect takes, how quick repeats are held back and how the mixer
 * groups follow the switches. Tests of effects get their control from Open, which raises a whole
 * battle and then silences it; those of switches and ambience build a bare AudioControl and call
 * Init themselves. Results are read from the list of effect players, the mixer volumes and the
 * sources.
 */
namespace Gridhold.Tests;

public sealed class AudioControlTests : GameTest
{
    /// <summary>
    /// Thirteen different clips, one more than there are players. They must differ, because a
    /// repeat would go to the player that already has the clip.
    /// </summary>
    private static readonly string[] clips =
    [
        "sfx_ui_end_defeat", "sfx_ui_end_victory", "sfx_landing", "sfx_boss_intro", "sfx_ui_reward_open", "sfx_ui_supply_roll", "sfx_ui_starup",
        "sfx_ui_rank_upgrade", "sfx_unit_boss_die", "sfx_pawn_intro", "sfx_base_final_explode", "sfx_module_chest_open", "sfx_ui_tavern_open",
    ];

    [Fact]
    public void Twelve_sounds_ring_at_once_and_another_takes_the_first_player()
    {
        AudioControl audio = Open();
        foreach (string clip in clips) audio.PlaySFX(clip);
        string[] names = [.. Players(audio).Select(player => player.clipName!)];
        // The thirteenth clip has replaced the first in player 0; players 1 to 11 keep theirs.
        Assert.Equal([clips[12], .. clips[1..12]], names);
        Assert.All(Players(audio), player => Assert.True(player.source.IsPlaying));
        audio.StopSFX(clips[5]);
        Assert.False(Players(audio)[5].source.IsPlaying);
        audio.StopAllSFX();
        Assert.DoesNotContain(Players(audio), player => player.source.IsPlaying);
    }

    [Fact]
    public void A_repeat_stays_with_its_player_and_waits_a_tenth_of_a_second()
    {
        AudioControl audio = Open();
        audio.PlaySFX(clips[0]);
        double first = Players(audio)[0].lastPlayTime;
        Run(0.05);
        audio.PlaySFX(clips[0]);
        // Only 0.05 seconds have passed, so the repeat is dropped and the time of the first stays.
        Assert.Equal(first, Players(audio)[0].lastPlayTime);
        Run(0.15);
        audio.PlaySFX(clips[0]);
        // Now 0.2 seconds after the first, the clip starts again in the same player, and the
        // second stays silent.
        Assert.Equal((GameTime.Now, false), (Players(audio)[0].lastPlayTime, Players(audio)[1].source.IsPlaying));
    }

    [Fact]
    public void An_unknown_sound_is_told()
    {
        ExpectError("=== Audio: 'sfx_nothing' error: ");
        Open().PlaySFX("sfx_nothing");
    }

    [Fact]
    public void Switches_silence_their_groups_and_start_from_the_settings()
    {
        // Stored before Init, which takes the switches from the settings.
        Prefs.SetInt("music", -1);
        AudioControl audio = new SceneObject("[Audio]").AddComponent<AudioControl>();
        audio.Init();
        // The music switch governs two groups, music and ambience; unmuting brings them back to
        // -10 and -14, not to 0.
        Assert.Equal((-80f, -80f, 0f), Levels());
        audio.UnMuteMusic();
        audio.MuteSound();
        Assert.Equal((-10f, -14f, -80f), Levels());
        Assert.Equal((true, false), (audio.isMusic, audio.isSound));
    }

    [Fact]
    public void An_ambience_that_ended_can_begin_again()
    {
        AudioControl audio = new SceneObject("[Audio]").AddComponent<AudioControl>();
        audio.Init();
        foreach (string track in (string[])["bgm_lobby", "", "bgm_lobby"])
        {
            audio.PlayAmbient(track);
            Run(0.2);
            Assert.Equal(track.Length > 0, audio.Object.GetComponentsInChildren<AudioSource>().Any(static source => source.IsPlaying));
        }
    }

    private static (float, float, float) Levels() =>
        (AudioMixer.GetVolume("group_bgm"), AudioMixer.GetVolume("group_ambient"), AudioMixer.GetVolume("group_sfx"));

    private static List<AudioControl.SFXPlayer> Players(AudioControl audio) => audio.sfxPlayerManager!.sfxPlayerList;

    private AudioControl Open()
    {
        new BattleHarness(Loop).Open();
        AudioControl.Instance.StopAllSFX();
        // Longer than the tenth of a second that holds back repeats, so a clip heard while the
        // battle opened can be played at once.
        Run(0.2);
        return AudioControl.Instance;
    }
}
