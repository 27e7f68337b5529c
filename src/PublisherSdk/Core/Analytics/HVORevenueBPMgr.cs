using System.Collections;
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Gathers small revenues and reports them whenever a sum passes its mark.</summary>
public sealed class HVORevenueBPMgr : SdkService<HVORevenueBPMgr>
{
    public const string AdRevenue = "ad_revenue";

    private const float STEP = 0.1f, WHOLE = 1f;

    /// <summary>Sums of money are never exact.</summary>
    private const double ROUNDING = 1e-6;

    /// <summary>Each sum with its mark and the event that tells it. Once a lifetime mark was passed, every revenue is told at once.</summary>
    private static readonly Mark[] marks =
    [
        new("ad_0005", 0.005f, static ref double (HVDUserData data) => ref data.helvo_ad_revenue_0005, IsForAds: true),
        new("ad_001", 0.01f, static ref double (HVDUserData data) => ref data.helvo_ad_revenue_001, IsForAds: true),
        new("ad_002", 0.02f, static ref double (HVDUserData data) => ref data.helvo_ad_revenue_002, IsForAds: true),
        new("ad_010", STEP, static ref double (HVDUserData data) => ref data.helvo_ad_revenue_010, IsForAds: true),
        new("all_0005", 0.005f, static ref double (HVDUserData data) => ref data.helvo_all_revenue_0005),
        new("all_001", 0.01f, static ref double (HVDUserData data) => ref data.helvo_all_revenue_001),
        new("all_002", 0.02f, static ref double (HVDUserData data) => ref data.helvo_all_revenue_002),
        new("ltv_020", 0.2f, static ref double (HVDUserData data) => ref data.helvo_all_revenue_ltv_020,
            Passed: static ref bool (HVDUserData data) => ref data.is_helvo_all_revenue_ltv_020),
        new("ltv_050", 0.5f, static ref double (HVDUserData data) => ref data.helvo_all_revenue_ltv_050,
            Passed: static ref bool (HVDUserData data) => ref data.is_helvo_all_revenue_ltv_050),
    ];

    /// <summary>
    /// The bands of a player's revenue, by their lower ends; each reaches up to the one before it and has an event of the
    /// attribution service.
    /// </summary>
    private static readonly double[] bands = [90, 45, 20, 10, 5, 2, 1, 0.5, 0.2, 0.1, 0.05];

    private Routine? check;

    private delegate ref T FieldOf<T>(HVDUserData data);

    /// <summary>Takes in a revenue of any kind.</summary>
    public void PutAllEvent(string type, double revenue, string currency)
    {
        HVDUserData data = HVDUserData.GetInstance();
        bool isAd = type == AdRevenue;
        if (isAd) data.helvo_aj_ad_revenue_010 += revenue;
        data.helvo_all_revenue_010 += revenue;
        foreach (Mark mark in marks)
        {
            if (mark.IsForAds && !isAd) continue;
            ref double sum = ref mark.Sum(data);
            sum += revenue;
            bool isPassed = mark.Passed?.Invoke(data) == true;
            if (!isPassed && sum < mark.Least) continue;
            Post(mark.Event, sum, currency);
            sum = 0;
            if (mark.Passed is not null) mark.Passed(data) = true;
        }
        Post("all", revenue, currency);
        check?.Stop();
        check = HelvoSDK.GetInstance()?.StartRoutine(Check(isAd, currency));
    }

    /// <summary>Tells the attribution service the band that the revenue lies in. That uses up its lower end; the rest may lie in another.</summary>
    public void AddAttributionRevenue(double revenue)
    {
        HVDUserData data = HVDUserData.GetInstance();
        data.helvo_aj_ltv_revenue += revenue;
        double end = double.PositiveInfinity;
        foreach (double band in bands)
        {
            bool isIn = data.helvo_aj_ltv_revenue >= band - ROUNDING && data.helvo_aj_ltv_revenue < end - ROUNDING;
            end = band;
            string token = isIn ? HVOPStrategy.Instance.GetAdjustToken("ltv_" + band.ToString(CultureInfo.InvariantCulture)) : SdkTexts.None;
            if (token.Length == 0) continue;
            HVUInvoke.Instance._GaAdjustEvent_SDK(token);
            data.helvo_aj_ltv_revenue -= band;
        }
    }

    private static void Post(string name, double value, string currency) =>
        HVOFirebaseMgr.Instance.PostEventSubRenewal("revenue_" + name, value, currency);

    /// <summary>Works larger sums off, a step every few seconds.</summary>
    private static IEnumerator Check(bool isAd, string currency)
    {
        var pause = Pause.Game(5);
        while (true)
        {
            HVDUserData data = HVDUserData.GetInstance();
            if (isAd && data.helvo_aj_ad_revenue_010 >= STEP)
            {
                HVUInvoke.Instance._GaAdjustEvent_SDK(HVOPStrategy.Instance.GetAdjustToken(AdRevenue));
                data.helvo_aj_ad_revenue_010 -= STEP;
            }
            if (data.helvo_all_revenue_010 >= STEP)
            {
                double told = Math.Min(data.helvo_all_revenue_010, WHOLE);
                Post("all_010", told, currency);
                data.helvo_all_revenue_010 -= told;
            }
            yield return pause;
        }
    }

    private sealed record Mark(string Event, float Least, FieldOf<double> Sum, bool IsForAds = false, FieldOf<bool>? Passed = null);
}
