namespace Gridhold;

/// <summary>How far one spore of a brick has come.</summary>
public sealed class GearLaucnhSporeData
{
    public LaunchSporeData launchSporeData = null!;

    /// <summary>It waits; otherwise its skill works.</summary>
    public bool isStop = true;

    public float timer;
    public int count;

    /// <summary>Starts left.</summary>
    public int triggerCount;
}
