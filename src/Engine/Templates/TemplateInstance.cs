/*
 * Builds scene objects from a plan, or from a part of one, in two passes. The first creates
 * objects and components and applies plain values; the second applies the links, which may point
 * anywhere in the tree. Both follow the numbering of TemplateCompiler, so a plan number turns into
 * an array index by subtracting the first number of the piece. Numbers outside the piece are
 * looked up in the outer instance.
 */
namespace Gridhold.Engine;

/// <summary>What was built from a plan at one time. A copied piece keeps the whole it came from, for what it refers to there.</summary>
internal sealed class TemplateInstance
{
    private readonly TemplateInstance? outer;
    private readonly int firstObject;
    private readonly int firstComponent;
    private readonly SceneObject[] objects;
    private readonly Component[] components;
    private int objectCount;
    private int componentCount;

    private TemplateInstance(ObjectPlan plan, TemplateInstance? outer)
    {
        this.outer = outer;
        (firstObject, firstComponent) = (plan.FirstObject, plan.FirstComponent);
        objects = new SceneObject[plan.EndObject - plan.FirstObject];
        components = new Component[plan.EndComponent - plan.FirstComponent];
    }

    public static SceneObject Build(ObjectPlan plan, SceneObject? parent, TemplateInstance? outer, bool isActive)
    {
        var instance = new TemplateInstance(plan, outer);
        // Under an inactive root no hook runs; they all do, from the parents down, once everything is in place.
        SceneObject root = instance.Build(plan, parent, false);
        instance.Link(plan);
        root.Active = isActive;
        return root;
    }

    /// <summary>
    /// A piece with objects 5 to 8 finds number 6 at index 1, and asks the outer instance for
    /// number 2. A piece with outside references therefore needs an outer instance.
    /// </summary>
    public SceneObject Object(int number) =>
        number >= firstObject && number < firstObject + objects.Length ? objects[number - firstObject] : outer!.Object(number);

    public Component Component(int number) =>
        number >= firstComponent && number < firstComponent + components.Length ? components[number - firstComponent] : outer!.Component(number);

    private SceneObject Build(ObjectPlan plan, SceneObject? parent, bool isActive)
    {
        var built = new SceneObject(plan.Name, parent, isActive) { Layer = plan.Layer, Tag = plan.Tag, Plan = plan, Origin = this };
        // The slot is right only because parents come before children here, as in the compiler;
        // another order would make links hit the wrong objects.
        objects[objectCount++] = built;
        if (plan.Layout is { } layout)
        {
            RectLayout rect = built.AddRect();
            rect.AnchorMin = layout.AnchorMin;
            rect.AnchorMax = layout.AnchorMax;
            rect.Pivot = layout.Pivot;
            rect.SizeDelta = layout.SizeDelta;
            rect.AnchoredPosition = layout.Position;
        }
        else
        {
            built.LocalPosition = plan.Position;
        }
        built.LocalScale = plan.Scale;
        built.LocalRotation = plan.Rotation;
        foreach (ComponentPlan part in plan.Components)
        {
            var component = (Component)Activator.CreateInstance(part.Type)!;
            components[componentCount++] = component;
            built.AddComponent(component);
            foreach (TemplateSetter setter in part.Setters) setter.Apply(component);
        }
        // Children take their active state from the plan. The root's is passed in by the caller
        // instead and set last.
        foreach (ObjectPlan child in plan.Children) Build(child, built, child.IsActive);
        return built;
    }

    private void Link(ObjectPlan plan)
    {
        // A node's own components are numbered in a row from FirstComponent, before those of its
        // children, so counting up is enough.
        int number = plan.FirstComponent;
        foreach (ComponentPlan part in plan.Components)
        {
            Component component = Component(number++);
            foreach (TemplateLink link in part.Links) link.Apply(component, this);
        }
        foreach (ObjectPlan child in plan.Children) Link(child);
    }
}
