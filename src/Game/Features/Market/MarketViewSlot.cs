/*
 * Draws one market slot and passes its click to MarketSystem. UIMarket calls OnInit when it makes
 * the stall and again after a purchase, so OnInit sets each marker on or off afresh. What shows
 * depends on three questions: is anything left, is the next one free, and is the price an item or
 * an advert.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A stall of the market: its goods, its price, and how many are left.</summary>
public sealed class MarketViewSlot : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textCost = null!;
    [Authored] private readonly Label textLimit = null!;
    [Authored] private readonly Image imgCost = null!;
    [Authored] private readonly SceneObject objHubFree = null!;
    [Authored] private readonly SceneObject objHubCost = null!;
    [Authored] private readonly SceneObject objAd = null!;
    [Authored] private readonly SceneObject objGift = null!;
    [Authored] private readonly SceneObject objLimit = null!;
    [Authored] private readonly ItemViewSlot itemViewSlot = null!;
    [Authored] private readonly SceneObject objPin = null!;

    /// <summary>
    /// The same object that MarketSystem.OnReward updates, so a click carries the current count.
    /// </summary>
    private UIMarketSlotArgs args = null!;

    public void OnInit(UIMarketSlotArgs args)
    {
        this.args = args;
        MarketData slot = args.marketData;
        RewardArgs goods = RewardArgs.Parse(slot.rewardItemName);
        textName.Text = LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[goods.reward].displayName);
        itemViewSlot.Init(goods.reward, goods.num);
        // With a limit of 5 and 2 bought, the text gets 3 and 5.
        textLimit.Text = LocalizationUtility.GetLocalization("dynamic/remaining_x_y", Text(slot.limitCount - args.buyCount), Text(slot.limitCount));
        // A slot priced in items still counts as not for items while its first purchase is free:
        // the free hub and the gift show, and the price stays hidden.
        bool isForItems = !args.IsFree && slot.costType == MarketCostType.Item;
        objPin.Active = args is { IsAvailable: true, IsFree: true };
        // Once sold out, this marker replaces both hubs.
        objLimit.Active = !args.IsAvailable;
        objHubCost.Active = args.IsAvailable && isForItems;
        objHubFree.Active = args.IsAvailable && !isForItems;
        objGift.Active = args.IsFree;
        objAd.Active = !args.IsFree && slot.costType == MarketCostType.AD;
        // For a gift or an advert the cost string is not parsed, so it need not hold an item.
        if (!isForItems) return;
        RewardArgs cost = RewardArgs.Parse(slot.costItemName);
        textCost.Text = Text(cost.num);
        GameAssetsManager.Instance.AssignIcon(cost.reward, imgCost);
    }

    public int GetIndex() => args.index;

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);

    private void OnClickBuy() => MarketSystem.Instance.OnClickBuy(args);
}
