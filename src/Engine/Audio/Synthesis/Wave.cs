namespace Gridhold.Engine;

/// <summary>Sound while it is being made: pairs of left and right samples.</summary>
internal sealed class Wave(float seconds)
{
    /// <summary>Pairs a second.</summary>
    public const int Rate = 44100;

    public float[] Left { get; } = new float[Frames(seconds)];

    public float[] Right { get; } = new float[Frames(seconds)];

    public int Length => Left.Length;

    public static int Frames(float seconds) => (int)MathF.Ceiling(seconds * Rate);

    /// <summary>Writes the samples in turns, left first.</summary>
    /// <param name="loudness">How loud the loudest moment is: as a pure tone with peaks of this height.</param>
    public short[] Finish(float loudness)
    {
        (float mean, float peak) = FindLoudest();
        // A click is over before it is heard as loud; it may stand out, but not without measure.
        float gain = loudness * Math.Min(0.707f / Math.Max(mean, 1e-6f), 2f / Math.Max(peak, 1e-6f));
        short[] samples = new short[Length * 2];
        for (int i = 0; i < Length; i++)
        {
            samples[2 * i] = (short)(Limit(Left[i] * gain) * short.MaxValue);
            samples[(2 * i) + 1] = (short)(Limit(Right[i] * gain) * short.MaxValue);
        }
        return samples;
    }

    /// <summary>Lays what comes after the first <paramref name="frames"/> over the beginning, so that a loop has no seam.</summary>
    public Wave Fold(int frames)
    {
        var folded = new Wave((float)frames / Rate);
        for (int i = 0; i < Length; i++)
        {
            folded.Left[i % folded.Length] += Left[i];
            folded.Right[i % folded.Length] += Right[i];
        }
        return folded;
    }

    /// <summary>Presses high peaks together instead of cutting them off.</summary>
    public static float Limit(float sample)
    {
        const float Knee = 0.6f;
        float height = Math.Abs(sample);
        return height <= Knee ? sample : MathF.CopySign(Knee + ((1f - Knee) * MathF.Tanh((height - Knee) / (1f - Knee))), sample);
    }

    /// <summary>The strongest mean over a twentieth of a second, which is what the ear goes by, and the highest sample.</summary>
    private (float Mean, float Peak) FindLoudest()
    {
        const int Window = Rate / 20;
        double sum = 0, loudest = 0;
        float peak = 0f;
        for (int i = 0; i < Length; i++)
        {
            sum += Power(i) - (i >= Window ? Power(i - Window) : 0);
            loudest = Math.Max(loudest, sum);
            peak = Math.Max(peak, Math.Max(Math.Abs(Left[i]), Math.Abs(Right[i])));
        }
        return ((float)Math.Sqrt(loudest / (2 * Window)), peak);
    }

    private double Power(int i) => ((double)Left[i] * Left[i]) + ((double)Right[i] * Right[i]);
}
