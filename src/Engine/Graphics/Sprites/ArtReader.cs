/*
 * Turns an SVG file into finished pictures. Read loads the file and has Finish make one picture
 * for each variant; Finish copies the tree through Copy, which fills in $names, and Copy and
 * Include call each other wherever a part is used. Copying leaves the loaded trees as they are, so
 * one tree serves many copies. The element at work is kept in a field, from which Place tells
 * where a fault lies; for that reason one reader must not serve two threads at once.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>
/// Reads picture files: puts in shared parts and palette colours, and makes one picture for each variant that a file
/// names. content/art/README.md tells how they are written.
/// </summary>
internal sealed partial class ArtReader(ArtColors colors, Func<string, string?> findPart)
{
    private static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    /// <summary>
    /// Roots of the parts loaded so far, by name and with their $names still unfilled, so that each
    /// use can fill in its own values.
    /// </summary>
    private readonly Dictionary<string, XElement> parts = [];
    /// <summary>
    /// Counts the uses of parts within one picture; it makes the marks for ids unique and stops
    /// endless nesting.
    /// </summary>
    private int included;
    private string file = "";
    private XElement? current;

    /// <summary>The file and line that is being read, for messages.</summary>
    public (string File, int Line) Place => current is null
        ? (file, 1)
        : (current.Document!.Root!.Annotation<string>()!, ((IXmlLineInfo)current).LineNumber);

    /// <summary>The addresses a file stands for, without drawing anything.</summary>
    public static IEnumerable<string> Addresses(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        // A DOCTYPE is skipped here, since the reader's default is to throw on one. Only the
        // root's start tag is read, so faults further down don't show.
        using var reader = XmlReader.Create(path, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        string? variants = reader.GetAttribute("data-variants");
        // The part before the colon names the picture: "red blue:gold" in the file gem gives
        // gem_red and gem_blue. Read must build its addresses the same way.
        return variants is null ? [name] : Split(variants).Select(variant => $"{name}_{variant.Split(':')[0]}");
    }

    /// <summary>
    /// Runs only while the result is enumerated, so faults are thrown there, and pictures of
    /// earlier variants may have been handed out by then.
    /// </summary>
    public IEnumerable<ArtPicture> Read(string path)
    {
        XElement root = Load(path);
        string name = Path.GetFileNameWithoutExtension(path);
        string palette = Text(root, "data-palette") ?? "";
        if (Text(root, "data-variants") is not { } variants)
        {
            yield return Finish(name, root, "", colors.Of(palette));
            yield break;
        }
        foreach (string variant in Split(variants))
        {
            string[] pair = variant.Split(':');
            // A palette after the colon wins, then a palette with the variant's own name, then the
            // file's data-palette, and last "", the plain colours.
            string chosen = pair.Length > 1 ? pair[1] : colors.Has(pair[0]) ? pair[0] : palette;
            yield return Finish($"{name}_{pair[0]}", root, pair[0], colors.Of(chosen));
        }
    }

    private ArtPicture Finish(string address, XElement root, string variant, IReadOnlyDictionary<string, string> values)
    {
        // Each picture counts anew, so its marks don't depend on the pictures read before it.
        included = 0;
        current = root;
        XElement drawing = Copy(root, variant, values, "");
        var size = new Vector2(Length(root, "width"), Length(root, "height"));
        float[] border = Numbers(root, "data-border");
        float[] pivot = Numbers(root, "data-pivot");
        return new ArtPicture(address, drawing.ToString(SaveOptions.DisableFormatting), size)
        {
            PixelsPerUnit = Numbers(root, "data-ppu") is [var density] ? density : 100f,
            Pivot = pivot is [var x, var y] ? new Vector2(x, y) : new Vector2(0.5f),
            Border = border switch
            {
                [] => default,
                [var all] => new SpriteBorder(all, all, all, all),
                [var sides, var ends] => new SpriteBorder(sides, ends, sides, ends),
                [var left, var bottom, var right, var top] => new SpriteBorder(left, bottom, right, top),
                _ => throw new FormatException("data-border takes 1, 2 or 4 numbers"),
            },
            IsSeamless = Text(root, "data-seamless") == "true",
        };
    }

    /// <param name="from">What to copy.</param>
    /// <param name="variant">Elements made only for others are left out.</param>
    /// <param name="values">The colours and other values that $names stand for.</param>
    /// <param name="mark">Goes behind all ids, since a part may be used several times.</param>
    private XElement Copy(XElement from, string variant, IReadOnlyDictionary<string, string> values, string mark)
    {
        // Set before anything can throw, so that Place points at this element.
        current = from;
        // Names are rebuilt in the SVG namespace, so a file that declares none still gives valid
        // elements.
        var to = new XElement(svg + from.Name.LocalName);
        foreach (XAttribute attribute in from.Attributes())
        {
            if (attribute.IsNamespaceDeclaration || attribute.Name.LocalName is "only" || attribute.Name.LocalName.StartsWith("data-", StringComparison.Ordinal)) continue;
            string value = ArtColors.Fill(attribute.Value, values);
            if (mark.Length > 0)
            {
                // With the mark "-3", the id glow becomes glow-3 and url(#glow) becomes
                // url(#glow-3). References are marked even if their target lies outside the part,
                // so a part can only refer to ids of its own.
                if (attribute.Name.LocalName == "id") value += mark;
                else if (attribute.Name.LocalName == "href" && value.StartsWith('#')) value += mark;
                else value = References().Replace(value, $"url(#$1{mark})");
            }
            // Only the local name is kept, which turns xlink:href into href.
            to.SetAttributeValue(attribute.Name.LocalName, value);
        }
        foreach (XNode node in from.Nodes())
        {
            if (node is XText text) to.Add(new XText(ArtColors.Fill(text.Value, values)));
            if (node is not XElement child) continue;
            // Without a variant the text is "", which no list contains, so elements with "only"
            // are then left out.
            if (Text(child, "only") is { } only && !Split(only).Contains(variant)) continue;
            // A nested part gets a mark of its own instead of this one.
            to.Add(child.Name.LocalName == "part" ? Include(child, variant, values) : Copy(child, variant, values, mark));
        }
        return to;
    }

    private XElement Include(XElement use, string variant, IReadOnlyDictionary<string, string> values)
    {
        current = use;
        string name = Text(use, "name") ?? throw new FormatException("A part needs a name");
        if (!parts.TryGetValue(name, out XElement? part))
        {
            string path = findPart(name) ?? throw new FormatException($"There is no part {name}");
            part = parts[name] = Load(path);
        }
        // What the part's own root sets are defaults; what the place of use sets wins.
        var inner = new Dictionary<string, string>(values);
        // These defaults also replace values of the same name from the surrounding part; to pass
        // such a value on, the place of use must name it.
        foreach (XAttribute value in part.Attributes().Where(value => value.Name.LocalName.StartsWith("data-", StringComparison.Ordinal)))
        {
            inner[value.Name.LocalName[5..]] = ArtColors.Fill(value.Value, values);
        }
        foreach (XAttribute value in use.Attributes()) inner[value.Name.LocalName] = ArtColors.Fill(value.Value, values);
        // Counts all uses in the picture, not the depth, so very many uses side by side end here
        // too.
        if (included++ > 1000) throw new FormatException($"The part {name} contains itself");
        // "as" picks the variant whose "only" elements the part shows. The mark is fixed before
        // Copy runs, so nested parts can't change it.
        XElement copy = Copy(part, Text(use, "as") ?? variant, inner, $"-{included}");
        // Only the children of the part's root are taken, so its width, height and other
        // attributes don't reach the drawing. A null opacity adds nothing.
        return new XElement(svg + "g", new XAttribute("transform", Transform(use, inner)), Opacity(use), copy.Nodes());
    }

    private XElement Load(string path)
    {
        (file, current) = (path, null);
        current = XDocument.Load(path, LoadOptions.SetLineInfo).Root!;
        // Place finds the file through this, also for elements of a part that was loaded long
        // before.
        current.AddAnnotation(path);
        return current;
    }

    private static string Transform(XElement use, IReadOnlyDictionary<string, string> values)
    {
        string place = $"translate({Value("x", "0")} {Value("y", "0")})";
        if (use.Attribute("rotate") is not null) place += $" rotate({Value("rotate", "0")})";
        if (use.Attribute("scale") is not null) place += $" scale({Value("scale", "1")})";
        return place;

        // Asks the element first, because the values also hold those of surrounding parts, whose x
        // or scale would otherwise be applied a second time.
        string Value(string name, string otherwise) => use.Attribute(name) is null ? otherwise : values[name];
    }

    private static XAttribute? Opacity(XElement use) => Text(use, "opacity") is { } opacity ? new XAttribute("opacity", opacity) : null;

    private static float Length(XElement root, string name) => Numbers(root, name) is [var length and > 0f]
        ? length
        : throw new FormatException($"The root element needs a {name} in pixels");

    /// <summary>
    /// An absent attribute gives an empty array. A unit, as in "64px", makes float.Parse throw a
    /// FormatException.
    /// </summary>
    private static float[] Numbers(XElement element, string name) =>
        Text(element, name) is { } text ? Array.ConvertAll(Split(text), part => float.Parse(part, CultureInfo.InvariantCulture)) : [];

    private static string? Text(XElement element, string name) => (string?)element.Attribute(name);

    private static string[] Split(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    [GeneratedRegex(@"url\(#([^)]+)\)")]
    private static partial Regex References();
}
