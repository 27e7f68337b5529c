/*
 * Checks the battle's running figures in BattleData and the formulas in BattleFormula that feed
 * them. The constructor sets up the event manager and fresh user data before the battle data,
 * since gains are also written to the user's statistics. The state is static, so each test starts
 * from what the constructor has reset.
 */
namespace Gridhold.Tests;

public sealed class BattleDataTests : GameTest
{
    public BattleDataTests()
    {
        new SceneObject("[Events]").AddComponent<EventManager>();
        GameData.userData = new UserData();
        GameData.userData.Init();
        BattleData.InitBattleData();
        BattleData.InitBattleStatsData();
        BattleData.InitGearMerge();
        BattleData.InitDebugData();
    }

    [Fact]
    public void Tokens_are_spent_only_when_there_are_enough()
    {
        Assert.False(BattleData.UseBattleToken(15));
        BattleData.AddBattleToken(20);
        Assert.True(BattleData.UseBattleToken(15));
        Assert.Equal(5, BattleData.battleToken.Value);
        // Spending lowers only the purse; what was earned stays at 20, both for this battle and in
        // the user's statistics.
        Assert.Equal(20, BattleData.battleTokenEarned);
        Assert.Equal(20, GameData.userData.userStats.battleTokenEarned);
    }

    /// <summary>
    /// The cost is 10 and grows by 10 for each tile bought, up to 60: four tiles give 50, five give
    /// 60, and nine still give 60.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(4, 50)]
    [InlineData(5, 60)]
    [InlineData(9, 60)]
    public void Tiles_grow_dearer_up_to_a_limit(int bought, int cost)
    {
        BattleData.UpdateExpandCost(bought);
        Assert.Equal(cost, BattleData.expandCost);
    }

    /// <summary>
    /// Both rows fit a base cost of 16: 16 × 0.9 = 14.4 becomes 14, and 16 × 0.5 is exactly 8.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 14)]
    [InlineData(0.5f, 8)]
    public void The_refresh_discount_is_rounded_down(float discount, int cost)
    {
        BattleData.shopRefreshDiscountRate = discount;
        BattleData.UpdateChipPerRefresh();
        Assert.Equal(cost, BattleData.gearRefreshCost.Value);
    }

