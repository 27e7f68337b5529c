/*
 * Covers attack timing, reloading, blows, unit levels and the drawing of enemies, on units spawned
 * from table rows that each test adjusts. Most tests act on a unit directly and read its state at
 * once; only the reload needs time to pass. The level tests build UnitObjectArgs without spawning
 * anything, and the last test works through the event manager.
 */
namespace Gridhold.Tests;

public sealed class UnitAttackTests : Battlefield
{
    [Fact]
    public void The_countdown_follows_the_attack_speed_and_survives_a_stop()
    {
        UnitBase unit = Spawn(Row());
        unit.StartAttack(1f);
        Assert.Equal(1f, unit.lastAttackTime);
        unit.TryApplyAttributeModify(AttributeType.AttackSpeed, ValueType.Fixed, 1f, "");
        unit.StopAttack();
        // The remaining time is set by hand while the attack is stopped. Starting without an
        // argument must carry on from 0.4 instead of beginning a new countdown.
        unit.lastAttackTime = 0.4f;

        unit.StartAttack();

        Assert.Equal(0.4f, unit.lastAttackTime);
    }

    [Fact]
    public void A_unit_slowed_to_a_stand_attacks_again_afterwards()
    {
        UnitBase unit = Spawn(Row());
        // A rate of -1 takes away the whole attack speed. Starting an attack in that state must
        // not leave a countdown behind that spoils the next start.
        unit.TryApplyAttributeModify(AttributeType.AttackSpeed, ValueType.Rate, -1f, "");
        unit.StartAttack();
        unit.StopAttack();
        unit.StartAttack(1f);

        Assert.Equal(1f, unit.lastAttackTime);
        // The slowing is still in force here, so the countdown of 1 was set at a speed ratio of 0.
        Assert.Equal(0f, unit.dynamicArgs.attackSpeedRatio);
    }

    [Fact]
    public void No_effect_speeds_attacks_up_beyond_four_times()
    {
        UnitBase unit = Spawn(Row());

        // A rate is added to one, so 9 asks for ten times the speed; the result is held at 4.
        unit.TryApplyAttributeModify(AttributeType.AttackSpeed, ValueType.Rate, 9f, "");

        Assert.Equal(4f, unit.dynamicArgs.currentAttackSpeed);
    }

    [Fact]
    public void An_empty_magazine_is_reloaded_before_the_next_shot()
    {
        UnitArgs row = Row("agent", UnitType.Agent);
        row.isRange = true;
        // With a single round, the first shot already empties the magazine.
        row.maxAmmo = 1;
        row.reloadSpeed = 2f;
        UnitBase shooter = Spawn(row);
        UnitBase target = Spawn(Row(), new Vector2(3f, 0f));

        shooter.AttackAtActor(target, 0f);
        Assert.True(shooter.needReload);
        Run(0.55);
        Assert.False(shooter.needReload);
    }

    [Fact]
    public void A_blow_hurts_and_is_told_but_never_lands_on_the_invincible()
    {
        UnitBase fighter = Spawn(Row("agent", UnitType.Agent));
        UnitBase target = Spawn(Row(), new Vector2(0.5f, 0f));
        int hits = 0;
        fighter.OnUnitHitTarget += _ => hits++;

        fighter.AttackAtActor(target, 0f);
        // From here on a blow must neither take health nor raise the event: health stays at 100 -
        // 10 = 90 and the count at 1.
        target.unitStatusTag = BattleActorStatusTag.Invincible;
        fighter.AttackAtActor(target, 0f);

        Assert.Equal(90f, target.currentHealth);
        Assert.Equal(1, hits);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(30, 30)]
    public void Levels_below_one_count_as_one(int level, int counted) =>
        Assert.Equal(counted, new UnitObjectArgs(Row(), level, false).unitLevel);

    [Fact]
    public void Harder_modes_raise_enemies_only()
    {
        BattleData.chapterMode = ChapterMode.Nightmare;

        // The mode adds 30 levels, 1 + 30 = 31, but only when the last argument is true.
        Assert.Equal(31, new UnitObjectArgs(Row(), 1, true).unitLevel);
        Assert.Equal(1, new UnitObjectArgs(Row(), 1, false).unitLevel);
    }

    [Fact]
    public void A_soldier_s_call_draws_small_enemies_that_can_reach_him()
    {
        var enemy = (Unit_PVEEnemy)Spawn(Row());
        UnitArgs large = Row("large");
        large.unitSize = UnitSize.Large;
        var giant = (Unit_PVEEnemy)Spawn(large);
        Units.enemyUnitList.Add(enemy);
        Units.enemyUnitList.Add(giant);
        UnitBase far = Spawn(Row("agent", UnitType.Agent), new Vector2(1f, 0f));
        UnitBase near = Spawn(Row("agent", UnitType.Agent), new Vector2(0.5f, 0f));

        // Both soldiers are within the range of 2. The nearer one takes the enemy over from the
        // farther one, while a later call from the farther one changes nothing. The large enemy
        // ignores all three calls.
        Call(far);
        Assert.Same(far, enemy.targetActor);
        Call(near);
        Assert.Same(near, enemy.targetActor);
        Call(far);
        Assert.Same(near, enemy.targetActor);
        Assert.False(giant.isTargetingUnit);

        static void Call(UnitBase soldier) => EventManager.TriggerEvent(
            EventNameUnit.EVENT_UNIT_ON_FLUSHTARGET, new FlushTargetArgs { sourceUnit = soldier, range = 2f });
    }
}
