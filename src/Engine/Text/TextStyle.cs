namespace Gridhold.Engine;

/// <summary>How a text is set.</summary>
public readonly record struct TextStyle
{
    /// <summary>Capitals, digits and Chinese characters all have their middle about here above the baseline, in shares of the size.</summary>
    internal const float MiddleAboveBaseline = 0.365f;

    public TextStyle() { }

    public float Size { get; init; } = 36f;

    public bool Bold { get; init; }

    /// <summary>The strong face of titles and numbers: bold, and a little fatter with rounder corners.</summary>
    public bool Display { get; init; }

    public float LineSpacing { get; init; } = 1f;

    /// <summary>Shrinks the sizes that tags ask for along with the text.</summary>
    internal float TagScale { get; init; } = 1f;

    /// <summary>How much fatter letters are drawn, in shares of the size.</summary>
    internal float Strength => Display ? 0.045f : 0f;

    /// <summary>Room between letters in shares of the size, so that fat ones don't touch.</summary>
    internal float Spread => Display ? 0.02f : 0f;
}
