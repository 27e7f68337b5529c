/*
 * Checks what the battle display shows: damage numbers, a boss's layered health bar, the flash of
 * a struck body and the place of arrows at the screen edge. OpenBattle has to come first in the
 * tests that use the display, as it starts a battle and creates the enemy. Show feeds results
 * straight to the HUD, while the tests on bosses and elites deal real damage to the enemy. Numbers
 * then reads back the texts that are still on screen.
 */
using static Gridhold.Engine.Lifetime;

namespace Gridhold.Tests;

public sealed class HudTests : GameTest
{
    /// <summary>
    /// Null until OpenBattle has run.
    /// </summary>
    private UnitBase enemy = null!;

    [Fact]
    public void Hits_of_one_blow_are_one_number_and_others_their_own()
    {
        OpenBattle();
        Show(0.2f, new Vector2(0f, 9f));
        Show(11.5f, new Vector2(0.5f, 9f));
        // The hits count as 1 and 12 before they are added, hence 13; the plain sum of 11.7 could
        // not give that.
        Assert.Equal(["13"], Numbers());
        Show(5f, new Vector2(0f, 9f), isCritical: true);
        Show(5f, new Vector2(4f, 9f));
        Run(0.3);
        Show(7f, new Vector2(0f, 9f));
        // A critical hit, one four units away and one 0.3 seconds later each get a number of their
        // own.
        Assert.Equal(["13", "5", "5", "7"], Numbers());
        Run(2);
        Assert.Empty(Numbers());
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(-3f)]
    [InlineData(float.NaN)]
    [InlineData(1_000_000f)]
    public void Damage_that_says_nothing_is_not_shown(float damage)
    {
        OpenBattle();
        Show(damage, Vector2.One);
        Assert.Empty(Numbers());
    }

    [Fact]
    public void The_setting_and_the_opening_battle_hide_numbers()
    {
        OpenBattle();
        GameConfig.main.hudDamageShowType = HudDamageShowType.Off;
        Show(5f, Vector2.One);
        // Numbers are switched on again, so that only the opening can hide the second one.
        GameConfig.main.hudDamageShowType = HudDamageShowType.Normal;
        BattleData.IsOpening = true;
        Show(5f, Vector2.One);
        Assert.Empty(Numbers());
    }

    [Fact]
    public void A_great_hit_peels_several_layers_off_a_boss()
    {
        OpenBattle("unit_zreep_boss_1");
        HUD.Instance.CreateHudHealthComponent(enemy);
        HudHealthComponent bar = HUD.Instance.Object.GetComponentInChildren<HudHealthComponent>()!;
        Assert.Equal(10, bar.healthCount);
        enemy.TakeDamage(new AttackData { damage = enemy.currentHealth * 0.25f, armorPenetration = 1f }, Vector2.Zero, Vector2.Zero);
        Run(0.2);
        // A quarter of the health is 2.5 of ten layers. The 7.5 that remain show as eight, the top
        // one half full.
        Assert.Equal(8, bar.healthCount);
        Assert.Equal(0.5f, bar.fillBg.Object.LocalScale.X, 0.05);
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.WaveEnd });
        // The end of the wave removes the bar although the boss is still alive.
        Assert.False(Alive(bar));
    }

    [Fact]
    public void An_elite_is_seen_through_his_numbers()
    {
        OpenBattle("unit_zreep_elite_1");
        enemy.TakeDamage(new AttackData { damage = 10f, armorPenetration = 1f }, Vector2.Zero, Vector2.Zero);
        Assert.True(NumberHeight() > enemy.unitViewBasic.GetHUDPivotPos().Y);
        Run(0.3);
        Assert.True(NumberHeight() > enemy.unitViewBasic.GetHUDPivotPos().Y);

        static float NumberHeight() => Assert.Single(HUD.Instance.Object.GetComponentsInChildren<HudTextDamage>()).Object.Position.Y;
    }

    [Fact]
    public void A_hail_of_hits_makes_a_body_flicker_but_not_vanish()
    {
        OpenBattle("unit_zreep_elite_1");
        Run(2);
        List<float> flashes = [];
        for (int i = 0; i < 60; i++)
        {
            enemy.TakeDamage(new AttackData { damage = 1f, armorPenetration = 1f }, Vector2.Zero, Vector2.Zero);
            Tick();
            flashes.Add(enemy.Object.GetComponentsInChildren<SpriteRenderer>().Max(static sprite => sprite.Flash));
        }
        // With a hit in each of 60 ticks, the peak shows that the flash still comes through
        // strongly, and the average that the body isn't lit all the time.
        Assert.True(flashes.Max() > 0.6f);
        Assert.InRange(flashes.Average(), 0.2f, 0.5f);
    }

    /// <summary>
    /// Heights are given from the top and turned into upward screen coordinates by subtracting them
    /// from the screen's height. In the third row only x moves, from -50 to 210; in the fourth only
    /// the height, from -50 to 300.
    /// </summary>
    [Theory]
    [InlineData(-50f, 100f, 345f, 300f)] // from above, beside the list of damage
    [InlineData(-50f, 500f, 210f, 540f)] // from the left, below it
    [InlineData(-50f, 900f, 210f, 900f)]
    [InlineData(600f, -50f, 600f, 300f)]
    public void Arrows_to_the_enemy_leave_the_list_of_damage_free(float x, float down, float shownX, float shownDown) =>
        Assert.Equal(new Vector2(shownX, Screen.Height - shownDown), BubbleSlot.GetPlace(new Vector2(x, Screen.Height - down)));

    private static void Show(float damage, Vector2 at, bool isCritical = false) =>
        HUD.Instance.OnHudDamage(at, new AttackResultData { damage = damage, isCritical = isCritical, targetPos = at });

    /// <summary>
    /// Sorted by character, so "13" comes before "5" and the order of the components doesn't
    /// matter.
    /// </summary>
    private static List<string> Numbers() =>
        [.. HUD.Instance.Object.GetComponentsInChildren<HudTextDamage>().Select(text => text.textNum.Text).Order(StringComparer.Ordinal)];

    private void OpenBattle(string unit = "unit_zreep_melee_1")
    {
        var battle = new BattleHarness(Loop);
        battle.Open();
        battle.Start(1, 1);
        enemy = UnitSystem.Instance.CreateUnit(unit, new Vector2(0f, 14f), 1, true, "", false)!;
    }
}
