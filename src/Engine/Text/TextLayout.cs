using System.Runtime.InteropServices;
using SkiaSharp;
using Topten.RichTextKit;

namespace Gridhold.Engine;

/// <summary>A text broken into lines and shaped, ready to be drawn many times.</summary>
public sealed class TextLayout : IDisposable
{
    private static readonly TextBlock block = new() { FontMapper = Fonts.Mapper };
    private static readonly List<RichText.Span> spans = [];
    private static readonly SKTextBlobBuilder builder = new();
    private static SKPoint[] points = new SKPoint[64];
    private readonly List<Piece> pieces = [];
    private float strength;
    private Look pending;

    /// <summary>The room the text takes.</summary>
    public Vector2 Size { get; private set; }

    public int LineCount { get; private set; }

    /// <summary>Whether the end is missing and stands as an ellipsis.</summary>
    public bool IsTruncated { get; private set; }

    /// <summary>Whether a line ends within a word because the word is wider than the room.</summary>
    public bool BreaksWord { get; private set; }

    /// <summary>Characters that no installed font has.</summary>
    public int MissingGlyphs { get; private set; }

    /// <summary>Height of one line at a font size, in the current language.</summary>
    public static float LineHeight(in TextStyle style) => style.Size * style.LineSpacing * (Localizer.Language == "th" ? 1.5f : 1.25f);

    /// <summary>
    /// Sets the text. Lines break at <paramref name="width"/>; what doesn't fit into <paramref name="maxLines"/> ends in
    /// an ellipsis. <paramref name="side"/> is 0 for lines that start at the left, 0.5 for centred and 1 for right ones.
    /// </summary>
    public void Set(string text, in TextStyle style, float width = float.PositiveInfinity, int maxLines = 0, float side = 0f, bool isPlain = false)
    {
        Clear();
        if (isPlain)
        {
            spans.Clear();
            if (text.Length > 0) spans.Add(new RichText.Span(text, null, null, false));
        }
        else
        {
            RichText.Split(text, spans);
        }
        Fill(style);
        block.MaxWidth = float.IsFinite(width) ? Math.Max(1f, width) : null;
        block.MaxLines = maxLines > 0 ? maxLines : null;
        block.EllipsisEnabled = true;
        block.Layout();
        strength = style.Strength;
        Take(style, side);
    }

    /// <summary>Draws with the text's upper left corner at a point; y grows downward.</summary>
    public void Draw(SKCanvas canvas, float x, float y, Rgba color, Rgba outline = default, float outlineWidth = 0f)
    {
        if (outlineWidth > 0f && outline.A > 0f)
        {
            foreach (Piece piece in pieces)
            {
                canvas.DrawText(piece.Blob, x, y, TextPaints.Stroke(outline.WithAlpha(outline.A * color.A), (outlineWidth * 2f) + piece.Fat));
            }
        }
        foreach (Piece piece in pieces)
        {
            Rgba own = piece.Color is { } other ? other.WithAlpha(other.A * color.A) : color;
            canvas.DrawText(piece.Blob, x, y, TextPaints.Fill(own, piece.Fat));
        }
    }

    public void Dispose() => Clear();

    private static void Fill(in TextStyle style)
    {
        block.Clear();
        foreach (RichText.Span span in spans)
        {
            string text = LineBreaks.Mark(span.Text);
            for (int start = 0, end; start < text.Length; start = end)
            {
                // Digits and Latin letters look the same in every language; quotes and dots belong to the language's own face.
                bool isLatin = IsLatin(text[start]);
                end = start + 1;
                while (end < text.Length && IsLatin(text[end]) == isLatin) end++;
                block.AddText(text.AsSpan(start, end - start), new Style
                {
                    FontFamily = isLatin ? Fonts.LatinFamily : "",
                    FontSize = span.Size * style.TagScale ?? style.Size,
                    FontWeight = style.Bold || style.Display || span.Bold ? 700 : 400,
                    LetterSpacing = (span.Size * style.TagScale ?? style.Size) * style.Spread,
                    // The colour rides along so that spans can be told apart after shaping.
                    TextColor = span.Color is { } color ? color.ToSkia().WithAlpha(255) : SKColors.Transparent,
                });
            }
        }
    }

