namespace Gridhold;

/// <summary>One offer of the tavern. Saved with the player.</summary>
public sealed class TavernSlot
{
    public Rarity rarity;
    public string itemName = null!;
    public int shardNum;
    public bool isNew;
    public bool isReceived;
}
