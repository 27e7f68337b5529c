using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Collects triangles and draws them together as long as they come from one texture. Shapes are given in coordinates of
/// their own with y up, and a matrix that brings them onto the canvas.
/// </summary>
public sealed class SpriteBatch
{
    private const int Capacity = 16384;

    private static readonly Texture white = new(CreateWhite());

    private static readonly SKPaint replacing = new() { BlendMode = SKBlendMode.Src };

    private readonly Vector2[] points = new Vector2[Capacity];
    private readonly Vector2[] texels = new Vector2[Capacity];
    private readonly uint[] colors = new uint[Capacity];
    private readonly ushort[] indices = new ushort[Capacity * 3];
    private int count;
    private int indexCount;
    private Vector2 farthest;
    private Texture? texture;
    private SKCanvas? canvas;

    /// <summary>How often the canvas was drawn to since <see cref="Begin"/>.</summary>
    public int Batches { get; private set; }

    /// <summary>Pixels of the surface for each unit of the canvas.</summary>
    internal float PixelScale => canvas?.TotalMatrix.ScaleX ?? 1f;

    public void Begin(SKCanvas target)
    {
        canvas = target;
        Batches = 0;
    }

    /// <summary>Draws what is collected. Needed before anything else draws on the same canvas.</summary>
    public void Flush()
    {
        if (indexCount > 0 && canvas is not null)
        {
            Triangles.Draw(canvas, (texture ?? white).Paint(Texture.HasLooks(farthest)), points.AsSpan(0, count), texels.AsSpan(0, count), colors.AsSpan(0, count), indices.AsSpan(0, indexCount));
            Batches++;
        }
        count = indexCount = 0;
        farthest = Vector2.Zero;
        texture = null;
    }

    /// <summary>Draws a sprite into the rectangle from <paramref name="min"/> to <paramref name="max"/>; swapped edges mirror it.</summary>
    /// <param name="look">One of the shifts that <see cref="Texture"/> offers, or zero.</param>
    public void Draw(Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, Rgba color, Vector2 look = default)
    {
        SKRect visible = sprite.Visible;
        if (sprite.Texture is not { } picture || visible.Width <= 0f) return;
        var texelMin = new Vector2(visible.Left, visible.Bottom);
        var texelMax = new Vector2(visible.Right, visible.Top);
        if (!sprite.IsSeamless)
        {
            // The clear pixels around a sprite give turned ones soft edges.
            texelMin += new Vector2(-1, 1);
            texelMax += new Vector2(1, -1);
        }
        // Clear margins are not worth filling.
        SKRect source = sprite.Source;
        var corner = new Vector2(source.Left, source.Bottom);
        Vector2 texel = (max - min) / new Vector2(source.Width, -source.Height);
        (min, max) = (min + ((texelMin - corner) * texel), min + ((texelMax - corner) * texel));
        Reserve(picture, 4, 6);
        Quad(place, min, max, texelMin + look, texelMax + look, color.Packed);
    }

    /// <summary>Draws a part of a texture.</summary>
    public void Draw(Texture picture, SKRect source, in Matrix3x2 place, Vector2 min, Vector2 max, Rgba color)
    {
        Reserve(picture, 4, 6);
        Quad(place, min, max, new Vector2(source.Left, source.Bottom), new Vector2(source.Right, source.Top), color.Packed);
    }

    /// <summary>Puts a picture of the surface's own pixels in place of what is there, with its upper left corner at a point of the canvas.</summary>
    internal void DrawPixels(Texture picture, Vector2 corner)
    {
        Flush();
        if (canvas is null) return;
        SKPoint pixel = canvas.TotalMatrix.MapPoint(corner.X, corner.Y);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(picture.Image, MathF.Round(pixel.X), MathF.Round(pixel.Y), SKSamplingOptions.Default, replacing);
        canvas.Restore();
        Batches++;
    }

