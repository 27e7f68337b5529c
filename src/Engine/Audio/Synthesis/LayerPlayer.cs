/*
 * Adds layers to a wave that may hold others already. Play splits a layer into its repetitions and
 * choir players and works out pitch, loudness and place for each; Draw then runs one such sounding
 * through oscillator, envelope, drive and filter.
 */
namespace Gridhold.Engine;

/// <summary>Draws layers into a wave, sample by sample.</summary>
internal static class LayerPlayer
{
    /// <summary>Samples between two looks at the values that glide.</summary>
    private const int Block = 16;

    /// <param name="note">Hz of the note to play, or 0 for the layer's own pitch.</param>
    /// <param name="hold">Seconds until the note is let go.</param>
    public static void Play(Layer layer, Wave target, float start, float note, float hold, float volume, ulong seed)
    {
        (int count, float interval, float semitones, float fade) = layer.Repeat;
        for (int turn = 0; turn < count; turn++)
        {
            for (int player = 0; player < layer.Choir.Count; player++)
            {
                // Players spread evenly from -1 to 1: three stand at -1, 0 and 1. One alone stands
                // at 0, which also avoids a division by zero.
                float place = layer.Choir.Count == 1 ? 0f : (2f * player / (layer.Choir.Count - 1)) - 1f;
                float ratio = MathF.Pow(2f, (layer.Shift + (turn * semitones) + (place * layer.Choir.Cents / 100f)) / 12f);
                // Dividing by the root of the count keeps a choir about as loud as one player:
                // four play at half loudness each.
                float loudness = volume * MathF.Pow(fade, turn) / MathF.Sqrt(layer.Choir.Count);
                float pan = Math.Clamp(layer.Pan + (place * 0.7f), -1f, 1f);
                // The reader allows at most 16 players, so turn * 31 + player gives each sounding
                // of this call a different seed.
                Draw(layer, target, start + layer.Start + (turn * interval), note, ratio, hold, loudness, pan, new Rng(seed + (ulong)((turn * 31) + player)));
            }
        }
    }

    private static void Draw(
        Layer layer, Wave target, float start, float note, float ratio, float hold, float volume, float pan, Rng rng)
    {
        float length = layer.LengthOf(hold);
        int first = (int)(start * Wave.Rate);
        // What would run past the end of the wave is cut off; a start beyond the end makes this
        // negative and nothing is drawn.
        int frames = Math.Min(Wave.Frames(length), target.Length - first);
        // Cosine and sine keep the power equal across the pan: in the middle both sides get about
        // 0.71, and the squares still add up to 1.
        float left = volume * MathF.Cos((pan + 1f) * MathF.PI / 4f), right = volume * MathF.Sin((pan + 1f) * MathF.PI / 4f);
        var oscillator = new Oscillator(layer.Wave, rng);
        var filter = new Filter(layer.Filter?.Kind ?? FilterKind.Low, layer.Resonance);
        float bendPhase = 0f, step = 0f, bendDepth = 0f, loudness = 0f, width = 0.5f;
        for (int i = 0; i < frames; i++)
        {
            float time = (float)i / Wave.Rate;
            // Powers and glides are costly, so they are worked out once per block. The first
            // sample begins a block, so the zeros above are never heard.
            if (i % Block == 0)
            {
                float pitch = (note > 0f ? note : layer.Pitch.At(time, length)) * ratio;
                float tune = layer.Tune.At(time, length) + (layer.Vibrato.Semitones * MathF.Sin(MathF.Tau * layer.Vibrato.Rate * time));
                // A step is the share of a cycle that passes per sample; the cap keeps it below
                // half a cycle.
                step = Math.Min(pitch * MathF.Pow(2f, tune / 12f) / Wave.Rate, 0.45f);
                width = layer.Width.At(time, length);
                // Tremolo only takes away: a depth of 0.5 swings between half and full volume.
                loudness = layer.Volume.At(time, length) * (1f - (layer.Tremolo.Depth * (0.5f + (0.5f * MathF.Sin(MathF.Tau * layer.Tremolo.Rate * time)))));
                if (layer.Bend is { } bend) bendDepth = bend.Depth.At(time, length);
                if (layer.Filter is { } cut) filter.Tune(cut.Cutoff.At(time, length));
            }
            float bent = 0f;
            if (layer.Bend is { } bending)
            {
                bendPhase = (bendPhase + (step * bending.Ratio)) % 1f;
                bent = bendDepth * MathF.Sin(MathF.Tau * bendPhase);
            }
            float sample = oscillator.Next(step, bent, width) * loudness * Envelope(layer, time, hold);
            // Drive comes after the envelope, so loud moments are bent more than quiet ones, and
            // before the filter, which can then tame the overtones it adds.
            if (layer.Drive > 0f) sample = MathF.Tanh(sample * (1f + (layer.Drive * 8f)));
            if (layer.Filter is not null) sample = filter.Next(sample);
            target.Left[first + i] += sample * left;
            target.Right[first + i] += sample * right;
        }
    }

    private static float Envelope(Layer layer, float time, float hold)
    {
        // Without sustain the hold doesn't matter: the sound is over after attack and decay, as
        // LengthOf also reckons.
        if (layer.Sustain <= 0f) return Held(layer, time);
        if (time <= hold) return Held(layer, time);
        float left = 1f - ((time - hold) / layer.Release);
        // Fades from the level reached when the note was let go, so there is no jump; halfway
        // through the release a quarter of it is left.
        return left <= 0f ? 0f : Held(layer, hold) * left * left;
    }

    private static float Held(Layer layer, float time)
    {
        if (time < layer.Attack) return time / layer.Attack;
        // Loudness falls as in nature, by equal shares in equal times; the last bit goes in a straight line to nothing.
        float share = (time - layer.Attack) / layer.Decay;
        // The straight line sets in at a share of 0.875, where (1 - share) * 8 drops below 1.
        float falling = share >= 1f ? 0f : MathF.Exp(-5f * share) * Math.Min(1f, (1f - share) * 8f);
        return layer.Sustain + ((1f - layer.Sustain) * falling);
    }
}
