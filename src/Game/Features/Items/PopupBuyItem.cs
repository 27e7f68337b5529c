using System.Globalization;

namespace Gridhold;

/// <summary>An item that is sold for another one, piece by piece.</summary>
public sealed class PopupBuyItemArgs : PopupArgs
{
    public string rewardItemName = "";

    /// <summary>How many the player gets for each unit.</summary>
    public int rewardItemCount = 1;

    public string costItemName = "";

    /// <summary>What each unit costs.</summary>
    public int costItemCount;

    /// <summary>The most units at once.</summary>
    public int limitCount = 1;

    /// <summary>Gets the units that were bought.</summary>
    public Action<int>? action;
}

/// <summary>Sells as many of an item as the player likes.</summary>
public sealed class PopupBuyItem : PopupBase
{
    private const string RandomShard = "item_shard_gear_random";

    [Authored] private readonly ItemViewSlot itemViewSlot = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textHaveCount = null!;
    [Authored] private readonly Label textBuyCount = null!;
    [Authored] private readonly Label textPrice = null!;
    [Authored] private readonly Image imgCost = null!;

    private PopupBuyItemArgs popupBuyArgs = null!;
    private int buyCount = 1;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupBuyArgs = (args as PopupBuyItemArgs)!;
        string reward = popupBuyArgs.rewardItemName;
        itemViewSlot.Init(reward, popupBuyArgs.rewardItemCount);
        textName.Text = LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[reward].displayName);
        textHaveCount.Text = LocalizationUtility.GetLocalization("popup/popup_buy_item_count", Text(ItemSystem.Instance.GetItemNum(reward)));
        GameAssetsManager.Instance.AssignIcon(popupBuyArgs.costItemName, imgCost);
        RefreshPrice();
    }

    private void RefreshPrice()
    {
        textBuyCount.Text = Text(buyCount);
        textPrice.Text = Utility.GetNumColor(popupBuyArgs.costItemCount * buyCount, ItemSystem.Instance.GetItemNum(popupBuyArgs.costItemName));
    }

    private void OnReduce()
    {
        if (buyCount > 1) buyCount--;
        RefreshPrice();
    }

    private void OnAdd()
    {
        if (buyCount < popupBuyArgs.limitCount) buyCount++;
        else TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("popup/popup_buy_item_limit"));
        RefreshPrice();
    }

    private void OnMax()
    {
        buyCount = popupBuyArgs.limitCount;
        RefreshPrice();
    }

    private void OnClickConfirm() =>
        ItemSystem.Instance.UseItem(popupBuyArgs.costItemName, popupBuyArgs.costItemCount * buyCount, OnPaid, null, "tip/tip_lack_item");

    private void OnPaid()
    {
        RewardSystem.Instance.OnReward(GetRewards(), RewardViewType.Overlay, null);
        popupBuyArgs.action?.Invoke(buyCount);
        OnClose();
    }

    private List<RewardArgs> GetRewards()
    {
        (string item, int count) = (popupBuyArgs.rewardItemName, popupBuyArgs.rewardItemCount * buyCount);
        if (!item.Contains(RandomShard, StringComparison.Ordinal)) return [new() { reward = item, num = count }];
        Rarity rarity = GameData.allItem.dictItemData[item].rarity;
        List<GearArgs> gears = [.. GameData.allGear[GearType.Gear].Values.Where(gear => gear.rarity == rarity)];
        return [.. Enumerable.Range(0, count).Select(_ => new RewardArgs { reward = ConstantItem.SHARD_GEAR_HEAD + Rng.Rules.Pick(gears).gearName, num = 1 })];
    }

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);
}