    /// <summary>Also Greek and Cyrillic.</summary>
    private static bool IsLatin(char letter) =>
        letter < 0x80 || (letter < 0x590 && (char.IsLetter(letter) || letter is '¡' or '¿' or (>= '\u0300' and < '\u0370')));

    private void Take(in TextStyle style, float side)
    {
        float widest = 0f;
        foreach (TextLine line in block.Lines) widest = Math.Max(widest, line.Width);
        float top = 0f;
        float unit = LineHeight(style) / style.Size;
        for (int i = 0; i < block.Lines.Count; i++)
        {
            TextLine line = block.Lines[i];
            float size = 0f;
            foreach (FontRun run in line.Runs) size = Math.Max(size, run.Style.FontSize);
            if (size == 0f) size = style.Size;
            float height = size * unit;
            float shift = (widest - line.Width) * side;
            float baseline = top + (height / 2f) + (size * TextStyle.MiddleAboveBaseline);
            foreach (FontRun run in line.Runs) Take(run, shift, baseline - line.YCoord - line.BaseLine);
            if (i > 0 && line.Runs.Count > 0) BreaksWord |= IsInWord(line.Runs[0], block.Lines[i - 1]);
            top += height;
        }
        Finish();
        LineCount = block.Lines.Count;
        IsTruncated = block.Truncated;
        Size = new Vector2(widest, top);
    }

    private void Take(FontRun run, float dx, float dy)
    {
        Span<ushort> glyphs = run.Glyphs.AsSpan();
        if (glyphs.Length == 0 || run.RunKind == FontRunKind.TrailingWhitespace || LineBreaks.IsMark(run.CodePoints.AsSpan())) return;
        MissingGlyphs += glyphs.Count((ushort)0);
        SKColor tag = run.Style.TextColor;
        var look = new Look(
            tag.Alpha == 0 ? null : new Rgba(tag.Red / 255f, tag.Green / 255f, tag.Blue / 255f),
            run.Style.FontSize * strength * Fonts.Fatness(run.Typeface));
        if (look != pending) Finish();
        pending = look;
        Span<SKPoint> from = run.GlyphPositions.AsSpan();
        if (points.Length < from.Length) points = new SKPoint[from.Length * 2];
        for (int i = 0; i < from.Length; i++) points[i] = new SKPoint(from[i].X + dx, from[i].Y + dy);
        using var font = new SKFont(run.Typeface, run.Style.FontSize)
        {
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
        };
        builder.AddPositionedRun(glyphs, font, points.AsSpan(0, from.Length));
    }

    /// <summary>Stretches of one look are drawn at once, whatever fonts they need.</summary>
    private void Finish()
    {
        if (builder.Build() is { } blob) pieces.Add(new Piece(blob, pending.Color, pending.Fat));
    }

    private static bool IsInWord(FontRun first, TextLine before)
    {
        if (before.Runs.Count == 0 || first.CodePoints.Length == 0) return false;
        Span<int> last = before.Runs[^1].CodePoints.AsSpan();
        return last.Length > 0 && LineBreaks.IsWordPart(last[^1]) && (LineBreaks.IsWordPart(first.CodePoints[0]) || LineBreaks.ClosesWord(first.CodePoints[0]));
    }

    private void Clear()
    {
        foreach (Piece piece in CollectionsMarshal.AsSpan(pieces)) piece.Blob.Dispose();
        pieces.Clear();
        BreaksWord = false;
        MissingGlyphs = 0;
    }

    private readonly record struct Look(Rgba? Color, float Fat);

    private readonly record struct Piece(SKTextBlob Blob, Rgba? Color, float Fat);
}
