using System.Collections;

namespace Gridhold.Engine;

/// <summary>What ties a component to others of its template once all are there.</summary>
internal abstract class TemplateLink
{
    public abstract void Apply(Component component, TemplateInstance instance);
}

/// <summary>A thing of the template by its number: an object, or a component.</summary>
internal readonly record struct TemplateTarget(int Number, bool IsObject)
{
    public object Find(TemplateInstance instance) => IsObject ? instance.Object(Number) : instance.Component(Number);
}

/// <summary>Fills an authored reference.</summary>
internal sealed class ReferenceLink(TemplateMember member, TemplateTarget[] targets) : TemplateLink
{
    public override void Apply(Component component, TemplateInstance instance)
    {
        if (member.ElementType is not { } type)
        {
            member.Set(component, member.Type == typeof(Template) ? new Template((SceneObject)targets[0].Find(instance)) : targets[0].Find(instance));
            return;
        }
        var items = Array.CreateInstance(type, targets.Length);
        for (int i = 0; i < targets.Length; i++) items.SetValue(targets[i].Find(instance), i);
        member.Set(component, member.Type.IsArray ? items : (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(type), items)!);
    }
}

/// <summary>Lets a control call a method.</summary>
internal sealed class EventLink(TemplateMember member, int receiver, MethodCall call) : TemplateLink
{
    public override void Apply(Component component, TemplateInstance instance) => call.Listen(member.Get(component)!, instance.Component(receiver));
}

/// <summary>Lets a control of a reusable part call a method of whatever the part is put under.</summary>
internal sealed class LateEventLink(TemplateMember member, string text) : TemplateLink
{
    public override void Apply(Component component, TemplateInstance instance)
    {
        for (SceneObject? above = component.Object; above is not null; above = above.Parent)
        {
            foreach (Component receiver in above.Components)
            {
                if (MethodCall.Find(receiver.GetType(), text, member.Type) is not { } call) continue;
                call.Listen(member.Get(component)!, receiver);
                return;
            }
        }
    }
}
