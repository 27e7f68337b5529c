namespace Gridhold.Engine;

/// <summary>Drives the camera of its object by the virtual camera in charge, and blends when that changes.</summary>
public sealed class CameraBrain : Component
{
    /// <summary>Seconds of a change; 0 cuts.</summary>
    public float BlendTime { get; set; } = 0.5f;

    /// <summary>The virtual camera in charge.</summary>
    public VirtualCamera? Active { get; private set; }

    /// <summary>Trembles on top of the view, fading out.</summary>
    public void Shake(float strength, float seconds) { }
}
