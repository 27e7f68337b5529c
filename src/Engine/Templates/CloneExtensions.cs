namespace Gridhold.Engine;

public static class CloneExtensions
{
    /// <summary>Clones the component's object and gives the same component of the copy.</summary>
    public static T Clone<T>(this T component, SceneObject? parent = null) where T : Component
    {
        foreach (Component copy in component.Object.Clone(parent).Components)
        {
            if (copy.GetType() == component.GetType()) return (T)copy;
        }
        throw new InvalidOperationException($"{component.GetType().Name} on {component.Object.Path} was added by code; clones have none");
    }
}
