/*
 * Checks the life of the short event: when it opens, what tokens, tasks and tiers pay, and what
 * survives a changed clock. Begin starts the game at home with a chosen progress and a clock that
 * follows the field today. Restart saves, moves that field by whole days and starts the program
 * again. The static members ask the game's singletons on each use, so they can be read afresh
 * after a restart.
 */
namespace Gridhold.Tests;

/// <summary>Events come with the weeks, and pay what they promise once.</summary>
public sealed class ActivityTests : UiTest
{
    private const int Week = 604800;

    private DateTime today = StartTime;

    private static UserData User => GameData.userData;

    /// <summary>
    /// There is no record until the player has come far enough, so Begin has to run first, with a
    /// progress that opens the event.
    /// </summary>
    private static UserActivityData Record => ActivitySystem.Instance.GetRecord(ActivityType.Short)!;

    private static int Now => (int)TimeManager.Instance.GetCurrentTimeSpan();

    [Theory]
    [InlineData(86399, 0, 0, 1)]
    [InlineData(86399, 345599, 0, 1)]
    [InlineData(0, 345600, 1, 2)]
    [InlineData(0, Week, 1, 2)]
    [InlineData(0, (4 * Week) - 1, 4, 5)]
    public void The_weeks_begin_with_the_players_first_day(int registered, int now, int index, int endWeek)
    {
        // A whole number of days, so that registered is the second within the player's first day.
        // Weeks count from the start of that day: a player who registers at second 86399 still has
        // the first week end at Day0 + 604800. The last three days of a week belong to the next
        // event already, so second 345600 gives index 1 and an end after week 2.
        const int Day0 = 86400 * 20000;
        // Two rows have a now that is smaller than or close to the registration; the maximum keeps
        // the present from lying before it.
        Assert.Equal((index, Day0 + (endWeek * Week)), ActivitySchedule.At(Day0 + registered, Day0 + Math.Max(registered, now)));
        // A clock that is set back before the first day.
        Assert.Equal((0, Day0 - (86400 * 30) + Week), ActivitySchedule.At(Day0 + registered, Day0 - (86400 * 30)));
    }

    [Theory]
    [InlineData(1, 5, false)]
    [InlineData(2, 4, false)]
    [InlineData(2, 5, true)]
    [InlineData(3, 1, true)]
    public void Events_begin_after_the_first_hour(int chapter, int level, bool isOpen)
    {
        Begin(chapter, level);
        Assert.Equal(isOpen, ActivitySystem.Instance.GetRecord(ActivityType.Short) is not null);
        Assert.Equal(isOpen, IsShown("activity_entrance") || Scene.Current.FindAll<ActivityEntranceView>().Any(static view => view.Object.ActiveInHierarchy));
    }

    [Fact]
    public void The_next_event_replaces_the_last_and_pays_what_was_earned()
    {
        Begin();
        (string first, int end) = (Record.activityName!, Record.endTime);
        // 25 points reach two tiers. They are left unclaimed here, so the change of events has to
        // pay them.
        Record.fundData!.point = 25;
        Record.dictTask![1].isClaim = true;
        User.userItem.userItemDict[ActivitySystem.GetPassName(ActivityType.Short)] = 1;
        int gems = User.userItem.userItemDict[ConstantItem.GEM];
        Restart(days: 3);
        // Three days later the event is the same and keeps its points, but the claimed mark of the
        // daily task is gone.
        Assert.Equal((first, end, 25, false), (Record.activityName, Record.endTime, Record.fundData!.point, Record.dictTask![1].isClaim));
        // Eleven days after the beginning, which is past the end of the first event.
        Restart(days: 8);
        Assert.NotEqual(first, Record.activityName);
        // A new event takes over three days before its week begins and ends with that week, so
        // more than three days are left whenever one starts.
        Assert.True(Record.endTime > Now + (3 * 86400));
        Assert.Equal((0, 0, false), (Record.fundData!.point, Record.fundData.rewardProgress, ActivitySystem.HasPass(ActivityType.Short)));
        // Two tiers of the pass.
        Assert.Equal(gems + 80, User.userItem.userItemDict[ConstantItem.GEM]);
        // Starts again at the same date: the old event was paid during the last start and must not
        // be paid a second time.
        Restart(days: 0);
        Assert.Equal(gems + 80, User.userItem.userItemDict[ConstantItem.GEM]);
    }

