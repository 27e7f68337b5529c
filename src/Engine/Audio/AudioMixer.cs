namespace Gridhold.Engine;

/// <summary>Loudness of groups of sources, in decibels.</summary>
public static class AudioMixer
{
    /// <summary>At this level a group is silent.</summary>
    public const float Mute = -80f;

    private static readonly Dictionary<string, float> levels = [];

    public static void SetVolume(string group, float decibels) => levels[group] = decibels;

    public static float GetVolume(string group) => levels.GetValueOrDefault(group);
}
