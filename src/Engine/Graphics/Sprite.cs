using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A picture, or a part of a larger one, that renderers and images show.</summary>
public class Sprite
{
    public Sprite(string name, Vector2 size, SKImage? image = null)
    {
        Name = name;
        Size = size;
        Image = image;
        Source = new SKRect(0, 0, size.X, size.Y);
    }

    public string Name { get; }

    /// <summary>In pixels of the virtual screen.</summary>
    public Vector2 Size { get; protected set; }

    /// <summary>How many pixels make one unit of the world.</summary>
    public float PixelsPerUnit { get; init; } = 100f;

    /// <summary>The point, as a share of the size from the lower left corner, that sits on the object's place.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>The margins that keep their size when the sprite is drawn in slices.</summary>
    public SpriteBorder Border { get; init; }

    /// <summary>The picture that holds the sprite; it may hold others too.</summary>
    public virtual SKImage? Image { get; }

    /// <summary>Where in <see cref="Image"/> the sprite lies.</summary>
    public virtual SKRect Source { get; }

    /// <summary>The size in units of the world.</summary>
    public Vector2 WorldSize => Size / PixelsPerUnit;

    public override string ToString() => Name;
}
