/*
 * Plays out the behaviour of summoned units, friendly and hostile, in a started battle. The
 * constructor opens the harness before starting it, and xUnit repeats this for each case. Create
 * places units at level 20 through the unit system; the tests then advance time or apply abilities
 * directly, and compare health, counts and states.
 */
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
        // The enemy is placed from the soldier's position after the first run, as he may have
        // moved by then. Below the ship it is also shifted down by 3.
        UnitBase enemy = Create("unit_zreep_tank_1", soldier.position + new Vector2(3f, y < 0f ? -3f : 0f));
        harness.Run(3);
        Assert.True(enemy.currentHealth < enemy.dynamicArgs.currentMaxHealth, $"{soldier.position} {((UB_Trooper)soldier.unitBehavior).State}");
    }

    [Fact]
    public void Each_queen_has_a_brood_of_her_own_and_of_her_level()
    {
        // The mode must be set before the queens are created, because it raises enemy levels by
        // 30: 20 becomes the 50 checked at the end.
        BattleData.chapterMode = ChapterMode.Nightmare;
        UnitBase[] queens = [Create("unit_zreep_boss_1", new Vector2(0f, 12f)), Create("unit_zreep_boss_1", new Vector2(0f, -12f))];
        var brood = new HitArgs { listBattleEffectKeys = ["effect_spawn_brood"] };
        for (int i = 0; i < 8; i++) AbilityExcutionManager.HandleAbility(brood, queens[0], queens[0]);
        // At five for each cast, eight casts would bring 40; the brood stops at 30, and the two
        // queens are counted on top.
        Assert.Equal(2 + 30, UnitSystem.Instance.GetCurrentEnemyCount());
        AbilityExcutionManager.HandleAbility(brood, queens[1], queens[1]);
        // The second queen still gets her five although the first is at her limit, so the limit
        // counts per queen.
        Assert.Equal(2 + 35, UnitSystem.Instance.GetCurrentEnemyCount());
        Assert.All(UnitSystem.Instance.GetEnemyList().ToArray(), unit => Assert.Equal(50, unit.currentLevel));
    }

    [Fact]
    public void A_bomb_drone_drops_its_bombs_and_comes_home()
    {
        UnitBase drone = Create("unit_minion_drone_range_5_2", new Vector2(0f, 3f));
        UnitBase enemy = Create("unit_zreep_tank_1", new Vector2(0f, 9f));
        // The target has to outlive the whole load of bombs, or the drone might never run dry.
        enemy.dynamicArgs.ChangeMaxHealth(1e6f);
        harness.Until(() => drone.needReload, "It never runs dry");
        harness.Until(() => ((UB_BombDrone)drone.unitBehavior).State == DroneState.Landing, "It never finds home");
        harness.Run(3);
        Assert.True(drone.IsDestroyed);
        Assert.True(enemy.currentHealth < enemy.dynamicArgs.currentMaxHealth);
    }

    [Fact]
    public void A_mine_robot_runs_at_an_enemy_and_ends_with_a_blast()
    {
        UnitBase robot = Create("unit_minion_mine_robot", new Vector2(6f, 0f), "101_gatling");
        UnitBase enemy = Create("unit_zreep_tank_1", new Vector2(8.5f, 0f));
        UnitBase beside = Create("unit_zreep_tank_1", new Vector2(9f, 0.5f));
        double start = GameTime.Now;
        harness.Until(() => robot.IsDestroyed, "It never goes off");
        // The lower bound rules out a blast on the spot, the upper one a robot that wanders about.
        Assert.InRange(GameTime.Now - start, 1, 6);
        Assert.All([enemy, beside], static unit => Assert.True(unit.isDead || unit.currentHealth < unit.dynamicArgs.currentMaxHealth));
        Assert.Equal(Lost(enemy) + Lost(beside), BattleData.totalDamage, 1f);
    }

    /// <summary>
    /// Overkill is left out: a unit with a maximum of 100 that ends at -20 has lost 100, not 120.
    /// </summary>
    private static float Lost(UnitBase unit) => unit.dynamicArgs.currentMaxHealth - Math.Max(unit.currentHealth, 0f);

    private static UnitBase Create(string name, Vector2 place, string damageStatsName = "") =>
        UnitSystem.Instance.CreateUnit(name, place, 20, true, damageStatsName, true)!;
}
