namespace Gridhold.Engine;

/// <summary>One sounding clip, as the device hears it.</summary>
internal sealed class Voice
{
    /// <summary>An effect whose samples come later than this is not worth hearing any more.</summary>
    private const int Patience = AudioDevice.Rate / 5;

    private double position;
    private int waited;
    private float gain = -1f;

    public required AudioClip Clip { get; init; }

    public required string Group { get; init; }

    public float Volume { get; set; }

    public bool Loop { get; set; }

    /// <summary>Speed and height; 1 is as recorded.</summary>
    public float Pitch { get; init; } = 1f;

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
        int moments = samples.Length / 2;
        for (int i = 0; i < output.Length; i += 2)
        {
            if (position >= moments)
            {
                if (!Loop) return false;
                position -= moments;
            }
            int at = (int)position * 2;
            int next = at + 2 < samples.Length ? at + 2 : Loop ? 0 : at;
            float between = (float)(position - (int)position);
            gain += step * 2f;
            output[i] += float.Lerp(samples[at], samples[next], between) * gain;
            output[i + 1] += float.Lerp(samples[at + 1], samples[next + 1], between) * gain;
            position += Pitch;
        }
        gain = goal;
        return !IsStopped;
    }
}
