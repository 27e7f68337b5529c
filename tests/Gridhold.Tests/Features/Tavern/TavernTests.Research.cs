/*
 * Tests the tavern's research, where shards are drawn from a lasting or a limited pool and the
 * draws earn points for a wish. OnSwitchResearch selects the pool, true for the limited one, and
 * the following OnResearch and OnSelectGear calls act on it. Its counters are read from the user's
 * tavern data through the helpers in the other half of this partial class.
 */
namespace Gridhold.Tests;

/// <summary>Research: a lasting and a limited pool, and a wish for the patient.</summary>
public sealed partial class TavernTests
{
    [Fact]
    public void Research_triples_every_twentieth_draw_and_gathers_wishes()
    {
        Items["item_gem"] = 900;
        Tavern.OnSwitchResearch(false);
        Tavern.OnResearch(1);
        // The first draw of a pool is free and is noted in conventionAD.
        Assert.Equal((900, 1, 1), (Items["item_gem"], User.conventionAD, User.conCount));
        List<RewardArgs> rewards = [];
        EventManager.StartListening<UIRewardArgs>(EventNameReward.EVENT_REWARD_OPEN_UI, args => rewards.AddRange(args.listRewardArgs!));
        Tavern.OnResearch(10);
        Tavern.OnResearch(10);
        Run(0.5);
        // Two tens cost 450 gems each. conCount restarts at the twentieth draw and stands at 21 -
        // 20 = 1, while conSelectCount keeps all 21.
        Assert.Equal((0, 1, 21, 0), (Items["item_gem"], User.conCount, User.conSelectCount, User.limitSelectCount));
        Assert.Equal(20, rewards.Count);
        // 30 is the most a single draw can give, and 3 x 10 the least a tripled one.
        Assert.True(rewards[18].num >= 30);
        // No gems are left, so nothing is drawn and no point is added.
        Tavern.OnResearch(10);
        Assert.Equal(21, User.conSelectCount);
    }

    [Fact]
    public void The_limited_pool_counts_for_itself_and_begins_anew_when_its_time_is_up()
    {
        UIReserchTavernArgs? shown = null;
        EventManager.StartListening<UIReserchTavernArgs>(EventNameTavern.EVENT_RESEARCH_TAVERN_REFRESH_UI, args => shown = args);
        Items["item_gem"] = 1000;
        Tavern.OnSwitchResearch(true);
        int firstEnd = User.limitEndTime;
        // As a clock that was ahead would leave it.
        User.limitEndTime += 1000 * 86400;
        Tavern.OnSwitchResearch(true);
        // An end too far ahead is cut back to seven days from now.
        Assert.Equal(7 * 86400, shown!.remainSec);
        User.limitEndTime = firstEnd;
        Tavern.OnSwitchResearch(true);
        Assert.InRange(shown!.remainSec, 1, 7 * 86400);
        Tavern.OnResearch(1);
        Tavern.OnResearch(1);
        Tavern.OnResearch(10);
        // One free draw, one paid and ten more make 12.
        Assert.Equal((0, 12, 12, 1), (Items["item_gem"], User.limitCount, User.limitSelectCount, User.limitAD));
        Assert.Equal((0, 0, 0), (User.conCount, User.conSelectCount, User.conventionAD));

        MainLoop.Sleep(shown.remainSec + 1);
        User.limitSelectCount = 100;
        Tavern.OnSwitchResearch(true);
        // The new end follows from the old one, not from the moment of the switch, and the draw
        // count goes on.
        Assert.Equal((firstEnd + (7 * 86400), 12), (User.limitEndTime, User.limitCount));
        const string prize = ConstantItem.SHARD_GEAR_HEAD + "109_silo";
        int drawn = Items.GetValueOrDefault(prize);
        Tavern.OnSelect();
        Tavern.OnSelectGear(1, null);
        // The 100 points outlived the change of period, or they couldn't have paid for this wish.
        Assert.Equal((0, drawn + 100), (User.limitSelectCount, Items[prize]));
    }

    [Fact]
    public void A_wish_takes_a_hundred_points_once()
    {
        User.conSelectCount = 130;
        Tavern.OnSwitchResearch(false);
        Tavern.OnSelect();
        Tavern.OnSelectGear(-1, null);
        // An index of -1 chooses nothing and costs nothing.
        Assert.Equal(130, User.conSelectCount);
        string gear = TavernUtil.probGearDict[Rarity.Legendary][0].gearName;
        Tavern.OnSelectGear(0, null);
        Tavern.OnSelectGear(0, null);
        // The second wish finds only 30 points and is refused.
        Assert.Equal((30, 100), (User.conSelectCount, Items[ConstantItem.SHARD_GEAR_HEAD + gear]));
    }
}
