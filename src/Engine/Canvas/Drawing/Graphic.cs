namespace Gridhold.Engine;

/// <summary>Something that is drawn on a canvas.</summary>
public abstract class Graphic : Component
{
    private Rgba color = Rgba.White;
    private bool raycastTarget = true;

    public Rgba Color { get => color; set => Set(ref color, value); }

    /// <summary>Whether touches hit it. An image with alpha 0 is hit too.</summary>
    public bool RaycastTarget { get => raycastTarget; set => raycastTarget = value; }

    /// <summary>Outline within which touches hit, in the object's own coordinates; the whole rectangle without one.</summary>
    public IReadOnlyList<Vector2>? HitOutline { get; set; }

    /// <summary>Grows with each change of the looks, so that canvases that stand still can be kept as a picture.</summary>
    internal int Version { get; private set; }

    public void MarkChanged() => Version++;

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Version++;
    }

    protected internal override void OnCreate() => Object.AddRect();
}
