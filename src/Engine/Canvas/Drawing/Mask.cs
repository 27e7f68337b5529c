namespace Gridhold.Engine;

/// <summary>Cuts off what is drawn and touched below its object at the rectangle's edge.</summary>
public sealed class Mask : Component
{
    /// <summary>Rounds the corners; a large one cuts a disc.</summary>
    public float Radius { get; set; }

    protected internal override void OnCreate() => Object.AddRect();
}
