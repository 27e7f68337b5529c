namespace Gridhold.Engine;

/// <summary>Draws all renderers on and below the object as one, so that nothing comes between them.</summary>
public sealed class SortingGroup : Component
{
    public SortingLayer SortingLayer { get; set; }

    public int Order { get; set; }
}
