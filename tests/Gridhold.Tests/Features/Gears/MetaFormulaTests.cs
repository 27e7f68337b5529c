/*
 * Pins the numbers of MetaFormula for gears, equipment, talents, wormholes and promotions. The
 * methods are called with plain values and no game is started. Several rows lie just outside the
 * known range, to hold what is returned there.
 */
namespace Gridhold.Tests;

public sealed class MetaFormulaTests
{
    /// <summary>
    /// The power and mana gears add health only, the shield gear shield only. Merge level 5 gives
    /// 16 times level 1: 41 * 16 = 656.
    /// </summary>
    [Theory]
    [InlineData("301_power", 30, 1, 41, 0)]
    [InlineData("303_mana", 30, 5, 656, 0)]
    [InlineData("302_shield", 30, 5, 0, 656)]
    public void What_support_gears_give_the_base(string gear, float row, int mergeLevel, float health, float shield)
    {
        Assert.Equal(health, MetaFormula.GetGearHealthBonus(gear, row, mergeLevel, 1, 0), 0.01f);
        Assert.Equal(shield, MetaFormula.GetGearShieldBonus(gear, row, mergeLevel, 1, 0), 0.01f);
    }

    /// <summary>
    /// Level 5 is again 16 times the base of 8. Level 6 is beyond the table and falls back to the
    /// base.
    /// </summary>
    [Theory]
    [InlineData(1, 8)]
    [InlineData(2, 16.8)]
    [InlineData(5, 128)]
    [InlineData(6, 8)]
    public void Mana_by_merge_level(int mergeLevel, float expected) =>
        Assert.Equal(expected, MetaFormula.GetGearManaRecovery("303_mana", 8f, mergeLevel, 1, 0), 0.01f);

    /// <summary>
    /// A gear that isn't for the battle only, such as the gatling, gives 0.
    /// </summary>
    [Theory]
    [InlineData("901_drilling", 3, 8)]
    [InlineData("902_power", 3, 0.43)]
    [InlineData("902_power", 5, 0.1)]
    [InlineData("101_gatling", 3, 0)]
    public void Gears_of_the_battle_only(string gear, int level, float expected) =>
        Assert.Equal(expected, MetaFormula.GetGearBattleOnlyAttrValue(gear, level), 0.0001f);

    /// <summary>
    /// The price rises by 10 every second level: half the level, rounded up, times 10. Level 3
    /// gives 2 * 10 = 20.
    /// </summary>
    [Theory]
    [InlineData(1, 10)]
    [InlineData(2, 10)]
    [InlineData(3, 20)]
    [InlineData(20, 100)]
    public void Shards_for_the_next_level(int level, int expected) => Assert.Equal(expected, MetaFormula.GetGearUpgradeShardNeeded(level));

    /// <summary>
    /// Stars outside the known range, such as -1 and 11, give the highest cap of 100.
    /// </summary>
    [Theory]
    [InlineData(-1, 100)]
    [InlineData(0, 20)]
    [InlineData(8, 95)]
    [InlineData(11, 100)]
    public void Level_cap_by_star(int star, int expected) => Assert.Equal(expected, MetaFormula.GetGearUpgradeNeedLevel(star));

    /// <summary>
    /// Up to level 10 the rows fit twice the level, at 11 three times: 11 * 3 = 33.
    /// </summary>
    [Theory]
    [InlineData(10, 20)]
    [InlineData(11, 33)]
    public void Equipment_levels(int level, int expected) => Assert.Equal(expected, MetaFormula.GetEquipUpgradeCost(level));

    /// <summary>
    /// Mythic and Arcane share one curve, and a gear without rarity has no power.
    /// </summary>
    [Theory]
    [InlineData(Rarity.Common, 1, 50)]
    [InlineData(Rarity.Common, 10, 910)]
    [InlineData(Rarity.Mythic, 100, 299973)]
    [InlineData(Rarity.Arcane, 100, 299973)]
    [InlineData(Rarity.None, 5, 0)]
    public void Power_of_a_gear(Rarity rarity, int level, int expected) => Assert.Equal(expected, MetaFormula.GetGearPower("", rarity, level));

    /// <summary>
    /// The three rows rise by 75 with each rank, from 425.
    /// </summary>
    [Theory]
    [InlineData(0, 425)]
    [InlineData(1, 500)]
    [InlineData(2, 575)]
    public void Talent_costs(int rank, int expected) => Assert.Equal(expected, MetaFormula.GetTalentCost(rank));

    [Fact]
    public void Talents_add_up_over_the_ranks()
    {
        // Rank 0 in full, twice, and three levels of rank 1.
        Assert.Equal((2 * 100f) + (1.1f * 3 * 10), MetaFormula.GetTalentTotalAddition(13, 1, 0), 0.01f);
        // Ten levels in each of the three talents give no skill power yet.
        Assert.Equal(0f, MetaFormula.GetTalentSkillPower([10, 10, 10], 1));
        Assert.Equal(3.5f, MetaFormula.GetTalentSkillPower([130, 130, 130], 12));
    }

    [Fact]
    public void Wormholes_pay_by_race()
    {
        Assert.Equal(("item_gem", 7), (MetaFormula.GetWormholeReward(7, UnitRace.Terrans)[0].reward, MetaFormula.GetWormholeReward(7, UnitRace.Terrans)[0].num));
        // No race gives an empty list, not null, so callers must not read its first entry
        // unchecked.
        Assert.Empty(MetaFormula.GetWormholeReward(7, UnitRace.None));
    }

    [Theory]
    [InlineData(1, PromoUnlockType.NewGear, 120)]
    [InlineData(4, PromoUnlockType.NewGear, 0)]
    [InlineData(1, PromoUnlockType.Tavern, 0)]
    public void Shards_of_promotions(int index, PromoUnlockType type, int expected) => Assert.Equal(expected, MetaFormula.GetShardPromoCount(index, type));
}
