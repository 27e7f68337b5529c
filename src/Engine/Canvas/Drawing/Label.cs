using System.Globalization;
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// A text. Understands <c>&lt;color=red&gt;</c>, <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;size=40&gt;</c>, <c>&lt;b&gt;</c> and
/// <c>&lt;br&gt;</c>, nested at will.
/// </summary>
public sealed class Label : Graphic
{
    private readonly LabelText shown = new();
    private string? text = "";
    private char[] quick = [];
    private int quickLength;
    private float fontSize = 36f;
    private bool bold;
    private bool display;
    private TextAlign align = TextAlign.Center;
    private bool wrap = true;
    private TextOverflow overflow;
    private bool autoSize;
    private float minFontSize = 16f;
    private Rgba outlineColor = Rgba.Black;
    private float outlineWidth;
    private float lineSpacing = 1f;

    public Label() => RaycastTarget = false;

    public string Text
    {
        get => text ??= new string(quick, 0, quickLength);
        set
        {
            value ??= "";
            if (Text == value) return;
            text = value;
            quickLength = 0;
            MarkText();
        }
    }

    public float FontSize { get => fontSize; set => SetText(ref fontSize, value); }

    public bool Bold { get => bold; set => SetText(ref bold, value); }

    /// <summary>Uses the strong face of titles and numbers.</summary>
    public bool Display { get => display; set => SetText(ref display, value); }

    public TextAlign Align { get => align; set => Set(ref align, value); }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wrap { get => wrap; set => SetText(ref wrap, value); }

    public TextOverflow Overflow { get => overflow; set => Set(ref overflow, value); }

    /// <summary>Shrinks the text down to <see cref="MinFontSize"/> until it fits the rectangle.</summary>
    public bool AutoSize { get => autoSize; set => Set(ref autoSize, value); }

    public float MinFontSize { get => minFontSize; set => Set(ref minFontSize, value); }

    public Rgba OutlineColor { get => outlineColor; set => Set(ref outlineColor, value); }

    public float OutlineWidth { get => outlineWidth; set => Set(ref outlineWidth, value); }

    /// <summary>A factor on the distance of lines.</summary>
    public float LineSpacing { get => lineSpacing; set => SetText(ref lineSpacing, value); }

    /// <summary>Shows tags as they stand, for what players type.</summary>
    public bool IsPlain { get; set; }

    /// <summary>The width of the text on unbroken lines.</summary>
    public float PreferredWidth => shown.Measure(this, float.PositiveInfinity).X;

    /// <summary>The height of the text at the rectangle's width.</summary>
    public float PreferredHeight => HeightAt(Object.Rect?.Width ?? float.PositiveInfinity);

    protected internal override float Overhang => (fontSize / 2f) + outlineWidth + shown.Excess(this);

    internal TextStyle Style => new() { Size = fontSize, Bold = bold, Display = display, LineSpacing = lineSpacing };

    /// <summary>What <see cref="SetNumber"/> wrote, as long as nothing else did.</summary>
    internal ReadOnlySpan<char> Quick => quick.AsSpan(0, quickLength);

    /// <summary>The height of the text if its lines broke at a width.</summary>
    public float HeightAt(float width) => shown.Measure(this, wrap ? width : float.PositiveInfinity).Y;

    /// <summary>Shows a whole number without making garbage, for values that change all the time.</summary>
    public void SetNumber(long value)
    {
        Span<char> digits = stackalloc char[24];
        value.TryFormat(digits, out int length, default, CultureInfo.InvariantCulture);
        SetText(digits[..length]);
    }

    /// <summary>Shows a short text of digits and Latin letters without making garbage.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (text is null ? Quick.SequenceEqual(value) : text.AsSpan().SequenceEqual(value)) return;
        if (!QuickText.Knows(value))
        {
            Text = value.ToString();
            return;
        }
        if (quick.Length < value.Length) quick = new char[Math.Max(24, value.Length)];
        value.CopyTo(quick);
        quickLength = value.Length;
        text = null;
        MarkText();
    }

    protected internal override void Draw(SKCanvas canvas, float alpha) => shown.Draw(canvas, this, Area, alpha);

    protected internal override void OnDestroy() => shown.Dispose();

    private void SetText<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkText();
    }

    private void MarkText()
    {
        MarkChanged();
        UILayout.MarkContent(this);
    }
}
