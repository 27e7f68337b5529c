namespace Gridhold.Engine;

/// <summary>Shows a sprite at the object's place.</summary>
public sealed class SpriteRenderer : WorldRenderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Size in world units for a sliced or stretched sprite; without it the sprite's own size holds.</summary>
    public Vector2? DrawSize { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>How far the sprite is covered by <see cref="FlashColor"/>, from 0 to 1.</summary>
    public float Flash { get; set; }

    public Rgba FlashColor { get; set; } = Rgba.White;

    /// <summary>A wave that runs through the sprite, for tentacles, flags and the like.</summary>
    public Jiggle Jiggle { get; set; }

    /// <summary>Shifts the wave, from 0 to 1, so that neighbours don't move in step.</summary>
    public float Phase { get; set; }

    public override Bounds Bounds
    {
        get
        {
            Vector2 size = DrawSize ?? Sprite?.WorldSize ?? Vector2.Zero;
            Vector2 min = -size * (Sprite?.Pivot ?? new Vector2(0.5f));
            return new Bounds(min, min + size).Transform(Object.World);
        }
    }
}
