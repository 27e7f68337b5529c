/*
 * Shows the first bundle of the current promotion and sells it. RefreshUI parses the bundle and
 * keeps it, and OnPurchase hands that same offer to PromoSystem, along with OnClose to run on
 * success.
 */
namespace Gridhold;

/// <summary>A promotion that sells one bundle.</summary>
public sealed class PopupPromoCommon : PopupPromo
{
    [Authored] private readonly SceneObject rewardContainer = null!;
    [Authored] private readonly ItemViewSlot rewardTemplate = null!;
    [Authored] private readonly Label textPrice = null!;

    private PromoItemArgs promoItemArgs = new();

    protected override void RefreshUI()
    {
        base.RefreshUI();
        promoItemArgs = PromoSystem.GetPromoItemArgs(Row.listRewardStr[0]);
        textPrice.Text = IAPControl.Instance.GetLocalPriceString(promoItemArgs.productID);
        rewardContainer.DestroyChildren();
        // The shards aren't part of the parsed offer; TakeReward adds them when it grants the
        // goods, so they are shown separately here.
        if (PromoSystem.Instance.GetGearReward(PromoName) is { num: > 0 } shards) rewardTemplate.Clone(rewardContainer).Init(shards.reward, shards.num);
        foreach (RewardArgs reward in promoItemArgs.listReward) rewardTemplate.Clone(rewardContainer).Init(reward.reward, reward.num);
    }

    private void OnPurchase() => PromoSystem.Instance.OnPurchasePromo(PromoName, promoItemArgs, OnClose);
}
