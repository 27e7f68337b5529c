namespace Gridhold;

/// <summary>An offer of the shop.</summary>
public sealed class ShopData
{
    public string shopName = "";

    [TextRef]
    public string displayName = "";

    public ShopType shopType;
    public int specialRewardNum;
    public CostType costType;

    [Ref(typeof(ItemData))]
    public string costItemName = "";

    public int costItemNum;

    /// <summary>When the count of purchases starts anew.</summary>
    public TimeResetType timeResetType;

    /// <summary>Purchases in one period; -1 is without limit.</summary>
    public int limit;

    /// <summary>Each an item and a number: "item^number".</summary>
    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public List<string> listRewardName = [];

    /// <summary>Groups of further rewards, joined by "&amp;".</summary>
    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public List<string> listSelectRewardName = [];

    [Ref(typeof(IapData))]
    public string productID = "";

    /// <summary>Lower ones come first.</summary>
    public float pricePreview;
}

public enum ShopType
{
    Pack = 0,
    Offer = 1,
    OfferAll = 2,
    TopUp = 3,
    Activity = 4,
}

/// <summary>How something is paid.</summary>
public enum CostType
{
    Item = 0,
    IAP = 1,
    Free = 2,
    AD = 3,
}

/// <summary>The data asset "all_shop".</summary>
public sealed class ShopDataList
{
    public List<ShopData> listShopData = [];
}
