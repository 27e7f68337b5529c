/*
 * Draws one step of a chain and passes a click on with the step's offer and index. Init fills in
 * the goods and the cost, then SetLock marks the step as taken, locked or open. The marks are more
 * than looks: OnClick reads their active state to decide whether the step can be bought.
 */
namespace Gridhold;

/// <summary>A step of a chain: its goods, what they cost, and whether their turn has come.</summary>
public sealed class PromoEndlessSlot : Component
{
    [Authored] private readonly ItemViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly SceneObject objFree = null!;
    [Authored] private readonly SceneObject objAD = null!;
    [Authored] private readonly SceneObject objIap = null!;
    [Authored] private readonly SceneObject objNext = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objGet = null!;
    [Authored] private readonly Label textIap = null!;

    private PromoItemArgs promoArgs = new();
    private Action<PromoItemArgs, int>? onBuy;
    private int index;

    public void Init(PromoItemArgs offer, int index, int maxCount, Action<PromoItemArgs, int> onBuy)
    {
        (promoArgs, this.index, this.onBuy) = (offer, index, onBuy);
        rectTransform.DestroyChildren();
        foreach (RewardArgs reward in offer.listReward) slotTemplate.Clone(rectTransform).Init(reward.reward, reward.num);
        // The last step has nothing after it: of 5 steps, index 4 hides this.
        objNext.Active = index < maxCount - 1;
        objFree.Active = offer.costType == CostType.Free;
        objAD.Active = offer.costType == CostType.AD;
        objIap.Active = offer.costType == CostType.IAP;
        // Only a step paid with money has a price, so the product isn't looked up for free or ad
        // steps.
        if (objIap.Active) textIap.Text = IAPControl.Instance.GetLocalPriceString(offer.productID);
    }

    /// <summary>
    /// Has to follow Init, which would turn the cost of a taken step back on.
    /// </summary>
    public void SetLock(bool isLock, bool isGet)
    {
        objGet.Active = isGet;
        // Taken wins over locked, so the two marks don't show together.
        objLock.Active = isLock && !isGet;
        if (isGet) objFree.Active = objAD.Active = objIap.Active = false;
    }

    private void OnClick()
    {
        if (!objLock.Active && !objGet.Active) onBuy?.Invoke(promoArgs, index);
    }
}