    [Theory]
    [InlineData(-5)]
    [InlineData(-8)]
    [InlineData(-3650)]
    [InlineData(5)]
    [InlineData(8)]
    [InlineData(400)]
    [InlineData(3650)]
    public void A_wrong_clock_takes_nothing_once_it_is_right_again(int days)
    {
        string pass = ActivitySystem.GetPassName(ActivityType.Short);
        Begin();
        (string name, int end) = (Record.activityName!, Record.endTime);
        (Record.fundData!.point, Record.activityInfo, User.userItem.userItemDict[pass]) = (7, "board", 1);
        Restart(days);
        // There is an event meanwhile, and not for ever. Saves have no room for ends after 2038.
        if (days < 3000) Assert.InRange(Record.endTime - Now, 1, ActivitySchedule.Longest);
        // Renewing while the clock is still wrong must not discard the real event either.
        ActivitySystem.Instance.OnRenew();
        Restart(-days);
        // The pass may have been removed from the dictionary meanwhile, so a missing entry is read
        // as 0 and fails the comparison instead of throwing.
        Assert.Equal((name, end, 7, "board", 1), (Record.activityName, Record.endTime, Record.fundData!.point, Record.activityInfo, User.userItem.userItemDict.GetValueOrDefault(pass)));
        // With the clock right again, eight real days do end the event, and its points and pass go
        // with it.
        Restart(days: 8);
        Assert.Equal((0, false, true), (Record.fundData!.point, ActivitySystem.HasPass(ActivityType.Short), Record.endTime > Now));
    }

