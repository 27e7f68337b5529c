/*
 * Measures what a relic helps, first with the relic locked and then at five stars, and compares
 * the difference with the addition that MetaFormula gives. Measure renews the bonuses and reads
 * the values of the gears or a single number of the battle, depending on the kind of relic. The
 * relics take turns on one board, and each is locked again afterwards so that their bonuses don't
 * mix.
 */
namespace Gridhold.Tests;

/// <summary>Every relic of the game changes what it says it does, by as much as it says.</summary>
public sealed class RelicBonusTests : GameTest
{
    private const int STAR = 5;
    /// <summary>
    /// The standard error of a share from 40000 draws is at most 0.5 / 200 = 0.0025, small against
    /// the 0.01 that the comparison allows.
    /// </summary>
    private const int DRAWS = 40000;

    private readonly BattleHarness battle;

    public RelicBonusTests() => battle = new BattleHarness(Loop);

    /// <summary>
    /// One gear for each damage type: a relic for all types is measured on five gears, any other on
    /// its own. Both measurements list them in the same order, and the comparison by index relies
    /// on that.
    /// </summary>
    private static readonly Dictionary<DamageType, string> gears = new()
    {
        [DamageType.Physical] = "101_gatling",
        [DamageType.Cryo] = "105_laser",
        [DamageType.Electro] = "106_tesla",
        [DamageType.Thermal] = "102_missile",
        [DamageType.Biochemical] = "203_mine",
    };

    [Fact]
    public void Each_relic_is_felt_where_it_helps()
    {
        battle.Open();
        battle.Start(1, 1);
        battle.OpenBoard();
        foreach (string gear in gears.Values) Assert.True(battle.Place(gear, 1), gear);
        // The relic that raises the battle's coins needs some to raise: a share of 0 would stay 0.
        BattleData.AddItemReward(ConstantItem.COIN, 1000);
        foreach (RelicData relic in GameData.allRelic.dictRelicData.Values)
        {
            float[] without = Measure(relic);
            RelicSlotViewArgs slot = RelicSystem.Instance.uiRelicArgs.dictRelicSlotViewArgs[relic.rarity].Single(each => each.relicData == relic);
            slot.star = STAR;
            float[] with = Measure(relic);
            slot.star = RelicSystem.LOCKED;
            float addition = MetaFormula.GetRelicAttributeAddition(relic.relicName, STAR);
            // With an addition of 0 both measurements would agree, and a relic without any effect
            // would pass.
            Assert.True(addition > 0f);
            for (int i = 0; i < with.Length; i++)
            {
                // Chances and critical damage are added, everything else grows by its share.
                float expected = IsAdded(relic) ? without[i] + addition : without[i] * (1f + addition);
                // Allows 1 percent of the expected value but at least 0.01: a damage of 250 may be
                // off by 2.5, a chance of 0.2 by 0.01.
                Assert.True(Math.Abs(expected - with[i]) < 0.01f * Math.Max(1f, expected), $"{relic.relicName} makes {without[i]} to {with[i]}, not to {expected}");
            }
        }
    }

    /// <summary>
    /// With an addition of 0.18, a critical rate of 0.05 becomes 0.23, while a damage of 100
    /// becomes 118.
    /// </summary>
    private static bool IsAdded(RelicData relic) => relic.isGearEnhance
        ? relic.effectAttributeType is AttributeType.CritRate or AttributeType.CritDamage
        : relic.passiveType == RelicPassiveType.AdvancedGear;

    /// <summary>What the relic helps, in a battle that begins now.</summary>
    private static float[] Measure(RelicData relic)
    {
        // A changed star is felt only when the bonuses are built anew, so this comes before
        // anything is read.
        GlobalBonusData.InitGlobalBonus();
        GlobalBonusData.InitGlobalBattleBonus();
        if (relic.isGearEnhance)
        {
            BattleGridControl.Instance.StartBattle();
            return [.. gears.Where(gear => relic.effectDamageType == DamageType.All || relic.effectDamageType == gear.Key).Select(gear => Value(gear.Value, relic.effectAttributeType))];
        }
        // A kind of relic without a case throws, so a new one can't join the game unmeasured.
        return relic.passiveType switch
        {
            RelicPassiveType.BossDamage => [HitBoss()],
            RelicPassiveType.BattleToken => [BattleData.GetItemRewardList(1f).Single(reward => reward.reward == ConstantItem.COIN).num],
            RelicPassiveType.AdvancedGear => [Enumerable.Range(0, DRAWS).Count(_ => ChanceSystem.Instance.GetGearRefreshLevel() == 2) / (float)DRAWS],
            _ => throw new InvalidOperationException($"Nothing reads what {relic.relicName} gives"),
        };
    }

    private static float Value(string gearName, AttributeType attribute)
    {
        BattleGearArgsTemplate gear = Scene.Current.FindAll<BattleBrickObject>().Last(brick => brick.gearArgs.gearName == gearName).GetGearArgs();
        return attribute switch
        {
            AttributeType.Damage => gear.battleBulletArgs.damage,
            AttributeType.CritRate => gear.battleBulletArgs.critRate,
            AttributeType.CritDamage => gear.battleBulletArgs.critDamage,
            AttributeType.AttackSpeed => gear.battleGearArgs.attackSpeed,
            _ => throw new InvalidOperationException($"No relic can raise {attribute}"),
        };
    }

    private static float HitBoss()
    {
        // A new boss for every blow: the health it loses comes from this hit alone and grows with
        // the bonus.
        UnitBase boss = UnitSystem.Instance.CreateUnit("unit_zreep_boss_1", new Vector2(0f, 9f), 1, false, "", false)!;
        float before = boss.dynamicArgs.currentHealth;
        boss.TakeDamage(new AttackData { damage = 100f, damageType = DamageType.Physical, armorPenetration = 1f }, boss.Object.Position, Vector2.Zero);
        return before - boss.dynamicArgs.currentHealth;
    }
}
