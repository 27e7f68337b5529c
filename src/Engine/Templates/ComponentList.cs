/*
 * Collects the component plans of one template node from three sources: those its tag brings,
 * those an attribute calls for, and those written below it as parts. The constructor settles the
 * starting set, Set and Add turn authored text into setters on these plans, and Plans hands out
 * the result. Plain values become setters at once, while references and events go to the
 * TemplateBinder, which later adds links to the same ComponentPlan objects.
 */
namespace Gridhold.Engine;

/// <summary>The components of one object while it is compiled.</summary>
internal sealed class ComponentList
{
    private readonly TemplateNode node;
    private readonly List<ComponentPlan> plans = [];
    /// <summary>
    /// Types that the object doesn't have yet, but gets as soon as an attribute names one of their
    /// members. The first in this order that has the member is taken.
    /// </summary>
    private readonly Type[] onDemand;

    public ComponentList(TemplateNode node, TemplateTag? tag, bool isInterface)
    {
        this.node = node;
        onDemand = tag?.OnDemand ?? (isInterface ? [typeof(LayoutElement), typeof(SizeToContent), typeof(CanvasGroup)] : []);
        foreach (Type type in tag?.Components ?? []) plans.Add(new ComponentPlan(type));
        // The mark takes the place of the surface, so a missing element gets no surface even if
        // its tag brings a control.
        if (node.Tag == "missing") Mark(isInterface);
        else if (plans.Exists(static plan => plan.Type.IsSubclassOf(typeof(Control)))) onDemand = AddSurface(onDemand);
    }

    /// <summary>
    /// The array is a copy, so a plan added later isn't in it. The plans themselves are shared, so
    /// links added afterwards still arrive.
    /// </summary>
    public ComponentPlan[] Plans() => [.. plans];

    /// <summary>Gives the object the size of its content.</summary>
    public void Fit(bool width, bool height)
    {
        // The component is added even if both flags are false; only the setters depend on them.
        ComponentPlan fit = Need(typeof(SizeToContent));
        if (width) fit.Setters.Add(TemplateMember.Find(fit.Type, "Width")!.Fix(true));
        if (height) fit.Setters.Add(TemplateMember.Find(fit.Type, "Height")!.Fix(true));
    }

    /// <summary>Sets an attribute on the first component that has such a member. False if none has.</summary>
    public bool Set(TemplateValue value, TemplateBinder binder)
    {
        // Order decides when components share a member name: a surface inserted at the front gets
        // the attribute before the control behind it, and what is already there before a type on
        // demand.
        foreach (ComponentPlan plan in plans)
        {
            if (TemplateMember.Find(plan.Type, value.Name) is { } member) return Set(plan, member, value, node.Scope, binder);
        }
        foreach (Type type in onDemand)
        {
            if (TemplateMember.Find(type, value.Name) is { } member) return Set(Need(type), member, value, node.Scope, binder);
        }
        return false;
    }

    /// <summary>Adds a component written below the object, or sets more of one that the element brought.</summary>
    public void Add(TemplatePart part, TemplateBinder binder)
    {
        if (ComponentTypes.Find(part.Type) is not { } type)
        {
            ContentFaults.Report(part.File, part.Line, $"There is no component {part.Type}");
            return;
        }
        // Colliders are not merged, so two of the same type written below an object stay two.
        // Another type written again adds its setters to the plan that is there.
        ComponentPlan? plan = plans.Find(known => known.Type == type && !type.IsSubclassOf(typeof(Collider)));
        if (plan is null) plans.Add(plan = new ComponentPlan(type));
        var written = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (TemplateValue value in part.Values)
        {
            if (TemplateMember.Find(type, value.Name) is not { } member)
            {
                TemplateCompiler.Report(value, $"{type.Name} has no {value.Name}");
                continue;
            }
            written.Add(member.Name);
            Set(plan, member, value, part.Scope, binder);
        }
        // Authored members that the text left out are still looked up: with null for the ids, the
        // binder takes the member's name as the id.
        foreach (TemplateMember member in TemplateMember.Of(type).Values)
        {
            if (member.Authored is not null && !written.Contains(member.Name)) binder.Refer(plan, node, part.Scope, member, null, part.File, part.Line);
        }
    }

