namespace Gridhold;

/// <summary>A slot of the gear team. An emptied one still knows what it held.</summary>
public sealed class UIGearEquipedItemArgs : UIBaseArgs
{
    public int equipIndex;
    public string gearName = "";
    public bool isEmpty;
    public int level;
    public Rarity rarity;
    public GearShape shape;

    /// <summary>The slot is open.</summary>
    public bool isUnlocked;
}
