namespace Gridhold;

/// <summary>Bubbles at the screen's edge that point to where something happens.</summary>
public sealed class BubbleSystem : Singleton<BubbleSystem>
{
    public void CreateIndicatorBubble(Vector2 targetPos, Vector2 currentPos) { }
}
