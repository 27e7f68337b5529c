/*
 * Checks what a patrol claim pays, when the open page shows a coin and how time away is credited.
 * The tests open the game through BattleHarness, set afkTime or back-date the save, then read the
 * shared GameData state.
 */
namespace Gridhold.Tests;

public sealed class PatrolTests : GameTest
{
    private static UserAFKArgs User => GameData.userData.userAFK.userAFKArgs;

    [Theory]
    [InlineData(59, 0)]
    [InlineData(60, 10)]
    [InlineData(3725, 620)]
    [InlineData(28800, 4800)]
    public void A_claim_pays_for_each_minute_and_begins_anew(int seconds, int coins)
    {
        new BattleHarness(Loop).Open();
        User.afkTime = seconds;
        AFKSystem.Instance.OnClickClaim();
        AFKSystem.Instance.OnClickClaim();
        // 3725 seconds hold 62 full minutes at 10 coins, so 620; the spare 5 seconds are dropped
        // and the second claim adds nothing. Below a minute the time is kept.
        Assert.Equal((coins, coins > 0 ? 0 : seconds), (ItemSystem.Instance.GetItemNum("item_coin"), User.afkTime));
    }

    [Fact]
    public void The_open_page_notices_each_coin()
    {
        new BattleHarness(Loop).Open();
        User.afkTime = 58;
        AFKSystem.Instance.Open();
        Run(0.5);
        Assert.Empty(UIMain.Instance.groupActive.GetComponentsInChildren<RewardViewSlot>());
        Run(2);
        Assert.Single(UIMain.Instance.groupActive.GetComponentsInChildren<RewardViewSlot>());
    }

    [Theory]
    [InlineData(3600, 3700)]
    [InlineData(72_000, 28_800)]
    [InlineData(10_000_000_000, 28_800)]
    [InlineData(-500, 100)]
    public void The_patrol_goes_on_without_the_player_for_eight_hours(long away, int expected)
    {
        UserData player = BattleHarness.NewPlayer();
        player.userAFK.userAFKArgs.afkTime = 100;
        player.userAccount.saveTime = Clock.UnixSeconds - away;
        new BattleHarness(Loop).Open(player);
        // 100 + 3600 gives 3700, and a save time in the future takes nothing off. The 2 spare
        // seconds cover the opening.
        Assert.InRange(User.afkTime, expected, expected + 2);
        int before = User.afkTime;
        Run(3.1);
        Assert.Equal(Math.Min(before + 3, 28_800), User.afkTime);
    }
}
