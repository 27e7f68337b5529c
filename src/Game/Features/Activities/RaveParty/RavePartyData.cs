namespace Gridhold;

/// <summary>A board of the rave party.</summary>
public sealed class RavePartyMapData
{
    public string mapName = "";

    /// <summary>The level at which the board is laid out.</summary>
    public int unlockLevel;

    public int gridCount;
    public List<RavePartyMapRewardData> listRavePartyMapRewardData = [];
}

public sealed class RavePartyMapRewardData
{
    /// <summary>On how many slots of the board it lies.</summary>
    public int rewardCount;

    public int divideValue;
    public int multiplyValue;
    public bool isWeaponFragment;
    public Rarity weaponQuality;

    [Ref(typeof(ItemData))]
    public string itemName = "";
}

/// <summary>What reaching levels brings.</summary>
public sealed class RavePartyRewardData
{
    public string rewardName = "";
    public int startLevel;
    public int levelInterval;
    public List<RavePartyMapRewardData> listRavePartyMapRewardData = [];
}

/// <summary>The data asset "all_rave_party_data".</summary>
public sealed class RavePartyDataCollection
{
    public List<RavePartyMapData> listRavePartyMapData = [];
    public RavePartyRewardData ravePartyRewardData = new();
}

public sealed class AllRavePartyMapData
{
    public Dictionary<string, RavePartyMapData> dictRavePartyMapData = [];
    public RavePartyRewardData ravePartyRewardData = new();

    public async Task Init()
    {
        RavePartyDataCollection all = await DataCollection.LoadAsset<RavePartyDataCollection>("all_rave_party_data");
        dictRavePartyMapData = DataCollection.Index("all_rave_party_data", all.listRavePartyMapData, row => row.mapName);
        ravePartyRewardData = all.ravePartyRewardData;
    }
}
