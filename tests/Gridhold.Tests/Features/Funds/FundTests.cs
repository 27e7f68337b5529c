/*
 * Checks how the tavern and talent funds start, end, get replaced and pay their tiers. Tests set a
 * player up through StartToHome, then either tap through the screens or call FundSystem directly,
 * and read the result from GameData.userData. Time comes from Clock.Source, which some tests
 * replace with a start moment plus GameTime.RealNow, so days can be skipped while seconds still
 * run. A restart reads the last save, so GameData.OnSave has to come before Game.Instance.Restart.
 */
namespace Gridhold.Tests;

public sealed class FundTests : UiTest
{
    private const string Tavern = "fund_tavern_1";
    private const string Talent = "fund_talent_1";
    private const string TavernPass = "item_pass_" + Tavern;

    private static Dictionary<string, UserFundData> Funds => GameData.userData.userFund.dictFund;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    /// <summary>
    /// Stays at the start moment while the game's own clock runs on, so comparisons with times set
    /// during a test need a few seconds of slack.
    /// </summary>
    private static long Now => Utility.ConvertDateTimeToTimespan(StartTime);

    /// <summary>The windows begin every 14 days after 1970; the tests begin 4.5 days before the end of one.</summary>
    private static long Boundary => ((Now / 1209600) + 1) * 1209600;

    /// <summary>
    /// Four days before the boundary the tavern fund ends at that boundary. Two days later only two
    /// days are left, fewer than three, so it gets the next window and ends 14 days further on. The
    /// talent fund has no end yet, which is stored as -1.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 14)]
    public void A_tavern_fund_has_three_days_at_least(int daysLater, int daysMore)
    {
        Clock.Source = () => DateTime.UnixEpoch.AddSeconds(Boundary).AddDays(-4 + daysLater).AddSeconds(GameTime.RealNow);
        StartToHome();
        Assert.Equal([Tavern, Talent], Funds.Keys);
        Assert.Equal((Boundary + (daysMore * 86400), -1L), (Funds[Tavern].endTime, Funds[Talent].endTime));
    }

    /// <summary>
    /// A progress of 7 means that the old fund was kept, 0 that a fresh one took its place. The
    /// tavern fund goes by time alone, complete or not. The talent fund must be complete and past
    /// its end, and then the next talent fund follows under another key.
    /// </summary>
    [Theory]
    [InlineData(Tavern, -1, true, 0, Tavern)]
    [InlineData(Tavern, -1, false, 0, Tavern)]
    [InlineData(Tavern, 3600, true, 7, Tavern)]
    [InlineData(Talent, -1, false, 7, Talent)]
    [InlineData(Talent, 3600, true, 7, Talent)]
    [InlineData(Talent, -1, true, 0, "fund_talent_2")]
    public void What_has_ended_is_replaced_at_the_next_start(string fund, int secondsLeft, bool isComplete, int progress, string next)
    {
        StartToHome(change: player =>
        {
            player.userFund.dictFund[fund] = new() { rewardProgress = 7, rewardProgressVIP = 12, isComplete = isComplete, endTime = (int)Now + secondsLeft };
            player.userItem.userItemDict["item_pass_" + fund] = 1;
            player.userTavern.fundSummonCount = 50;
        });
        Assert.Equal((next, progress), (Assert.Single(Funds).Key, Funds[next].rewardProgress));
        // The pass goes with the fund it was bought for, so it is still there just where the
        // progress is.
        Assert.Equal(progress > 0, FundSystem.Instance.IsFundVIP(next));
        // A new tavern fund starts counting summons from zero; replacing a talent fund leaves that
        // count alone.
        Assert.Equal(fund == Tavern && progress == 0 ? 0 : 50, GameData.userData.userTavern.fundSummonCount);
    }

    [Theory]
    [InlineData(-3650)]
    [InlineData(-20)]
    [InlineData(8)]
    [InlineData(1500)]
    [InlineData(3650)]
    public void A_wrong_clock_takes_no_fund_once_it_is_right_again(int days)
    {
        int shift = 0;
        Clock.Source = () => StartTime.AddDays(shift).AddSeconds(GameTime.RealNow);
        StartToHome(change: static player => player.userTavern.fundSummonCount = 12);
        (Funds[Tavern].endTime, Funds[Tavern].rewardProgress, Items[TavernPass]) = ((int)Boundary, 2, 1);
        // Written again after the start, so the count is 12 whatever the start did with it.
        GameData.userData.userTavern.fundSummonCount = 12;
        foreach (int wrong in new[] { days, 0 })
        {
            // The save is made under the old clock. The clock reads shift at each call, so the new
            // time holds from the next line on and the restart meets it. The loop first goes to
            // the wrong day, then back to 0.
            GameData.OnSave();
            shift = wrong;
            Game.Instance.Restart();
            Run(5);
            // It never stands still for years. Saves have no room for ends after 2038.
            if (wrong < 3000) Assert.InRange(Funds[Tavern].endTime - TimeManager.Instance.GetCurrentTimeSpan(), 1, 17 * 86400);
        }
        Assert.Equal((Boundary, 2, 1, 12), (Funds[Tavern].endTime, Funds[Tavern].rewardProgress, Items[TavernPass], GameData.userData.userTavern.fundSummonCount));
    }