    /// <summary>Draws a sprite whose borders keep their size while the middle is stretched.</summary>
    public void DrawSliced(Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, float pixelsPerUnit, Rgba color, Vector2 look = default, bool hasMiddle = true)
    {
        if (sprite.Texture is not { } picture) return;
        SpriteBorder border = sprite.Border;
        SKRect source = sprite.Source;
        Vector2 size = Vector2.Abs(max - min);
        Vector2 density = new Vector2(source.Width, source.Height) / sprite.Size;
        // Too small for its borders, the sprite shrinks them alike.
        float fit = MathF.Min(1f, MathF.Min(
            size.X * pixelsPerUnit / MathF.Max(border.Left + border.Right, 1e-3f),
            size.Y * pixelsPerUnit / MathF.Max(border.Bottom + border.Top, 1e-3f)));
        Vector2 direction = new(MathF.Sign(max.X - min.X), MathF.Sign(max.Y - min.Y));
        Vector2 low = new Vector2(border.Left, border.Bottom) * (fit / pixelsPerUnit) * direction;
        Vector2 high = new Vector2(border.Right, border.Top) * (fit / pixelsPerUnit) * direction;
        ReadOnlySpan<float> xs = [min.X, min.X + low.X, max.X - high.X, max.X];
        ReadOnlySpan<float> ys = [min.Y, min.Y + low.Y, max.Y - high.Y, max.Y];
        ReadOnlySpan<float> us = [source.Left, source.Left + (border.Left * density.X), source.Right - (border.Right * density.X), source.Right];
        ReadOnlySpan<float> vs = [source.Bottom, source.Bottom - (border.Bottom * density.Y), source.Top + (border.Top * density.Y), source.Top];
        int first = Reserve(picture, 16, 54);
        uint packed = color.Packed;
        for (int i = 0; i < 16; i++) Point(Vector2.Transform(new Vector2(xs[i & 3], ys[i >> 2]), place), new Vector2(us[i & 3], vs[i >> 2]) + look, packed);
        for (int i = 0; i < 9; i++)
        {
            if (hasMiddle || i != 4) Fan(first + (i / 3 * 4) + (i % 3), 4);
        }
    }

    /// <summary>Draws a plain rectangle.</summary>
    public void DrawPlain(in Matrix3x2 place, Vector2 min, Vector2 max, Rgba color, Vector2 look = default)
    {
        Reserve(null, 4, 6);
        Quad(place, min, max, Texture.Plain + look, Texture.Plain + look, color.Packed);
    }

    /// <summary>
    /// Makes room for triangles that the caller adds with <see cref="Point"/> and <see cref="Triangle"/>. Without a texture
    /// (texels at <see cref="Texture.Plain"/>) they join whatever is being drawn.
    /// </summary>
    /// <returns>The number of the first new point.</returns>
    public int Reserve(Texture? picture, int newPoints, int newIndices)
    {
        bool isOther = picture is not null && texture is not null && picture != texture;
        if (isOther || count + newPoints > Capacity || indexCount + newIndices > indices.Length) Flush();
        texture ??= picture;
        return count;
    }

    /// <summary>Adds a point in canvas coordinates.</summary>
    public void Point(Vector2 point, Vector2 texel, uint color)
    {
        points[count] = point;
        texels[count] = texel;
        farthest = Vector2.Max(farthest, texel);
        colors[count++] = color;
    }

    public void Triangle(int a, int b, int c)
    {
        indices[indexCount++] = (ushort)a;
        indices[indexCount++] = (ushort)b;
        indices[indexCount++] = (ushort)c;
    }

    /// <summary>Adds the two triangles between a pair of neighbouring points and the pair that lies a row further.</summary>
    public void Fan(int first, int row)
    {
        Triangle(first, first + 1, first + row);
        Triangle(first + 1, first + row + 1, first + row);
    }

    private void Quad(in Matrix3x2 place, Vector2 min, Vector2 max, Vector2 texelMin, Vector2 texelMax, uint color)
    {
        int first = count;
        Point(Vector2.Transform(min, place), texelMin, color);
        Point(Vector2.Transform(new Vector2(max.X, min.Y), place), new Vector2(texelMax.X, texelMin.Y), color);
        Point(Vector2.Transform(new Vector2(min.X, max.Y), place), new Vector2(texelMin.X, texelMax.Y), color);
        Point(Vector2.Transform(max, place), texelMax, color);
        Fan(first, 2);
    }

    private static SKImage CreateWhite()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(4, 4, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(SKColors.White);
        return surface.Snapshot();
    }
}
