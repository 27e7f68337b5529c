/*
 * Checks when an AudioSource counts as playing, by letting the clock run past the lengths of two
 * made-up clips.
 */
namespace Gridhold.Tests;

public sealed class AudioSourceTests : GameTest
{
    private readonly AudioClip second = new("second", 1f);
    private readonly AudioClip half = new("half", 0.5f);

    [Fact]
    public void Play_time_runs_by_the_clock_without_a_loudspeaker()
    {
        var source = new SceneObject("source").AddComponent<AudioSource>();
        source.Clip = second;
        source.Play();
        // A stopped game time must not hold the sound: the one-second clip still plays at 0.9 and
        // is over at 1.1.
        GameTime.Scale = 0f;
        Run(0.9);
        Assert.True(source.IsPlaying);
        Run(0.2);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Run(10);
        Assert.True(source.IsPlaying);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Short_sounds_lie_over_each_other_and_end_with_their_object()
    {
        var source = new SceneObject("source").AddComponent<AudioSource>();
        source.PlayOneShot(second);
        source.PlayOneShot(half);
        // The half-second clip has ended by now, so it is the longer one, started first, that
        // keeps the source playing.
        Run(0.7);
        Assert.True(source.IsPlaying);
        // Switched off with 0.3 seconds of the longer clip left.
        source.Object.Active = false;
        Assert.False(source.IsPlaying);
    }
}
