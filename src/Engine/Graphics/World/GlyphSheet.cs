using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// The characters of one face as sprites, plain and outlined, so that texts of any size and colour are drawn with the
/// other triangles.
/// </summary>
internal sealed class GlyphSheet
{
    private const int Side = 1024;
    private const int Em = 48;
    private const int Margin = 8;
    private const int Row = Em + 24;

    private static readonly Dictionary<SKTypeface, GlyphSheet> sheets = [];

    private readonly Dictionary<char, Glyph> glyphs = [];
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
    private readonly SKFont font;
    private readonly SKFont latin = new(Fonts.Latin(bold: true), Em) { Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
    private int x = Margin;
    private int y = Margin;

    private GlyphSheet(SKTypeface face)
    {
        font = new SKFont(face, Em) { Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
        Texture = new Texture(() => surface.Snapshot());
        for (char letter = ' '; letter <= '~'; letter++) Add(letter);
    }

    public Texture Texture { get; }

    /// <summary>The sheet of the current language's strong face.</summary>
    public static GlyphSheet Current
    {
        get
        {
            SKTypeface face = Fonts.Face(bold: true);
            if (!sheets.TryGetValue(face, out GlyphSheet? sheet)) sheets[face] = sheet = new GlyphSheet(face);
            return sheet;
        }
    }

    public Glyph this[char letter] => glyphs.TryGetValue(letter, out Glyph glyph) ? glyph : Add(letter);

    private Glyph Add(char letter)
    {
        string text = letter.ToString();
        // Digits are those of the interface's titles: the same in each language, and a little fatter.
        (SKFont face, float fat) = letter < 0x590 ? (latin, Em * 0.045f) : (font, 0f);
        float advance = face.MeasureText(text) + (fat / 2f);
        int width = (int)MathF.Ceiling(advance) + (2 * Margin);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = fat };
        if (fat > 0f) paint.Style = SKPaintStyle.StrokeAndFill;
        SKRect fill = Draw(text, width, face, paint);
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = (Em * 0.2f) + fat;
        SKRect outline = Draw(text, width, face, paint);
        Texture.Dispose();
        return glyphs[letter] = new Glyph(fill, outline, advance / Em, new Vector2(width, Row) / Em);
    }

    private SKRect Draw(string text, int width, SKFont face, SKPaint paint)
    {
        if (x + width > Side) (x, y) = (Margin, y + Row);
        if (y + Row > Side)
        {
            // A full sheet starts anew; what is in use comes back at its next drawing.
            surface.Canvas.Clear();
            glyphs.Clear();
            (x, y) = (Margin, Margin);
        }
        surface.Canvas.DrawText(text, x + Margin, y + Em + 4, SKTextAlign.Left, face, paint);
        var place = SKRect.Create(x, y, width, Row);
        x += width;
        return place;
    }

    /// <summary>One character; sizes are shares of the letter height.</summary>
    internal readonly record struct Glyph(SKRect Fill, SKRect Outline, float Advance, Vector2 Size)
    {
        /// <summary>From the pen's place to the lower left corner of the picture.</summary>
        public static Vector2 Offset { get; } = new Vector2(-Margin, -(Row - Em - 4)) / Em;
    }
}
