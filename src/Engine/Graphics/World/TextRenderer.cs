namespace Gridhold.Engine;

/// <summary>A short text in the world, such as the number of a hit.</summary>
public sealed class TextRenderer : WorldRenderer
{
    public string Text { get; set; } = "";

    /// <summary>Height of a line in world units.</summary>
    public float Size { get; set; } = 0.5f;

    public Rgba Outline { get; set; } = Rgba.Black;

    public override Bounds Bounds => new(Object.Position, Object.Position);
}
