/*
 * Shows title, price and rewards of one product and starts its purchase through IAPControl on
 * confirm. The args are kept from OnOpen on, because both the click and the later success callback
 * read them. What is bought is granted by onComfirm, which comes with the args.
 */
namespace Gridhold;

public sealed class PopupIAPConfirmArgs : PopupArgs
{
    /// <summary>In the player's language.</summary>
    public string textIapTitle = "";

    public List<RewardArgs> listReward = [];
    public IapData iapData = null!;

    /// <summary>Runs once it is bought.</summary>
    public Action? onComfirm;
}

/// <summary>Shows what the player is about to buy with money.</summary>
public sealed class PopupIAPConfirm : PopupBase
{
    [Authored] private readonly Label textPrice = null!;
    [Authored] private readonly Label textIapTitle = null!;
    [Authored] private readonly Label textRewardInfo = null!;
    [Authored] private readonly RewardViewSlot objReward = null!;
    [Authored] private readonly SceneObject containerReward = null!;

    private PopupIAPConfirmArgs popupIAPConfirmArgs = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupIAPConfirmArgs = (args as PopupIAPConfirmArgs)!;
        textPrice.Text = IAPControl.Instance.GetLocalPriceString(popupIAPConfirmArgs.iapData.productID);
        textIapTitle.Text = popupIAPConfirmArgs.textIapTitle;
        textRewardInfo.Text = LocalizationUtility.GetLocalization("popup/popup_iap_purchase_info", popupIAPConfirmArgs.textIapTitle);
        containerReward.DestroyChildren();
        foreach (RewardArgs reward in popupIAPConfirmArgs.listReward) objReward.Clone(containerReward).Init(reward);
    }

    /// <summary>
    /// With null as the failure callback, nothing runs here after a declined purchase and this
    /// popup stays as it is.
    /// </summary>
    public void OnClickConfirm() => IAPControl.Instance.OnPurchaseConsumable(popupIAPConfirmArgs.iapData.productID, OnBought, null);

    /// <summary>
    /// Grants first, even if the popup is gone by the time the purchase succeeds; only closing
    /// needs it alive.
    /// </summary>
    private void OnBought()
    {
        popupIAPConfirmArgs.onComfirm?.Invoke();
        if (Alive(this)) OnClose();
    }
}
