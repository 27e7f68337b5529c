namespace Gridhold.Engine;

/// <summary>A view that the <see cref="CameraBrain"/> moves to while it is enabled and no other has priority.</summary>
public sealed class VirtualCamera : Component
{
    public int Priority { get; set; }

    /// <summary>Half the height of the view, in world units.</summary>
    public float OrthographicSize { get; set; } = 15f;

    /// <summary>What the view stays on; its offset at the start is kept.</summary>
    public SceneObject? Follow { get; set; }

    /// <summary>How far the view trembles.</summary>
    public float NoiseAmplitude { get; set; }
}
