namespace Gridhold.Engine;

/// <summary>Shows a sprite at the object's place.</summary>
public sealed class SpriteRenderer : WorldRenderer
{
    private const int JiggleRows = 12;

    public Sprite? Sprite { get; set; }

    /// <summary>Size in world units for a sliced or stretched sprite; without it the sprite's own size holds.</summary>
    public Vector2? DrawSize { get; set; }

    /// <summary>Whether a sliced sprite has anything between its borders; a frame that hasn't is drawn faster.</summary>
    public bool HasMiddle { get; set; } = true;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>How far the sprite is covered by <see cref="FlashColor"/>, from 0 to 1.</summary>
    public float Flash { get; set; }

    public Rgba FlashColor { get; set; } = Rgba.White;

    /// <summary>Light that adds to what is behind it.</summary>
    public bool Additive { get; set; }

    /// <summary>A wave that runs through the sprite, for tentacles, flags and the like.</summary>
    public Jiggle Jiggle { get; set; }

    /// <summary>Shifts the wave, from 0 to 1, so that neighbours don't move in step.</summary>
    public float Phase { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Sprite is null) return new Bounds(Object.Position, Object.Position);
            Vector2 size = DrawSize ?? Sprite.WorldSize;
            Vector2 min = -size * Sprite.Pivot;
            Vector2 max = min + size;
            if (FlipX) (min.X, max.X) = (-max.X, -min.X);
            if (FlipY) (min.Y, max.Y) = (-max.Y, -min.Y);
            return new Bounds(min, max).Transform(Object.World);
        }
    }

    internal override Texture? Picture => Sprite?.Texture;

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        if (Sprite is null || Color.A <= 0f) return;
        Matrix3x2 place = Place(view);
        Draw(batch, Sprite, place, Color, Additive ? Texture.Additive : Vector2.Zero);
        if (Flash > 0f) Draw(batch, Sprite, place, FlashColor.WithAlpha(Flash * FlashColor.A * Color.A), Texture.Silhouette);
    }

    private void Draw(SpriteBatch batch, Sprite sprite, in Matrix3x2 place, Rgba color, Vector2 look)
    {
        Vector2 size = DrawSize ?? sprite.WorldSize;
        Vector2 min = -size * sprite.Pivot;
        Vector2 max = min + size;
        if (FlipX) (min.X, max.X) = (-min.X, -max.X);
        if (FlipY) (min.Y, max.Y) = (-min.Y, -max.Y);
        if (Jiggle.Strength != 0f) DrawWave(batch, sprite, place, min, max, color, look);
        else if (DrawSize is not null && !sprite.Border.IsEmpty) batch.DrawSliced(sprite, place, min, max, sprite.PixelsPerUnit, color, look, HasMiddle);
        else batch.Draw(sprite, place, min, max, color, look);
    }

    private void DrawWave(SpriteBatch batch, Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, Rgba color, Vector2 look)
    {
        int first = batch.Reserve(sprite.Texture, (JiggleRows + 1) * 2, JiggleRows * 6);
        float time = (float)(GameTime.Now * Jiggle.Speed % 1d) + Phase;
        float reach = Jiggle.Strength * (max.X - min.X);
        uint packed = color.Packed;
        for (int row = 0; row <= JiggleRows; row++)
        {
            float up = row / (float)JiggleRows;
            float hold = Math.Clamp((up - Jiggle.Min) / MathF.Max(Jiggle.Max - Jiggle.Min, 1e-3f), 0f, 1f);
            float shift = MathF.Sin((up * Jiggle.Frequency) - (time * MathF.Tau)) * reach * hold;
            float y = float.Lerp(min.Y, max.Y, up);
            float v = float.Lerp(sprite.Source.Bottom, sprite.Source.Top, up);
            batch.Point(Vector2.Transform(new Vector2(min.X + shift, y), place), new Vector2(sprite.Source.Left, v) + look, packed);
            batch.Point(Vector2.Transform(new Vector2(max.X + shift, y), place), new Vector2(sprite.Source.Right, v) + look, packed);
            if (row > 0) batch.Fan(first + ((row - 1) * 2), 2);
        }
    }
}
