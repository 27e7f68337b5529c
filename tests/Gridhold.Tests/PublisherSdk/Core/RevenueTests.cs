/*
 * Checks how revenue is gathered into sums and told as events when a sum passes a mark. `Earn`
 * puts a revenue in, and `Told` reads the events that reached the bridge since it was last called.
 * The last test covers attribution, where a revenue is split into tokens by bands.
 */
using System.Globalization;
using Gridhold.PublisherSdk;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests.PublisherSdk;

public sealed class RevenueTests : SdkTest
{
    private List<(string Name, double Value)> Told()
    {
        // The common prefix is cut from the names, and values are rounded to six places so that
        // sums of doubles can be compared exactly.
        List<(string, double)> told = [.. Bridge.Calls.Where(static call => call.Code == HInternalCode.FIR_EVENT_SUB_RENEWAL)
            .Select(static call => JObject.Parse(call.Message))
            .Select(static e => ($"{e["name"]}"["revenue_".Length..], Math.Round(double.Parse($"{e["value"]}", CultureInfo.InvariantCulture), 6)))];
        Bridge.Calls.Clear();
        return told;
    }

    private static void Earn(double revenue, string kind = HVORevenueBPMgr.AdRevenue) => HVORevenueBPMgr.Instance.PutAllEvent(kind, revenue, "USD");

    [Fact]
    public void Small_revenues_are_told_when_their_sum_passes_a_mark()
    {
        Earn(0.002);
        Earn(0.002);
        Assert.Equal([("all", 0.002), ("all", 0.002)], Told());

        Earn(0.002);
        // The third 0.002 brings the sum to 0.006, above the mark of 0.005. The whole sum is told
        // and the stored one starts again at zero.
        Assert.Equal([("ad_0005", 0.006), ("all_0005", 0.006), ("all", 0.002)], Told());
        Assert.Equal(0, User.helvo_ad_revenue_0005);
    }

    [Fact]
    public void After_a_lifetime_mark_every_revenue_is_told_at_once()
    {
        Earn(0.15, "iap");
        Earn(0.12, "iap");
        Assert.Contains(("ltv_020", 0.27), Told());

        Earn(0.001, "iap");
        Assert.Equal([("ltv_020", 0.001), ("all", 0.001)], Told());
    }

    [Fact]
    public void A_large_sum_is_worked_off_step_by_step()
    {
        Earn(2.3, "iap");
        Run(11);
        Assert.Equal([1, 1, 0.3], Told().FindAll(static e => e.Name == "all_010").Select(static e => e.Value));
    }

    [Theory]
    [InlineData(0.35, "b,c,d")]
    [InlineData(0.2, "b")]
    [InlineData(0.5, "")]
    [InlineData(200, "a")]
    public void A_revenue_is_told_by_its_band_and_what_is_left_by_the_next(double revenue, string tokens)
    {
        HVOPStrategy.Instance.Use("""{"AJLIST":[{"NAME":"ltv_90","TOKEN_ANDROID":"a"},{"NAME":"ltv_0.2","TOKEN_ANDROID":"b"},{"NAME":"ltv_0.1","TOKEN_ANDROID":"c"},{"NAME":"ltv_0.05","TOKEN_ANDROID":"d"}]}""");
        // With 0.35, band 0.2 takes its share and leaves 0.15, band 0.1 leaves 0.05, and that fits
        // the last band, giving b, c, d.
        HVORevenueBPMgr.Instance.AddAttributionRevenue(revenue);
        Assert.Equal(tokens, string.Join(',', Bridge.Calls.Where(static call => call.Code == HInternalCode.GA_ADJUST_EVENT).Select(static call => call.Message)));
    }
}
