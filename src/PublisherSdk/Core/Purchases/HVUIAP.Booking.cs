using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>What a payment changes: the player's counts, and what the product gives.</summary>
public sealed partial class HVUIAP
{
    /// <summary>What the store leaves of a price.</summary>
    public const float NET = 0.65f;

    /// <summary>The price of a subscription that begins with a free time.</summary>
    private const string FREE = "0";

    private readonly HashSet<string> counted = [];

    /// <summary>Counts a payment. One that is reported again isn't counted again.</summary>
    public void IapSuccess(string productId, string orderId, bool isFreeState)
    {
        if (HVOPStrategy.Instance.GetIapModel(productId) is not { } model) return;
        if (orderId.Length > 0 && !counted.Add(orderId)) return;
        string priceText = isFreeState ? FREE : model.PRICE;
        float price = HVUtil.ParseFloat(priceText);
        HVDUserData data = Data;
        data.u_iap_times++;
        data.today_iap_times++;
        data.u_iap_amount += price;
        data.u_iap_max = Math.Max(data.u_iap_max, price);
        HVDEvent.Instance.task_period_iap_amount(price);
        data.SetPaySuccess(price);
        if (HelvoSDK.UTIsDT() || HelvoSDK.UTIsRustore())
        {
            string token = HVOPStrategy.Instance.GetAdjustToken("iap");
            if (token.Length > 0) HVUInvoke.Instance._GaAdjsutIapEvent(token, price);
        }
        float net = price * NET;
        HelvoSDK.AddRevenue(net);
        HelvoSDK.GaFirebaseIapRevenue(productId, net);
        HVDEvent.Instance.onEventLTV("iap", net, "iap");
        HVDEvent.Instance.onIapSuccess(priceText, net, orderId, productId, true);
        data.c_iap_gap_lv = 0;
    }

    /// <summary>Gives what a live-ops item sold.</summary>
    /// <param name="strategyMsg">The item as JSON.</param>
    public void IapDone(string strategyMsg, string? nodeParams, Extras? extraSets)
    {
        HVOPSItemModel item = JsonConvert.DeserializeObject<HVOPSItemModel>(strategyMsg)!;
        if (HVOPStrategy.Instance.GetBuyID(item.ACTION, item.PRICE) is { } product) Data.m_List_PurchaseSuccessID.Add(product);
        foreach ((string tag, string id) in item.GetTag())
        {
            if (tag is HVOPersona.Bought or HVOPersona.ShownOver) HVOPersona.Instance.SetOPSTAG(id, tag);
        }
        HVOPSLoopType.Instance.Complete(item);
        ApplyEffects(item.ITEM);
        HVDEvent.Instance.onOpsSuccess(item.ID, item.ACTION, item.NODE, nodeParams ?? SdkTexts.None, extraSets);
    }

    /// <summary>Removes ads or begins a subscription, if the product is for that.</summary>
    public static void ApplyEffects(string effects)
    {
        Dictionary<string, string> given = HVUtil.ParseDic(effects);
        bool removesAds = given.ContainsKey(SdkTexts.RemoveAds);
        int subscription = HVUtil.ParseInt(given.GetValueOrDefault(SdkTexts.SubscriptionState));
        if (removesAds) Data.SetRemoveAds();
        if (subscription > 0) Data.u_sub_state = subscription;
        if (removesAds || subscription > 0) HelvoSDK.AdBannerHide();
    }

    /// <summary>Gives what a product is for as long as it is owned: no ads, or a subscription.</summary>
    internal static void ApplyLasting(string product)
    {
        if (HVOPStrategy.Instance.GetIapModel(product) is not { } model) return;
        if (model.TYPE == nameof(HVCOPSStyle.subscription)) Data.m_IsSub = true;
        ApplyEffects(model.RESTORE_ITEM);
    }

    /// <summary>The store tells at the start which subscription runs, or that none does.</summary>
    private static void OnSubscribed(string answer)
    {
        if (answer.Length == 0) Data.u_sub_state = 0;
        else ApplyLasting(answer.Split('|')[0]);
    }
}
