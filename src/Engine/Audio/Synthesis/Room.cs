namespace Gridhold.Engine;

/// <summary>What a place does to a sound: single echoes, and the many that make a hall.</summary>
internal static class Room
{
    // Lengths without a common measure keep the hall from ringing on one note.
    private static readonly int[] combs = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] diffusers = [556, 441, 341, 225];

    /// <summary>Repeats the wave after some seconds, each time weaker by a factor, on alternate sides.</summary>
    public static void Echo(Wave wave, float seconds, float fade)
    {
        int delay = Math.Max(1, Wave.Frames(seconds));
        for (int i = delay; i < wave.Length; i++)
        {
            (float left, float right) = (wave.Left[i - delay], wave.Right[i - delay]);
            wave.Left[i] += right * fade;
            wave.Right[i] += left * fade;
        }
    }

    /// <summary>Adds a hall.</summary>
    /// <param name="share">How much of it is heard.</param>
    /// <param name="seconds">How long it rings.</param>
    public static void Hall(Wave wave, float share, float seconds)
    {
        float[] left = Ring(wave.Left, seconds, 0), right = Ring(wave.Right, seconds, 23);
        for (int i = 0; i < wave.Length; i++)
        {
            wave.Left[i] += left[i] * share;
            wave.Right[i] += right[i] * share;
        }
    }

    private static float[] Ring(float[] dry, float seconds, int spread)
    {
        float[] wet = new float[dry.Length];
        foreach (int length in combs)
        {
            float[] line = new float[length + spread];
            float fade = MathF.Pow(0.001f, line.Length / (Wave.Rate * seconds));
            float dull = 0f;
            for (int i = 0, at = 0; i < dry.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                wet[i] += line[at];
                // Walls swallow high sounds first.
                dull = (line[at] * 0.7f) + (dull * 0.3f);
                line[at] = (dry[i] * 0.12f) + (dull * fade);
            }
        }
        foreach (int length in diffusers)
        {
            float[] line = new float[length + spread];
            for (int i = 0, at = 0; i < wet.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                float late = line[at];
                line[at] = wet[i] + (late * 0.5f);
                wet[i] = late - wet[i];
            }
        }
        return wet;
    }
}
