using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Short plain texts that change all the time, such as the numbers of a battle. Each character is shaped once for a face
/// and size, so showing a new number makes no garbage.
/// </summary>
public sealed class QuickText : IDisposable
{
    private static readonly Dictionary<(bool IsBold, bool IsDisplay, float Size), QuickText> sets = [];
    private readonly SKFont font;
    private readonly SKTextBlob?[] blobs = new SKTextBlob?[127];
    private readonly float[] widths = new float[127];
    private readonly float strength;
    private readonly float size;
    private readonly float spread;

    private QuickText(in TextStyle style)
    {
        size = style.Size;
        strength = size * style.Strength;
        spread = style.Spread;
        font = new SKFont(Fonts.Latin(style.Bold || style.Display), size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
    }

    public static QuickText Get(in TextStyle style)
    {
        var key = (style.Bold, style.Display, style.Size);
        if (!sets.TryGetValue(key, out QuickText? set)) sets[key] = set = new QuickText(style);
        return set;
    }

    /// <summary>Whether a text has only characters that are shown this way.</summary>
    public static bool Knows(ReadOnlySpan<char> text)
    {
        foreach (char letter in text)
        {
            if (letter is < ' ' or > '~' or '<') return false;
        }
        return true;
    }

    public float Measure(ReadOnlySpan<char> text)
    {
        float width = 0f;
        foreach (char letter in text) width += Width(letter);
        return width;
    }

    /// <summary>Draws from a left edge, the digits' middle at <paramref name="middle"/>; y grows downward.</summary>
    public void Draw(SKCanvas canvas, ReadOnlySpan<char> text, float left, float middle, Rgba color, Rgba outline = default, float outlineWidth = 0f)
    {
        float baseline = middle + (size * TextStyle.MiddleAboveBaseline);
        if (outlineWidth > 0f && outline.A > 0f)
        {
            Draw(canvas, text, left, baseline, TextPaints.Stroke(outline.WithAlpha(outline.A * color.A), (outlineWidth * 2f) + strength));
        }
        Draw(canvas, text, left, baseline, TextPaints.Fill(color, strength));
    }

    public void Dispose()
    {
        foreach (SKTextBlob? blob in blobs) blob?.Dispose();
        font.Dispose();
    }

    private void Draw(SKCanvas canvas, ReadOnlySpan<char> text, float x, float y, SKPaint paint)
    {
        foreach (char letter in text)
        {
            float width = Width(letter);
            if (blobs[letter] is { } blob) canvas.DrawText(blob, x, y, paint);
            x += width;
        }
    }

    private float Width(char letter)
    {
        if (widths[letter] > 0f) return widths[letter];
        Span<char> text = [letter];
        blobs[letter] = SKTextBlob.Create(text, font);
        return widths[letter] = Math.Max(0.01f, font.MeasureText(text) + (size * spread));
    }
}
