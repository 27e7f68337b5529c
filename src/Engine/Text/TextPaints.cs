using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>The two paints that all texts share. Each call changes them, so use them at once.</summary>
internal static class TextPaints
{
    private static readonly SKPaint fill = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private static readonly SKPaint stroke = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    /// <summary>Fills letters, fattened by <paramref name="extra"/>.</summary>
    public static SKPaint Fill(Rgba color, float extra)
    {
        fill.Color = color.ToSkia();
        fill.Style = extra > 0f ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        fill.StrokeWidth = extra;
        return fill;
    }

    public static SKPaint Stroke(Rgba color, float width)
    {
        stroke.Color = color.ToSkia();
        stroke.StrokeWidth = width;
        return stroke;
    }
}
