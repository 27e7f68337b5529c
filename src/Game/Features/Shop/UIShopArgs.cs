namespace Gridhold;

/// <summary>The tabs of the shop's page, in their order.</summary>
public enum ShopTab
{
    Offer = 0,
    Pack = 1,
    TopUp = 2,
}

/// <summary>An offer as the page shows it.</summary>
public sealed class UIShopSlotArgs
{
    public ShopData shopData = null!;

    /// <summary>Purchases in the current period.</summary>
    public int buyCount;

    /// <summary>Comes on top of what the offer holds.</summary>
    public RewardArgs? rewardArgs;

    public bool IsAvailable => shopData.limit == -1 || buyCount < shopData.limit;
}

public sealed class UIShopTabArgs : UIBaseArgs
{
    public ShopTab shopTab;

    /// <summary>The page has just been opened.</summary>
    public bool isOpen;
}

public sealed class UIShopOfferArgs : UIBaseArgs
{
    public List<UIShopSlotArgs> listOfferSlotArgs = [];

    /// <summary>Seconds until the next day.</summary>
    public int time;

    public bool isPin;
}

public sealed class UIShopPackArgs : UIBaseArgs
{
    public List<UIShopSlotArgs> listDailySlotArgs = [];
    public int dailyTime;
    public List<UIShopSlotArgs> listWeeklySlotArgs = [];
    public int weeklyTime;
    public List<UIShopSlotArgs> listMonthlySlotArgs = [];
    public int monthlyTime;

    /// <summary>What can be had once and for all.</summary>
    public List<UIShopSlotArgs> listLastingSlotArgs = [];

    public bool isPin;
}

public sealed class UIShopTopUpArgs : UIBaseArgs
{
    public List<UIShopSlotArgs> listGemSlotArgs = [];
    public List<UIShopSlotArgs> listTicketSlotArgs = [];

    /// <summary>Seconds until the next week.</summary>
    public int time;
}
