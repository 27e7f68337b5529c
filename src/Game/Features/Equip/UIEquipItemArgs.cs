namespace Gridhold;

/// <summary>Items of one name and rarity, or the one that is built into a slot.</summary>
public sealed class UIEquipItemArgs : UIBaseArgs
{
    public bool isEquiped;

    /// <summary>The levels belong to the slot, whatever is in it.</summary>
    public int level;

    public int advancedLevel;
    public UserEquipArgs? userEquipArgs;
    public EquipArgs? equipArgs;

    /// <summary>Can't be chosen for the merge at hand.</summary>
    public bool isLock;

    /// <summary>Copies that lie in the merge slots. They are still the player's until the merge is done.</summary>
    public int reserved;

    public int Left => userEquipArgs is { } saved ? saved.count - reserved : 0;

    public UIEquipItemArgs Clone() => new()
    {
        isEquiped = isEquiped,
        level = level,
        advancedLevel = advancedLevel,
        equipArgs = equipArgs,
        userEquipArgs = userEquipArgs?.Clone(),
    };

    public bool Is(string equipName, int rarity) => userEquipArgs is { } saved && saved.equipName == equipName && saved.rarity == rarity;

    public bool IsSame(UIEquipItemArgs other) => other.userEquipArgs is { } saved && Is(saved.equipName, saved.rarity);
}
