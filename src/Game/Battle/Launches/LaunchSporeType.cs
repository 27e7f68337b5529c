namespace Gridhold;

/// <summary>What a launch spore waits for.</summary>
public enum LaunchSporeType
{
    Time = 0,
    LaunchCount = 1,
}
