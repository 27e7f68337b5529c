namespace Gridhold;

/// <summary>Bubbles at the screen's edge that point to where something happens.</summary>
public sealed class BubbleSystem : Singleton<BubbleSystem>
{
    private UIBubble uIBubble = null!;

    public void Init()
    {
        uIBubble = UIBubble.Instance;
        uIBubble.Init();
    }

    /// <param name="currentPos">Where the player is; the arrow points from there.</param>
    public void CreateIndicatorBubble(Vector2 targetPos, Vector2 currentPos) => uIBubble.CreateIndicatorBubble(targetPos, currentPos);

    public void CreateBubble(Vector2 position) => uIBubble.CreateBubble(position);

    public void RemoveBubble(BubbleSlot bubbleSlot) => uIBubble.RemoveBubble(bubbleSlot);
}
