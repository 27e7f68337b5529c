using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A picture, or a part of a larger one, that renderers and images show.</summary>
public class Sprite
{
    /// <summary>Makes a sprite of a whole picture of its own.</summary>
    public Sprite(string name, SKImage image)
        : this(name, new Vector2(image.Width, image.Height)) =>
        Place(new Texture(image), image.Info.Rect, image.Info.Rect);

    internal Sprite(string name, Vector2 size)
    {
        Name = name;
        Size = size;
    }

    public string Name { get; }

    /// <summary>In pixels of the virtual screen.</summary>
    public Vector2 Size { get; }

    /// <summary>How many pixels make one unit of the world.</summary>
    public float PixelsPerUnit { get; init; } = 100f;

    /// <summary>The point, as a share of the size from the lower left corner, that sits on the object's place.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>The margins that keep their size when the sprite is drawn in slices.</summary>
    public SpriteBorder Border { get; init; }

    /// <summary>Whether copies side by side show no seam; its edges are hard.</summary>
    public bool IsSeamless { get; init; }

    /// <summary>The size in units of the world.</summary>
    public Vector2 WorldSize => Size / PixelsPerUnit;

    /// <summary>The picture that holds the sprite, with others as a rule.</summary>
    public SKImage? Image => Texture?.Image;

    /// <summary>Where in <see cref="Image"/> the sprite lies, in its pixels, whose number depends on the window's size.</summary>
    public SKRect Source { get; private set; }

    internal Texture? Texture { get; private set; }

    /// <summary>The part of <see cref="Source"/> that isn't clear.</summary>
    internal SKRect Visible { get; private set; }

    public override string ToString() => Name;

    internal void Place(Texture texture, SKRect source, SKRect visible)
    {
        Texture = texture;
        Source = source;
        Visible = visible;
    }
}
