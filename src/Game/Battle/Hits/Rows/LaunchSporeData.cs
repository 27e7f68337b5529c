namespace Gridhold;

/// <summary>A buff that a gear's skill wakes from time to time, or after some launches.</summary>
public sealed class LaunchSporeData
{
    public string launchSporeName = "";
    public LaunchSporeType launchSporeType;
    public float triggerInterval;
    public int launchCount;

    /// <summary>How often it may start; -1 for as often as it likes.</summary>
    public int triggerCount;

    /// <summary>OverTime lasts some seconds, Permanent some launches.</summary>
    public BuffDurationType durationType;

    public float duration;
    public int durationLaunchCount;

    /// <summary>The skill that works while the spore is awake.</summary>
    public string skillName = "";
}
