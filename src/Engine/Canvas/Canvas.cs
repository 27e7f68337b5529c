namespace Gridhold.Engine;

/// <summary>
/// A sheet of the interface. Roots that carry one are drawn over the world, lower <see cref="Order"/> first. Within a
/// canvas parents are drawn before children and children in their order; a nested canvas may override that.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Among root canvases, and among nested ones that <see cref="Override"/> their place.</summary>
    public int Order { get; set; }

    /// <summary>A nested canvas leaves its place among its siblings and is drawn, and hit, by its <see cref="Order"/>.</summary>
    public bool Override { get; set; }

    protected internal override void OnCreate()
    {
        bool isNew = Object.Rect is null;
        RectLayout rect = Object.AddRect();
        if (isNew) rect.Stretch();
    }
}
