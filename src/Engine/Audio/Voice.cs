namespace Gridhold.Engine;

/// <summary>One sounding clip, as the device hears it.</summary>
internal sealed class Voice
{
    /// <summary>An effect whose samples come later than this is not worth hearing any more.</summary>
    private const int Patience = AudioDevice.Rate / 5;

    private int position;
    private int waited;
    private float gain = -1f;

    public required AudioClip Clip { get; init; }

    public required string Group { get; init; }

    public float Volume { get; set; }

    public bool Loop { get; set; }

    /// <summary>Set by the game; the voice then ends without a click.</summary>
    public bool IsStopped { get; set; }

    /// <summary>Adds the next samples, left and right in turns.</summary>
    /// <returns>False when there is nothing more to come.</returns>
    public bool Mix(Span<float> output, float level)
    {
        if (Clip.Samples is not { Length: > 0 } samples)
        {
            waited += output.Length / 2;
            return !IsStopped && (Loop || waited < Patience);
        }
        float goal = IsStopped ? 0f : Volume * level / short.MaxValue;
        if (gain < 0f) gain = goal;
        // Levels reach their goal over the buffer, since a jump would be heard.
        float step = (goal - gain) / output.Length;
        for (int i = 0; i < output.Length; i++)
        {
            if (position == samples.Length)
            {
                if (!Loop) return false;
                position = 0;
            }
            gain += step;
            output[i] += samples[position++] * gain;
        }
        gain = goal;
        return !IsStopped;
    }
}
