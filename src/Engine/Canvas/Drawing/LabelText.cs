/*
 * Lays out a label's text for its rectangle and draws it, aligned and, if asked, shrunk or cut
 * with an ellipsis. Draw sends quick texts to DrawQuick, which scales a single line; other texts
 * go through Fit, whose result stays in layout while the key in fitted is unchanged. Measure
 * answers size questions with a layout of its own, so asking never disturbs what is drawn.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Fits a label's text into its rectangle and keeps the result until something changes.</summary>
internal sealed class LabelText : IDisposable
{
    private readonly TextLayout layout = new();
    /// <summary>
    /// Version -1 matches no label, since theirs count up from 0, so the first Draw of a laid-out
    /// text always fits it.
    /// </summary>
    private (int Version, float Width, float Height, string Language) fitted = (-1, 0f, 0f, "");
    private (string Text, TextStyle Style, float Width, string Language) measured = ("", default, -1f, "");
    private Vector2 measuredSize;

    /// <summary>How far the text reaches beyond the label's rectangle at most.</summary>
    public float Excess(Label label) =>
        // Quick texts are never laid out; no character of theirs is wider than high.
        label.Quick.Length > 0 ? Math.Max(0f, (label.Quick.Length * label.FontSize) - label.Object.Rect!.Width)
        : fitted.Version != label.Version ? 1000f : Math.Max(0f, Math.Max(layout.Size.X - fitted.Width, layout.Size.Y - fitted.Height));

    public Vector2 Measure(Label label, float width)
    {
        // Reading Text turns a quick text into a string, but Quick stays filled, so the label is
        // still drawn the quick way.
        var wanted = (label.Text, label.Style, width, Localizer.Language);
        if (measured == wanted) return measuredSize;
        measured = wanted;
        using var trial = new TextLayout();
        trial.Set(label.Text, label.Style, width, isPlain: label.IsPlain);
        // A hair more, or rounding breaks a line that fits exactly.
        return measuredSize = trial.Size + new Vector2(0.5f, 0f);
    }

    public void Draw(SKCanvas canvas, Label label, SKRect area, float alpha)
    {
        float side = Side(label.Align);
        float rise = Rise(label.Align);
        Rgba color = label.Color.WithAlpha(label.Color.A * alpha);
        if (!label.Quick.IsEmpty)
        {
            DrawQuick(canvas, label, area, side, rise, color);
            return;
        }
        // Version grows with every change of the looks, so a new colour leads to a new fit as
        // well.
        var wanted = (label.Version, area.Width, area.Height, Localizer.Language);
        if (fitted != wanted)
        {
            fitted = wanted;
            Fit(label, area, side);
        }
        // Side and rise share out the free space. If the text is too large the space is negative:
        // 120 wide in 100, centred, starts 10 before the left edge.
        float x = area.Left + ((area.Width - layout.Size.X) * side);
        float y = area.Top + ((area.Height - layout.Size.Y) * rise);
        layout.Draw(canvas, x, y, color, label.OutlineColor, label.OutlineWidth);
    }

    public void Dispose() => layout.Dispose();

    private static void DrawQuick(SKCanvas canvas, Label label, SKRect area, float side, float rise, Rgba color)
    {
        QuickText letters = QuickText.Get(label.Style);
        float width = letters.Measure(label.Quick);
        // Shrinks by scaling, but not below the smallest size: 400 wide in 200 at size 36 with a
        // minimum of 16 gives max(0.5, 0.44) = 0.5.
        float shrink = label.AutoSize && width > area.Width && width > 0f ? Math.Max(area.Width / width, label.MinFontSize / label.FontSize) : 1f;
        float height = TextLayout.LineHeight(label.Style) * shrink;
        float x = area.Left + ((area.Width - (width * shrink)) * side);
        // Half the height is added because the letters are drawn around the middle of their line.
        float y = area.Top + ((area.Height - height) * rise) + (height / 2f);
        canvas.Save();
        canvas.Translate(x, y);
        if (shrink < 1f) canvas.Scale(shrink);
        letters.Draw(canvas, label.Quick, 0f, 0f, color, label.OutlineColor, label.OutlineWidth);
        canvas.Restore();
    }

    /// <summary>
    /// Relies on the order of TextAlign, three values to a row: 5 gives 5 % 3 = 2, so side 1, and 5
    /// / 3 = 1, so rise 0.5.
    /// </summary>
    private static float Side(TextAlign align) => ((int)align % 3) / 2f;

    private static float Rise(TextAlign align) => ((int)align / 3) / 2f;

    private void Fit(Label label, SKRect area, float side)
    {
        TextStyle style = label.Style;
        bool fits = Fits(label, style, area, side);
        if (label.AutoSize && !fits)
        {
            // Whole sizes only: neighbours that differ by a hair look like a mistake.
            int smaller = (int)Math.Min(label.MinFontSize, style.Size);
            int tooLarge = (int)MathF.Ceiling(style.Size);
            // Halves the range between a size taken as good and one known as too large. From 16
            // and 36, with 29 the largest that fits, it tries 26, 31, 28, 29 and 30.
            while (tooLarge - smaller > 1)
            {
                int middle = (smaller + tooLarge) / 2;
                if (Fits(label, Shrunk(style, middle), area, side)) smaller = middle;
                else tooLarge = middle;
            }
            style = Shrunk(style, smaller);
            // The last try may have been a size that failed, such as 30 above, so the layout has
            // to be set again for the chosen one. The minimum itself may still not fit.
            fits = Fits(label, style, area, side);
        }
        if (fits || label.Overflow != TextOverflow.Ellipsis) return;
        // As many whole lines as the height holds, but at least one; the extra pixel forgives
        // rounding, so 89 at a line height of 45 still gives 2.
        int lines = label.Wrap ? Math.Max(1, (int)((area.Height + 1f) / TextLayout.LineHeight(style))) : 1;
        layout.Set(label.Text, style, area.Width, lines, side, label.IsPlain);
    }

    /// <summary>
    /// The ratio is taken against the style passed in, so callers give the label's own style, not
    /// one already shrunk.
    /// </summary>
    private static TextStyle Shrunk(in TextStyle style, float size) => style with { Size = size, TagScale = size / style.Size };

    /// <summary>
    /// Leaves the tried text in layout, which Draw then uses if no other try follows. A broken word
    /// counts as not fitting, so automatic sizes shrink before they split words.
    /// </summary>
    private bool Fits(Label label, in TextStyle style, SKRect area, float side)
    {
        layout.Set(label.Text, style, label.Wrap ? area.Width : float.PositiveInfinity, 0, side, label.IsPlain);
        return layout.Size.X <= area.Width + 0.5f && layout.Size.Y <= area.Height + 0.5f && !layout.BreaksWord;
    }
}
