namespace Gridhold.Engine;

/// <summary>Something seen in the world through cameras.</summary>
public abstract class WorldRenderer : Component
{
    public Rgba Color { get; set; } = Rgba.White;

    public SortingLayer SortingLayer { get; set; }

    /// <summary>Within the layer, higher is nearer.</summary>
    public int Order { get; set; }

    /// <summary>The space it takes up in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Whether a camera sees it.</summary>
    public bool IsVisible => IsActiveAndEnabled && Camera.Sees(this);
}
