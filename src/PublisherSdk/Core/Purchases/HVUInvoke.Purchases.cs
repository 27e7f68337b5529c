using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Purchases, as the store knows them.</summary>
public sealed partial class HVUInvoke
{
    /// <summary>Asks the store to sell a product. Mostly <see cref="HVUIAP.Buy"/> is what you want: it waits for the answer.</summary>
    public void _IapBuy(string msg)
    {
        HVUIAP iap = HVUIAP.Instance;
        HVDUserData data = HVDUserData.GetInstance();
        data.AddIapBuyList(msg, $"{iap.m_IapNode}|{iap.m_IapId}");
        HVDEvent.Instance.buyProgress("ask_" + msg);
        Send(IAP_MMP_CONDITION, ("cohort", data.GetCohort().ToString(CultureInfo.InvariantCulture)));
        HelvoSDK.Invoke(IAP_BUY, msg);
    }

    public void _IapRestore() => HelvoSDK.Invoke(IAP_RESTORE);

    public string _IapGetPrice(string msg) => msg.Length == 0 ? SdkTexts.None : HelvoSDK.Invoke(IAP_GET_PRICE, msg);

    public void _IapLoadReview() => HelvoSDK.Invoke(IAP_LOAD_REVIEW);

    public void _IapLaunchReview() => HelvoSDK.Invoke(IAP_LAUNCH_REVIEW);
}
