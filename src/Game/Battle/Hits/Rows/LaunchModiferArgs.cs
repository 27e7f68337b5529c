namespace Gridhold;

/// <summary>A row of "launch_modifer_data": a change to the way a gear fires.</summary>
public sealed class LaunchModiferArgs
{
    public string launchModiferName = "";
    public GearAttributeType attributeType;

    /// <summary>The new trajectory, when that is what changes.</summary>
    public TrajectoryType trajectoryType;

    public ValueType valueType;
    public float value;
}
