namespace Gridhold;

/// <summary>A piece of the ship's equipment.</summary>
public sealed class EquipArgs
{
    public string equipName = "";

    [TextRef]
    public string displayName = "";

    public EquipSlotType slotType;

    /// <summary>A special make, with its own badge.</summary>
    public bool isSRarity;

    /// <summary>The skills it has at ever higher rarities, separated by ";".</summary>
    public string skillName = "";
}

/// <summary>The data asset "all_equip".</summary>
public sealed class EquipDataCollection
{
    public List<EquipArgs> listEquipData = [];
}
