namespace Gridhold;

/// <summary>
/// Buys through the publisher's services and keeps the player's books. What is paid for is booked, counted and granted in
/// one go, so that no end of the game can come between.
/// </summary>
public sealed class AndroidIAPControl : IAPControl
{
    private static UserAnalytics Books => GameData.userData.userAnalytics;

    public override void Init() { }

    public override void OnPurchaseConsumable(string productID, Action? callbackSucceed, Action? callbackFailed)
    {
        IapData product = GameData.allIap.dictIapData[productID];
        AnalyticsControl.Instance.OnLogIAPSelect(productID, product.priceUSD);
        Buy(product, nameof(HVCOPSStyle.inApp), () => OnPaid(product, callbackSucceed), callbackFailed);
    }

    /// <summary>Buys what is owned for good.</summary>
    public void OnPurchaseUnConsume(string productID, Action? callbackSucceed, Action? callbackFailed)
    {
        IapData product = GameData.allIap.dictIapData[productID];
        Buy(product, nameof(HVCOPSStyle.inAppUnConsume), () =>
        {
            Book(product);
            callbackSucceed?.Invoke();
        }, callbackFailed);
    }

    /// <summary>A store writes its own prices; without one it is that of the tables, in dollars.</summary>
    public override string GetLocalPriceString(string productID)
    {
        string price = PriceText(productID);
        return HelvoSDK.IapGetPrice(price, nameof(HVCOPSStyle.inApp), 0).price.Replace(price, Written(price), StringComparison.Ordinal);
    }

    public override void OnRestorePurchase() => HelvoSDK.IapRestore(null);

    public bool UserHasRemoveAds() => HelvoSDK.UserHasRemoveAds();

    public override void OnSellersReady() => HelvoSDK.IapLateListener(OnPaidLate);

    /// <summary>What is paid from now on waits for the next start.</summary>
    protected override void OnDestroy() => HelvoSDK.IapLateListener(null);

    private static void Buy(IapData product, string type, Action onPaid, Action? callbackFailed) =>
        HelvoSDK.IapBuy(PriceText(product.productID), type, result =>
        {
            if (result == HVResultIapType.completed)
            {
                onPaid();
                return;
            }
            if (result == HVResultIapType.pending) Tell("msg/purchase/pending");
            else if (result != HVResultIapType.canceled) Tell("msg/iap_failure");
            callbackFailed?.Invoke();
        }, product.productID);

    private static void OnPaid(IapData product, Action? grant)
    {
        Book(product);
        grant?.Invoke();
        AnalyticsControl.Instance.OnLogIAPSucceed(product.productID, product.priceUSD);
        ActionArgs.Raise(ActionType.IAPComplete, product.productID);
    }

    private static void Book(IapData product)
    {
        GameData.userData.userTag.isPayUser = true;
        Books.iapCount++;
        Books.iapValue += product.priceUSD;
    }

    private static void Tell(string key) => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(key));

    private void OnPaidLate(string productID)
    {
        if (!GameData.allIap.dictIapData.TryGetValue(productID, out IapData? product) || !lateGoods.TryGetValue(productID, out Action? grant))
        {
            Log.Error($"=== AndroidIAPControl: {productID} is paid, but nobody sells it ===");
            return;
        }
        OnPaid(product, grant);
        Tell("msg/purchase/late");
    }
}
