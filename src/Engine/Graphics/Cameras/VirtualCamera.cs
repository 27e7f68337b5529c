namespace Gridhold.Engine;

/// <summary>
/// A view that the <see cref="CameraBrain"/> moves to when this becomes the enabled one of highest priority; among equals
/// the one enabled last is in charge.
/// </summary>
public sealed class VirtualCamera : Component
{
    private Vector2 offset;
    private SceneObject? follow;

    public int Priority { get; set; }

    /// <summary>Half the height of the view, in world units.</summary>
    public float OrthographicSize { get; set; } = 15f;

    /// <summary>What the view goes along with, at the distance it has now.</summary>
    public SceneObject? Follow
    {
        get => follow;
        set
        {
            follow = value;
            if (value is not null) offset = Object.Position - value.Position;
        }
    }

    /// <summary>Width of the trembling, in world units.</summary>
    public float NoiseAmplitude { get; set; }

    internal static List<VirtualCamera> All(Scene scene) => scene.Drawables.Views;

    protected internal override void OnEnable() => All(Object.Scene).Add(this);

    protected internal override void OnDisable() => All(Object.Scene).Remove(this);

    protected internal override void OnLateUpdate()
    {
        if (Lifetime.Alive(Follow)) Object.Position = Follow.SeenPosition + offset;
    }
}
