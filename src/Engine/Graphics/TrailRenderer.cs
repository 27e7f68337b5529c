namespace Gridhold.Engine;

/// <summary>A fading band behind a moving object.</summary>
public sealed class TrailRenderer : WorldRenderer
{
    /// <summary>Seconds until a piece of the trail is gone.</summary>
    public float Time { get; set; } = 0.5f;

    /// <summary>In world units, at the head.</summary>
    public float Width { get; set; } = 0.2f;

    /// <summary>Colour from head to tail; multiplies <see cref="WorldRenderer.Color"/>.</summary>
    public ColorGradient? Gradient { get; set; }

    /// <summary>Whether the trail grows; what is there fades on.</summary>
    public bool Emitting { get; set; } = true;

    public bool Additive { get; set; }

    public override Bounds Bounds => new(Object.Position, Object.Position);

    /// <summary>Drops the trail at once, as when the object jumps.</summary>
    public void Clear() { }
}
