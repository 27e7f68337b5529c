namespace Gridhold;

/// <summary>An offer that something the player does sets off.</summary>
public sealed class PromoData
{
    /// <summary>Its last part, after a "_", is a number.</summary>
    public string promoName = "";

    [TextRef]
    public string displayName = "";

    public PromoType promoType;
    public bool isCustomReward;
    public int chapterID;
    public int levelID;
    public PromoUnlockType unlockType;
    public Rarity rarity;
    public bool isPopup;
    public bool isPopupOnLogin;
    public int popupLimit;
    public PromoResetType timeResetType;

    /// <summary>Hours; -1 is without end.</summary>
    public int duration;

    /// <summary>Each "cost type+product+rewards".</summary>
    public List<string> listRewardStr = [];

    /// <summary>It can't start any more once this one has.</summary>
    [Ref(typeof(PromoData))]
    public string prevRemovePromoName = "";
}

public enum PromoType
{
    Breakthrough = 0,
    Gear = 1,
    Endless = 2,
}

/// <summary>The data asset "all_promo".</summary>
public sealed class PromoDataCollection
{
    public List<PromoData> listPromoData = [];
}

public sealed class AllPromo
{
    public Dictionary<string, PromoData> dictPromoData = [];

    public async Task Init() =>
        dictPromoData = await DataCollection.Load<PromoDataCollection, string, PromoData>("all_promo", all => all.listPromoData, row => row.promoName);
}
