namespace Gridhold;

/// <summary>Small rules and switches that the board, the shop and the battle share.</summary>
public static class BattleUtil
{
    public static bool IsInputDisable { get; private set; }

    public static void OnDisableInput() => IsInputDisable = true;

    public static void OnEnableInput() => IsInputDisable = false;

    public static void HideMergeGear() { }

    public static bool IsMergeable(GearType gearType) => gearType is GearType.Gear or GearType.BattleOnly;

    public static bool IsMaxLevel(GearType gearType, int level) => gearType switch
    {
        GearType.BattleOnly => level == 4,
        GearType.Gear => level == 5,
        _ => true,
    };
}
