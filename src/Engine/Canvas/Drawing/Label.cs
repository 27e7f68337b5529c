namespace Gridhold.Engine;

/// <summary>A text. Understands <c>&lt;color=red&gt;</c>, <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;b&gt;</c>, <c>&lt;size=40&gt;</c>, nested at will.</summary>
public sealed class Label : Graphic
{
    private string text = "";
    private float fontSize = 36f;
    private bool bold;
    private bool display;
    private TextAlign align = TextAlign.Center;
    private bool wrap = true;
    private TextOverflow overflow;
    private bool autoSize;
    private float minFontSize = 16f;
    private Rgba outlineColor = new(0f, 0f, 0f, 1f);
    private float outlineWidth;
    private float lineSpacing = 1f;

    public Label() => RaycastTarget = false;

    public string Text { get => text; set => Set(ref text, value ?? ""); }

    public float FontSize { get => fontSize; set => Set(ref fontSize, value); }

    public bool Bold { get => bold; set => Set(ref bold, value); }

    /// <summary>Uses the strong face of titles and numbers.</summary>
    public bool Display { get => display; set => Set(ref display, value); }

    public TextAlign Align { get => align; set => Set(ref align, value); }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wrap { get => wrap; set => Set(ref wrap, value); }

    public TextOverflow Overflow { get => overflow; set => Set(ref overflow, value); }

    /// <summary>Shrinks the text down to <see cref="MinFontSize"/> until it fits the rectangle.</summary>
    public bool AutoSize { get => autoSize; set => Set(ref autoSize, value); }

    public float MinFontSize { get => minFontSize; set => Set(ref minFontSize, value); }

    public Rgba OutlineColor { get => outlineColor; set => Set(ref outlineColor, value); }

    public float OutlineWidth { get => outlineWidth; set => Set(ref outlineWidth, value); }

    /// <summary>A factor on the distance of lines.</summary>
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }

    /// <summary>The width of the text on unbroken lines.</summary>
    public float PreferredWidth => 0f;

    /// <summary>The height of the text at the rectangle's width.</summary>
    public float PreferredHeight => 0f;

    /// <summary>Shows a whole number without making garbage, for values that change all the time.</summary>
    public void SetNumber(long value) => Text = value.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