    [Fact]
    public void What_began_by_a_clock_far_ahead_ends_in_time()
    {
        today = StartTime.AddDays(1000);
        Begin();
        Record.fundData!.point = 7;
        for (int start = 0; start < 2; start++)
        {
            // The first round returns from 1000 days ahead, the second goes on for five days. The
            // recorded end is still years away, and the points stay in both.
            Restart(start == 0 ? -1000 : 5);
            Assert.Equal(7, Record.fundData!.point);
        }
        // Eleven days after the return the event is over, although the end it was given at the
        // start lies far in the future.
        Restart(6);
        Assert.Equal((0, true), (Record.fundData!.point, Record.endTime > Now));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 1)]
    [InlineData(11, 2)]
    public void Rewards_bring_tokens_until_the_end(int num, int tokens)
    {
        Begin();
        var reward = new RewardArgs { reward = ConstantItem.COIN, num = num };
        // The end itself still belongs to the event: tokens come while the end equals the present
        // second, and none once it is a second past. A token is given for every ten begun, so 11
        // coins bring 2.
        Record.endTime = Now;
        Assert.Equal(tokens, ActivitySystem.Instance.OnGetReward(reward)!.num);
        Assert.Equal(tokens, Record.dictTask![6].doneNum);
        Record.endTime--;
        Assert.Null(ActivitySystem.Instance.OnGetReward(reward));
    }

    [Fact]
    public void Tokens_come_with_rewards_but_not_with_what_they_buy()
    {
        Begin();
        string token = ActivitySystem.GetTokenName(ActivityViewType.RaveParty);
        // 995 coins bring 100 tokens, rounded up, and with the 29900 given directly that makes
        // 30000. The tokens in the list bring no further tokens.
        RewardSystem.Instance.OnReward([new() { reward = ConstantItem.COIN, num = 995 }, new() { reward = token, num = 29900 }], RewardViewType.None, null);
        Assert.Equal(30000, Count(token));
        ActivitySystem.Instance.OnPopupActivityExchange(ActivityType.Short, ActivityViewType.RaveParty);
        Run(0.5);
        ActivityExchangeSlotData coins = GameData.allActivity.activityShortExchangeData!.listActivityExchangeSlotData[5];
        int before = Count(ConstantItem.COIN);
        // The last active slot has to be the one with index 5, whose data was read above; the
        // purchase is looked up under that index below.
        Player.Tap(Scene.Current.FindAll<ActivityExchangeSlot>().Last(static slot => slot.Object.ActiveInHierarchy).Object);
        Run(0.5);
        Player.Tap(Find("btnMax"));
        Player.Tap(Find("btnBuy"));
        Run(0.5);
        // The balance falls by exactly the price. Had the bought coins brought tokens like a
        // reward does, more would be left.
        Assert.Equal((coins.limitCount, 30000 - (coins.limitCount * coins.consumeCount)), (Record.marketData![5], Count(token)));
        Assert.Equal(before + (coins.limitCount * coins.exchangeCount), Count(ConstantItem.COIN));
        // Sold out.
        ActivitySystem.Instance.OnClickExchangeSlot(0, ActivityViewType.RaveParty, new() { index = 5, slotData = coins }, static () => { });
        Run(0.5);
        Assert.False(IsShown("popup_buy_item"));
    }

    [Fact]
    public void A_task_pays_when_it_is_done_and_once()
    {
        Begin();
        // This is the slot's position in the list, not its index. Progress is kept under the
        // index, which is why entry 2 of the record stays 0 below.
        ActivityTaskSlotData kills = GameData.allActivity.activityShortTaskData!.listActivityTaskSlotData[2];
        int keys = Count(RavePartyActivity.KEY);
        // Nothing has been killed yet, so this claim must pay no keys.
        Claim();
        Assert.Equal(keys, Count(RavePartyActivity.KEY));
        // Goes 20 beyond the target to show that progress isn't cut off there.
        BattleData.enemyKilled = kills.targetNum + 20;
        ActionArgs.Raise(ActionType.LevelEnd);
        Assert.Equal((kills.targetNum + 20, 0), (Record.dictTask![kills.index].doneNum, Record.dictTask[2].doneNum));
        Assert.True(PinSystem.Instance.pinGraph["pin_activity_task"].isPined);
        Claim();
        Claim();
        Assert.Equal(keys + kills.keyRewardCount, Count(RavePartyActivity.KEY));
        // The kills of the battle are still set, so this would add them again if a claimed task
        // went on counting.
        ActionArgs.Raise(ActionType.LevelEnd);
        Assert.Equal(kills.targetNum + 20, Record.dictTask[kills.index].doneNum);

        void Claim() => ActivitySystem.Instance.OnClickActivityTaskClaim(0, kills, ActivityViewType.RaveParty, static () => { });
    }

    [Fact]
    public void One_claim_pays_all_reached_tiers()
    {
        Begin();
        (Record.fundData!.point, Record.fundData.rewardProgress) = (25, 1);
        User.userItem.userItemDict[ActivitySystem.GetPassName(ActivityType.Short)] = 1;
        (int coins, int gems, int keys) = (Count(ConstantItem.COIN), Count(ConstantItem.GEM), Count(RavePartyActivity.KEY));
        var touched = new ActivityFundScrollData { isReached = true };
        // The second round finds both tracks at 2 and must add nothing.
        for (int i = 0; i < 2; i++) ActivitySystem.Instance.ClaimFundReward(ActivityType.Short, touched, static () => { });
        Assert.Equal((coins + 1000, gems + 80, keys + 4), (Count(ConstantItem.COIN), Count(ConstantItem.GEM), Count(RavePartyActivity.KEY)));
        Assert.Equal((2, 2), (Record.fundData.rewardProgress, Record.fundData.rewardProgressVIP));
    }

    private static int Count(string item) => ItemSystem.Instance.GetItemNum(item);

    private void Begin(int chapter = 3, int level = 1)
    {
        // Reads the field at every call, so Restart can move the date under a running game, while
        // the real time added to it keeps the clock going.
        Clock.Source = () => today.AddSeconds(GameTime.RealNow);
        StartToHome(change: player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (chapter, level));
    }

    private void Restart(int days)
    {
        // The order matters: the event is updated and pending writes reach the files by the old
        // date, and just then does the clock move. Without the flush the new start could load an
        // older state.
        ActionArgs.Raise(ActionType.UpdateActivity);
        ReadWrite.Flush();
        today = today.AddDays(days);
        GameProgram.Start();
        // Gives up after 600 ticks without an error of its own; a start that hangs shows in the
        // checks that follow.
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
    }
}
