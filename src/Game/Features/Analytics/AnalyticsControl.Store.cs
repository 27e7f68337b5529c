/*
 * Reports purchases and advertisements, and marks in the player's UserAnalytics what happened
 * today. Purchase steps go to client and, when online, mostly to HVDEvent as well; advertisement
 * results go to client alone. The daily marks are set whether or not a report can be sent, and
 * stay until UserAnalytics.ResetDaily clears them.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What players buy, and the help they accept.</summary>
public sealed partial class AnalyticsControl
{
    /// <summary>A page that sells something has opened.</summary>
    public void OnLogIAPShow(HVCString storeNode)
    {
        if (IsOnline) HVDEvent.Instance.onStoreShow(storeNode.ToString());
    }

    public void OnLogIAPSelect(string productID, float price)
    {
        client.Send("IAP SELECT", ("product_id", productID), ("price", price));
        // The price in hundredths, filled up to four digits: product "a" at 2.5 becomes "a_0250".
        // Larger prices simply take more digits.
        string storeID = $"{productID}_{((int)(price * 100f)).ToString("D4", CultureInfo.InvariantCulture)}";
        if (IsOnline) HVDEvent.Instance.onStoreClick(storeID, "");
        Log.Info($"=== AnalyticsControl: on log iap select, storeID: {storeID} ===");
    }

    public void OnLogIAPSucceed(string productID, float revenue)
    {
        client.Send("IAP SUCCEED", ("product_id", productID), ("revenue", revenue));
        if (IsOnline) HVDEvent.Instance.onStoreSuccess();
        Counts.isPayDaily = true;
    }

    public void OnLogIAPFailed(string productID) => client.Send("IAP FAILED", ("product_id", productID));

    public void OnLogAdShow(AdType adType, string adProvider, string adUnit)
    {
        // The start of an advertisement leaves only this mark and a line in the log; client hears
        // of it on completion.
        Counts.isShowAdsDaily = true;
        Log.Info("=== AnalyticsControl: show ad ===");
    }

    public void OnLogAdCompleted(AdType adType, string adProvider, float revenue)
    {
        client.Send("AD COMPLETE", ("type", adType.ToString()), ("ad_provider", adProvider), ("revenue", revenue));
        Counts.isCompleteAdsDaily = true;
        Log.Info($"=== AnalyticsControl: ad completed, ad provider: {adProvider} revenue: {Text(revenue)} ===");
    }

    public void OnLogAdFailed(AdType adType) => Log.Info("=== AnalyticsControl: ad failed ===");

    public void OnLogInterstitialRevenue(string adProvider, float revenue)
    {
        client.Send("AD INTER COMPLETE", ("ad_provider", adProvider), ("revenue", revenue));
        Log.Info($"=== AnalyticsControl: ad interestitial completed, ad provider: {adProvider} revenue: {Text(revenue)} ===");
    }

    /// <summary>
    /// Overload for fractions beside the one for whole numbers in this class. The invariant culture
    /// keeps the decimal point a dot on every device.
    /// </summary>
    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);
}
