/*
 * Holds two bounds, reads and writes them independently of the machine's culture, and leaves the
 * draw to the Rng passed in.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>A number drawn anew each time, written as <c>"2"</c> or <c>"1..3"</c>.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static FloatRange Parse(string text)
    {
        int dots = text.IndexOf("..", StringComparison.Ordinal);
        // A lone number becomes both bounds through the implicit conversion; malformed text
        // throws.
        if (dots < 0) return float.Parse(text, CultureInfo.InvariantCulture);
        return new FloatRange(
            float.Parse(text.AsSpan(0, dots), CultureInfo.InvariantCulture),
            float.Parse(text.AsSpan(dots + 2), CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Equal bounds still use up one draw of the generator.
    /// </summary>
    public float Pick(Rng rng) => rng.Range(Min, Max);

    public override string ToString() => Min == Max
        ? Min.ToString(CultureInfo.InvariantCulture)
        : string.Create(CultureInfo.InvariantCulture, $"{Min}..{Max}");
}
