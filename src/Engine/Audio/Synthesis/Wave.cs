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

    /// <summary>Brings the loudest moment to <paramref name="volume"/> and writes the samples in turns, left first.</summary>
    public short[] Finish(float volume)
    {
        float peak = 1e-6f;
        for (int i = 0; i < Length; i++) peak = Math.Max(peak, Math.Max(Math.Abs(Left[i]), Math.Abs(Right[i])));
        float gain = Math.Min(volume, 1f) * short.MaxValue / peak;
        short[] samples = new short[Length * 2];
        for (int i = 0; i < Length; i++)
        {
            samples[2 * i] = (short)(Left[i] * gain);
            samples[(2 * i) + 1] = (short)(Right[i] * gain);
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
}
