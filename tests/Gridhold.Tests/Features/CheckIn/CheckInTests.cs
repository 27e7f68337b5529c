/*
 * Covers the check-in gifts: the daily step, the claim in the view, and the moment the feature is
 * unlocked. Two numbers carry the state: checkInDay is the last day taken and canReceiveDay the
 * last day open, so a gift waits while the second is larger. The pin on the entrance is expected
 * to show just that.
 */
namespace Gridhold.Tests;

/// <summary>The seven gifts.</summary>
public sealed class CheckInTests : UiTest
{
    private static UserCheckIn User => GameData.userData.userCheckIn;

    private static bool HasDot => PinSystem.Instance.pinGraph[CheckInPinHandler.CHECK_IN_PIN_ID].isPined;

    /// <summary>
    /// The open day moves on by one and stops at 7, whether or not the gifts were taken: 2 and 5
    /// become 2 and 6. Only when all seven are taken does a new round begin with 0 and 1, and
    /// isFirst falls to 0.
    /// </summary>
    [Theory]
    [InlineData(2, 2, 2, 3, 1)]
    [InlineData(2, 5, 2, 6, 1)]
    [InlineData(3, 7, 3, 7, 1)]
    [InlineData(7, 7, 0, 1, 0)]
    public void A_new_day_opens_the_next_gift(int taken, int open, int takenAfter, int openAfter, int isFirst)
    {
        var user = new UserCheckIn { checkInDay = taken, canReceiveDay = open, isFirst = 1 };
        user.OnResetDaily();
        Assert.Equal((takenAfter, openAfter, isFirst), (user.checkInDay, user.canReceiveDay, user.isFirst));
    }

    [Fact]
    public void One_tap_takes_all_open_days()
    {
        StartToHome(change: static player => Set(player, taken: 2, open: 4));
        Assert.True(HasDot);
        int tokens = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TAVERN);
        Player.Tap(Find("feature_entrance_task").GetComponentInChildren<Button>()!);
        Run(1);
        Player.Tap(Find("feature_entrance_check_in").GetComponentInChildren<Button>()!);
        Run(1);
        // Day 2 is already taken and day 6 is not open yet, so neither call may change the count.
        CheckInSystem.Instance.OnReceive(2);
        CheckInSystem.Instance.OnReceive(6);
        Assert.Equal(2, User.checkInDay);
        Player.Tap(Player.Reachable<Button>().Find(static button => button.Object.Name == "btnClaim")!);
        Run(1);
        // The 5 is one more than the open day set before the start, so the test relies on another
        // day having opened by now. The single tap then takes days 3 to 5.
        Assert.Equal((5, false), (User.checkInDay, HasDot));
        Assert.Equal((tokens + 3, 2), (ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TAVERN), ItemSystem.Instance.GetItemNum("item_loot_box_2")));
        Assert.True(IsShown("ui_reward"));
        Assert.True(IsShown("textTomorrow"));
        Assert.False(IsShown("btnClaim"));
    }

    [Fact]
    public void The_first_gift_opens_with_the_feature()
    {
        StartToHome();
        Assert.False(GlobalFeatureData.CheckIsUnlock(FeatureType.Check_In));
        User.canReceiveDay = 3;
        GameData.userData.userProgress.normalProgress.chapter = 3;
        // Reaching chapter 3 unlocks the feature with this event, which sets the open day from 3
        // back to 1.
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Assert.Equal((0, 1, true), (User.checkInDay, User.canReceiveDay, HasDot));
        User.canReceiveDay = 2;
        // The same event again must not reset the days, as the feature is already unlocked.
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Assert.Equal(2, User.canReceiveDay);
    }

    private static void Set(UserData player, int taken, int open)
    {
        // The chapter is needed too, because a new player's check-in is still locked.
        player.userProgress.normalProgress.chapter = 3;
        (player.userCheckIn.checkInDay, player.userCheckIn.canReceiveDay) = (taken, open);
    }
}
