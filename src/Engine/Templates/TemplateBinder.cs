/*
 * Resolves ids and method names in two phases. While components are compiled, Refer and Call only
 * note what was asked for, because a target may come later in the template. Bind then needs the
 * finished plans, with components and numbers in place, and adds links to the components that
 * asked. References are sought by id, first downwards and then in ever wider surroundings; events
 * are sought by method name, straight up through the parents.
 */
namespace Gridhold.Engine;

/// <summary>Finds what references and events mean once every object of a template is known.</summary>
internal sealed class TemplateBinder(TemplateNode root)
{
    private readonly List<Reference> references = [];
    private readonly List<Event> events = [];

    public void Refer(ComponentPlan component, TemplateNode node, TemplateScope scope, TemplateMember member, string? ids, string file, int line) =>
        references.Add(new Reference(component, node, scope, member, ids, file, line));

    public void Call(ComponentPlan component, TemplateNode node, TemplateMember member, TemplateValue value) =>
        events.Add(new Event(component, node, member, value));

    /// <summary>
    /// To be called once: the lists aren't emptied, so a second run would add the links again.
    /// </summary>
    public void Bind(Dictionary<TemplateNode, ObjectPlan> plans)
    {
        foreach (Reference reference in references) Bind(reference, plans);
        foreach (Event raised in events) Bind(raised, plans);
    }

    private void Bind(Reference reference, Dictionary<TemplateNode, ObjectPlan> plans)
    {
        TemplateMember member = reference.Member;
        // For a list or array, each target must offer the type of its elements, not that of the
        // member.
        Type type = member.ElementType ?? member.Type;
        var targets = new List<TemplateTarget>();
        // "#left #right" gives the ids left and right, and their targets keep that order. Null,
        // for an attribute that wasn't written, stands for the member's own name.
        foreach (string id in reference.Ids?.Replace("#", "", StringComparison.Ordinal).Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [member.Name])
        {
            List<TemplateNode> found = Find(id, reference, plans);
            // This is reported, but nothing is dropped: all objects found can still become
            // targets.
            if (found.Count > 1 && member.ElementType is null)
            {
                string lines = string.Join(", ", found.Select(static node => node.Line));
                reference.Report($"{reference.Component.Type.Name}.{member.Name}: {found.Count} objects are named {id} (lines {lines})");
            }
            // Optional excuses only what was left out; an id that was written must exist.
            if (found.Count == 0 && (reference.Ids is not null || !member.IsOptional))
            {
                reference.Report($"{reference.Component.Type.Name}.{member.Name}: no object has the id {id}");
            }
            foreach (TemplateNode node in found)
            {
                if (Target(plans[node], type) is { } target) targets.Add(target);
                else reference.Report($"{reference.Component.Type.Name}.{member.Name}: {id} (line {node.Line}) has no {type.Name}");
            }
        }
        if (targets.Count > 0) reference.Component.Links.Add(new ReferenceLink(member, [.. targets]));
    }

    /// <summary>
    /// Objects of the same template with that id: those below the component's own object, else those around it, the
    /// nearest level first. What another component in between asks for by the same name belongs to that one. A component
    /// that was added to a placed template sees into that template too.
    /// </summary>
    private static List<TemplateNode> Find(string id, Reference reference, Dictionary<TemplateNode, ObjectPlan> plans)
    {
        // The scope of the reference is where the component was written, that of the node where
        // its object was. They differ for a component added to a placed template, and the writer's
        // own scope is tried first.
        List<TemplateNode> found = Find(id, reference, reference.Scope, plans);
        return found.Count > 0 || reference.Node.Scope == reference.Scope ? found : Find(id, reference, reference.Node.Scope, plans);
    }

