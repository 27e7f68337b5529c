/*
 * Loads the shop's offers from "all_shop" and regroups them by kind, so that ShopSystem can ask
 * for one kind at a time.
 */
namespace Gridhold;

public sealed class AllShop
{
    /// <summary>The offers of each kind, by "shop_" and their name.</summary>
    public Dictionary<ShopType, Dictionary<string, ShopData>> dictShopData = [];

    public async Task Init()
    {
        Dictionary<string, ShopData> offers = await DataCollection.Load<ShopDataList, string, ShopData>(
            "all_shop", all => all.listShopData, row => $"shop_{row.shopName}");
        // A kind without offers gets no entry here, so lookups must allow for a missing key.
        dictShopData = offers.GroupBy(offer => offer.Value.shopType).ToDictionary(kind => kind.Key, kind => kind.ToDictionary());
    }
}
