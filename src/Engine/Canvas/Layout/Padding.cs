using System.Globalization;

namespace Gridhold.Engine;

/// <summary>Room between a rectangle's edges and what lies in it.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    public float Width => Left + Right;

    public float Height => Top + Bottom;

    /// <summary>Reads "12" (all sides), "12 8" (sides, then top and bottom) or "left top right bottom".</summary>
    public static Padding Parse(string text)
    {
        float[] parts = [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(static part => float.Parse(part, CultureInfo.InvariantCulture))];
        return parts switch
        {
            [var all] => new Padding(all),
            [var sides, var ends] => new Padding(sides, ends, sides, ends),
            [var left, var top, var right, var bottom] => new Padding(left, top, right, bottom),
            _ => throw new FormatException($"A padding has 1, 2 or 4 numbers, not \"{text}\""),
        };
    }
}
