/*
 * Sells offers and grants their goods. OnPurchasePromo checks that the promotion can still be
 * bought, then charges for it, shows an ad or grants at once; these paths meet in TakeReward,
 * which counts the purchase, updates the live list and hands out the rewards. A late payment skips
 * the check and enters at OnPaid, through the handlers that SetLateGoods registers. A buyCount of
 * 0 means not yet sold out, and buyIndex is the step of a chain that is due.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Selling. What is paid for is counted and granted at once.</summary>
public sealed partial class PromoSystem
{
    /// <summary>Reads "cost type+product+rewards".</summary>
    public static PromoItemArgs GetPromoItemArgs(string offer) => offer.Split('+') is [var cost, var product, var rewards]
        ? new() { costType = (CostType)int.Parse(cost, CultureInfo.InvariantCulture), productID = product, listReward = [.. rewards.Split('&').Select(RewardArgs.Parse)] }
        : throw new FormatException($"{offer} isn't a cost, a product and rewards");

    /// <summary>The shards of the gear that set the promotion off come on top.</summary>
    public RewardArgs? GetGearReward(string promoName)
    {
        // Only a promotion set off by new gear stores an item name; without one there are no
        // shards.
        if (userPromo.dictPromo.GetValueOrDefault(promoName)?.rewardItemName is not { Length: > 0 } shard) return null;
        // A name ending in "_3" gives index 3; int.Parse throws if the last part isn't a number.
        int index = int.Parse(promoName.Split('_')[^1], CultureInfo.InvariantCulture);
        return new() { reward = shard, num = MetaFormula.GetShardPromoCount(index, GameData.allPromo.dictPromoData[promoName].unlockType) };
    }

    /// <summary>
    /// One counted purchase uses a promotion up. The second of endTime itself still counts as in
    /// time.
    /// </summary>
    public bool CheckCanBuy(string promoName) =>
        userPromo.dictPromo.GetValueOrDefault(promoName) is { buyCount: < 1 } promo && (promo.endTime == -1 || promo.endTime >= Now);

    public void OnPurchasePromo(string promoName, PromoItemArgs offer, Action? onSuccess)
    {
        if (CheckCanBuy(promoName)) Pay(promoName, offer, false, onSuccess);
    }

    /// <summary>Buys a step of a chain, if its turn has come.</summary>
    public void OnPurchasePromo(string promoName, PromoItemArgs offer, int index, Action? onSuccess)
    {
        // A repeated click asks for a step that is no longer due and is dropped, which keeps the
        // chain in order.
        if (!CheckCanBuy(promoName) || index != userPromo.dictPromo[promoName].buyIndex) return;
        if (offer.costType == CostType.IAP) Pay(promoName, offer, true, onSuccess);
        else if (offer.costType == CostType.Free) TakeReward(promoName, offer.listReward, true, onSuccess);
        else if (offer.costType == CostType.AD) AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaPromoReward], () => TakeReward(promoName, offer.listReward, true, onSuccess));
    }

    /// <summary>
    /// A single offer counts as bought at once. A chain moves buyIndex first and raises buyCount
    /// only after its last step: with 3 steps, buyIndex goes from 2 to 3 and the chain is used up.
    /// </summary>
    public void TakeReward(string promoName, List<RewardArgs> rewards, bool isEndless, Action? onSuccess)
    {
        PromoData row = GameData.allPromo.dictPromoData[promoName];
        // A copy, so that the shards don't end up in the offer's own list, which a late payment
        // handler keeps and would grant again.
        List<RewardArgs> all = [.. rewards];
        if (GetGearReward(promoName) is { num: > 0 } shards) all.Add(shards);
        // A payment that came late may find its promotion gone; the goods are the player's all the same.
        if (userPromo.dictPromo.TryGetValue(promoName, out UserPromoData? promo) && (!isEndless || ++promo.buyIndex >= row.listRewardStr.Count)) promo.buyCount++;
        // True for a promotion that is used up, expired or without a record.
        if (!CheckCanBuy(promoName)) dictPromo[row.promoType].Remove(promoName);
        // Popups would cover the rewards: they close, and a chain comes back for its next step.
        onSuccess?.Invoke();
        // The callback checks again, as the chain may have run out by the time it is called.
        RewardSystem.Instance.OnReward(all, Game.Instance.CurrentState == GameStates.Home ? RewardViewType.Overlay : RewardViewType.None, () =>
        {
            if (isEndless && CheckCanBuy(promoName)) OnPopupPromo(row.promoType, promoName);
        });
        if (dictPromo[row.promoType].Count == 0) EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_REFRESH_ENTRANCE);
        ActionArgs.Raise(ActionType.UpdatePromo);
    }

    private void Pay(string promoName, PromoItemArgs offer, bool isEndless, Action? onSuccess) =>
        IAPControl.Instance.OnPurchaseConsumable(offer.productID, () => OnPaid(promoName, offer, isEndless, onSuccess), null);

    /// <summary>
    /// Only real payments come through here, so free and ad steps don't count as a recharge.
    /// </summary>
    private void OnPaid(string promoName, PromoItemArgs offer, bool isEndless, Action? onSuccess)
    {
        VipSystem.Instance.OnRecharge();
        TakeReward(promoName, offer.listReward, isEndless, onSuccess);
    }

    /// <summary>
    /// Covers each paid offer in the tables, live or not, because a payment can arrive after its
    /// promotion has ended. No popup is waiting then, so the success callback is null.
    /// </summary>
    private void SetLateGoods()
    {
        foreach ((string name, PromoData row) in GameData.allPromo.dictPromoData)
        {
            foreach (PromoItemArgs offer in row.listRewardStr.Select(GetPromoItemArgs).Where(static offer => offer.costType == CostType.IAP))
            {
                IAPControl.Instance.SetLateGoods(offer.productID, () => OnPaid(name, offer, row.promoType == PromoType.Endless, null));
            }
        }
    }
}
