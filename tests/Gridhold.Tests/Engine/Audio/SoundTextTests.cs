/*
 * Writes small sound and music texts, has them rendered and judges the samples by length, loudness
 * and pitch. The files go into the "sound" folder below a temporary Content.Root. CountTurns
 * measures pitch by counting cycles, and further tests cover the cache of rendered samples and the
 * faults of bad texts.
 */
namespace Gridhold.Tests;

public sealed class SoundTextTests : GameTest
{
    private readonly string rootBefore = Content.Root;
    private readonly string folder = Directory.CreateTempSubdirectory("gridhold").FullName;

    public SoundTextTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "sound"));
        Content.Root = folder;
    }

    [Fact]
    public void An_effect_has_the_pitch_length_and_loudness_of_its_text()
    {
        Write("beep.sound", "loudness 0.5\nsine\n  pitch 441\n  attack 0.01\n  sustain 1\n  hold 0.99\n  release 0.01");

        AudioClip clip = Assets.Get<AudioClip>("beep")!;
        short[] samples = clip.Render();

        Assert.Equal(1f, clip.Length, 1e-4f);
        // A second has 88200 samples, 44100 for each of two interleaved channels; one pair more is
        // allowed for rounding.
        Assert.InRange(samples.Length, 88200, 88202);
        // Loudness 0.5 is half of the 16-bit range, about 16384.
        Assert.InRange(samples.Max(), 16000, 16384);
        // A pitch of 441 turns 441 times in one second, give or take the edges.
        Assert.InRange(CountTurns(samples), 439, 442);
        Assert.Equal(0, samples[0]);
    }

    [Fact]
    public void A_borrowed_sound_is_moved()
    {
        Write("low.sound", "triangle\n  pitch 200\n  decay 1");
        Write("high.sound", "like low 12");

        int low = CountTurns(Assets.Get<AudioClip>("low")!.Render()), high = CountTurns(Assets.Get<AudioClip>("high")!.Render());

        // Twelve semitones are an octave, so 200 becomes 400 and the count doubles, within 2.5
        // percent.
        Assert.InRange(high, low * 1.95, low * 2.05);
    }

    [Fact]
    public void Music_is_as_long_as_its_bars_and_rings_over_into_its_beginning()
    {
        Write("loop.music", """
            tempo 120
            instrument harp
              sine
                decay 2
            pattern a
              chords C F | G
              harp . . . 1
            play a a
            """);

        AudioClip clip = Assets.Get<AudioClip>("loop")!;
        short[] samples = clip.Render();

        // At tempo 120 a beat lasts half a second and a bar of four beats two. The pattern has two
        // bars and is played twice: 2 × 2 × 2 = 8 seconds.
        Assert.Equal(8f, clip.Length);
        Assert.Equal(8 * 88200, samples.Length);
        // The first step is a rest, so what sounds there is the end of the last note.
        Assert.Contains(samples[..8000], sample => Math.Abs((int)sample) > 500);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1001)]
    [InlineData(1002)]
    public void Kept_samples_that_were_cut_off_are_made_anew(int bytes)
    {
        Write("beep.sound", "sine\n  decay 0.5");
        string? cacheBefore = Sounds.CacheFolder;
        try
        {
            Sounds.CacheFolder = Path.Combine(folder, "cache");
            AudioClip clip = Assets.Get<AudioClip>("beep")!;
            short[] samples = clip.Render();
            // Rendering must have left exactly one file in the cache.
            string kept = Assert.Single(Directory.GetFiles(Sounds.CacheFolder));
            using (var file = new FileStream(kept, FileMode.Open)) file.SetLength(bytes);

            // The cut file must be noticed and not played. The same samples come back, and the
            // file has its full length again at two bytes a sample.
            Assert.Equal(samples, clip.Render());
            Assert.Equal(samples.Length * 2, new FileInfo(kept).Length);
        }
        finally
        {
            // Static, and put back even when an assertion above fails.
            Sounds.CacheFolder = cacheBefore;
        }
    }

    [Theory]
    [InlineData("a.sound", "sine\n  pich 200", "(2): pich means nothing here")]
    [InlineData("a.sound", "sine\n  pitch high", "(2): high is not a number")]
    [InlineData("a.sound", "# nothing", "needs a layer")]
    [InlineData("a.sound", "like a", "isn't like this one")]
    [InlineData("a.music", "pattern p\n  chords H", "(2): H is no chord")]
    [InlineData("a.music", "play p", "(1): There is no pattern p")]
    public void Faults_are_told_with_their_place(string file, string text, string fault)
    {
        ExpectError(fault);
        Write(file, text);
        // A faulty text gives no clip at all, only the logged error.
        Assert.Null(Assets.Get<AudioClip>("a"));
    }

    public override void Dispose()
    {
        Content.Root = rootBefore;
        Directory.Delete(folder, recursive: true);
        // Forgets the faults told here, so that they don't bear on later tests.
        ContentFaults.Reset();
        base.Dispose();
    }

    private static int CountTurns(short[] samples)
    {
        int turns = 0;
        // Looks at one channel only, hence the steps of two, and counts each rise from below zero
        // to zero or above, once a cycle. Values of -3, 0, 4, -2, 1 give two turns.
        for (int i = 2; i < samples.Length; i += 2) turns += samples[i - 2] < 0 && samples[i] >= 0 ? 1 : 0;
        return turns;
    }

    private void Write(string file, string text)
    {
        using StreamWriter writer = File.CreateText(Path.Combine(folder, "sound", file));
        writer.Write(text);
    }
}
