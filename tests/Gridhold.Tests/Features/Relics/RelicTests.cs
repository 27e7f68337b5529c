/*
 * Checks the rules of the relics without their page: prices, strength, unlocking, drops, bonuses
 * and sorting. Stars live twice, in the player's save and in the slots of RelicSystem, so a test
 * that sets them by hand may have to write both. Give sets shards and refreshes the slots. The
 * harness is opened in the constructor, since the helpers read the loaded player and the running
 * system.
 */
namespace Gridhold.Tests;

/// <summary>Unlocking and raising relics.</summary>
public sealed class RelicTests : GameTest
{
    private const string Ember = "relic_ember_core";

    public RelicTests() => new BattleHarness(Loop).Open();

    private static RelicSystem Relics => RelicSystem.Instance;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    private static Dictionary<string, int> Stars => GameData.userData.userRelic.dictRelic;

    /// <summary>
    /// The star is the one aimed at, so 1 is the price of unlocking. The fifth costs 240 for a rare
    /// relic and eight times as much, 1920, for an arcane one; star 0 and common relics cost
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(0, Rarity.Epic, 0)]
    [InlineData(1, Rarity.Rare, 20)]
    [InlineData(4, Rarity.Rare, 160)]
    [InlineData(5, Rarity.Rare, 240)]
    [InlineData(6, Rarity.Rare, 320)]
    [InlineData(5, Rarity.Arcane, 1920)]
    [InlineData(3, Rarity.Common, 0)]
    public void Stars_grow_dearer(int star, Rarity rarity, int shards) => Assert.Equal(shards, MetaFormula.GetRelicUpgradeNeedCount(star, rarity));

    /// <summary>
    /// Strength doesn't simply follow the number of stars: five give 0.18 and not 5 times 0.03, ten
    /// give 0.36 and not 0.3.
    /// </summary>
    [Theory]
    [InlineData("relic_ember_core", 1, 0.03f)]
    [InlineData("relic_ember_core", 5, 0.18f)]
    [InlineData("relic_ember_core", 10, 0.36f)]
    [InlineData("relic_first_light", 10, 0.384f)]
    public void Stars_and_rarity_make_a_relic_stronger(string relic, int star, float expected) =>
        Assert.Equal(expected, MetaFormula.GetRelicAttributeAddition(relic, star), 1e-5f);

    [Fact]
    public void A_relic_is_unlocked_once_and_keeps_the_shards_that_are_left()
    {
        RelicSlotViewArgs slot = Give(Ember, 25);
        Relics.OnClickSlot(slot, null);
        // Of 25 shards 20 are spent, and the next star asks for 40.
        Assert.Equal((1, 5, 40, true), (Stars[Ember], Items[slot.shardName], slot.needCount, slot.isNew));
        // A second click only takes away the mark of being new; it must not pay again.
        Relics.OnClickSlot(slot, null);
        Assert.Equal((1, 5, false), (Stars[Ember], Items[slot.shardName], slot.isNew));
        // With 5 of the 40 shards needed, nothing may change.
        Relics.OnClickStarUp(slot);
        Assert.Equal((1, 5), (Stars[Ember], Items[slot.shardName]));
    }

    [Fact]
    public void The_tenth_star_is_the_last_and_ends_the_shards()
    {
        // With the other rare relics at their last star, a drop can only be for this one, which
        // makes its result certain.
        foreach (RelicSlotViewArgs other in Relics.uiRelicArgs.dictRelicSlotViewArgs[Rarity.Rare]) other.star = 10;
        RelicSlotViewArgs slot = Give(Ember, 100_000);
        // The slot and the save get the same star, because both are read from here on.
        slot.star = Stars[Ember] = 9;
        // A whole relic that is already owned comes as 20 shards, a drop of shards as 5.
        Assert.Equal((slot.shardName, 20), Drop(Rarity.Rare, isShard: false));
        Assert.Equal((slot.shardName, 5), Drop(Rarity.Rare, isShard: true));
        Relics.OnClickStarUp(slot);
        int left = Items[slot.shardName];
        // The first call reaches star 10. This one must neither raise it further nor take shards.
        Relics.OnClickStarUp(slot);
        Assert.Equal((10, left), (Stars[Ember], Items[slot.shardName]));
        // Once all rare relics are complete there is nothing left to give, and common relics don't
        // exist; both answer with null.
        Assert.Null(Relics.OnRewardRelic(Rarity.Rare, false));
        Assert.Null(Relics.OnRewardRelic(Rarity.Common, true));
    }

    [Fact]
    public void Only_what_counts_outside_battles_is_felt_at_once()
    {
        GlobalBonusData.InitGlobalBattleBonus();
        Relics.OnClickSlot(Give("relic_purse", 30), null);
        Assert.Equal(MetaFormula.GetRelicAttributeAddition("relic_purse", 1), GlobalBonusData.goldBonus);
        Relics.OnClickSlot(Give("relic_giant_tooth", 40), null);
        // The bonus against bosses waits for the next battle, while the purse's gold above was
        // felt without a new start.
        Assert.Equal(0f, GlobalBonusData.bossDamageBonus);
        GlobalBonusData.InitGlobalBattleBonus();
        Assert.Equal(MetaFormula.GetRelicAttributeAddition("relic_giant_tooth", 1), GlobalBonusData.bossDamageBonus);
    }

    [Fact]
    public void The_best_stand_first_and_the_nearest_to_unlocking_after_them()
    {
        // Neither 7 nor 12 shards reach the 20 for unlocking, so both relics stay locked behind
        // the one with stars, and 12 comes before 7.
        Stars["relic_coil"] = 2;
        Slot("relic_coil").star = 2;
        Give("relic_spore_jar", 7);
        Give("relic_frost_lens", 12);
        Relics.RefreshData();
        Assert.Equal(["relic_coil", "relic_frost_lens", "relic_spore_jar"], Relics.uiRelicArgs.dictRelicSlotViewArgs[Rarity.Rare].Take(3).Select(slot => slot.relicData.relicName));
        Assert.Equal([Rarity.Arcane, Rarity.Mythic, Rarity.Legendary, Rarity.Epic, Rarity.Rare], Relics.uiRelicArgs.dictRelicSlotViewArgs.Keys);
    }

    [Fact]
    public void No_two_relics_do_the_same()
    {
        ICollection<RelicData> all = GameData.allRelic.dictRelicData.Values;
        Assert.True(all.Count >= 15);
        // Two relics are the same if they raise the same attribute of the same damage type or
        // share a passive kind; Distinct would then leave fewer than there are.
        Assert.Equal(all.Count, all.Select(relic => relic.isGearEnhance ? $"{relic.effectDamageType} {relic.effectAttributeType}" : relic.passiveType.ToString()).Distinct().Count());
    }

    /// <summary>
    /// Makes a reward a pair that can be compared with the expected one; no reward stays null.
    /// </summary>
    private static (string, int)? Drop(Rarity rarity, bool isShard) => Relics.OnRewardRelic(rarity, isShard) is { } reward ? (reward.reward, reward.num) : null;

    private static RelicSlotViewArgs Slot(string relic) => Relics.uiRelicArgs.dictRelicSlotViewArgs.Values.SelectMany(list => list).Single(slot => slot.relicData.relicName == relic);

    private static RelicSlotViewArgs Give(string relic, int shards)
    {
        RelicSlotViewArgs slot = Slot(relic);
        // Sets the number of shards and doesn't add to it. The slots learn of it only through the
        // refresh.
        Items[slot.shardName] = shards;
        Relics.RefreshData();
        return slot;
    }
}
