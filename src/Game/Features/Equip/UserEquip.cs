/*
 * Holds the player's equipment: a record for each slot with its levels and worn piece, and a list
 * of stacks told apart by name and rarity. InitData must run before either collection is read,
 * since both start as null.
 */
namespace Gridhold;

public sealed class UserEquip
{
    /// <summary>One slot per <see cref="EquipSlotType"/>.</summary>
    public Dictionary<int, UserEquipSlotArgs> dictEquipSlot = null!;

    public List<UserEquipArgs> listEquip = null!;

    public void InitData()
    {
        dictEquipSlot = [];
        // Keys are the enum's numbers, so Weapon is 0 and Warp is 5. Each slot starts at level 1
        // with nothing worn.
        foreach (EquipSlotType slot in Enum.GetValues<EquipSlotType>()) dictEquipSlot[(int)slot] = new() { level = 1 };
        listEquip = [new() { equipName = "armor_02", rarity = 0, count = 9 }, new() { equipName = "armor_02", rarity = 1, count = 9 }];
    }
}

public sealed class UserEquipSlotArgs
{
    public int level;
    public int advancedLevel;
    public UserEquipArgs? equipArgs;
}

public sealed class UserEquipArgs
{
    public string equipName = null!;
    public int rarity;
    public int count;

    public UserEquipArgs Clone() => new() { equipName = equipName, rarity = rarity, count = count };
}

public enum EquipSlotType
{
    Weapon = 0,
    Radar = 1,
    Armor = 2,
    Core = 3,
    Engine = 4,
    Warp = 5,
}
