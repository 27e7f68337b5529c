namespace Gridhold.Engine;

/// <summary>Loudness of groups of sources, in decibels, and all voices together.</summary>
public static class AudioMixer
{
    /// <summary>At this level a group is silent.</summary>
    public const float Mute = -80f;

    private static readonly Lock voicesLock = new();
    private static readonly List<Voice> voices = [];
    private static readonly Dictionary<string, float> levels = [];

    /// <summary>Whether anybody can hear; without a device no samples are made.</summary>
    internal static bool IsHeard
    {
        get;
        set
        {
            field = value;
            if (value) return;
            lock (voicesLock) voices.Clear();
        }
    }

    public static float GetVolume(string group)
    {
        lock (voicesLock) return levels.GetValueOrDefault(group);
    }

    public static void SetVolume(string group, float decibels)
    {
        lock (voicesLock) levels[group] = decibels;
    }

    internal static Voice? Start(AudioClip clip, string group, float volume, bool loop, float pitch = 1f)
    {
        if (!IsHeard) return null;
        clip.Prepare();
        var voice = new Voice { Clip = clip, Group = group, Volume = volume, Loop = loop, Pitch = pitch };
        lock (voicesLock) voices.Add(voice);
        return voice;
    }

    /// <summary>Fills a buffer of left and right samples. The device's thread calls it.</summary>
    internal static void Mix(Span<float> output)
    {
        output.Clear();
        lock (voicesLock)
        {
            for (int i = voices.Count - 1; i >= 0; i--)
            {
                float decibels = levels.GetValueOrDefault(voices[i].Group);
                float level = decibels <= Mute ? 0f : MathF.Pow(10f, decibels / 20f);
                if (!voices[i].Mix(output, level)) voices.RemoveAt(i);
            }
        }
        foreach (ref float sample in output) sample = Wave.Limit(sample);
    }
}
