using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Pictures made of several draws from the same sheet, which the graphics card takes as one.</summary>
internal static class SpriteDrawing
{
    /// <summary>Corners keep their size, edges are stretched along, the middle both ways.</summary>
    public static void Slices(SKCanvas canvas, SKImage picture, Sprite sprite, SKRect area, SKPaint paint)
    {
        SpriteBorder border = sprite.Border;
        SKRect source = sprite.Source;
        // The sheet may hold the sprite in another resolution than its own size.
        (float scaleX, float scaleY) = (source.Width / sprite.Size.X, source.Height / sprite.Size.Y);
        float shrink = Math.Min(1f, Math.Min(area.Width / Math.Max(1f, border.Left + border.Right), area.Height / Math.Max(1f, border.Top + border.Bottom)));
        Span<float> fromX = [source.Left, source.Left + (border.Left * scaleX), source.Right - (border.Right * scaleX), source.Right];
        Span<float> fromY = [source.Top, source.Top + (border.Top * scaleY), source.Bottom - (border.Bottom * scaleY), source.Bottom];
        Span<float> toX = [area.Left, area.Left + (border.Left * shrink), area.Right - (border.Right * shrink), area.Right];
        Span<float> toY = [area.Top, area.Top + (border.Top * shrink), area.Bottom - (border.Bottom * shrink), area.Bottom];
        // Softened edges between the slices would show as lines.
        paint.IsAntialias = false;
        for (int y = 0; y < 3; y++)
        {
            for (int x = 0; x < 3; x++)
            {
                var to = new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]);
                if (to.Width <= 0f || to.Height <= 0f) continue;
                var from = new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]);
                // What is stretched would draw the colours beside it in.
                from.Inflate(x == 1 && from.Width > 1f ? -0.5f : 0f, y == 1 && from.Height > 1f ? -0.5f : 0f);
                canvas.DrawImage(picture, from, to, ImagePaints.PartSampling, paint);
            }
        }
        paint.IsAntialias = true;
    }

    /// <summary>Repeats the picture from the upper left, moved by a share of itself.</summary>
    public static void Tiles(SKCanvas canvas, SKImage picture, Sprite sprite, SKRect area, Vector2 offset, SKPaint paint)
    {
        (float width, float height) = (Math.Max(4f, sprite.Size.X), Math.Max(4f, sprite.Size.Y));
        float left = area.Left - ((offset.X - MathF.Floor(offset.X)) * width);
        float top = area.Top - ((1f - (offset.Y - MathF.Floor(offset.Y))) % 1f * height);
        paint.IsAntialias = false;
        for (float y = top; y < area.Bottom; y += height)
        {
            for (float x = left; x < area.Right; x += width)
            {
                var tile = SKRect.Create(x, y, width, height);
                SKRect to = SKRect.Intersect(tile, area);
                if (to.Width <= 0f || to.Height <= 0f) continue;
                canvas.DrawImage(picture, Part(sprite.Source, tile, to), to, ImagePaints.PartSampling, paint);
            }
        }
        paint.IsAntialias = true;
    }

    private static SKRect Part(SKRect source, SKRect tile, SKRect part) => new(
        source.Left + ((part.Left - tile.Left) / tile.Width * source.Width),
        source.Top + ((part.Top - tile.Top) / tile.Height * source.Height),
        source.Left + ((part.Right - tile.Left) / tile.Width * source.Width),
        source.Top + ((part.Bottom - tile.Top) / tile.Height * source.Height));
}
