namespace Gridhold;

/// <summary>When the tabs of the shop open.</summary>
public static class ShopUtil
{
    /// <summary>The player has to be past this level of this chapter.</summary>
    public static Dictionary<ShopTab, (int Chapter, int Level)> dictShopTabUnlock { get; private set; } = [];

    public static void Init() => dictShopTabUnlock = new() { [ShopTab.Offer] = (1, 2), [ShopTab.Pack] = (1, 3), [ShopTab.TopUp] = (1, 0) };

    public static bool IsUnlock(ShopTab tab) =>
        !dictShopTabUnlock.TryGetValue(tab, out (int, int) passed) || (GameData.ChapterID, GameData.LevelID).CompareTo(passed) > 0;
}
