/*
 * Turns an expanded element tree into numbered build plans in two passes. The first walks parents
 * before children: it merges styles into each node's values, works out the layout, and hands what
 * is left to the component list. The second ties references through the binder, using the map from
 * node to plan that the first has filled. The counters and the map are never reset, so one
 * compiler serves one run.
 */
namespace Gridhold.Engine;

/// <summary>
/// Makes a tree of elements ready for building: looks up components and members, reads the values, ties the references.
/// Whatever is wrong is reported and left out.
/// </summary>
internal sealed class TemplateCompiler(TemplateNode root)
{
    private static readonly string[] ownNames = ["id", "name", "active", "layer", "tag", "style", "scale", "rotation", "fit", "sample"];
    private readonly Dictionary<TemplateNode, ObjectPlan> plans = [];
    private readonly TemplateBinder binder = new(root);
    private int objects;
    private int components;

    public ObjectPlan Compile()
    {
        ObjectPlan plan = Object(root, false);
        // References come last because one may point at a node further down, whose plan exists
        // only after the whole walk.
        binder.Bind(plans);
        return plan;
    }

    /// <summary>
    /// A node takes its object number, then its components' numbers, and then its children follow.
    /// Each subtree thus covers one unbroken range, with End just past its last number;
    /// TemplateInstance sizes its arrays by it. A root with two leaf children has objects 0 to 3,
    /// the children 1 to 2 and 2 to 3.
    /// </summary>
    private ObjectPlan Object(TemplateNode node, bool isInterface)
    {
        TemplateTag? tag = TemplateTag.Find(node.Tag);
        if (tag is null) Report(node, $"There is no element or template {node.Tag}");
        isInterface = tag?.IsInterface ?? isInterface;
        // Styles add to the node's values, so they must be in before the size, the layout and the
        // components read them.
        ApplyStyles(node);
        (int firstObject, int firstComponent) = (objects++, components);
        var parts = new ComponentList(node, tag, isInterface);
        // This may also call Fit on the component list, so it has to run before the plans are
        // taken from it.
        Vector2? natural = isInterface ? NaturalSize(node, parts) : null;
        ObjectPlan plan = Plan(node, isInterface, natural);
        foreach (TemplateValue value in node.Values.ToArray())
        {
            // Plan reads these names itself. Outside the interface only pos is among them, so a
            // width there goes to the components.
            if (ownNames.Contains(value.Name) || (isInterface && TemplateLayout.IsLayout(value.Name)) || (!isInterface && value.Name == "pos")) continue;
            if (!parts.Set(value, binder)) Report(value, $"A {node.Tag} has no {value.Name}");
        }
        foreach (TemplatePart part in node.Parts) parts.Add(part, binder);
        plan.Components = parts.Plans();
        components += plan.Components.Length;
        plans[node] = plan;
        plan.Children = [.. node.Children.Select(child => Object(child, isInterface))];
        (plan.FirstObject, plan.EndObject) = (firstObject, objects);
        (plan.FirstComponent, plan.EndComponent) = (firstComponent, components);
        return plan;
    }

    private static ObjectPlan Plan(TemplateNode node, bool isInterface, Vector2? natural)
    {
        T Value<T>(string name, T otherwise)
        {
            if (node.Find(name) is not { } value) return otherwise;
            try
            {
                return (T)ValueReader.Read(typeof(T), value.Value)!;
            }
            catch (Exception exception) when (exception is FormatException or OverflowException)
            {
                Report(value, $"{name}: {exception.Message}");
                return otherwise;
            }
        }

        TemplateLayout? layout = null;
        if (isInterface)
        {
            try
            {
                layout = TemplateLayout.Read(node, natural);
            }
            catch (FormatException exception)
            {
                Report(node, $"The layout doesn't read: {exception.Message}");
                // A layout that does not read becomes a centred square of 100 by 100, so the walk
                // can go on.
                layout = new TemplateLayout(new Vector2(0.5f), new Vector2(0.5f), new Vector2(0.5f), Vector2.Zero, new Vector2(100f));
            }
        }
        return new ObjectPlan
        {
            Name = node["name"] ?? node["id"]?.Split(' ')[0] ?? node.Tag,
            Tag = node["tag"] ?? "",
            IsActive = Value("active", true),
            Layer = Layer(node),
            Sample = node["sample"] ?? "",
            Layout = layout,
            Position = isInterface ? Vector2.Zero : Value("pos", Vector2.Zero),
            Scale = Value("scale", Vector2.One),
            Rotation = Value("rotation", 0f),
        };
    }

