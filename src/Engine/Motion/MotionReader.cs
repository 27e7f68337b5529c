/*
 * Turns the XML of motion files into clips and machines. Clip gathers tracks and events, adds what
 * a base clip offers and then settles the length; Machine reads the states with their paths and
 * afterwards checks where the paths lead. Bad input mostly ends in a FormatException, which
 * MotionLibrary reports for the element as a whole. Only a path to an unknown state is reported
 * here, and its machine is still returned.
 */
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>Reads clips and machines as content/motion/README.md describes them.</summary>
internal static class MotionReader
{
    public static MotionClip Clip(XElement element, string file, IReadOnlyDictionary<string, MotionClip> known)
    {
        string name = Text(element, "name") ?? throw new FormatException("A clip needs a name");
        var tracks = new List<MotionTrack>();
        var events = new List<MotionEvent>();
        foreach (XElement child in element.Elements())
        {
            int line = TemplateFile.Line(child);
            if (child.Name.LocalName == "event")
            {
                events.Add(new MotionEvent(Number(child, "at", 0f), Text(child, "call") ?? throw new FormatException("An event needs a call"), line));
                continue;
            }
            if (child.Name.LocalName != "track") throw new FormatException($"A clip has tracks and events, no {child.Name.LocalName}");
            // An empty part stands for the animated object itself, as MotionRig.Slot resolves it.
            string part = Text(child, "of") ?? "";
            foreach (XAttribute attribute in child.Attributes())
            {
                // Each further attribute becomes a track of its own, so one element can move and
                // fade the same part.
                if (attribute.Name.LocalName != "of") tracks.Add(Track(part, attribute, line));
            }
        }
        float length = Number(element, "length", 0f);
        if (Text(element, "base") is { } under)
        {
            MotionClip clip = known.GetValueOrDefault(under) ?? throw new FormatException($"Clip {name} builds on {under}, which isn't written above it");
            // The clip's own tracks win: a base track is taken only if no track has the same part
            // and property.
            tracks.AddRange(clip.Tracks.Where(old => !tracks.Exists(track => track.Part == old.Part && track.Property == old.Property)));
            // Events aren't merged: a single one of its own makes the clip drop all those of its
            // base. Looping isn't taken over either.
            if (events.Count == 0) events.AddRange(clip.Events);
            if (length == 0f) length = clip.Length;
        }
        // The length can only grow here: length 1 with a last key at 1.5 becomes 1.5, while length
        // 3 stays 3 and holds the last key until then.
        foreach (MotionTrack track in tracks) length = MathF.Max(length, track.Keys[^1].Time);
        foreach (MotionEvent call in events) length = MathF.Max(length, call.Time);
        // The sort is stable, so events at the same time are called in the order they are written.
        MotionEvent[] calls = [.. events.OrderBy(static call => call.Time)];
        return new MotionClip(name, length, Text(element, "loop") == "true", [.. tracks], calls, file, TemplateFile.Line(element));
    }

    public static MotionMachine Machine(XElement element, string file)
    {
        string name = Text(element, "name") ?? throw new FormatException("A machine needs a name");
        MotionState[] states = [.. element.Elements("state").Select(static state => new MotionState(
            Text(state, "name") ?? throw new FormatException("A state needs a name"),
            Text(state, "clip") ?? "", Text(state, "speed") ?? "", Text(state, "offset") ?? "", Paths(state), TemplateFile.Line(state)))];
        // MotionMachine.Entry is the first state, so there has to be one.
        if (states.Length == 0) throw new FormatException($"Machine {name} has no state");
        var machine = new MotionMachine(name, states, Paths(element), file, TemplateFile.Line(element));
        // Checked only once all states are read, since a path may lead to a state written further
        // down.
        foreach (MotionPath path in machine.FromAny.Concat(states.SelectMany(static state => state.Paths)))
        {
            if (machine.Find(path.To) is null) ContentFaults.Report(file, path.Line, $"Machine {name} has no state {path.To}");
        }
        return machine;
    }

