namespace Gridhold.Tests;

/// <summary>The player's helpers on a real field, around a real ship.</summary>
public sealed class SummoneeTests : GameTest
{
    private readonly BattleHarness harness;

    public SummoneeTests()
    {
        harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
    }

    [Theory]
    [InlineData(0f, -4f)]
    [InlineData(3f, 1f)]
    [InlineData(0f, 0f)]
    public void A_soldier_who_lands_at_the_ship_soon_fights(float x, float y)
    {
        UnitBase soldier = Create("unit_minion_soldier_range_1", new Vector2(x, y));
        harness.Run(1.5);
        UnitBase enemy = Create("unit_zreep_tank_1", soldier.position + new Vector2(3f, y < 0f ? -3f : 0f));
        harness.Run(3);
        Assert.True(enemy.currentHealth < enemy.dynamicArgs.currentMaxHealth, $"{soldier.position} {((UB_Trooper)soldier.unitBehavior).State}");
    }

    [Fact]
    public void Each_queen_has_a_brood_of_her_own_and_of_her_level()
    {
        BattleData.chapterMode = ChapterMode.Nightmare;
        UnitBase[] queens = [Create("unit_zreep_boss_1", new Vector2(0f, 12f)), Create("unit_zreep_boss_1", new Vector2(0f, -12f))];
        var brood = new HitArgs { listBattleEffectKeys = ["effect_spawn_brood"] };
        for (int i = 0; i < 8; i++) AbilityExcutionManager.HandleAbility(brood, queens[0], queens[0]);
        Assert.Equal(2 + 30, UnitSystem.Instance.GetCurrentEnemyCount());
        AbilityExcutionManager.HandleAbility(brood, queens[1], queens[1]);
        Assert.Equal(2 + 35, UnitSystem.Instance.GetCurrentEnemyCount());
        Assert.All(UnitSystem.Instance.GetEnemyList().ToArray(), unit => Assert.Equal(50, unit.currentLevel));
    }

    private static UnitBase Create(string name, Vector2 place) => UnitSystem.Instance.CreateUnit(name, place, 20, true, "", true)!;
}
