using System.Globalization;

namespace Gridhold.Engine;

/// <summary>A colour with opacity; all four parts run from 0 to 1.</summary>
public readonly record struct Rgba(float R, float G, float B, float A = 1f)
{
    public static Rgba White => new(1, 1, 1);

    public static Rgba Black => new(0, 0, 0);

    public static Rgba Clear => new(1, 1, 1, 0);

    /// <summary>The colour in 0xAARRGGBB form, as the drawing library takes it.</summary>
    public uint Packed => (Byte(A) << 24) | (Byte(R) << 16) | (Byte(G) << 8) | Byte(B);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Rgba Parse(string text) =>
        TryParse(text, out Rgba color) ? color : throw new FormatException($"\"{text}\" is no colour of the form #RRGGBB or #RRGGBBAA");

    public static bool TryParse(string? text, out Rgba color)
    {
        color = default;
        if (text is not { Length: 7 or 9 } || text[0] != '#') return false;
        if (!uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits)) return false;
        if (text.Length == 7) bits = (bits << 8) | 0xFF;
        color = new Rgba((bits >> 24) / 255f, ((bits >> 16) & 0xFF) / 255f, ((bits >> 8) & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return true;
    }

    public static Rgba Lerp(Rgba from, Rgba to, float share) => new(
        from.R + ((to.R - from.R) * share),
        from.G + ((to.G - from.G) * share),
        from.B + ((to.B - from.B) * share),
        from.A + ((to.A - from.A) * share));

    /// <summary>Multiplies part by part, as light through two filters.</summary>
    public static Rgba operator *(Rgba a, Rgba b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>For sums that may leave the range on their way.</summary>
    public static explicit operator Vector4(Rgba color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator Rgba(Vector4 parts) => new(parts.X, parts.Y, parts.Z, parts.W);

    public Rgba WithAlpha(float alpha) => this with { A = alpha };

    public override string ToString() => $"#{(Packed & 0xFFFFFF) << 8 | Byte(A):X8}";

    private static uint Byte(float part) => (uint)((Math.Clamp(part, 0f, 1f) * 255f) + 0.5f);
}
