/*
 * Plain rows for packs, exchange and tasks, which ActivitySystem turns into popups and rewards.
 */
namespace Gridhold;

/// <summary>The packs an event sells.</summary>
public sealed class ActivityPackData
{
    public string activityPackName = "";

    [TextRef]
    public string displayName = "";

    [TextRef]
    public string description = "";

    [Ref(typeof(ShopData), "shop_")]
    public List<string> listShopName = [];
}

/// <summary>What an event's tokens are exchanged for.</summary>
public sealed class ActivityExchangeData
{
    public string activityExchangeName = "";
    public List<ActivityExchangeSlotData> listActivityExchangeSlotData = [];
}

public sealed class ActivityExchangeSlotData
{
    public int exchangeCount;
    /// <summary>
    /// The shown item is then a gear from the player's record: the mythic one if isActivityWeapon
    /// is set, otherwise the exchange gear.
    /// </summary>
    public bool isWeapon;
    public bool isActivityWeapon;

    [Ref(typeof(ItemData))]
    public string itemName = "";

    /// <summary>
    /// Counts purchases, not items: with a limit of 5 and 2 bought, 3 are left, each bringing
    /// exchangeCount items.
    /// </summary>
    public int limitCount;
    public int consumeCount;
}

public sealed class ActivityTaskData
{
    public string activityTaskName = "";
    public List<ActivityTaskSlotData> listActivityTaskSlotData = [];
}

public sealed class ActivityTaskSlotData
{
    /// <summary>
    /// The key of the task in the player's record, so it must be unique within the list.
    /// </summary>
    public int index;
    public int targetNum;

    [Ref(typeof(TaskBaseData))]
    public string taskBaseName = "";

    /// <summary>Each "item&amp;number".</summary>
    public List<string> listReward = [];

    public int keyRewardCount;
}
