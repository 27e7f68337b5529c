namespace Gridhold.PublisherSdk;

/// <summary>The analytics that counts revenue, and that expects something of each player.</summary>
public sealed class HVOFirebaseMgr : SdkService<HVOFirebaseMgr>
{
    private const string HIGH_PURCHASE = "high_purchase";

    private bool isRemoteConfigReady;

    public void Init()
    {
        HVUCallback.Instance.AddOnce(FIR_INIT_REMOTE_CONFIG, answer =>
        {
            isRemoteConfigReady = answer == SdkTexts.Yes;
            if (isRemoteConfigReady) HVDUserData.GetInstance().hv_firebase_iap_prediction = GetHighPurchase();
        });
        HelvoSDK.Invoke(FIR_INIT_REMOTE_CONFIG);
    }

    public void LogEvent(string msg) => HelvoSDK.Invoke(GA_FIREBASE_EVENT, msg);

    public void GaFirebaseIapRevenue(string unitName, float price) => HVUInvoke.Send(GA_FIREBASE_IAP_REVENUE, ("unit", unitName), ("price", price));

    public string GetRemoteConfig(string key) => isRemoteConfigReady ? HelvoSDK.Invoke(FIR_GET_REMOTE_CONFIG, key) : SdkTexts.None;

    /// <summary>How much the player is expected to buy; 0 when nothing is known.</summary>
    public int GetHighPurchase() => HVUtil.ParseInt(GetRemoteConfig(HIGH_PURCHASE));

    public void PostEventSubRenewal(string name, double value, string currency) =>
        HVUInvoke.Send(FIR_EVENT_SUB_RENEWAL, ("name", name), ("value", value), ("currency", currency));
}
