namespace Gridhold;

/// <summary>One thing that came out of a chest.</summary>
public sealed class ChestArgs
{
    public string itemName = "";
    public int num;
    public Rarity rarity;
}
