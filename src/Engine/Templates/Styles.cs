/*
 * Loads colours and styles on first use and keeps them until the content changes. Colors is the
 * way in: it loads both tables if there are no colours yet, so styles must not be read before it.
 * Load passes the elements in order to Add, and Values flattens a style and its bases into one
 * list. The order matters, because a style can build only on what was read before it.
 */
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>
/// The named colours and styles of content/styles. A style is a set of attributes; one for an element holds for all
/// elements of that name.
/// </summary>
public static class Styles
{
    private static readonly Lock reading = new();
    private static Dictionary<string, Rgba>? colors;
    private static Dictionary<string, List<TemplateValue>> styles = [];

    /// <summary>
    /// Dropping the colours is enough: the next look at Colors rebuilds the styles too.
    /// </summary>
    static Styles() => Content.Changed += static () => colors = null;

    /// <summary>A colour by its name, or written "#RRGGBB[AA]". "gold/0.5" is gold at half opacity.</summary>
    public static Rgba Color(string text)
    {
        if (text.StartsWith('#')) return Rgba.Parse(text);
        int slash = text.IndexOf('/', StringComparison.Ordinal);
        string name = slash < 0 ? text : text[..slash];
        Rgba color = Colors.TryGetValue(name, out Rgba known) ? known : throw new FormatException($"There is no colour {name}");
        // Opacity multiplies: if gold has an alpha of 0.8, "gold/0.5" has 0.4.
        return slash < 0 ? color : color.WithAlpha(color.A * ValueReader.Number(text[(slash + 1)..]));
    }

    /// <summary>The same for texts that may say something else.</summary>
    public static bool TryColor(string text, out Rgba color) => Rgba.TryParse(text, out color) || Colors.TryGetValue(text, out color);

    /// <summary>
    /// Asking for Colors comes first because that is what fills styles.
    /// </summary>
    internal static IReadOnlyList<TemplateValue>? Find(string name) => Colors is not null && styles.TryGetValue(name, out List<TemplateValue>? style) ? style : null;

    internal static IReadOnlyDictionary<string, Rgba> Colors => colors ?? Load();

    private static Dictionary<string, Rgba> Load()
    {
        lock (reading)
        {
            // Another thread may have finished loading while this one waited for the lock.
            if (colors is not null) return colors;
            var found = new Dictionary<string, Rgba> { ["white"] = Rgba.White, ["black"] = Rgba.Black, ["clear"] = Rgba.Clear };
            // Filled in place, since Values looks up bases here during the load. The colours are
            // set last, because their presence tells that both tables are ready.
            styles = [];
            foreach ((XElement element, string file) in ContentXml.Read("styles")) Add(element, file, found);
            return colors = found;
        }
    }

    private static void Add(XElement element, string file, Dictionary<string, Rgba> found)
    {
        int line = TemplateFile.Line(element);
        // Angle brackets keep the style for all elements of a name apart from a style that has
        // this name itself. If both attributes are written, name counts.
        string? name = element.Attribute("name")?.Value ?? (element.Attribute("element") is { } all ? $"<{all.Value}>" : null);
        if (name is null)
        {
            ContentFaults.Report(file, line, $"A {element.Name.LocalName} needs a name");
        }
        else if (element.Name.LocalName == "color")
        {
            // A later colour replaces an earlier one, the three built-in ones too. A faulty one
            // leaves the earlier in place.
            if (Rgba.TryParse(element.Attribute("value")?.Value, out Rgba color)) found[name] = color;
            else ContentFaults.Report(file, line, $"Colour {name} is not of the form #RRGGBB or #RRGGBBAA");
        }
        else if (element.Name.LocalName == "style")
        {
            // Values runs before the assignment, so a style can name its earlier namesake as a
            // base and extend it.
            styles[name] = Values(element, name, file);
        }
        else
        {
            ContentFaults.Report(file, line, $"Styles have no {element.Name.LocalName}");
        }
    }

    private static List<TemplateValue> Values(XElement element, string name, string file)
    {
        var values = new List<TemplateValue>();
        foreach (string under in element.Attribute("base")?.Value.Split(' ') ?? [])
        {
            if (styles.TryGetValue(under, out List<TemplateValue>? known)) values.AddRange(known);
            else ContentFaults.Report(file, TemplateFile.Line(element), $"Style {name} builds on {under}, which isn't written above it");
        }
        foreach (XAttribute attribute in element.Attributes())
        {
            if (attribute.Name.LocalName is "name" or "base" or "element") continue;
            // An attribute replaces all inherited ones of its name: a base with size 2 and colour
            // red, and an own colour blue, give size 2 and colour blue. Values that two bases
            // share both stay, in the order of the bases.
            values.RemoveAll(value => value.Name == attribute.Name.LocalName);
            values.Add(new TemplateValue(attribute.Name.LocalName, attribute.Value, file, TemplateFile.Line(attribute)));
        }
        return values;
    }
}
