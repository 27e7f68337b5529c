namespace Gridhold.Engine;

/// <summary>
/// Draws all renderers on and below the object as one, so that nothing comes between them. Of groups within each other the
/// outermost counts.
/// </summary>
public sealed class SortingGroup : Component
{
    public SortingLayer SortingLayer { get; set; }

    public int Order { get; set; }

    protected internal override void OnEnable() => Object.SortingGroup = this;

    protected internal override void OnDisable() => Object.SortingGroup = null;

    internal static SortingGroup? Of(SceneObject sceneObject)
    {
        SortingGroup? group = null;
        for (SceneObject? at = sceneObject; at is not null; at = at.Parent) group = at.SortingGroup ?? group;
        return group;
    }
}
