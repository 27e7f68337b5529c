/*
 * Turns tagged text into spans in one pass over its angle brackets. Split hands what lies between
 * a '<' and the next '>' to Apply, which either updates the current look and the list of open tags
 * or refuses the tag. Text gathered before an accepted tag goes out in the look that held until
 * then. Tags still open at the end need no closing.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>
/// Splits a text with tags into spans of one look. Known are color (by name or #RRGGBB), size, b and br; they nest, and each closing tag ends
/// the latest one of its name. Anything else in angle brackets is ordinary text.
/// </summary>
public static class RichText
{
    /// <summary>One stretch of text of one look. Without a colour it has the label's.</summary>
    public readonly record struct Span(string Text, Rgba? Color, float? Size, bool Bold);

    public static void Split(string text, List<Span> spans)
    {
        spans.Clear();
        if (!text.Contains('<', StringComparison.Ordinal))
        {
            if (text.Length > 0) spans.Add(new Span(text, null, null, false));
            return;
        }
        var open = new List<(string Name, Span Look)>();
        Span look = default;
        int start = 0;
        for (int at = text.IndexOf('<', StringComparison.Ordinal); at >= 0; at = text.IndexOf('<', at + 1))
        {
            int end = text.IndexOf('>', at);
            // Without a further '>' no later '<' can close either, so the rest goes out as text
            // below.
            if (end < 0) break;
            string tag = text[(at + 1)..end];
            Span before = look;
            // A refused tag leaves start alone, so its characters stay in the text. In "a < b
            // <b>c" the first try is " b <b", which fails; the search then finds "b".
            if (!Apply(tag, open, ref look, out string added)) continue;
            string plain = text[start..at] + added;
            if (plain.Length > 0) spans.Add(before with { Text = plain });
            start = end + 1;
            at = end;
        }
        if (start < text.Length) spans.Add(look with { Text = text[start..] });
    }

    private static bool Apply(string tag, List<(string Name, Span Look)> open, ref Span look, out string added)
    {
        added = "";
        if (tag == "br")
        {
            added = "\n";
            return true;
        }
        if (tag.StartsWith('/'))
        {
            string closing = tag[1..];
            if (closing is not ("color" or "size" or "b")) return false;
            int last = open.FindLastIndex(entry => entry.Name == closing);
            // A closing tag with no partner is swallowed, not shown.
            if (last < 0) return true;
            open.RemoveAt(last);
            look = default;
            // Replaying the tags still open restores outer values and allows overlap: in
            // "<color=red><b>x</color>y" the y stays bold.
            foreach ((string name, Span part) in open) look = Merge(look, name, part);
            return true;
        }
        string[] parts = tag.Split('=', 2);
        string value = parts.Length > 1 ? parts[1].Trim('"', ' ') : "";
        Span wanted = default;
        switch (parts[0])
        {
            case "color" when Styles.TryColor(value, out Rgba color):
                wanted = wanted with { Color = color };
                break;
            // A size that isn't above 0, NaN included, leaves the tag as visible text.
            case "size" when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float size) && size > 0:
                wanted = wanted with { Size = size };
                break;
            case "b":
                wanted = wanted with { Bold = true };
                break;
            default:
                return false;
        }
        open.Add((parts[0], wanted));
        look = Merge(look, parts[0], wanted);
        return true;
    }

    private static Span Merge(Span look, string name, Span part) => name switch
    {
        "color" => look with { Color = part.Color },
        "size" => look with { Size = part.Size },
        _ => look with { Bold = true },
    };
}