    private static List<TemplateNode> Find(string id, Reference reference, TemplateScope scope, Dictionary<TemplateNode, ObjectPlan> plans)
    {
        List<TemplateNode> named = [.. scope.Ids.Where(entry => entry.Id.Equals(id, StringComparison.OrdinalIgnoreCase)).Select(static entry => entry.Node)];
        // Starts at the component's own object and widens by one parent each round, until a round
        // finds something. With one title in its row and another elsewhere on the page, a
        // component on the row gets only the row's.
        for (TemplateNode? around = reference.Node; around is not null && named.Count > 0; around = around.Parent)
        {
            List<TemplateNode> near = named.FindAll(node => IsWithin(node, around) && !IsClaimed(node, around, reference, plans));
            if (near.Count > 0) return near;
        }
        return [];
    }

    /// <summary>
    /// An object counts as within itself, so a component can refer to the object it is on.
    /// </summary>
    private static bool IsWithin(TemplateNode node, TemplateNode around)
    {
        for (TemplateNode? above = node; above is not null; above = above.Parent)
        {
            if (above == around) return true;
        }
        return false;
    }

    private static bool IsClaimed(TemplateNode node, TemplateNode around, Reference reference, Dictionary<TemplateNode, ObjectPlan> plans)
    {
        // Only objects strictly between the two can claim. The member's name counts, not the id:
        // if a row's component has an authored Icon, a page component asking for its own Icon
        // doesn't get one from inside the row.
        for (TemplateNode? above = node == around ? null : node.Parent; above is not null && above != around; above = above.Parent)
        {
            if (above == reference.Node) return false;
            foreach (ComponentPlan component in plans[above].Components)
            {
                if (TemplateMember.Of(component.Type).GetValueOrDefault(reference.Member.Name) is { Authored: not null }) return true;
            }
        }
        return false;
    }

    /// <summary>The object itself, or a component on it or, as reusable parts have them, below it.</summary>
    private static TemplateTarget? Target(ObjectPlan plan, Type type)
    {
        if (type == typeof(SceneObject) || type == typeof(Template)) return new TemplateTarget(plan.FirstObject, true);
        for (int i = 0; i < plan.Components.Length; i++)
        {
            // Components are numbered in the order of this array: with FirstComponent 7, the third
            // one has number 9. A member typed as a base class or interface matches too.
            if (type.IsAssignableFrom(plan.Components[i].Type)) return new TemplateTarget(plan.FirstComponent + i, false);
        }
        // Depth first: the whole branch of one child is searched before the next child.
        foreach (ObjectPlan child in plan.Children)
        {
            if (Target(child, type) is { } target) return target;
        }
        return null;
    }

    private void Bind(Event raised, Dictionary<TemplateNode, ObjectPlan> plans)
    {
        // The nearest object with a fitting method gets the event, and on it the first such
        // component. The search ends there, so an event has one receiver.
        for (TemplateNode? above = raised.Node; above is not null; above = above.Parent)
        {
            if (!plans.TryGetValue(above, out ObjectPlan? plan)) break;
            for (int i = 0; i < plan.Components.Length; i++)
            {
                // The event's type goes along so that a method taking the raised value fits too.
                if (MethodCall.Find(plan.Components[i].Type, raised.Value.Value, raised.Member.Type) is not { } call) continue;
                raised.Component.Links.Add(new EventLink(raised.Member, plan.FirstComponent + i, call));
                return;
            }
        }
        // In a part, a name that fits nothing is not reported here; its text is kept in a
        // LateEventLink instead.
        if (root.IsPart) raised.Component.Links.Add(new LateEventLink(raised.Member, raised.Value.Value));
        else TemplateCompiler.Report(raised.Value, $"No component on the object or above it has a method {raised.Value.Value}");
    }

    private sealed record Reference(ComponentPlan Component, TemplateNode Node, TemplateScope Scope, TemplateMember Member, string? Ids, string File, int Line)
    {
        public void Report(string message) => ContentFaults.Report(File, Line, message);
    }

    private sealed record Event(ComponentPlan Component, TemplateNode Node, TemplateMember Member, TemplateValue Value);
}
