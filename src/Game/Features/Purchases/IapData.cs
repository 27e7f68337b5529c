/*
 * Loads the products sold for money from "all_iap" into a dictionary keyed by productID.
 * AllIap.Init has to finish before a price is asked for, since IAPControl.PriceText throws on a
 * missing key.
 */
namespace Gridhold;

/// <summary>Something that is bought with money.</summary>
public sealed class IapData
{
    public string productID = "";
    public float priceUSD;
}

/// <summary>The data asset "all_iap".</summary>
public sealed class IapDataCollection
{
    public List<IapData> listIapData = [];
}

public sealed class AllIap
{
    public Dictionary<string, IapData> dictIapData = [];

    public async Task Init() =>
        dictIapData = await DataCollection.Load<IapDataCollection, string, IapData>("all_iap", all => all.listIapData, row => row.productID);
}
