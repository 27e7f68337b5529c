namespace Gridhold;

/// <summary>What lies on the anvil, and what could.</summary>
public sealed class UIEquipMergeArgs : UIBaseArgs
{
    public bool canAutoMerge;
    public List<UIEquipItemArgs> listEquipItemArgs = [];

    /// <summary>0 is the main item, 1 the result, from 2 on come the materials.</summary>
    public Dictionary<int, UIEquipMergeSlotArgs> dictMergeSlot = [];

    public UIMergeData mergeData = new();

    public bool IsReady => dictMergeSlot.Count > 0 && dictMergeSlot.Values.All(static slot => !slot.isEmpty);
}

/// <summary>What the materials have to be.</summary>
public sealed class UIMergeData
{
    public string itemName = "";
    public int count;
    public int rarity;
}

public sealed class UIEquipMergeSlotArgs
{
    public UIEquipItemArgs? uiEquipItemArgs;
    public bool isEmpty = true;
}
