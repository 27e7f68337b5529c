using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>The paints that pictures and panels share. Each call changes them, so use them at once.</summary>
internal static class ImagePaints
{
    public static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>For parts of a picture that touch others, whose smaller copies would mix their colours.</summary>
    public static readonly SKSamplingOptions PartSampling = new(SKFilterMode.Linear);

    private const int FilterLimit = 512;
    private static readonly Dictionary<uint, SKColorFilter> filters = [];
    private static readonly SKPaint plain = new() { IsAntialias = true };
    private static readonly SKPaint tinted = new() { IsAntialias = true };

    public static SKPaint Plain(Rgba color)
    {
        plain.Color = color.ToSkia();
        return plain;
    }

    /// <summary>Multiplies a picture by a colour.</summary>
    public static SKPaint Tinted(Rgba color)
    {
        tinted.Color = SKColors.White.WithAlpha((byte)(color.Packed >> 24));
        uint tint = color.Packed & 0xFFFFFF;
        if (tint == 0xFFFFFF)
        {
            tinted.ColorFilter = null;
            return tinted;
        }
        if (!filters.TryGetValue(tint, out SKColorFilter? filter))
        {
            // A colour on its way to another leaves many behind.
            if (filters.Count >= FilterLimit) filters.Clear();
            filters[tint] = filter = SKColorFilter.CreateBlendMode(new SKColor(0xFF000000 | tint), SKBlendMode.Modulate);
        }
        tinted.ColorFilter = filter;
        return tinted;
    }
}
