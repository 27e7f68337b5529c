/*
 * Clones bubbles from bubbleSlot under its own object and lists those that point somewhere, until
 * their 6 seconds are over and they ask to be removed.
 */
namespace Gridhold;

/// <summary>The layer of the bubbles.</summary>
public sealed class UIBubble : Singleton<UIBubble>
{
    private const float SECONDS = 6f;

    [Authored] private readonly BubbleSlot bubbleSlot = null!;

    private List<BubbleSlot> activeIndicators = [];

    public IReadOnlyList<BubbleSlot> ActiveIndicators => activeIndicators;

    public void Init() => activeIndicators = [];

    public void CreateIndicatorBubble(Vector2 targetPos, Vector2 currentPos)
    {
        BubbleSlot bubble = bubbleSlot.Clone(Object);
        activeIndicators.Add(bubble);
        bubble.Initialize(targetPos, currentPos, SECONDS);
    }

    /// <summary>
    /// This bubble isn't listed and gets no timer, so RemoveBubble leaves it alone.
    /// </summary>
    public BubbleSlot CreateBubble(Vector2 position)
    {
        BubbleSlot bubble = bubbleSlot.Clone(Object);
        bubble.Object.Position = position;
        return bubble;
    }

    public void RemoveBubble(BubbleSlot bubble)
    {
        // A second call for the same bubble finds no entry and does nothing.
        if (activeIndicators.Remove(bubble)) bubble.Object.Destroy();
    }
}
