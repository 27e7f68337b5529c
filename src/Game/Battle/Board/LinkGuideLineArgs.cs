namespace Gridhold;

/// <summary>The ends of the guide line: objects of the interface, or places in the world.</summary>
public sealed class LinkGuideLineArgs
{
    public Vector2 worldPos1;
    public SceneObject? obj1;
    public Vector2 worldPos2;
    public SceneObject? obj2;
}
