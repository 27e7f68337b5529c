/*
 * Answers a purchase without any store behind it: either way one of the two callbacks decides what
 * the seller does next. With the debug tool off, the player's answer to MsgPurchase picks the
 * callback; otherwise success follows after half a second of loading screen.
 */
namespace Gridhold;

/// <summary>Works without any service and books nothing. Players are asked all the same; developers needn't be.</summary>
public sealed class DevIAPControl : IAPControl
{
    public override void Init() { }

    public override void OnPurchaseConsumable(string productID, Action? callbackSucceed, Action? callbackFailed)
    {
        if (GameConfig.main.debugTool == DebugTool.Off)
        {
            // Show localizes the decimal separator itself, so it gets the plain PriceText and not
            // GetLocalPriceString.
            MsgPurchase.Show(PriceText(productID), isBought => (isBought ? callbackSucceed : callbackFailed)?.Invoke());
            return;
        }
        MessageManager.Instance.OnLoading();
        StartRoutine(TimerTick.StartRealtime(0.5f, () =>
        {
            MessageManager.Instance.CloseLoading();
            callbackSucceed?.Invoke();
        }));
    }

    public void OnPurchaseUnConsume(string productID, Action? callbackSucceed, Action? callbackFailed) =>
        OnPurchaseConsumable(productID, callbackSucceed, callbackFailed);

    public override string GetLocalPriceString(string productID) => Written(PriceText(productID));
}