    [Fact]
    public void A_gain_of_experience_raises_one_level_at_most()
    {
        int levelUps = 0;
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, _ => levelUps++);
        BattleBehaviourManager loop = new SceneObject("[Loop]").AddComponent<BattleBehaviourManager>();
        loop.Init();
        loop.SetPause(true);
        // Level 1 needs 700, so 800 is enough, but a paused battle holds the level back. Adding 0
        // after the pause raises it and keeps the remaining 100.
        BattleData.AddInGameExp(800);
        Assert.Equal(1, BattleData.inGameLevel.Value);
        loop.SetPause(false);
        BattleData.AddInGameExp(0);
        Assert.Equal((2, 100, 1), (BattleData.inGameLevel.Value, BattleData.inGameExp.Value, levelUps));
        // 5100 would pay for level 2 (1121) and level 3 (1367) at once, yet only one level may be
        // gained per call. Aiming a skill then holds the next one back just as a pause does.
        BattleData.AddInGameExp(5000);
        Assert.Equal((3, 2), (BattleData.inGameLevel.Value, levelUps));
        BattleData.isOnCast = true;
        BattleData.AddInGameExp(0);
        Assert.Equal(3, BattleData.inGameLevel.Value);
        BattleData.isOnCast = false;
        BattleData.AddInGameExp(0);
        Assert.Equal(4, BattleData.inGameLevel.Value);
    }

    [Fact]
    public void A_brick_can_merge_when_it_has_a_partner()
    {
        BattleData.AddGearMerge("101_gatling", 2, GearType.Gear);
        Assert.False(BattleData.IsCanUpgradeGear("101_gatling", 2));
        BattleData.AddGearMerge("101_gatling", 2, GearType.Gear);
        Assert.True(BattleData.IsCanUpgradeGear("101_gatling", 2));
        BattleData.RemoveGearMerge("101_gatling", 2);
        Assert.False(BattleData.IsCanUpgradeGear("101_gatling", 2));
        // Tiles and branch gears are not counted as merge partners, so they must not even get an
        // entry.
        BattleData.AddGearMerge("tile_solo", 1, GearType.Tile);
        BattleData.AddGearMerge("101_gatling_5_1", 5, GearType.GearBranch);
        Assert.DoesNotContain("tile_solo", BattleData.dictGearMerge.Keys);
        Assert.DoesNotContain("101_gatling_5_1", BattleData.dictGearMerge.Keys);
    }

    [Fact]
    public void Collected_items_are_paid_with_the_bonus()
    {
        BattleData.InitRewardData();
        BattleData.AddItemReward("item_coin", 4);
        BattleData.AddItemReward("item_coin", 6);
        GlobalBonusData.goldBonus = 0.25f;
        // The two gains are joined into one entry: (4 + 6) × 2 × 1.25 = 25.
        RewardArgs reward = Assert.Single(BattleData.GetItemRewardList(2f));
        // The bonus is static, so it is put back before the next assertion can end the test.
        GlobalBonusData.goldBonus = 0f;
        Assert.Equal(("item_coin", 25), (reward.reward, reward.num));
    }

    /// <summary>
    /// The rows fit 700 + 1400 × log10(level), rounded down: level 3 gives 1367.97 and so 1367,
    /// level 10 gives 2100.
    /// </summary>
    [Theory]
    [InlineData(1, 700)]
    [InlineData(2, 1121)]
    [InlineData(3, 1367)]
    [InlineData(10, 2100)]
    [InlineData(100, 3500)]
    public void Levels_need_more_and_more_experience(int level, int exp) =>
        Assert.Equal(exp, BattleFormula.GetInGameLevelExpNeeded(level));

    /// <summary>
    /// Level 6 of 11 is halfway, (6 - 1) / (11 - 1) = 0.5, where a straight line would give 60. The
    /// expected value fits 10 + 100 × 0.5^1.6.
    /// </summary>
    [Fact]
    public void Unit_values_rise_slowly_at_first() =>
        Assert.Equal(42.99f, BattleFormula.GetUnitAttributeByLevel(new Vector2(10, 110), 6, 11), 0.01f);

    /// <summary>
    /// Level 1 has gained nothing yet, a highest level of 1 would mean dividing by zero, and level
    /// 0 lies below the range; all give the minimum of 10.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 1)]
    [InlineData(0, 11)]
    public void Without_levels_to_gain_a_value_stays_at_its_least(int level, int maxLevel) =>
        Assert.Equal(10f, BattleFormula.GetUnitAttributeByLevel(new Vector2(10, 110), level, maxLevel));

    [Fact]
    public void Kills_are_worth_by_race()
    {
        // The race stands last but one in the first name and second in the other, so its place in
        // the name is not fixed.
        Assert.Equal(10, BattleFormula.GetEnemyExpByName("unit_strong_iron_1"));
        Assert.Equal(80, BattleFormula.GetEnemyExpByName("unit_ithari_melee_1"));
        ExpectError("单位种族错误: unit_stranger");
        Assert.Equal(0, BattleFormula.GetEnemyExpByName("unit_stranger"));
    }

    /// <summary>
    /// Null means that no offers are chosen for this case. That holds in hard mode and after the
    /// first wave's first refresh, while wave 2 still has a second set.
    /// </summary>
    [Theory]
    [InlineData(1, 0, ChapterMode.Normal, "101_gatling 201_drone 102_missile")]
    [InlineData(1, 0, ChapterMode.Hard, null)]
    [InlineData(1, 1, ChapterMode.Normal, null)]
    [InlineData(2, 0, ChapterMode.Hard, null)]
    [InlineData(2, 0, ChapterMode.Normal, "101_gatling 101_gatling 101_gatling")]
    [InlineData(2, 1, ChapterMode.Normal, "901_drilling 201_drone 901_drilling")]
    [InlineData(5, 0, ChapterMode.Normal, "201_drone 201_drone")]
    public void The_first_level_teaches_with_chosen_offers(int wave, int rolls, ChapterMode mode, string? offers)
    {
        (BattleData.levelType, BattleData.chapterID, BattleData.levelID, BattleData.chapterMode) = (LevelType.Normal, 1, 1, mode);
        BattleData.currentWave.Value = wave;
        BattleData.refreshCountPerWave = rolls;
        List<BattleBrickArgs>? bricks = BattleFormula.GetCustomBattleBrickList();
        Assert.Equal(offers, bricks is null ? null : string.Join(' ', bricks.Select(brick => brick.gearName)));
    }
}
