namespace Gridhold;

/// <summary>A slot of the daily market.</summary>
public sealed class MarketData
{
    /// <summary>Its third part, between the "_", is the place on the page.</summary>
    public string marketName = "";

    public bool isFirstFree;

    /// <summary>The slot waits for this feature.</summary>
    public FeatureType featureType;

    public MarketCostType costType;

    /// <summary>Purchases a day.</summary>
    public int limitCount;

    /// <summary>"item^number"</summary>
    public string costItemName = "";

    /// <summary>"item^number"</summary>
    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public string rewardItemName = "";
}

public enum MarketCostType
{
    Item = 0,
    AD = 1,
}

/// <summary>The data asset "all_market".</summary>
public sealed class MarketDataCollection
{
    public List<MarketData> listMarketData = [];
}

public sealed class AllMarket
{
    public Dictionary<string, MarketData> dictMarketData = [];

    public async Task Init() =>
        dictMarketData = await DataCollection.Load<MarketDataCollection, string, MarketData>("all_market", all => all.listMarketData, row => row.marketName);
}
