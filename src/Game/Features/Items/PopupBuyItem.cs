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

    /// <summary>Nobody holds more than the largest number, so a price beyond it can't be paid either.</summary>
    private int Price => (int)Math.Min((long)popupBuyArgs.costItemCount * buyCount, int.MaxValue);

    private void RefreshPrice()
    {
        textBuyCount.Text = Text(buyCount);
        textPrice.Text = Utility.GetNumColor(Price, ItemSystem.Instance.GetItemNum(popupBuyArgs.costItemName));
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

    /// <summary>As many as the player can pay, and one to read the price when that is none.</summary>
    private void OnMax()
    {
        int payable = ItemSystem.Instance.GetItemNum(popupBuyArgs.costItemName) / Math.Max(1, popupBuyArgs.costItemCount);
        buyCount = Math.Max(1, Math.Min(popupBuyArgs.limitCount, payable));
        RefreshPrice();
    }

    private void OnClickConfirm()
    {
        if (buyCount > popupBuyArgs.limitCount)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("popup/popup_buy_item_limit"));
            return;
        }
        // Drawn before it is paid: nobody pays for shards of gears that don't exist.
        List<RewardArgs> rewards = [new() { reward = popupBuyArgs.rewardItemName, num = popupBuyArgs.rewardItemCount * buyCount }];
        ShopSystem.CheckRandomReward(rewards);
        if (rewards.Count > 0) ItemSystem.Instance.UseItem(popupBuyArgs.costItemName, Price, () => OnPaid(rewards), null, "tip/tip_lack_item");
        else Log.Error($"=== PopupBuyItem: there is nothing behind {popupBuyArgs.rewardItemName} ===");
    }

    private void OnPaid(List<RewardArgs> rewards)
    {
        RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, () => VFXControl.Instance.OnVFXFlayerBatch(rewards), withTokens: false);
        popupBuyArgs.action?.Invoke(buyCount);
        OnClose();
    }

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);
}
