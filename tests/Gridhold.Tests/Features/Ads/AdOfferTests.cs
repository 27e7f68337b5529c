/*
 * Asks the publisher's strategy for an offer at each rewarded place on three visits, completing
 * the offer every time. The ads and the strategy have to be initialised and the time known before
 * the first question.
 */
using Gridhold.PublisherSdk;
using Gridhold.Tests.PublisherSdk;

namespace Gridhold.Tests;

public sealed class AdOfferTests : LiveOpsTest
{
    [Fact]
    public void A_new_player_is_offered_a_video_wherever_the_game_promises_a_reward_and_again_next_year()
    {
        var ads = new AllAd();
        Await(ads.Init());
        HVOPStrategy.Instance.Init();
        KnowTime();
        string[] places = [.. ads.dictAdData.Values.Select(static ad => ad.hvNode.ToString()).Where(static node => node.StartsWith("v_"))];
        Assert.Equal(12, places.Length);

        for (int visit = 0; visit < 3; visit++)
        {
            Assert.All(places, static place => Assert.Equal(HVCOPSStyle.video, HVOPSMgr.Instance.GetOPSItem(place, null)?.m_HVOPSItemModel!.Style));
            foreach (string place in places) HVOPSLoopType.Instance.Complete(HVOPSMgr.Instance.GetOPSItem(place, null)!.m_HVOPSItemModel!);
            // A traveller to the west has an earlier hour than before.
            Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("west", TimeSpan.FromHours(-4 * visit), null, null);
            // The visits are a minute and then a year apart, while the zone moves from 0 to -4 and
            // -8 hours, so completed offers must not block later ones.
            MainLoop.Sleep(visit == 0 ? 60 : 365 * 86400.0);
        }
    }
}
