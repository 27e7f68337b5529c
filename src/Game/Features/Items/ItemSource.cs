namespace Gridhold;

/// <summary>The way to more of an item.</summary>
public static class ItemSource
{
    /// <summary>What the player reads about it.</summary>
    public static string GetText(string itemName) => LocalizationUtility.GetLocalization(
        ItemViewSlot.IsShard(itemName) && !IsFromCrates(itemName) ? "page/gear/page_gear_obtain" : GameData.allItem.dictItemData[itemName].textSource);

    /// <summary>The game has the place where it is found.</summary>
    public static bool IsThere(string itemName) => Find(itemName) is { } way && (way.Feature == FeatureType.None || !FeatureLock.IsComing(way.Feature));

    /// <summary>Goes there. While the place is locked, the player hears when it opens.</summary>
    public static bool TryGo(string itemName)
    {
        if (Find(itemName) is not var (feature, open)) return false;
        if (feature != FeatureType.None) return FeatureLock.TryOpen(feature, open);
        open();
        return true;
    }

    private static (FeatureType Feature, Action Open)? Find(string itemName) => itemName switch
    {
        ConstantItem.ENERGY => (FeatureType.None, EnergySystem.Instance.OnPopupAddEnergy),
        ConstantItem.TOKEN_TAVERN => (FeatureType.Tavern, TavernSystem.Instance.Open),
        ConstantItem.TOKEN_STAR => (FeatureType.Sector, SectorSystem.Instance.Open),
        ConstantItem.TOKEN_TICKET_AD => (FeatureType.Shop, ShopSystem.Instance.Open),
        _ when IsFromCrates(itemName) => (FeatureType.Loot, static () => LootSystem.Instance.Open(false)),
        _ => ItemViewSlot.IsShard(itemName) ? (FeatureType.Tavern, TavernSystem.Instance.Open) : null,
    };

    private static bool IsFromCrates(string itemName) => itemName.StartsWith("item_shard_relic", StringComparison.Ordinal);
}
