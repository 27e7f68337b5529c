namespace Gridhold.Engine;

/// <summary>Makes a waveform of changing pitch. Its edges are rounded, so that high notes don't whistle.</summary>
internal struct Oscillator(Waveform wave, Rng rng)
{
    private float phase = wave is Waveform.Saw or Waveform.Pulse ? rng.Value() : 0f;
    private float[]? line;
    private int at;

    /// <param name="step">Turns per sample.</param>
    /// <param name="bent">Turns by which the phase is off at this sample.</param>
    public float Next(float step, float bent, float width)
    {
        if (wave == Waveform.Noise) return (rng.Value() * 2f) - 1f;
        if (wave == Waveform.Pluck) return Pluck(step);
        phase += step;
        phase -= MathF.Floor(phase);
        float turn = phase + bent;
        turn -= MathF.Floor(turn);
        return wave switch
        {
            Waveform.Sine => MathF.Sin(MathF.Tau * turn),
            Waveform.Triangle => 1f - (4f * MathF.Abs(turn - 0.5f)),
            Waveform.Saw => (2f * turn) - 1f - Edge(turn, step),
            _ => (turn < width ? 1f : -1f) + Edge(turn, step) - Edge((turn + 1f - width) % 1f, step),
        };
    }

    /// <summary>What to add near a jump of a wave to make it as steep as the sample rate allows.</summary>
    private static float Edge(float turn, float step)
    {
        if (turn < step)
        {
            float after = turn / step;
            return after + after - (after * after) - 1f;
        }
        if (turn > 1f - step)
        {
            float before = (turn - 1f) / step;
            return (before * before) + before + before + 1f;
        }
        return 0f;
    }

    /// <summary>Noise that runs round a string and loses its sharpness on the way. The string's length sets the pitch.</summary>
    private float Pluck(float step)
    {
        if (line is null)
        {
            line = new float[Math.Max(2, (int)MathF.Round((1f / step) - 0.5f))];
            for (int i = 0; i < line.Length; i++) line[i] = (rng.Value() * 2f) - 1f;
        }
        int next = (at + 1) % line.Length;
        float sample = line[at];
        line[at] = 0.4985f * (sample + line[next]);
        at = next;
        return sample;
    }
}
