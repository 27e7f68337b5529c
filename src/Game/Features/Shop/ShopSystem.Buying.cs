namespace Gridhold;

/// <summary>Selling. What is paid for is counted and granted at once, before anybody waits for anything.</summary>
public sealed partial class ShopSystem
{
    public void OnBuyItem(UIShopSlotArgs args, Action? onSuccess)
    {
        ShopData row = args.shopData;
        if (row.costType != CostType.Item || !CheckAvailable(args)) return;
        ItemSystem.Instance.UseItem(row.costItemName, row.costItemNum, () => Grant(args, onSuccess), null, "tip/tip_lack_item");
    }

    public void OnBuyFree(UIShopSlotArgs args, Action? onSuccess)
    {
        if (args.shopData.costType == CostType.Free && CheckAvailable(args)) Grant(args, onSuccess);
    }

    public void OnBuyIap(UIShopSlotArgs args, Action? onSuccess)
    {
        if (args.shopData.costType != CostType.IAP || !CheckAvailable(args)) return;
        IAPControl.Instance.OnPurchaseConsumable(args.shopData.productID, () => GrantPaid(args, onSuccess), OnFailed);
    }

    /// <summary>All offers of the day for one price.</summary>
    public void OnBuyAllOffer()
    {
        if (CanBuyAll(uiShopOfferArgs)) IAPControl.Instance.OnPurchaseConsumable(GetAllOfferProductID(), GrantAllOffers, OnFailed);
    }

    public static string GetAllOfferProductID() => Rows(ShopType.OfferAll).FirstOrDefault()?.productID ?? "";

    /// <summary>Once one of them was paid for singly, the price isn't fair any more.</summary>
    public static bool CanBuyAll(UIShopOfferArgs args) =>
        Rows(ShopType.OfferAll).FirstOrDefault() is { } all && Instance.CreateSlot(all).IsAvailable
        && args.listOfferSlotArgs.TrueForAll(static slot => slot.IsAvailable || slot.shopData.costType == CostType.Free);

    /// <summary>What an offer holds.</summary>
    public static List<RewardArgs> GetShopSlot(ShopData row) =>
        [.. row.listRewardName.Concat(row.listSelectRewardName.SelectMany(static group => group.Split('&'))).Select(RewardArgs.Parse)];

    /// <summary>Turns shards of any gear into those of certain ones, drawn one by one among the gears of their rarity.</summary>
    public static void CheckRandomReward(List<RewardArgs> rewards)
    {
        List<RewardArgs> drawn = [];
        foreach (RewardArgs reward in rewards.Where(IsRandom))
        {
            Rarity rarity = GameData.allItem.dictItemData[reward.reward].rarity;
            List<GearArgs> gears = GearUtil.GetGears(rarity);
            for (int i = 0; i < reward.num && gears.Count > 0; i++)
            {
                string shard = ConstantItem.SHARD_GEAR_HEAD + Rng.Rules.Pick(gears).gearName;
                if (drawn.Find(each => each.reward == shard) is { } known) known.num++;
                else drawn.Add(new() { reward = shard, num = 1 });
            }
        }
        rewards.RemoveAll(IsRandom);
        rewards.AddRange(drawn);
    }

    public void UpdateUserShopSlot(UIShopSlotArgs args)
    {
        ShopData row = args.shopData;
        if (!userShop.dictShopSlot.TryGetValue(row.shopName, out UserShopSlotData? slot))
        {
            userShop.dictShopSlot[row.shopName] = slot = new() { resetType = (int)row.timeResetType };
        }
        args.buyCount = ++slot.buyCount;
        ActionArgs.Raise(ActionType.ShopBuy);
    }

    private static bool IsRandom(RewardArgs reward) => reward.reward.Contains("item_shard_gear_random", StringComparison.Ordinal);

    private static void OnFailed() => Log.Info("购买失败");

    private static bool CheckAvailable(UIShopSlotArgs args)
    {
        if (!args.IsAvailable) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_purchase_limit"));
        return args.IsAvailable;
    }

    /// <summary>It is paid for with money: counts and grants it.</summary>
    public void GrantPaid(UIShopSlotArgs args, Action? onSuccess)
    {
        Log.Info("购买成功");
        VipSystem.Instance.OnRecharge();
        Grant(args, onSuccess);
    }

    private void Grant(UIShopSlotArgs args, Action? onSuccess)
    {
        ShopData row = args.shopData;
        List<RewardArgs> rewards = GetShopSlot(row);
        CheckRandomReward(rewards);
        if (args.rewardArgs is not null) rewards.Add(args.rewardArgs);
        if (row.shopType == ShopType.TopUp && !userShop.dictShopSlot.ContainsKey(row.shopName)) rewards[0].num *= 2;
        UpdateUserShopSlot(args);
        Show(rewards, () =>
        {
            onSuccess?.Invoke();
            if (row.shopType != ShopType.Activity) Refresh();
        });
    }

    private void GrantAllOffers()
    {
        Log.Info("购买成功");
        VipSystem.Instance.OnRecharge();
        List<RewardArgs> rewards = [];
        foreach (UIShopSlotArgs slot in uiShopOfferArgs.listOfferSlotArgs)
        {
            // A payment that took its time has paid for all offers, whatever was bought meanwhile. Free ones come once.
            if (!slot.IsAvailable && slot.shopData.costType == CostType.Free) continue;
            rewards.AddRange(GetShopSlot(slot.shopData));
            UpdateUserShopSlot(slot);
        }
        if (Rows(ShopType.OfferAll).FirstOrDefault() is { } all) UpdateUserShopSlot(CreateSlot(all));
        CheckRandomReward(rewards);
        Show(rewards, Refresh);
    }

    /// <summary>Grants and saves at once. In a battle nothing may cover the field, and nobody closes a page.</summary>
    private void Show(List<RewardArgs> rewards, Action onClose)
    {
        RefreshPins();
        RewardSystem.Instance.OnReward(rewards, Game.Instance.CurrentState == GameStates.Home ? RewardViewType.Overlay : RewardViewType.None, () =>
        {
            VFXControl.Instance.OnVFXFlayerBatch(rewards);
            onClose();
        });
    }

    /// <summary>Draws the page anew, if it was ever opened.</summary>
    private void Refresh() => OnTab(currentTab, false);

    private void SetLateGoods()
    {
        foreach (ShopData row in Enum.GetValues<ShopType>().SelectMany(Rows).Where(static row => row.costType == CostType.IAP))
        {
            if (row.shopType == ShopType.OfferAll) IAPControl.Instance.SetLateGoods(row.productID, GrantAllOffers);
            else IAPControl.Instance.SetLateGoods(row.productID, () => GrantPaid(FindSlot(row), null));
        }
    }

    /// <summary>The slot on the page, so that it shows what was bought.</summary>
    private UIShopSlotArgs FindSlot(ShopData row) =>
        new[]
        {
            uiShopPackArgs.listDailySlotArgs, uiShopPackArgs.listWeeklySlotArgs, uiShopPackArgs.listMonthlySlotArgs, uiShopPackArgs.listLastingSlotArgs,
            uiShopTopUpArgs.listGemSlotArgs, uiShopTopUpArgs.listTicketSlotArgs, uiShopOfferArgs.listOfferSlotArgs,
        }.SelectMany(static slots => slots).FirstOrDefault(slot => slot.shopData == row) ?? CreateSlot(row);
}
