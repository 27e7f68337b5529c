namespace Gridhold;

/// <summary>A row of rewards along a counter, with a second, paid track.</summary>
public sealed class FundData
{
    public string fundName = "";

    [TextRef]
    public string fundDisplayName = "";

    public FundType fundType;

    [TextRef]
    public string subTitleLocKey = "";

    [TextRef]
    public string conditionLocKey = "";

    public int fundValue;

    /// <summary>The purchase that opens the paid track.</summary>
    [Ref(typeof(IapData))]
    public string iap = "";

    /// <summary>It starts anew at its end.</summary>
    public bool isLoop;

    [Ref(typeof(FundData))]
    public string nextFundName = "";

    public List<TierPassDataItem> listTierPassDataItem = [];

    public IapData iapData => GameData.allIap.dictIapData[iap];
}

public enum FundType
{
    Tavern = 0,
    Talent = 1,
}

public sealed class TierPassDataItem
{
    public int index;

    /// <summary>Each an item and a number: "item^number".</summary>
    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public List<string> rewardList = [];

    [Ref(typeof(ItemData), Separator = '&', End = '^')]
    public List<string> rewardListVIP = [];

    /// <summary>The count at which the tier is reached.</summary>
    public int node;
}

/// <summary>The data asset "all_fund".</summary>
public sealed class FundDataCollection
{
    public List<FundData> listFundData = [];
}

public sealed class AllFund
{
    public Dictionary<string, FundData> dictFundData = [];

    public async Task Init() =>
        dictFundData = await DataCollection.Load<FundDataCollection, string, FundData>("all_fund", all => all.listFundData, row => row.fundName);
}
