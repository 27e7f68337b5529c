namespace Gridhold;

/// <summary>What is shown for a kind of ad.</summary>
public sealed class AdData
{
    public AdType adType;
    public HVCOPSNode hvNode;
}

/// <summary>The data asset "all_ad".</summary>
public sealed class AdDataCollection
{
    public List<AdData> listAdData = [];
}

public sealed class AllAd
{
    public Dictionary<AdType, AdData> dictAdData = [];

    public async Task Init() =>
        dictAdData = await DataCollection.Load<AdDataCollection, AdType, AdData>("all_ad", all => all.listAdData, row => row.adType);
}
