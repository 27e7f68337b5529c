/*
 * Checks how the strategy document is chosen and read, and how its self-check counts faults. Init
 * takes the online copy that the bridge answers with, or keeps the shipped document when that copy
 * can't be used, so the answer must be set before Init. The self-check tests go round this choice:
 * they hand a document to Load and count what StartCheckout finds.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class StrategyTests : LiveOpsTest
{
    /// <summary>
    /// Holds gaps on purpose: a null node, an empty name between two commas, a null TAG and no list
    /// of purchases.
    /// </summary>
    private const string Newer = """{"VERSION":[{"info":"2","gameName":"x"}],"OPSNODE":[null,{"NODE":"a,,b"}],"OPSITEMLIST":[{"ID":"i","TAG":null}]}""";

    [Fact]
    public void The_shipped_document_opens_with_its_key()
    {
        HVOPStrategy.Instance.Init();

        Assert.Equal("1.0.0", HVOPStrategy.Instance.GetVersion());
        Assert.Equal("iap_4_99", HVOPStrategy.Instance.GetBuyID("inApp", "4.99"));
        // Prices are compared as texts, so 4.990 isn't 4.99 although the numbers are equal. The
        // type has to match as well.
        Assert.Null(HVOPStrategy.Instance.GetBuyID("inApp", "4.990"));
        Assert.Null(HVOPStrategy.Instance.GetBuyID("subscription", "4.99"));
        Assert.Equal("4.99", HVOPStrategy.Instance.GetIapModel("iap_4_99")!.PRICE);
        Assert.StartsWith("iap_0_99:inApp,", HVOPStrategy.Instance.GetIaps());
    }

    [Fact]
    public void A_newer_copy_takes_its_place_whole()
    {
        Bridge.Answers[HInternalCode.UT_GET_ONLINE_CONFIG] = Newer;
        HVOPStrategy.Instance.Init();

        Assert.Equal("2", HVOPStrategy.Instance.GetVersion());
        // The null entry is dropped, or reading its NODE would throw. The names in a,,b become
        // three nodes, the middle one with an empty name.
        Assert.Equal("a||b", string.Join('|', HVOPStrategy.Instance.GetNode().Select(static node => node.NODE)));
        // The new copy has no purchases, and those of the shipped document must not shine through.
        Assert.Empty(HVOPStrategy.Instance.GetIAPList());
    }

    /// <summary>
    /// The copies fail in different ways: no JSON at all, cut off in the middle, a text where a
    /// list belongs, an empty object and a list at the top. Two of them carry a readable version 2,
    /// so the test would notice if the version were taken over before the rest had been read.
    /// </summary>
    [Theory]
    [InlineData("<html>Please log in</html>")]
    [InlineData("{\"VERSION\":[{\"info\":\"2\"}],\"OPSNODE\":[{\"NODE\":")]
    [InlineData("{\"VERSION\":[{\"info\":\"2\"}],\"OPSNODE\":\"none\"}")]
    [InlineData("{}")]
    [InlineData("[]")]
    public void A_broken_copy_changes_nothing(string copy)
    {
        ExpectError("isn't used");
        Bridge.Answers[HInternalCode.UT_GET_ONLINE_CONFIG] = copy;
        HVOPStrategy.Instance.Init();

        Assert.Equal("1.0.0", HVOPStrategy.Instance.GetVersion());
        Assert.NotEmpty(HVOPStrategy.Instance.GetIAPList());
    }

    /// <summary>
    /// The numbers are exact, so a check that is added, dropped or reports twice shows up here. For
    /// example, 3|x counts once for the x that is no number, and an INFO_de without a text counts
    /// once. The row with 0 guards the other side: online_int, state_ and calc_ are valid in
    /// conditions and must not be reported.
    /// </summary>
    [Theory]
    [InlineData("'VERSION':[]", 2)]
    [InlineData("'OPSNODE':[{'NODE':'n','NODE_PARAMS':'{x=1},{y=2}','STRATEGY':'{OPS_NONE=1}'}]", 2)]
    [InlineData("'OPSNODE':[{'NODE':'n','CONDITION':'{u_lv_max=3|x}','STRATEGY':'{OPS_NONE=1}'}]", 1)]
    [InlineData("'OPSNODE':[{'NODE':'n','CONDITION':'{u_lv_max=online_int_5_key},{state_g=CD},{calc_roll=3}','STRATEGY':'{OPS_NONE=1}'}]", 0)]
    [InlineData("'OPSNODE':[{'NODE':'n','CALCULATION':'{maxTimes=x},{glPart=nowhere},{defaultFill=n}','STRATEGY':'{OPS_NONE=1}'}]", 2)]
    [InlineData("'OPSITEMLIST':[{'ID':'a','ACTION':'video','GROUP':'g','OPS_OPEN_TIME':'123'},{'ID':'b','ACTION':'video','GROUP':'g','OPS_OPEN_TIME':'week_1'}]", 2)]
    [InlineData("'OPSITEMLIST':[{'ID':'a','ACTION':'proContrastive','ITEM':'{gone=1}'}]", 2)]
    [InlineData("'OPSITEMLIST':[{'ID':'a','ACTION':'inApp','GROUP':'g'}]", 1)]
    [InlineData("'EVENTLIST':[{'ID':'r','TYPE':'user','ONCE':'on','PLATFORM':'adjust','TOKEN':'t','ACTION':'{a=b}'}]", 1)]
    [InlineData("'EVENTLIST':[{'ID':'r','TYPE':'event','ONCE':'off','CONDITION':'{damage>3}','PLATFORM':'adjust_params','TOKEN':'t','ACTION':'{a=}'}]", 1)]
    [InlineData("'LVLIST':[{'LVSUFFIX':'1,x','MODE':'2'}]", 1)]
    [InlineData("'PUSHLIST':[{'NODE':'p','ID':1,'GROUP':'g','LOOP':'off','INFO':'{title=a},{text=b}','INFO_de':'{title=a}'}]", 1)]
    [InlineData("'IAPLIST':[{'TYPE':'inApp','PRICE':'5'},{'TYPE':'inApp','PRICE':'5'},{'TYPE':'subscription','PRICE':'5'}]", 2)]
    public void The_self_check_counts_what_would_be_misread(string entries, int faults)
    {
        // A valid version goes in front, so that its absence adds no faults to the count. Entries
        // that bring their own VERSION are left as they are.
        string version = entries.Contains("VERSION") ? "" : "'VERSION':[{'info':'1','gameName':'g'}],";
        Load($"{{{version}{entries}}}");
        Assert.Equal(faults, HVOAutoCheckout.Instance.StartCheckout());
    }
}