    /// <summary>
    /// Twelve summons reach two tiers. The free side is claimed first, then the pass is bought, and
    /// its side still starts at tier one and pays both.
    /// </summary>
    [Fact]
    public void Tiers_are_claimed_together_and_the_pass_counts_from_the_first()
    {
        StartToHome(change: static player =>
        {
            player.userProgress.normalProgress.chapter = 6;
            player.userTavern.fundSummonCount = 12;
            player.userFund.dictFund[Tavern] = new() { endTime = (int)Boundary };
        });
        Player.Tap(Find("feature_entrance_shop"));
        Run(1);
        Assert.True(Find("feature_entrance_fund").Find("pinObject")!.Active);
        Player.Tap(Find("feature_entrance_fund"));
        Run(1);
        Player.Tap(Find("containerFund").Children[0]);
        Run(1);
        Assert.False(IsShown("ui_fund"));
        FundRewardView[] rewards = [.. Find("popup_fund").GetComponentsInChildren<FundRewardView>()];
        // The pass isn't there yet: its reward only says what it is.
        Player.Tap(rewards[1].Object);
        Run(0.5);
        Assert.Equal(0, Funds[Tavern].rewardProgress);
        Player.Tap(rewards[0].Object);
        Run(1);
        Assert.Equal((2120, 2, 0), (Items[ConstantItem.COIN], Funds[Tavern].rewardProgress, Funds[Tavern].rewardProgressVIP));
        Player.Tap(Find("objBtnConfirm"));
        Run(1);
        Assert.False(IsShown("objBtnClaim"));

        Player.Tap(Find("objBtnVIP"));
        Run(1);
        Player.Tap(Find("textPrice"));
        Run(0.5);
        Find("msg_purchase").GetComponent<MsgPurchase>()!.OnConfirm();
        Run(1.5);
        Assert.Equal((1, false), (Items[TavernPass], IsShown("objBtnVIP")));
        Player.Tap(Find("objBtnClaim"));
        Run(1);
        // Coins stay at 2120 because the free tiers were paid before; only the gems and the pass
        // progress move.
        Assert.Equal((1060, 2120, 2), (Items[ConstantItem.GEM], Items[ConstantItem.COIN], Funds[Tavern].rewardProgressVIP));
        Player.Tap(Find("objBtnConfirm"));
        Run(1);
        // With both sides claimed, another claim must pay nothing.
        FundSystem.Instance.OnClaimFund();
        Assert.Equal(1060, Items[ConstantItem.GEM]);
        Player.Tap(Below(Find("popup_fund")).Single(static part => part.Name == "btnClose"));
        Run(1);
        Assert.True(IsShown("ui_fund"));
        Player.Tap(Find("btnClose"));
        Run(1);
        Assert.False(Find("feature_entrance_fund").Find("pinObject")!.Active);
    }

    [Fact]
    public void A_talent_fund_waits_until_its_bought_tiers_are_claimed()
    {
        int days = 0;
        Clock.Source = () => StartTime.AddDays(days).AddSeconds(GameTime.RealNow);
        StartToHome(change: static player => player.userTalent.advancedLevel = 40);
        int tiers = GameData.allFund.dictFundData[Talent].listTierPassDataItem.Count;
        FundSystem.Instance.OnPopupFund(Talent);
        Claim();
        FundSystem.Instance.OnPassPaid(Talent);
        // The fund ended a day after its last free tier, so by day 2 its time is over. The
        // unclaimed tiers of the pass keep it alive.
        Restart(2);
        Assert.Equal((tiers, 0, true), (Funds[Talent].rewardProgress, Funds[Talent].rewardProgressVIP, FundSystem.Instance.IsFundVIP(Talent)));

        int gems = Items[ConstantItem.GEM];
        FundSystem.Instance.OnPopupFund(Talent);
        Claim();
        Assert.True(Items[ConstantItem.GEM] > gems);
        Restart(3);
        Assert.Equal([Tavern, "fund_talent_2"], Funds.Keys);

        void Claim()
        {
            FundSystem.Instance.OnClaimFund();
            Run(2);
            Player.Tap(Find("objBtnConfirm"));
            Run(1);
        }

        // The order matters: save, move the clock, then restart, so that the game loads this state
        // on the later day.
        void Restart(int day)
        {
            GameData.OnSave();
            days = day;
            Game.Instance.Restart();
            Run(5);
        }
    }

    [Fact]
    public void A_talent_fund_ends_a_day_after_its_last_tier()
    {
        StartToHome("ru", static player => player.userTalent.advancedLevel = 40);
        FundSystem.Instance.OnPopupFund(Talent);
        Run(1);
        Assert.Empty(CutTexts.In(Find("popup_fund")));
        FundSystem.Instance.OnClaimFund();
        Assert.True(Funds[Talent].isComplete);
        // Up to ten seconds are allowed for the time that has run since the start.
        Assert.InRange(Funds[Talent].endTime - Now, 86400, 86410);
    }
}
