/*
 * Tests the drop system inside a started battle: what a death pays, how items lie on the field and
 * are collected, and what a chest's wheel draws. Rewards end up in BattleData.itemRewardDict,
 * which the constructor empties after the start so that a test counts only its own. Deaths are
 * announced as events, without a real unit.
 */
namespace Gridhold.Tests;

/// <summary>Coins for kills, and what lies on the field.</summary>
public sealed class DropTests : GameTest
{
    public DropTests()
    {
        var harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
        BattleData.itemRewardDict.Clear();
    }

    private static BattleDropSystem Drops => BattleDropSystem.Instance;

    [Fact]
    public void Bosses_bring_coins_and_friends_none()
    {
        // Amounts are given in multiples of the coin's multiplier. The two deaths differ only in
        // IsPVEEnemy, so that flag alone decides whether there is a reward.
        int coin = BattleFormula.GetItemMultiplier("item_coin");
        Kill(new UnitDeathEventArgs { IsPVEEnemy = false, unitType = UnitType.PVE_Boss, unitRace = UnitRace.Zreep });
        Assert.Empty(BattleData.itemRewardDict);
        Kill(new UnitDeathEventArgs { IsPVEEnemy = true, unitType = UnitType.PVE_Boss, unitRace = UnitRace.Zreep });
        Assert.InRange(BattleData.itemRewardDict["item_coin"], 5 * coin, 6 * coin);
    }

    [Fact]
    public void Items_hop_out_and_collect_themselves()
    {
        Drops.TryCreateDropItem(BattleDropItemType.Tavern, new Vector2(2f, 8f), 3f);
        // The amount of 3 becomes three separate items, each worth one token, and they are
        // collected in the following 3 s without a pick-up.
        List<BattleDropBase> items = Drops.GetPickableDropsAfterWave(true);
        Assert.Equal(3, items.Count);
        Run(3);
        Assert.All(items, item => Assert.True(item.IsDestroyed));
        Assert.Equal(3, BattleData.itemRewardDict["item_token_tavern"]);
    }

    [Fact]
    public void What_nobody_picks_up_is_gone_after_the_battle()
    {
        // The flag of GetPickableDropsAfterWave chooses the kind: false finds the experience, true
        // finds items. A chest is in neither list, yet leaving the level must clear it away too.
        BattleDropBase chest = Drops.CreateBattleDrop(BattleDropType.Chestbox, new Vector2(0f, 8f), Drops.FallToLocation)!;
        BattleDropBase experience = Drops.CreateBattleDrop(BattleDropType.Exp, new Vector2(1f, 8f), null)!;
        Assert.Equal([experience], Drops.GetPickableDropsAfterWave(false));
        Assert.Empty(Drops.GetPickableDropsAfterWave(true));
        LevelControl.OnQuitLevel(false);
        Run(0.1);
        Assert.True(chest.IsDestroyed && experience.IsDestroyed);
    }

    [Fact]
    public void A_wheel_wins_up_to_three_places_and_upgrades_do_not_repeat()
    {
        // The draw is random, so it is repeated to make a wrong count or a doubled place likely to
        // show.
        for (int i = 0; i < 30; i++)
        {
            List<int> places = Drops.GetSkillSelections();
            Assert.InRange(places.Count, 1, 3);
            Assert.Equal(places.Count, places.Distinct().Count());
        }
        Assert.Equal(PopupBattleChestboxRewardArgs.SKILLSLOT_AMOUNT, Drops.GetSkillsFromDeck(PopupBattleChestboxRewardArgs.SKILLSLOT_AMOUNT).Length);
        // Asks for as many upgrades as there are types, where a repeat would be most likely. Only
        // repeats are checked, not how many come back.
        HeroUpgradeData[] upgrades = Drops.GetHeroUpgradesFromDeck(HeroUpgradeService.UPGRADE_TYPE_COUNT);
        Assert.Equal(upgrades.Length, upgrades.Select(upgrade => upgrade.heroUpgradeType).Distinct().Count());
    }

    /// <summary>
    /// Raises the same event a dying unit would, and the drop system answers it before the call
    /// returns.
    /// </summary>
    private static void Kill(UnitDeathEventArgs args) => EventManager.TriggerEvent(EventNameUnit.EVENT_UNIT_ON_DEAD, args);
}
