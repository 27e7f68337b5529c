/*
 * Pins down the arithmetic of damage, healing and changes to a unit's maximum values, along with
 * death and growth. Each test spawns a unit from a row, most often with 100 health, and applies
 * hits, triggers or attribute changes to it. Results are mostly read straight away; only death and
 * growth need time to pass. The expected numbers fix the order in which resistance, armour, shield
 * and limits act, so a change in that order shows up here.
 */
namespace Gridhold.Tests;

public sealed class UnitDamageTests : Battlefield
{
    public static TheoryData<float, float, float, float, float, float> Hits => new()
    {
        // damage, resistance, armour, penetration, shield, health left of 200
        { 100f, 0f, 0f, 0f, 0f, 100f },
        { 100f, 0.5f, 10f, 0f, 0f, 175f },
        { 100f, 0.5f, 10f, 1f, 0f, 150f },
        { 100f, 0f, 0f, 0f, 30f, 130f },
        { 20f, 0f, 0f, 0f, 30f, 200f },
        { 100f, 1.4f, 0f, 0f, 0f, 200f },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void Resistance_armour_and_shield_take_their_part(
        float damage, float resistance, float armor, float penetration, float shield, float left)
    {
        UnitArgs row = Row();
        // Equal minimum and maximum leave no range in which the spawned value could vary.
        row.minHealth = row.maxHealth = 200f;
        row.minArmor = row.maxArmor = armor;
        row.minShield = row.maxShield = shield;
        row.resistanceDict[DamageType.Cryo] = resistance;
        UnitBase unit = Spawn(row);

        unit.TakeDamage(
            new AttackData { damage = damage, damageType = DamageType.Cryo, armorPenetration = penetration },
            Vector2.Zero,
            Vector2.Zero);

        Assert.Equal(left, unit.currentHealth, 3);
    }

    [Fact]
    public void Damage_to_shields_counts_as_far_as_there_is_one()
    {
        UnitArgs row = Row();
        row.minHealth = row.maxHealth = 200f;
        row.minShield = row.maxShield = 20f;
        UnitBase unit = Spawn(row);

        // The shield of 20 is used up by the separate 30, and the excess of 10 does not pass on to
        // health. The ordinary 100 then meets no shield and lands in full: 200 - 100 = 100.
        unit.TakeDamage(new AttackData { damage = 100f, damageToShield = 30f }, Vector2.Zero, Vector2.Zero);

        Assert.Equal(0f, unit.dynamicArgs.currentShield);
        Assert.Equal(100f, unit.currentHealth);
    }

    [Fact]
    public void A_unit_dies_once_and_is_gone_at_its_next_update()
    {
        UnitBase unit = Spawn(Row());
        var told = new List<string>();
        unit.OnUnitDie += () => told.Add("die");
        unit.OnPostUnitDie += () => told.Add("post");
        EventManager.StartListening<UnitDeathEventArgs>(EventNameUnit.EVENT_UNIT_ON_DEAD, _ => told.Add("dead"));
        Tick();

        Hit(unit, 150f);
        // The second deadly hit reaches a unit that is already dead and must not announce the
        // death again.
        Hit(unit, 150f);
        Assert.True(unit.IsDead);
        Assert.False(unit.hitBox.Enabled);
        Tick(2);

        // The order counts as well: the global event comes first, then the unit's own two.
        Assert.Equal(["dead", "die", "post"], told);
        Assert.True(unit.IsDestroyed);
    }

    [Fact]
    public void A_boss_fills_its_bar_and_suffers_the_bonus_against_it()
    {
        UnitArgs row = Row("unit_zreep_boss_1", UnitType.PVE_Boss);
        // The fraction shows that the bar cuts off instead of rounding, which would give 1001. The
        // hit costs 100 × 1.2 = 120, leaving 880.7 and a bar of 880; healing 50 then gives 930.
        row.minHealth = row.maxHealth = 1000.7f;
        GlobalBonusData.bossDamageBonus = 0.2f;
        UnitBase boss = Spawn(row);
        Assert.Equal(1000, BattleData.bossHealth.Value);

        Hit(boss, 100f);

        Assert.Equal(880, BattleData.bossHealth.Value);

        boss.ApplyHealthModify(ValueType.Fixed, DamageType.Physical, 50f, 0f, 0f, "");
        Assert.Equal(930, BattleData.bossHealth.Value);
    }

    [Fact]
    public void A_cure_heals_every_time_and_never_beyond_the_maximum()
    {
        UnitBase unit = Spawn(Row());
        Hit(unit, 50f);
        TriggerAttackData cure = Trigger(AttributeType.Cure, 30f);

        unit.ApplyTriggerAffect(cure, Vector2.Zero, "");
        Assert.Equal(80f, unit.currentHealth);
        // The same cure object must work a second time: 80 + 30 would be 110 and is held at 100.
        unit.ApplyTriggerAffect(cure, Vector2.Zero, "");
        Assert.Equal(100f, unit.currentHealth);
    }

    [Fact]
    public void A_trigger_s_speed_is_harm_and_a_push_moves_away_from_its_source()
    {
        UnitBase unit = Spawn(Row(), new Vector2(5f, 0f));
        // The value is positive, yet it is taken away: 2 - 0.5 = 1.5. The source at x = 4 lies
        // left of the unit at x = 5, so the push goes right.
        TriggerAttackData slow = Trigger(AttributeType.Speed, 0.5f) with { isPushback = true };

        unit.ApplyTriggerAffect(slow, new Vector2(4f, 0f), "");

        Assert.Equal(1.5f, unit.unitMovement.GetMoveSpeed());
        Assert.True(unit.unitMovement.forceDirection.X > 0f);
    }

    [Theory]
    [InlineData(50f, 130f, 150f)]
    [InlineData(-90f, 0f, 10f)]
    [InlineData(-200f, 0f, 0f)]
    public void Missing_health_stays_missing_when_the_maximum_changes(float change, float health, float max)
    {
        UnitBase unit = Spawn(Row());
        Hit(unit, 20f);

        // The 20 lost before the change stay lost: +50 gives 130 of 150. With -90, 80 - 90 is held
        // at 0 of 10, and with -200 the maximum is held at 0 too.
        unit.TryApplyAttributeModify(AttributeType.MaxHealth, ValueType.Fixed, change, "");
        Assert.Equal((health, max), (unit.currentHealth, unit.dynamicArgs.currentMaxHealth));

        // Undoing the change must restore 80 of 100 even after a limit was hit, so what the limits
        // cut off may not be forgotten.
        unit.TryApplyAttributeModify(AttributeType.MaxHealth, ValueType.Fixed, -change, "");
        Assert.Equal((80f, 100f), (unit.currentHealth, unit.dynamicArgs.currentMaxHealth));
    }

    [Theory]
    [InlineData(2.5f, 5)]
    [InlineData(3.5f, 7)]
    public void Ammunition_grows_by_whole_shots(float change, int shots)
    {
        UnitArgs row = Row();
        row.isRange = true;
        row.maxAmmo = 3;
        UnitBase unit = Spawn(row);

        // The change is rounded on its own, with halves going to the even number: 2.5 becomes 2
        // and 3.5 becomes 4. Rounding the sum 5.5 that way would give 6 instead of 5. The loaded
        // rounds grow along with the maximum.
        unit.TryApplyAttributeModify(AttributeType.MaxAmmo, ValueType.Fixed, change, "");

        Assert.Equal((shots, shots), (unit.dynamicArgs.currentAmmo, unit.dynamicArgs.currentMaxAmmo));
    }

    [Fact]
    public void The_size_class_follows_the_scale_before_the_growth()
    {
        UnitBase unit = Spawn(Row());

        unit.ChangeSize(0.5f);
        Assert.Equal(UnitSize.Normal, unit.dynamicArgs.currentSize);
        // The size class is judged by the scale at the time of the call, so the first growth has
        // to take hold before the second call can give Large.
        Run(0.6);
        unit.ChangeSize(0.5f);
        Assert.Equal(UnitSize.Large, unit.dynamicArgs.currentSize);
        Assert.Equal(5f, unit.rigid2D.Mass);
    }

    private static TriggerAttackData Trigger(AttributeType attribute, float value) =>
        new() { damageStatsName = "", hitValueData = new UnitHitValueData(attribute, ValueType.Fixed, value) };
}
