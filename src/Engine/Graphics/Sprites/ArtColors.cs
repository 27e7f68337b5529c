using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>
/// The colours that pictures name: <c>$gold</c>, <c>$gold+30</c> (lighter) or <c>$gold-30</c> (darker). They are those of
/// the interface's styles, and over them those of a palette, which gives one drawing many looks.
/// </summary>
internal sealed partial class ArtColors
{
    /// <summary>Shadows lean towards the violet of space, or they look like dirt.</summary>
    private static readonly Rgba shadow = Rgba.Parse("#150B2E");

    private readonly Dictionary<string, Dictionary<string, string>> palettes = [];

    /// <param name="file">The palettes, if there are any.</param>
    public ArtColors(string? file)
    {
        palettes[""] = Styles.Colors.ToDictionary(color => color.Key, color => Write(color.Value));
        if (file is null) return;
        foreach (XElement palette in XDocument.Load(file).Root!.Elements("palette"))
        {
            string name = (string?)palette.Attribute("name") ?? throw new FormatException("A palette needs a name");
            var colors = new Dictionary<string, string>(palettes[""]);
            foreach (XAttribute color in palette.Attributes().Where(color => color.Name != "name"))
            {
                colors[color.Name.LocalName] = Write(Styles.Color(color.Value));
            }
            palettes[name] = colors;
        }
    }

    public bool Has(string palette) => palettes.ContainsKey(palette);

    /// <summary>The colours of a palette; "" is the one without additions.</summary>
    public IReadOnlyDictionary<string, string> Of(string palette) =>
        palettes.GetValueOrDefault(palette) ?? throw new FormatException($"There is no palette {palette}");

    /// <summary>Puts the values of all names into a text.</summary>
    public static string Fill(string text, IReadOnlyDictionary<string, string> values) =>
        !text.Contains('$') ? text : Names().Replace(text, match =>
        {
            string name = match.Groups[1].Value;
            if (!values.TryGetValue(name, out string? value)) throw new FormatException($"${name} is no colour of the palette");
            if (!match.Groups[2].Success) return value;
            float shift = float.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) / 100f;
            return Write(Rgba.Lerp(Rgba.Parse(value), shift > 0f ? Rgba.White : shadow, MathF.Abs(shift)));
        });

    // Not every reader of SVG knows colours with opacity.
    private static string Write(Rgba color) => $"#{color.Packed & 0xFFFFFF:X6}";

    [GeneratedRegex(@"\$([A-Za-z][A-Za-z0-9_]*)([+-]\d+)?")]
    private static partial Regex Names();
}
