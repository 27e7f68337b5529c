namespace Gridhold.PublisherSdk;

/// <summary>What the store and the ad networks report by themselves. Payments are counted here, and nowhere else.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>A free time has begun; it counts as a payment without a price.</summary>
    private const int FREE_TIME = 2;

    private static readonly string[] renewals = ["sub_renewal", "revenue_all", "revenue_all_001", "revenue_all_002"];

    /// <summary>A purchase: "yes%product%order". Without the yes it couldn't be verified.</summary>
    internal static void OnPurchaseReport(string answer)
    {
        if (answer.Split('%') is not [var flag, var product, var order, ..]) return;
        if (HVOPStrategy.Instance.GetIapModel(product) is not { } model) return;
        float net = HVUtil.ParseFloat(model.PRICE) * HVUIAP.NET;
        if (flag != SdkTexts.Yes)
        {
            HVDEvent.Instance.onIapSuccess(model.PRICE, net, order, product, false);
            return;
        }
        // Subscriptions have a report of their own.
        if (model.TYPE != nameof(HVCOPSStyle.subscription)) HVUIAP.Instance.IapSuccess(product, order, false);
        HVOFirebaseMgr.Instance.PostEventSubRenewal("iap", net, SdkTexts.DefaultCurrency);
        HVUIAP.Instance.OnPaid(product);
    }

    /// <summary>A subscription: "payment state|product|order|server time|expiry|valid".</summary>
    internal static void OnSubscriptionReport(string answer)
    {
        if (answer.Split('|') is not [var stateText, var product, var order, var server, var expiry, var valid, ..]) return;
        Data.m_IsSub = true;
        int state = HVUtil.ParseInt(stateText);
        if (valid == SdkTexts.No) Data.u_sub_state = 0;
        // The same period is reported at each start; the store's times differ a little.
        long end = HVUtil.ParseLong(expiry);
        if (valid == SdkTexts.No || state == 0 || Math.Abs((double)end - Data.m_Obj_Valid_Sub.ExpiryTimeMillis) <= 100) return;

        HVUIAP.Instance.IapSuccess(product, order, state == FREE_TIME);
        Data.m_Obj_Valid_Sub = new HVValidSubModel
        {
            subPaymentState = state,
            productId = product,
            orderId = order,
            ServerTimeMillis = HVUtil.ParseLong(server),
            ExpiryTimeMillis = end,
        };
        double price = HVUtil.ParseDouble(HVOPStrategy.Instance.GetIapModel(product)?.PRICE);
        if (price <= 0) return;
        foreach (string renewal in renewals) HVOFirebaseMgr.Instance.PostEventSubRenewal(renewal, price * HVUIAP.NET, SdkTexts.DefaultCurrency);
        if (state == FREE_TIME) HVOFirebaseMgr.Instance.LogEvent("sub_free");
    }

    /// <summary>Any revenue: "ad_revenue&amp;value&amp;currency" or "iap&amp;product".</summary>
    internal static void OnRevenue(string answer)
    {
        (string kind, double revenue, string currency) = answer.Split('&') switch
        {
            [HVORevenueBPMgr.AdRevenue, var value, var money, ..] => (HVORevenueBPMgr.AdRevenue, HVUtil.ParseDouble(value), money),
            ["iap", var product, ..] => ("iap", HVUtil.ParseDouble(HVOPStrategy.Instance.GetIapModel(product)?.PRICE) * HVUIAP.NET, SdkTexts.DefaultCurrency),
            [var other, ..] => (other, 0, SdkTexts.DefaultCurrency),
            _ => ("", 0, ""),
        };
        if (kind.Length > 0) HVORevenueBPMgr.Instance.PutAllEvent(kind, revenue, currency);
    }
}
