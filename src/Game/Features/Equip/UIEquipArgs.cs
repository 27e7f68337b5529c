namespace Gridhold;

/// <summary>All that the page of the equipment shows.</summary>
public sealed class UIEquipArgs : UIBaseArgs
{
    public EquipSortType equipSortType;

    /// <summary>Every slot of the ship; an empty one has an entry without an item.</summary>
    public Dictionary<EquipSlotType, UIEquipItemArgs> dictEquipSlot = [];

    /// <summary>One entry for each name and rarity.</summary>
    public List<UIEquipItemArgs> listEquipItem = [];
}

public enum EquipSortType
{
    Quality = 0,
    SlotType = 1,
}

/// <summary>The item whose details are open.</summary>
public sealed class UIEquipInfoArgs : UIBaseArgs
{
    public UIEquipItemArgs uiEquipItemArgs = null!;
    public bool isMerge;
}

/// <summary>An item, and what a downgrade would leave of it.</summary>
public sealed class UIEquipResetArgs : UIBaseArgs
{
    public UIEquipItemArgs uiEquipItemArgs = null!;
    public UIEquipItemArgs downgradeOneArgs = null!;
    public UIEquipItemArgs downgradeTwoArgs = null!;
}
