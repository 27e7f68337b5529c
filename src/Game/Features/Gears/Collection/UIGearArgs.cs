namespace Gridhold;

/// <summary>What the gear page shows.</summary>
public sealed class UIGearArgs : UIBaseArgs
{
    /// <summary>The damage type that is filtered on, or -1.</summary>
    public int filterIndex = -1;

    public List<UIGearEquipedItemArgs> listEquipGears = [];
    public List<UIGearItemArgs> listGears = [];

    /// <summary>The team has changed: its slots close and open again.</summary>
    public bool isCoverAnimation;
}

/// <summary>A gear has joined the collection.</summary>
public sealed class UIGearUnlockArgs : UIBaseArgs
{
    public string gearName = "";
}
