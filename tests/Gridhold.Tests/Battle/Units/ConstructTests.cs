/*
 * Runs constructs through a started battle and checks how they fight, produce units and fall. The
 * constructor opens the harness and then starts the battle, anew for each test. Tests place
 * constructs and units through the battle's shared systems, let the harness run, and read the
 * outcome from those same systems.
 */
namespace Gridhold.Tests;

/// <summary>Buildings of both sides on a real field.</summary>
public sealed class ConstructTests : GameTest
{
    private readonly BattleHarness harness;

    public ConstructTests()
    {
        harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
    }

    [Fact]
    public void A_turret_shoots_at_enemies_wherever_they_stand_and_they_tear_it_down()
    {
        ConstructBase turret = Build("construct_turret_1", new Vector2(7f, 0f), isEnemy: false);
        UnitBase below = Spawn(new Vector2(7f, -6f));
        harness.Run(3);
        Assert.True(below.currentHealth < below.dynamicArgs.currentMaxHealth);
        // The huge maximum health keeps the turret from shooting the twelve attackers dead before
        // they bring it down.
        for (int i = 0; i < 12; i++) Spawn(new Vector2(7f, 3f)).dynamicArgs.ChangeMaxHealth(1e6f);
        harness.Until(() => turret.IsDestroyed, "It stands for ever");
    }

    [Fact]
    public void A_soldier_sets_up_one_turret_of_his_level()
    {
        UnitBase soldier = UnitSystem.Instance.CreateUnit("unit_minion_soldier_range_1", new Vector2(7f, 0f), 7, true, "", true)!;
        soldier.unitAbilityControl.AddAbility("ability_minion_turret");
        harness.Run(14);
        // Comparing whole sequences checks the number too: a second turret fails just as a level
        // other than 7 does.
        Assert.Equal([7], ConstructSystem.Instance.playerConstructs.Select(static turret => turret.currentLevel));
    }

    [Fact]
    public void A_barracks_keeps_its_soldiers_at_their_number()
    {
        Build("construct_factory_1", new Vector2(7f, 0f), isEnemy: false);
        harness.Run(30);
        Assert.Equal(4, UnitSystem.Instance.GetCurrentPlayerUnitCount());
        // One death must be made good, so the count has to return to exactly 4, neither staying at
        // 3 nor growing past it.
        UnitSystem.Instance.KillUnit(UnitSystem.Instance.playerUnitList.ToArray()[0]);
        harness.Run(20);
        Assert.Equal(4, UnitSystem.Instance.GetCurrentPlayerUnitCount());
    }

    [Fact]
    public void A_pod_hurts_whom_it_lands_on_and_falls_with_its_squad()
    {
        // He stands only 0.5 from the landing point, within reach of the impact.
        UnitBase soldier = UnitSystem.Instance.CreateUnit("unit_minion_soldier_range_1", new Vector2(7f, 0.5f), 1, true, "", true)!;
        ConstructBase pod = Build("construct_landingpod_1", new Vector2(7f, 0f), isEnemy: true);
        harness.Run(0.7);
        Assert.True(soldier.currentHealth < soldier.dynamicArgs.currentMaxHealth);
        // He would shoot it to pieces before its crew is out.
        UnitSystem.Instance.RemoveUnitImmediately(soldier);
        harness.Until(() => UnitSystem.Instance.GetCurrentEnemyCount() >= 2, "Nobody gets out");
        Assert.False(pod.IsDestroyed);
        // The pod was still standing with its crew out, so its fall within the next run follows
        // from their deaths.
        UnitSystem.Instance.KillAllUnits();
        harness.Run(1);
        Assert.True(pod.IsDestroyed);
    }

    private static ConstructBase Build(string key, Vector2 place, bool isEnemy) =>
        ConstructSystem.Instance.CreateConstruct(key, 5, place, isEnemy, true, "");

    private static UnitBase Spawn(Vector2 place) => UnitSystem.Instance.CreateUnit("unit_terrans_melee_1", place, 30, true, "", true)!;
}
