/*
 * Builds the market page's data and handles its purchases. Open waits for the page, then RefreshUI
 * lists the open slots and SortMarketSlot orders and sends them. OnClickBuy takes one of three
 * ways, free, advert or goods, and they all end in OnReward, which stores the count. The slot args
 * are shared with the views, so a count changed here is what the next click reads.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The daily market: a few goods for other goods, each so many times a day.</summary>
public sealed class MarketSystem : Singleton<MarketSystem>
{
    private readonly UIMarketArgs uiMarketArgs = new();

    private UserMarket userMarket = null!;
    private MarketPinHandler pin = null!;

    /// <summary>
    /// Needs the user data and the market table loaded, because the pin is checked at once.
    /// </summary>
    public void Init()
    {
        userMarket = GameData.userData.userMarket;
        (pin = AddComponent<MarketPinHandler>()).Init();
    }

    public void Open() => OpenPage().Forget();

    public void RefreshUI()
    {
        uiMarketArgs.time = TimeManager.Instance.GetSecondUntilNextDay();
        // Slots behind a locked feature are left out. The key's third part must be a number:
        // "a_b_3" gives index 3, and a key with fewer parts throws.
        uiMarketArgs.listMarketSlot = [.. GameData.allMarket.dictMarketData.Where(static row => IsOpen(row.Value)).Select(row => new UIMarketSlotArgs
        {
            index = int.Parse(row.Key.Split('_')[2], CultureInfo.InvariantCulture),
            marketData = row.Value,
            buyCount = userMarket.dictMarketSlot.GetValueOrDefault(row.Value.marketName),
        })];
        SortMarketSlot();
    }

    /// <summary>What can still be had comes first.</summary>
    public void SortMarketSlot()
    {
        // False sorts before true, so with slot 1 sold out and slots 2 and 3 open the order
        // becomes 2, 3, 1.
        uiMarketArgs.listMarketSlot.Sort(static (a, b) => (!a.IsAvailable, a.index).CompareTo((!b.IsAvailable, b.index)));
        EventManager.TriggerEvent(EventNameMarket.EVENT_MARKET_REFRESH_UI, uiMarketArgs);
    }

    public void OnClickBuy(UIMarketSlotArgs args)
    {
        // A sold-out stall can still pass its click on, so the limit is enforced here.
        if (!args.IsAvailable) return;
        MarketData slot = args.marketData;
        // Tested before the cost type, so a free first purchase needs neither advert nor goods.
        // The pin is checked after OnReward, when the stored count puts the dot out.
        if (args.IsFree)
        {
            OnReward(args, 1, true);
            pin.CheckMarketPin();
        }
        else if (slot.costType == MarketCostType.AD)
        {
            // Counting and granting wait in the callback; until it runs, nothing has changed.
            AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaMarketExchange], () => OnReward(args, 1, true));
        }
        else
        {
            (RewardArgs goods, RewardArgs cost) = (RewardArgs.Parse(slot.rewardItemName), RewardArgs.Parse(slot.costItemName));
            // The popup may sell only what is left: with a limit of 5 and 2 bought, 3. Its
            // callback passes false, so OnReward counts the purchase and grants nothing.
            PopupManager.Instance.OnPopup(new PopupBuyItemArgs
            {
                target = "popup_buy_item",
                rewardItemName = goods.reward,
                rewardItemCount = goods.num,
                costItemName = cost.reward,
                costItemCount = cost.num,
                limitCount = slot.limitCount - args.buyCount,
                action = count => OnReward(args, count, false),
            });
        }
    }

    /// <summary>Counts purchases and, unless somebody else has done it, grants them.</summary>
    public void OnReward(UIMarketSlotArgs args, int buyCount, bool needReward)
    {
        MarketData slot = args.marketData;
        // The saved count and the one on the page are set together, since IsAvailable and IsFree
        // read the latter. A slot not bought today starts from 0.
        args.buyCount = userMarket.dictMarketSlot[slot.marketName] = userMarket.dictMarketSlot.GetValueOrDefault(slot.marketName) + buyCount;
        ActionArgs.Raise(ActionType.MarketBuy);
        if (needReward)
        {
            RewardArgs goods = RewardArgs.Parse(slot.rewardItemName);
            goods.num *= buyCount;
            List<RewardArgs> rewards = [goods];
            ShopSystem.CheckRandomReward(rewards);
            RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, () => VFXControl.Instance.OnVFXFlayerBatch(rewards));
        }
        // While some are left the order stands and one stall is redrawn. The last purchase moves
        // the slot to the end, which takes a new sort and a full refresh.
        if (args.IsAvailable) EventManager.TriggerEvent(EventNameMarket.EVENT_MARKET_REFRESH_SLOT, args);
        else SortMarketSlot();
    }

    public static bool IsOpen(MarketData slot) => slot.featureType == FeatureType.None || GlobalFeatureData.CheckIsUnlock(slot.featureType);

    /// <summary>
    /// The page starts listening in its OnCreate, so a refresh sent before OpenUI has finished
    /// would reach nobody.
    /// </summary>
    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("market", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_market", ["coin", "gem"]);
        RefreshUI();
    }
}