    private static int Layer(TemplateNode node)
    {
        if (node.Find("layer") is not { } value) return Layers.Default;
        try
        {
            return int.TryParse(value.Value, out int number) ? number : Layers.FromName(value.Value);
        }
        catch (ArgumentException exception)
        {
            Report(value, exception.Message);
            return Layers.Default;
        }
    }

    /// <summary>Puts the styles below what the element says itself, the element's own style lowest.</summary>
    private static void ApplyStyles(TemplateNode node)
    {
        List<string> names = [$"<{node.Tag}>"];
        if (node["style"] is { } written) names.AddRange(written.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // Each style fills only names that are still free, from the last one down. With style "a
        // b", b beats a, and a beats the style of the tag.
        for (int i = names.Count - 1; i >= 0; i--)
        {
            // The array is needed because the filter searches the list that is being added to. A
            // tag without a style of its own is normal and not reported.
            if (Styles.Find(names[i]) is { } style) node.Values.AddRange(style.Where(value => node.Find(value.Name) is null).ToArray());
            else if (i > 0) Report(node.Find("style")!, $"There is no style {names[i]}");
        }
    }

    /// <summary>Pictures are as large as they are drawn; texts and lists without a size grow with their content.</summary>
    private static Vector2? NaturalSize(TemplateNode node, ComponentList parts)
    {
        bool isInList = node.Parent?.Tag is "row" or "column" or "grid";
        bool hasWidth = node["size"] is not null || node["width"] is not null;
        bool hasHeight = node["size"] is not null || node["height"] is not null;
        if (node.Tag == "image" && !hasWidth && !hasHeight && node["sprite"] is { Length: > 0 } sprite) return Assets.Get<Sprite>(sprite)?.Size;
        bool isList = node.Tag is "row" or "column" or "grid" && (isInList || node["anchor"] is not null || node["pos"] is not null);
        bool grows = node.Tag == "label" || isList || node["fit"] is not null;
        // Null lets the object fill its parent if no place is written; inside a list it gets 100
        // by 100 instead.
        if (!grows) return isInList ? new Vector2(100f) : null;
        if (node["anchor"] is null && !hasWidth && !hasHeight && node["margin"] is not null) return null;
        // Without fit, the axes with no written size grow: a width alone gives "height", neither
        // gives "both".
        string fit = node["fit"] ?? (hasWidth ? hasHeight ? "" : "height" : hasHeight ? "width" : "both");
        // A stretched or filled axis takes its size from the parent, so it is not fitted. The zero
        // passed here makes a missing anchor count as pinned.
        bool width = fit is "width" or "both" && !TemplateLayout.IsStretched(node, Vector2.Zero, 0) && !(isInList && node.Parent!["fillWidth"] == "true");
        bool height = fit is "height" or "both" && !TemplateLayout.IsStretched(node, Vector2.Zero, 1) && !(isInList && node.Parent!["fillHeight"] == "true");
        if (width || height) parts.Fit(width, height);
        return Vector2.Zero;
    }

    internal static void Report(TemplateNode node, string message) => ContentFaults.Report(node.File, node.Line, message);

    internal static void Report(TemplateValue value, string message) => ContentFaults.Report(value.File, value.Line, message);
}
