namespace Gridhold;

/// <summary>One item of a chest's content.</summary>
public sealed class ItemDataSlot
{
    public ItemData itemData = null!;
    public int num;

    /// <summary>The number is drawn between <see cref="min"/> and <see cref="max"/>.</summary>
    public bool isRandom;

    public int min;
    public int max;
}
