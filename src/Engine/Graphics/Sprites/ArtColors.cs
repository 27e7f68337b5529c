using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>Named colours for the pictures, by palette. Pictures write <c>$main</c>, <c>$main+30</c> (lighter) or <c>$main-30</c> (darker).</summary>
internal sealed partial class ArtColors
{
    private readonly Dictionary<string, Dictionary<string, string>> palettes = [];

    public ArtColors(string? file)
    {
        if (file is null) return;
        foreach (XElement palette in XDocument.Load(file).Root!.Elements("palette"))
        {
            Dictionary<string, string> colors = palettes[(string?)palette.Attribute("name") ?? ""] = [];
            foreach (XAttribute color in palette.Attributes()) colors[color.Name.LocalName] = color.Value;
        }
    }

    public bool Has(string palette) => palettes.ContainsKey(palette);

    /// <summary>The colours of a palette, over those of the one named "base".</summary>
    public Dictionary<string, string> Of(string palette)
    {
        var colors = new Dictionary<string, string>(palettes.GetValueOrDefault("base") ?? []);
        foreach ((string name, string color) in palettes.GetValueOrDefault(palette) ?? []) colors[name] = color;
        return colors;
    }

    /// <summary>Puts the values of all names into a text.</summary>
    public static string Fill(string text, IReadOnlyDictionary<string, string> colors) =>
        !text.Contains('$') ? text : Names().Replace(text, match =>
        {
            string name = match.Groups[1].Value;
            if (!colors.TryGetValue(name, out string? value)) throw new FormatException($"${name} is no colour of the palette");
            if (!match.Groups[2].Success) return value;
            float shift = float.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) / 100f;
            // Shadows lean towards the violet of space, or they look like dirt.
            Rgba goal = shift > 0f ? Rgba.White : Rgba.Parse("#150B2E");
            return $"#{Rgba.Lerp(Rgba.Parse(value), goal, MathF.Abs(shift)).Packed & 0xFFFFFF:X6}";
        });

    [GeneratedRegex(@"\$([A-Za-z][A-Za-z0-9_]*)([+-]\d+)?")]
    private static partial Regex Names();
}
