/*
 * Turns a share into a colour by finding the first key at or past it and mixing with the key
 * before. Nothing sorts the keys, so they must come in rising order.
 */
namespace Gridhold.Engine;

/// <summary>Colours over a share from 0 to 1.</summary>
public sealed class ColorGradient(params (float At, Rgba Color)[] keys)
{
    public (float At, Rgba Color)[] Keys { get; } = keys;

    /// <summary>Reads "gold ember/0" (evenly spread) or "0:white 0.3:gold 1:#B8520A00".</summary>
    public static ColorGradient Parse(string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var keys = new (float, Rgba)[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            int colon = parts[i].IndexOf(':', StringComparison.Ordinal);
            // Without a colon the index sets the place: three parts lie at 0, 0.5 and 1. The
            // maximum keeps a single part from dividing zero by zero.
            float at = colon < 0
                ? i / MathF.Max(1f, parts.Length - 1)
                : float.Parse(parts[i].AsSpan(0, colon), System.Globalization.CultureInfo.InvariantCulture);
            keys[i] = (at, Styles.Color(parts[i][(colon + 1)..]));
        }
        return new ColorGradient(keys);
    }

    public Rgba Evaluate(float at)
    {
        if (Keys.Length == 0) return Rgba.White;
        for (int i = 0; i < Keys.Length; i++)
        {
            if (at > Keys[i].At) continue;
            if (i == 0) return Keys[0].Color;
            (float from, Rgba before) = Keys[i - 1];
            float span = Keys[i].At - from;
            // Between keys at 0.3 and 1, a share of 0.65 gives 0.35 / 0.7 = 0.5, an even mix.
            return span <= 0f ? Keys[i].Color : Rgba.Lerp(before, Keys[i].Color, (at - from) / span);
        }
        return Keys[^1].Color;
    }
}
