namespace Gridhold;

/// <summary>A chest as its page shows it.</summary>
public sealed class UIChestArgs : UIBaseArgs
{
    public string chestName = "";
    public List<UIChestItemViewArgs> listChestItemArgs = [];
}

/// <summary>One thing in it.</summary>
public sealed class UIChestItemViewArgs
{
    public string itemName = "";
    public int num;
    public Rarity rarity;
    public bool isNew;
}
