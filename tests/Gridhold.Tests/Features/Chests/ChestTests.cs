/*
 * Checks the chest view touch by touch, and the random amounts in a chest's content. Opening a
 * chest in the view only shows the rewards passed in: the coins must stay as they were, so
 * granting them is left to the caller.
 */
namespace Gridhold.Tests;

public sealed class ChestTests : UiTest
{
    [Theory]
    [InlineData(3)]
    [InlineData(0)]
    public void Each_touch_brings_out_one_thing_and_nothing_is_granted(int things)
    {
        StartToHome();
        int coins = GameData.userData.userItem.userItemDict[ConstantItem.COIN];
        int opened = 0;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => opened += args.action == ActionType.ChestOpened ? 1 : 0);
        ChestSystem.Instance.OnChest("chest_normal_1", [.. Enumerable.Repeat(new RewardArgs { reward = ConstantItem.COIN, num = 10 }, things)]);
        // With 3 things, the result is up after four taps and the fifth closes the view. With 0
        // things, one tap leads to the result and the second closes it.
        for (int touch = 1; touch <= things + 2; touch++)
        {
            Run(1);
            Assert.Equal((touch == things + 2, 0), (IsShown("viewResult"), opened));
            Player.Tap(new Vector2(Screen.Width / 2f, Screen.Height / 2f));
        }
        Run(0.5);
        // The event comes once, and only after the closing tap.
        Assert.Equal((1, coins), (opened, GameData.userData.userItem.userItemDict[ConstantItem.COIN]));
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
    }

    [Fact]
    public void A_roll_stays_below_its_end()
    {
        StartToHome();
        GameData.AllChest["test"] = new() { listRewardSlot = [new() { item = ConstantItem.GEM, isRandom = true, min = 1, max = 3 }, new() { item = ConstantItem.COIN, num = 7 }] };
        List<ChestArgs>[] rolls = [.. Enumerable.Range(0, 100).Select(_ => ChestSystem.Instance.OnGetChestArgsList("test"))];
        // The maximum is exclusive: 1 to 3 gives 1 or 2. A hundred rolls make it practically
        // certain that both turn up.
        Assert.Equal([1, 2], rolls.Select(roll => roll[0].num).Distinct().Order());
        Assert.All(rolls, roll => Assert.Equal(7, roll[1].num));
    }
}
