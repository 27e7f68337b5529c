namespace Gridhold.PublisherSdk;

/// <summary>What was paid for.</summary>
public sealed partial class HVDUserData
{
    public void SetPaySuccess(float amounts)
    {
        m_List_PayModel.Add(new HVOPSPayModel { amounts = amounts, times = Time.GetLocalTime() });
        InitCommonProperties();
    }

    /// <summary>Removes ads for good.</summary>
    public void SetRemoveAds()
    {
        u_ad_state = 1;
        HelvoSDK.Invoke(HInternalCode.AD_REMOVE_ADS, SdkTexts.Yes);
    }

    /// <summary>Remembers where a purchase began, until it is reported.</summary>
    public void AddIapBuyList(string key, string value) => m_IapBuyList.Add(new HVSKeySValueModel(key, value));

    /// <summary>Takes what was remembered about the oldest purchase of a product.</summary>
    public string[] GetIapBuyList(string key)
    {
        if (m_IapBuyList.Find(purchase => purchase.key == key) is not { } purchase) return [];
        m_IapBuyList.Remove(purchase);
        return purchase.value.Split('|');
    }
}
