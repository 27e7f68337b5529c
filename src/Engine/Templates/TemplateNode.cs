namespace Gridhold.Engine;

/// <summary>One attribute as written, with its place for messages.</summary>
internal sealed record TemplateValue(string Name, string Value, string File, int Line);

/// <summary>The template instance in which an element was written; names are looked up within it.</summary>
internal sealed class TemplateScope
{
    public List<(string Id, TemplateNode Node)> Ids { get; } = [];
}

/// <summary>A component as written below its object.</summary>
internal sealed record TemplatePart(string Type, List<TemplateValue> Values, TemplateScope Scope, string File, int Line);

/// <summary>An object as written, after parameters, repeats and nested templates were worked out.</summary>
internal sealed class TemplateNode(string tag, TemplateScope scope, string file, int line)
{
    public string Tag { get; } = tag;

    public TemplateScope Scope { get; } = scope;

    public string File { get; } = file;

    public int Line { get; } = line;

    public List<TemplateValue> Values { get; } = [];

    public List<TemplatePart> Parts { get; } = [];

    public List<TemplateNode> Children { get; } = [];

    public TemplateNode? Parent { get; set; }

    /// <summary>The root of a reusable part, whose events may mean methods of whatever it is put under.</summary>
    public bool IsPart { get; set; }

    public string? this[string name] => Find(name)?.Value;

    public TemplateValue? Find(string name)
    {
        foreach (TemplateValue value in Values)
        {
            if (value.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) return value;
        }
        return null;
    }

    /// <summary>Sets an attribute from outside; what it makes meaningless goes.</summary>
    public void Override(TemplateValue value)
    {
        string[] replaced = value.Name switch
        {
            "anchor" => ["anchor", "pivot", "pos", "margin"],
            "pos" => ["pos", "margin"],
            "margin" => ["pos", "margin"],
            "size" => ["size", "width", "height"],
            _ => [value.Name],
        };
        Values.RemoveAll(old => replaced.Contains(old.Name, StringComparer.OrdinalIgnoreCase));
        Values.Add(value);
    }
}
