namespace Gridhold;

/// <summary>One item of a chest's content.</summary>
public sealed class ItemDataSlot
{
    [Ref(typeof(ItemData))]
    public string item = "";

    public int num;

    /// <summary>The number is drawn between <see cref="min"/> and <see cref="max"/>.</summary>
    public bool isRandom;

    public int min;
    public int max;

    public ItemData itemData => GameData.allItem.dictItemData[item];
}