    private static MotionPath[] Paths(XElement element) => [.. element.Elements("go").Select(static go =>
    {
        MotionCondition[] conditions = [.. (Text(go, "when") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Condition)];
        // Without conditions a path waits for the whole clip (after = 1), or it would open at
        // once; with conditions it may open from the start (0).
        return new MotionPath(Text(go, "to") ?? throw new FormatException("A go needs the state it leads to"), conditions,
            Number(go, "after", conditions.Length == 0 ? 1f : 0f), Number(go, "blend", 0f), TemplateFile.Line(go));
    })];

    /// <summary>
    /// Four forms: "!dead" is NotSet, "dead" is Set, "speed&gt;0.5" is Above with 0.5 and
    /// "speed&lt;0.5" is Below. The text is never empty, as Paths drops empty pieces, so text[0]
    /// exists.
    /// </summary>
    private static MotionCondition Condition(string text)
    {
        if (text[0] == '!') return new MotionCondition(text[1..], MotionTest.NotSet, 0f);
        int at = text.IndexOfAny(['>', '<']);
        if (at < 0) return new MotionCondition(text, MotionTest.Set, 0f);
        return new MotionCondition(text[..at], text[at] == '>' ? MotionTest.Above : MotionTest.Below, ValueReader.Number(text[(at + 1)..]));
    }

    /// <summary>Keys are "time:value" or "time:value:ease", apart by spaces.</summary>
    private static MotionTrack Track(string part, XAttribute attribute, int line)
    {
        if (!Enum.TryParse(attribute.Name.LocalName, true, out MotionProperty property))
        {
            throw new FormatException($"A track has no {attribute.Name.LocalName}; it has {string.Join(", ", Enum.GetNames<MotionProperty>()).ToLowerInvariant()}");
        }
        var keys = new List<MotionKey>();
        var sprites = new List<Sprite?>();
        foreach (string text in attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] pieces = text.Split(':');
            if (pieces.Length is not (2 or 3)) throw new FormatException($"\"{text}\" is no key (time:value or time:value:ease)");
            // The ease of a key shapes the way towards it from the key before, so that of the
            // first key has no effect.
            Ease ease = pieces.Length == 3 ? (Ease)ValueReader.Read(typeof(Ease), pieces[2])! : Ease.InOutSine;
            // Added before the key is made, so that sprites.Count - 1 below is the index of this
            // picture. For other properties that index is -1 and Value ignores it.
            if (property == MotionProperty.Sprite) sprites.Add((Sprite?)ValueReader.Read(typeof(Sprite), pieces[1]));
            keys.Add(new MotionKey(ValueReader.Number(pieces[0]), Value(property, pieces[1], sprites.Count - 1), ease));
            // MotionTrack.Sample divides by the time between two keys, so equal times can't be let
            // in.
            if (keys.Count > 1 && keys[^1].Time <= keys[^2].Time) throw new FormatException("The keys of a track must rise in time");
        }
        // Sample and Clip read the first or last key without asking, so a track has at least one.
        return keys.Count > 0 ? new MotionTrack(part, property, [.. keys], [.. sprites], line) : throw new FormatException("A track needs keys");
    }

    /// <summary>
    /// Packs each kind of value into four floats so that one Sample serves all: pairs fill x and y,
    /// colours all four, switches become 1 or 0, pictures their index in the track's sprites.
    /// Single numbers are repeated in all four.
    /// </summary>
    private static Vector4 Value(MotionProperty property, string text, int sprite)
    {
        switch (property)
        {
            case MotionProperty.Pos or MotionProperty.Scale or MotionProperty.Size:
                return new Vector4(ValueReader.Vector(text), 0f, 0f);
            case MotionProperty.Color:
                return (Vector4)Styles.Color(text);
            case MotionProperty.Active:
                return new Vector4((bool)ValueReader.Read(typeof(bool), text)! ? 1f : 0f);
            case MotionProperty.Sprite:
                return new Vector4(sprite);
            default:
                return new Vector4(ValueReader.Number(text));
        }
    }

    /// <summary>
    /// Null means that the attribute is missing; one written empty gives "" and passes the checks
    /// for null.
    /// </summary>
    private static string? Text(XElement element, string name) => element.Attribute(name)?.Value;

    private static float Number(XElement element, string name, float otherwise) => Text(element, name) is { } text ? ValueReader.Number(text) : otherwise;
}
