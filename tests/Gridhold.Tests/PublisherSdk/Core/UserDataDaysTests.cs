/*
 * Checks the parts of the player's record that depend on the calendar or on counting: payments and
 * ads by age, daily counters, days of use, level attempts and list attributes. The constructor
 * makes the time known first, since ages and day changes are measured against it. Tests move to a
 * later day by letting the main loop sleep.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class UserDataDaysTests : SdkTest
{
    public UserDataDaysTests() => KnowTime();

    private static long Ago(int days) => HVUTime.Instance.GetLocalTime() - (days * 86400L);

    [Fact]
    public void Payments_and_ads_count_by_their_age()
    {
        // Each amount equals its age in days, so the sums show which payments were taken: 20 + 5 =
        // 25 from two payments, with the one of 40 days left out. The recency is the age of the
        // newest, 5.
        foreach (int days in (int[])[40, 20, 5]) User.m_List_PayModel.Add(new HVOPSPayModel { amounts = days, times = Ago(days) });
        User.m_List_NgsTimes = [Ago(11), Ago(5), Ago(1)];

        User.InitCommonProperties();

        Assert.Equal((2, 25.0, 5), (User.u_rfm_frequency, User.u_rfm_monetary, User.u_rfm_recency));
        Assert.Equal(1, User.USER_I_THREE_NGS_TIMES);
        // The time of 11 days ago is removed from the stored list, while that of 5 days ago stays
        // although it is too old for the three-day count.
        Assert.Equal([Ago(5), Ago(1)], User.m_List_NgsTimes);
    }

    [Fact]
    public void A_new_day_clears_what_counts_for_a_day()
    {
        User.InitCommonProperties();
        User.today_iap_times = 3;
        User.InitCommonProperties();
        // A second call on the same day must leave the daily counter alone.
        Assert.Equal(3, User.today_iap_times);

        MainLoop.Sleep(86400);

        Assert.Equal(0, User.GetTodayIapTimes());
    }

    [Fact]
    public void Days_of_use_count_each_day_once()
    {
        (User.TEMP_I_DAY_LASTOPEN, User.m_Int_DayN) = (20300103, 1);

        // The first read raises the day number from 1 to 2, and the second, on the same day,
        // leaves it there.
        Assert.Equal((2, 2, 4), (User.GetDayN(), User.GetDayN(), User.m_Int_DayGapOpen));
    }

    [Fact]
    public void Level_starts_are_summed_over_the_last_days()
    {
        User.AddLvMainStart();
        MainLoop.Sleep(7 * 86400);
        User.AddLvMainStart();
        MainLoop.Sleep(86400);
        User.AddLvMainStart();
        User.AddLvMainStart();

        // One start falls on day 0, one on day 7 and two on day 8. Seen from day 8, the first is
        // outside both spans, so each sum is 1 + 2 = 3.
        Assert.Equal((3, 3), (User.u_lv_times_start_d3, User.u_lv_times_start_d7));
    }

    [Fact]
    public void Attempts_stop_counting_with_the_first_success()
    {
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 3).Select(static _ => User.AddLvTimesSuccess(7, "main", "hard")));
        User.SetlvTimesSuccess(7, "main", "hard");

        // After the success the count stays at 3. Counts are kept by difficulty too, so "easy"
        // begins at 1.
        Assert.Equal(3, User.AddLvTimesSuccess(7, "main", "hard"));
        Assert.Equal(1, User.AddLvTimesSuccess(7, "main", "easy"));
    }

    [Fact]
    public void The_highest_started_level_does_not_count_among_those_below()
    {
        User.u_lv_maxStart = 2;
        User.AddLvTimesStartPre(1);
        User.AddLvTimesStartPre(2);

        User.InitAllLvTimesStartPre();

        // Levels 1 and 2 were both started, but 2 is the highest, which leaves one start below it.
        Assert.Equal((1, 1), (User.c_lv_times_start_pre3, User.c_lv_times_start_pre30));
    }

    [Fact]
    public void List_attributes_hold_each_value_once()
    {
        HelvoSDK.UAddTag("a");
        HelvoSDK.UAddTag("b");
        HelvoSDK.UAddTag("a");
        Assert.Equal("a,b", User.u_tag_list);

        HelvoSDK.URemoveTag("a");
        Assert.Equal("b", User.u_tag_list);

        // An empty value clears the whole list.
        User.RemoveAllListByUserAttribute(HVDUserData.TAG_LIST, "");
        Assert.Equal("", User.u_tag_list);
    }

    [Fact]
    public void What_a_purchase_began_with_is_told_once()
    {
        User.AddIapBuyList("gems", "shop|pack");

        Assert.Equal(["shop", "pack"], User.GetIapBuyList("gems"));
        Assert.Empty(User.GetIapBuyList("gems"));
    }
}
