/*
 * Decides what is worth buying from the shop's offers, the market stalls, the energy page and the
 * event's exchange, and taps it. The tests compare what the player owns with prices and limits in
 * the game's data and change nothing. The methods that take a Bot do at most one thing per call
 * and return whether they did, so they have to be called again for the next purchase. They work on
 * the buttons in the shared list, and tried remembers what was done already.
 */
namespace Gridhold.Workshop;

/// <summary>What coins and gems are spent on, beside talents and research.</summary>
public sealed partial class HomeHand
{
    /// <summary>Some coins stay for the talents.</summary>
    private const int COINS_FOR_TALENTS = 2000;

    /// <summary>Coins are worth more as gears once there are so many.</summary>
    private static bool WantsToken() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Tavern) && Count(ConstantItem.COIN) >= COINS_FOR_TALENTS + TavernUtil.tokenCost;

    /// <summary>One of the team can't grow any more without a star.</summary>
    private static bool WantsStars() => User.userGear.listEquipGear.Exists(static gear =>
        User.userGear.dictGear[gear] is { } args && args.level >= MetaFormula.GetGearUpgradeNeedLevel(args.star)
        && MetaFormula.GetStarNumByStar(args.star) > Count(ConstantItem.TOKEN_STAR));

    /// <summary>
    /// The order matters: the offers are looked at only once both the shop and its offer tab are
    /// unlocked.
    /// </summary>
    private static bool WantsOffer() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Shop) && ShopUtil.IsUnlock(ShopTab.Offer) && ShopSystem.Instance.uiShopOfferArgs.listOfferSlotArgs.Exists(IsWorthIt);

    /// <summary>
    /// Looks through all the market's data, not just the stalls that have a button now, so it can
    /// be true while nothing on the screen is worth a tap.
    /// </summary>
    private bool WantsStall() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Market) && GameData.allMarket.dictMarketData.Values.Any(IsWorthIt);

    /// <summary>The dearest thing of use that can be paid.</summary>
    private static bool IsWorthIt(UIShopSlotArgs offer) =>
        offer is { IsAvailable: true, shopData: { costType: CostType.Item } row } && Count(row.costItemName) >= row.costItemNum && IsOfUse(row.listRewardName[0]);

    /// <summary>
    /// A stall with no entry among the purchases counts as bought 0 times; with a limit of 2 it
    /// drops out after the second.
    /// </summary>
    private bool IsWorthIt(MarketData stall)
    {
        if (!MarketSystem.IsOpen(stall) || User.userMarket.dictMarketSlot.GetValueOrDefault(stall.marketName) >= stall.limitCount) return false;
        // Settled before the price is parsed: here only the crew's help counts, whatever the
        // reward is.
        if (stall.costType == MarketCostType.AD) return TakesHelp;
        RewardArgs cost = RewardArgs.Parse(stall.costItemName);
        // Stars have to be needed, but a price in tokens that only stalls take is paid for any
        // reward.
        return Count(cost.reward) >= cost.num && (IsOfUse(stall.rewardItemName) || OnlyForStalls(cost.reward));
    }

    /// <summary>Nothing else takes them.</summary>
    private static bool OnlyForStalls(string item) => item is ConstantItem.TOKEN_PET or ConstantItem.KEY_RECRUIT_1 or ConstantItem.KEY_RECRUIT_2;

    /// <summary>
    /// Only the start of the name is compared, so whatever follows the token's name makes no
    /// difference.
    /// </summary>
    private static bool IsOfUse(string goods) => WantsStars() && goods.StartsWith(ConstantItem.TOKEN_STAR, StringComparison.Ordinal);

    private bool BuyOffer(Bot bot)
    {
        // The position in the list of offers is matched with the slot's place among its siblings,
        // so both have to keep the same order. Without a worthy offer it is -1, and nothing is
        // tapped.
        int wanted = ShopSystem.Instance.uiShopOfferArgs.listOfferSlotArgs.FindIndex(IsWorthIt);
        return wanted >= 0 && Tap(bot, buttons.Find(button => button.Object.GetComponentInParent<ShopViewSlot>()?.Object.SiblingIndex == wanted));
    }

    private bool BuyStall(Bot bot)
    {
        foreach (Button stall in buttons.Where(static button => button.GetComponent<MarketViewSlot>() is not null))
        {
            int number = stall.GetComponent<MarketViewSlot>()!.GetIndex();
            // The index is padded to two digits to form the key: 3 becomes market_slot_03.
            if (IsWorthIt(GameData.allMarket.dictMarketData[FormattableString.Invariant($"market_slot_{number:00}")])) return Tap(bot, stall);
        }
        // Reached when no stall in the list of buttons is worth it. The entry in tried allows a
        // single drag until it is removed, so the bot doesn't go on dragging for a stall it can't
        // reach.
        if (!WantsStall() || !tried.Add("stalls further down")) return false;
        // On a screen 2000 high the finger goes from 500 to 1300.
        bot.Drag("the stalls", new(Screen.Width / 2f, Screen.Height * 0.25f), new(Screen.Width / 2f, Screen.Height * 0.65f));
        bot.Wait(0.6);
        return true;
    }

    /// <summary>The crew brings some for nothing, twice a day.</summary>
    private bool CanRefill() => TakesHelp && User.userEnergy.dailyAdEnergy < EnergySystem.AD_ENERGY_DAILY_LIMIT;

    /// <summary>
    /// Once the day's limit is reached or help is declined, only closing is left.
    /// </summary>
    private bool AtEnergy(Bot bot) => (CanRefill() && Tap(bot, "row/")) || Tap(bot, "btnClose");

    /// <summary>There is something on offer that the event's tokens pay.</summary>
    private static bool WantsExchange() =>
        ActivitySystem.Instance.GetRecord(ActivityType.Short) is { marketData: { } bought }
        && GameData.allActivity.activityShortExchangeData!.listActivityExchangeSlotData
            .Where((slot, index) => bought.GetValueOrDefault(index) < slot.limitCount && slot.consumeCount <= Count(ActivitySystem.GetTokenName(ActivityViewType.RaveParty))).Any();

    /// <summary>
    /// Buys from one payable slot per call, and closes the page when none can be tapped.
    /// </summary>
    private bool AtExchange(Bot bot) => Tap(bot, buttons.Find(static slot => slot.GetComponent<ActivityExchangeSlot>() is not null && IsPayable(slot))) || Tap(bot, "btnClose");

    /// <summary>A price that the player can't pay is red.</summary>
    private static bool IsPayable(Button slot) =>
        slot.Object.Find("objHubCost") is { Active: true } price && price.GetComponentsInChildren<Label>().All(static label => !label.Text.Contains("red", StringComparison.Ordinal));
}
