/*
 * Draws the steps of the current chain and marks the one that is due. PromoSystem compares a
 * bought step with buyIndex again before it sells.
 */
namespace Gridhold;

/// <summary>A promotion with a chain of bundles, one after the other.</summary>
public sealed class PopupPromoEndless : PopupPromo
{
    [Authored] private readonly PromoEndlessSlot slotTemplate = null!;
    [Authored] private readonly SceneObject containerStep = null!;

    protected override void RefreshUI()
    {
        base.RefreshUI();
        containerStep.DestroyChildren();
        List<string> steps = Row.listRewardStr;
        int next = User(PromoName).buyIndex;
        for (int i = 0; i < steps.Count; i++)
        {
            PromoEndlessSlot slot = slotTemplate.Clone(containerStep);
            slot.Init(PromoSystem.GetPromoItemArgs(steps[i]), i, steps.Count, OnBuy);
            // With a buyIndex of 2, steps 0 and 1 show as taken, step 2 is open and step 3 onwards
            // is locked.
            slot.SetLock(i > next, i < next);
        }
    }

    private void OnBuy(PromoItemArgs offer, int step) => PromoSystem.Instance.OnPurchasePromo(PromoName, offer, step, OnClose);
}
