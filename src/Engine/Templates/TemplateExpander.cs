/*
 * Expands the XML of a template into a plain tree of nodes by recursive descent. Element settles
 * conditions and repeats, then Single decides whether an element is a component, a slot, another
 * template or an ordinary node. A context travels along with the parameters, the slot content and
 * the id scope; placing a template opens a new one, while slot content is read in the context of
 * whoever wrote it. Finished nodes are hung on the parent passed in, so a call may add none, one
 * or several.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>Turns elements into objects: fills in parameters, places other templates and their slots, repeats and leaves out.</summary>
internal sealed partial class TemplateExpander
{
    private const int MaxDepth = 32;

    /// <summary>Builds the tree of an address, or none if nothing is there to build.</summary>
    public static TemplateNode? Expand(string address, IReadOnlyDictionary<string, string>? parameters)
    {
        if (TemplateFamily.Find(address) is not ({ Body: { } body } file, var given)) return null;
        // Parameters from the caller win over those taken from the address. The template's own
        // defaults come last, when Context looks a name up.
        foreach ((string name, string value) in parameters ?? new Dictionary<string, string>()) given[name] = value;
        var context = new Context(file, given, null, 0);
        // The body needs a parent to be added to, so a temporary one holds it. A root that is left
        // out, repeated or a component does not leave exactly one child, and the result is then
        // null.
        var top = new TemplateNode("", context.Scope, file.File, 0);
        Element(body, context, top);
        if (top.Children is not [{ } root]) return null;
        root.Parent = null;
        root.IsPart = file.IsPart;
        if (root.Find("name") is null) root.Values.Add(new TemplateValue("name", address, file.File, root.Line));
        return root;
    }

    private static void Element(XElement element, Context context, TemplateNode parent)
    {
        // The condition is read before the repeat and only once, so an {i} in it is that of an
        // enclosing repeat, not this one's.
        if (element.Attribute("if") is { } condition && !Holds(context.Fill(condition))) return;
        if (element.Attribute("repeat") is not { } repeat)
        {
            Single(element, context, parent);
            return;
        }
        if (!int.TryParse(context.Fill(repeat), NumberStyles.Integer, CultureInfo.InvariantCulture, out int count))
        {
            context.Report(repeat, $"repeat is a number, not \"{context.Fill(repeat)}\"");
        }
        // Counting starts at 1, so "3" gives {i} the values 1, 2 and 3. Zero, a negative number or
        // a text that did not parse builds nothing.
        for (int i = 1; i <= count; i++) Single(element, context.With("i", i.ToString(CultureInfo.InvariantCulture)), parent);
    }

    private static void Single(XElement element, Context context, TemplateNode parent)
    {
        string tag = element.Name.LocalName;
        // A capital first letter marks a component, which joins the parent's parts instead of
        // becoming a node.
        if (char.IsUpper(tag[0]))
        {
            List<TemplateValue> values = Values(element, context);
            // A component's id names its object; who refers to it says what class is meant.
            Name(parent, values.Find(static value => value.Name == "id")?.Value, context.Scope);
            values.RemoveAll(static value => value.Name == "id");
            parent.Parts.Add(new TemplatePart(tag, values, context.Scope, context.File.File, TemplateFile.Line(element)));
        }
        else if (tag == "slot")
        {
            Slot(element, context, parent);
        }
        else if (tag == "use" || (!TemplateTag.Exists(tag) && TemplateFamily.Find(tag) is not null))
        {
            Use(element, context, parent);
        }
        else
        {
            var node = new TemplateNode(tag, context.Scope, context.File.File, TemplateFile.Line(element)) { Parent = parent };
            node.Values.AddRange(Values(element, context));
            Name(node, node["id"], context.Scope);
            parent.Children.Add(node);
            foreach (XElement child in element.Elements()) Element(child, context, node);
        }
    }

    private static void Use(XElement element, Context context, TemplateNode parent)
    {
        string address = element.Attribute("template") is { } named ? context.Fill(named) : element.Name.LocalName;
        // The depth is checked first, so a template that places itself ends after 32 levels
        // instead of overflowing the stack.
        if (context.Depth >= MaxDepth || TemplateFamily.Find(address) is not ({ Body: { } body } file, var given))
        {
            context.Report(element, context.Depth >= MaxDepth ? $"Template {address} uses itself" : $"There is no template {address}");
            parent.Children.Add(Missing(address, element, context, parent));
            return;
        }
        // The new context has its own scope, so ids inside the template do not mix with the
        // user's. It keeps the same dictionary that is filled below, which works because the body
        // is expanded only afterwards.
        var inner = new Context(file, given, new Slots(element, context), context.Depth + 1);
        var outside = new List<TemplateValue>();
        foreach (TemplateValue value in Values(element, context))
        {
            if (value.Name == "template") continue;
            // An attribute that names a declared parameter feeds the template; the others are laid
            // over its root once that exists.
            if (file.Parameters.ContainsKey(value.Name)) given[value.Name] = value.Value;
            else outside.Add(value);
        }
        int before = parent.Children.Count;
        Element(body, inner, parent);
        // The body may have left itself out through its condition, and then there is no root to
        // change.
        if (parent.Children.Count == before) return;
        TemplateNode root = parent.Children[before];
        foreach (TemplateValue value in outside)
        {
            // The id is entered in the user's scope, so the user can refer to the root without
            // knowing the ids inside.
            if (value.Name == "id") Name(root, value.Value, context.Scope);
            root.Override(value);
        }
        foreach (XElement child in element.Elements())
        {
            bool isPart = char.IsUpper(child.Name.LocalName[0]);
            // This must follow the expansion of the body, which sets IsPlaced when it meets an
            // unnamed slot. Components go to the root regardless; plain children only if no such
            // slot took them. Fills for named slots are not added here.
            if (isPart || (!inner.Slots!.IsPlaced && !Slots.IsFill(child))) Element(child, context, root);
        }
    }

    /// <summary>What stands where a template should be, seen by whoever opens the page.</summary>
    private static TemplateNode Missing(string address, XElement element, Context context, TemplateNode parent)
    {
        var node = new TemplateNode("missing", context.Scope, context.File.File, TemplateFile.Line(element)) { Parent = parent };
        // Only layout and id are kept, so the marker takes the intended place and references to it
        // still find a node.
        node.Values.AddRange(Values(element, context).Where(static value => TemplateLayout.IsLayout(value.Name) || value.Name == "id"));
        node.Values.Add(new TemplateValue("name", address, node.File, node.Line));
        Name(node, node["id"], context.Scope);
        return node;
    }

    private static void Slot(XElement element, Context context, TemplateNode parent)
    {
        string name = element.Attribute("name")?.Value ?? "";
        List<XElement> content = context.Slots?.Take(name) ?? [];
        // Content from the user is read with the user's parameters and ids. Without any, the
        // slot's own children serve as the default, read in the template's context.
        Context source = content.Count > 0 ? context.Slots!.Source : context;
        foreach (XElement child in content.Count > 0 ? content : element.Elements()) Element(child, source, parent);
    }

    private static void Name(TemplateNode node, string? ids, TemplateScope scope)
    {
        // One node may carry several ids: "a b" enters it twice.
        foreach (string id in ids?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? []) scope.Ids.Add((id, node));
    }

    private static List<TemplateValue> Values(XElement element, Context context)
    {
        var values = new List<TemplateValue>();
        foreach (XAttribute attribute in element.Attributes())
        {
            string name = attribute.Name.LocalName;
            if (name is not ("if" or "repeat")) values.Add(new TemplateValue(name, context.Fill(attribute), context.File.File, TemplateFile.Line(attribute)));
        }
        return values;
    }

    /// <summary>"a=b|c", "a!=b|c", or a text that is neither empty, "0" nor "false".</summary>
    private static bool Holds(string condition)
    {
        // The text arrives with its parameters filled in. "c!=a|b" splits into c and the choices a
        // and b; c is not among them, so it holds. "{x}=" holds when x is empty, as the only
        // choice is then the empty text.
        int at = condition.IndexOf('=', StringComparison.Ordinal);
        if (at < 0) return condition is not ("" or "0" or "false");
        bool isNot = at > 0 && condition[at - 1] == '!';
        string left = condition[..(isNot ? at - 1 : at)].Trim();
        return condition[(at + 1)..].Split('|', StringSplitOptions.TrimEntries).Contains(left) != isNot;
    }

    /// <summary>What the user of a template puts into its slots, read with the user's own parameters.</summary>
    private sealed class Slots(XElement user, Context source)
    {
        public Context Source { get; } = source;

        /// <summary>Whether the template has a place for plain content.</summary>
        public bool IsPlaced { get; private set; }

        /// <summary>
        /// A slot without children is no fill but plain content. Expanded in the user's context, it
        /// passes on what that user was given for its own slot.
        /// </summary>
        public static bool IsFill(XElement child) => child.Name.LocalName == "slot" && child.HasElements;

        public List<XElement> Take(string name)
        {
            // This is noted even if the user gives nothing, since it tells Use that plain children
            // have their place.
            if (name.Length == 0) IsPlaced = true;
            var content = new List<XElement>();
            foreach (XElement child in user.Elements())
            {
                if (IsFill(child))
                {
                    // Several fills of one name add up in written order. Nothing is used up, so a
                    // slot placed twice gets the content twice.
                    if ((child.Attribute("name")?.Value ?? "") == name) content.AddRange(child.Elements());
                }
                else if (name.Length == 0 && !char.IsUpper(child.Name.LocalName[0]))
                {
                    content.Add(child);
                }
            }
            return content;
        }
    }

    private sealed partial class Context(TemplateFile file, Dictionary<string, string> values, Slots? slots, int depth)
    {
        public TemplateFile File { get; } = file;

        public Slots? Slots { get; } = slots;

        public int Depth { get; } = depth;

        public TemplateScope Scope { get; private init; } = new();

        /// <summary>
        /// The values are copied so that {i} stays within one round, while the scope is shared so
        /// that ids from all rounds can be found together.
        /// </summary>
        public Context With(string name, string value) =>
            new(File, new Dictionary<string, string>(values) { [name] = value }, Slots, Depth) { Scope = Scope };

        public string Fill(XAttribute attribute)
        {
            string text = attribute.Value;
            // The text is filled in one pass: braces within an inserted value stay as they are,
            // and so does "{0}", because a name cannot begin with a digit.
            return text.Contains('{', StringComparison.Ordinal) ? Holes().Replace(text, match => Value(match, attribute)) : text;
        }

        public void Report(XObject place, string message) => ContentFaults.Report(File.File, TemplateFile.Line(place), message);

        private string Value(Match match, XAttribute attribute)
        {
            string name = match.Groups[1].Value;
            if (values.TryGetValue(name, out string? value) || File.Parameters.TryGetValue(name, out value)) return value;
            Report(attribute, $"There is no parameter {name}");
            return "";
        }

        [GeneratedRegex(@"\{([A-Za-z_]\w*)\}")]
        private static partial Regex Holes();
    }
}