    private bool Set(ComponentPlan plan, TemplateMember member, TemplateValue value, TemplateScope scope, TemplateBinder binder)
    {
        if (member.IsEvent)
        {
            if (value.Value.Length > 0) binder.Call(plan, node, member, value);
        }
        else if (member.IsReference)
        {
            if (value.Value.Length > 0) binder.Refer(plan, node, scope, member, value.Value, value.File, value.Line);
        }
        else if (member.Type == typeof(string) && value.Value.StartsWith('@'))
        {
            string key = value.Value[1..];
            if (key.StartsWith('@')) plan.Setters.Add(member.Fix(key));
            else if (key.Length > 0) plan.Setters.Add(new TextSetter(member, key));
            if (key.Length > 0 && key[0] != '@' && !TemplateTexts.Exists(key)) TemplateCompiler.Report(value, $"There is no text {key}");
        }
        else
        {
            Read(plan, member, value);
        }
        // True means that a member was found for the attribute, even if its value was faulty and
        // has been reported.
        return true;
    }

    /// <summary>
    /// Only a FormatException or OverflowException counts as a fault of the text; others go through
    /// to the caller.
    /// </summary>
    private static void Read(ComponentPlan plan, TemplateMember member, TemplateValue value)
    {
        try
        {
            plan.Setters.Add(member.Fix(ValueReader.Read(member.Type, value.Value)));
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            TemplateCompiler.Report(value, $"{plan.Type.Name}.{member.Name}: {exception.Message}");
            // A picture that isn't there shall be seen, not looked for.
            if (member.Type == typeof(Sprite) && TemplateMember.Find(plan.Type, "Color") is { } color) plan.Setters.Add(color.Fix(new Rgba(1f, 0f, 1f)));
        }
    }

    private ComponentPlan Need(Type type)
    {
        // Only the exact type counts: a subclass that is already there doesn't keep the type from
        // being added.
        ComponentPlan? plan = plans.Find(known => known.Type == type);
        if (plan is null) plans.Add(plan = new ComponentPlan(type));
        return plan;
    }

    /// <summary>Controls need something to touch: a picture, a panel, or an unseen surface if the element tells of neither.</summary>
    private Type[] AddSurface(Type[] others)
    {
        if (node["sprite"] is not null)
        {
            plans.Insert(0, new ComponentPlan(typeof(Image)));
            // Without ShapeImage on demand, an attribute can't add a second surface beside the
            // picture.
            return [.. others.Where(static type => type != typeof(ShapeImage))];
        }
        // An attribute that ShapeImage knows makes it a panel, except enabled: a control with
        // nothing but that one still gets the clear surface.
        bool isPanel = node.Values.Exists(static value => TemplateMember.Find(typeof(ShapeImage), value.Name) is not null && value.Name != "enabled");
        var surface = new ComponentPlan(typeof(ShapeImage));
        if (!isPanel) surface.Setters.Add(TemplateMember.Find(typeof(ShapeImage), "Color")!.Fix(Rgba.Clear));
        plans.Insert(0, surface);
        return others;
    }

    /// <summary>
    /// Shows the element's name, or "?" without one, in magenta. The members are found by their
    /// names, so Label and TextRenderer must both keep Text and Color.
    /// </summary>
    private void Mark(bool isInterface)
    {
        var mark = new ComponentPlan(isInterface ? typeof(Label) : typeof(TextRenderer));
        mark.Setters.Add(TemplateMember.Find(mark.Type, "Text")!.Fix(node["name"] ?? "?"));
        mark.Setters.Add(TemplateMember.Find(mark.Type, "Color")!.Fix(new Rgba(1f, 0f, 1f)));
        plans.Add(mark);
    }
}
