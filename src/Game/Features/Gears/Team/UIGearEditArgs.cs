namespace Gridhold;

/// <summary>The gear team while it is edited.</summary>
public sealed class UIGearEditArgs : UIBaseArgs
{
    /// <summary>The open slots.</summary>
    public Dictionary<int, UIGearEquipedItemArgs> dictEditGear = [];

    /// <summary>The player's gears.</summary>
    public List<UIGearEditItemArgs> listGears = [];

    /// <summary>It was chosen while the team was full, and takes the place that the player touches next.</summary>
    public UIGearEditItemArgs? waitingGear;

    /// <summary>What the team would be worth.</summary>
    public int power;
}

/// <summary>A gear to choose from.</summary>
public sealed class UIGearEditItemArgs : UIBaseArgs
{
    public int slotIndex;
    public string gearName = "";
    public bool isEquiped;
    public int level;
    public Rarity rarity;
    public GearShape shape;
}

/// <summary>One gear has gone into a slot or out of it.</summary>
public sealed class UIGearEditChangeArgs : UIBaseArgs
{
    public UIGearEditItemArgs editItemData = null!;
    public UIGearEquipedItemArgs equipedItemData = null!;
}
