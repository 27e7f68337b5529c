using System.Globalization;

namespace Gridhold;

/// <summary>Purchases with money. Offline they succeed after a moment and cost nothing.</summary>
public class IAPControl : Singleton<IAPControl>
{
    public virtual string GetLocalPriceString(string productID) =>
        GameData.allIap.dictIapData[productID].priceUSD.ToString(CultureInfo.InvariantCulture);

    public virtual async void OnPurchaseConsumable(string productID, Action? callbackSucceed, Action? callbackFailed)
    {
        MessageManager.Instance.OnLoading();
        await Delay.Real(0.5);
        MessageManager.Instance.CloseLoading();
        callbackSucceed?.Invoke();
    }
}
