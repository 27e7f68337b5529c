namespace Gridhold;

/// <summary>Keeps a page's tools folded away behind their button, so that the page looks as players see it.</summary>
public sealed class DebugFold : Component
{
    [Authored] private readonly SceneObject objTools = null!;

    private void OnFold() => objTools.Active = !objTools.Active;
}
