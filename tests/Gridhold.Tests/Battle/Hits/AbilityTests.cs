/*
 * Checks when a unit's ability fires and whom it reaches. One shared ability row sets off the
 * trigger "mark", which takes 1 health, so the health missing from 100 counts the firings. A test
 * first fills in the row, then calls Learn, which initialises the row and gives it to the unit,
 * and then causes events or lets time pass. Tables and battle objects come from the base class.
 */
namespace Gridhold.Tests;

public sealed class AbilityTests : HitField
{
    private readonly AbilityArg ability = new() { abilityKey = "ability", hitTriggerName = "mark" };

    public AbilityTests()
    {
        Harm("mark", 1f);
        GameData.allUnitAbility["ability"] = ability;
    }

    [Theory]
    [InlineData(AbilityTriggerType.OnGetHit)]
    [InlineData(AbilityTriggerType.OnHitTarget)]
    [InlineData(AbilityTriggerType.OnEnterAttackMode)]
    [InlineData(AbilityTriggerType.OnAttack)]
    [InlineData(AbilityTriggerType.OnSpawn)]
    public void An_event_sets_it_off(AbilityTriggerType trigger)
    {
        // The trigger has to be set before Learn, because Learn initialises the row.
        ability.abilityTriggerType = trigger;
        UnitArgs row = Row();
        row.moveSpeed = 0f;
        UnitBase unit = Create(row);
        Learn(unit);
        unit.SwitchUnitBehavior(true);
        Tick(2);
        // Only the trigger's own event may count.
        float spawned = 100f - unit.currentHealth;
        if (trigger == AbilityTriggerType.OnGetHit) Hit(unit, 0f);
        if (trigger == AbilityTriggerType.OnHitTarget) unit.HitCallback(null);
        // OnAttack needs both calls: StartAttack enters the attack and AE_Attack carries it out.
        // OnEnterAttackMode has to fire on the first alone.
        if (trigger is AbilityTriggerType.OnAttack or AbilityTriggerType.OnEnterAttackMode) unit.StartAttack();
        if (trigger == AbilityTriggerType.OnAttack) unit.AE_Attack();
        Assert.Equal(trigger == AbilityTriggerType.OnSpawn ? (1f, 99f) : (0f, 99f), (spawned, unit.currentHealth));
    }

    [Fact]
    public void The_one_who_was_hit_can_be_the_target()
    {
        (ability.abilityTriggerType, ability.abilityTargetType) = (AbilityTriggerType.OnHitTarget, AbilityTargetType.Asign);
        UnitBase unit = Enemy();
        UnitBase other = Enemy(2f);
        Learn(unit);
        unit.HitCallback(other);
        // With nobody passed in there is no assigned target, so this second call must cost neither
        // unit any health. The 99 of the other unit comes from the first call.
        unit.HitCallback(null);
        Assert.Equal((100f, 99f), (unit.currentHealth, other.currentHealth));
    }

    [Fact]
    public void One_that_is_used_up_stays_so()
    {
        (ability.abilityTriggerType, ability.removeOnTriggered) = (AbilityTriggerType.OnGetHit, true);
        UnitBase unit = Enemy();
        Learn(unit);
        Hit(unit, 0f);
        Hit(unit, 0f);
        // Learning the ability again must not revive it: three hits and two lessons still cost 1
        // health in total.
        Learn(unit);
        Hit(unit, 0f);
        Assert.Equal(99f, unit.currentHealth);
    }

    [Fact]
    public void A_cycle_runs_ahead_only_once()
    {
        // The caret stands where JSON has a comma. The first firing comes at 3 - 2 = 1 second and
        // marks twice, giving 98. The lead counts only once, so the next comes a full cycle later,
        // at 4 seconds, giving 96. The checks lie at 0.9, 1.2, 3.9 and 4.3 seconds.
        Dynamic(AbilityDynamicTriggerType.Cycle, "{\"ahead\":2^\"cycle\":3^\"iteration\":2}");
        UnitBase unit = Enemy();
        Learn(unit);
        Run(0.9);
        Assert.Equal(100f, unit.currentHealth);
        Run(0.3);
        Assert.Equal(98f, unit.currentHealth);
        Run(2.7);
        Assert.Equal(98f, unit.currentHealth);
        Run(0.4);
        Assert.Equal(96f, unit.currentHealth);
    }

    [Fact]
    public void During_attacks_its_time_keeps_step_with_them()
    {
        Dynamic(AbilityDynamicTriggerType.Cycle, "{\"ahead\":0^\"cycle\":1^\"iteration\":1}");
        // Must follow Dynamic, which sets the trigger type to Dynamic. The cycle and its arguments
        // stay as they were given.
        ability.abilityTriggerType = AbilityTriggerType.DuringAttack;
        UnitBase unit = Enemy(9f);
        Learn(unit);
        unit.AddStatus(new UnitStatusData { statusName = "haste", attributeType = AttributeType.AttackSpeed, valueType = ValueType.Rate, value = 1f });
        Run(3);
        Assert.Equal(100f, unit.currentHealth);
        for (int i = 0; i < 40; i++)
        {
            // The three idle seconds before did not count. If a tick is a sixtieth of a second, 40
            // of them are about 0.67 seconds, too short for a one-second cycle at normal speed but
            // enough for one at the doubled attack speed.
            unit.isAttacking = true;
            Tick();
        }
        Assert.Equal(99f, unit.currentHealth);
    }

    [Fact]
    public void A_mark_is_crossed_once()
    {
        Dynamic(AbilityDynamicTriggerType.ValueCheck, "{\"valueCheckAttributeType\":0^\"valueType\":1^\"comparison\":0^\"value\":0.5}");
        UnitBase unit = Enemy();
        Learn(unit);
        Tick(3);
        // Exactly half does not fire yet. The next hit leaves 40, which crosses the mark and costs
        // 1 more, so 39. The last hit leaves 29 and nothing is added, as the health was already
        // below the mark.
        Hit(unit, 50f);
        Tick(3);
        Assert.Equal(50f, unit.currentHealth);
        Hit(unit, 10f);
        Tick(3);
        Hit(unit, 10f);
        Tick(3);
        Assert.Equal(29f, unit.currentHealth);
    }

    [Fact]
    public void A_duration_fires_in_every_frame()
    {
        Dynamic(AbilityDynamicTriggerType.Duration, "0.5");
        UnitBase unit = Enemy();
        Learn(unit);
        Run(2);
        // Two seconds pass but only the first half second fires, at 1 health a frame. The 29 to 30
        // firings correspond to about 60 frames a second.
        Assert.InRange(unit.currentHealth, 70f, 71f);
    }

    [Fact]
    public void An_area_holds_back_from_flyers_and_the_wrong_side()
    {
        (ability.abilityTriggerType, ability.abilityTargetType, ability.radius) = (AbilityTriggerType.OnGetHit, AbilityTargetType.Area, 3f);
        ability.targetLayerType = TargetingTeamType.SameSide;
        UnitArgs row = Row("unit_zreep_tank_1");
        row.attackLayer = ActorLayerMask.Land;
        UnitBase unit = Spawn(row);
        Learn(unit);
        UnitArgs flyerRow = Row("unit_zreep_flyer_1");
        flyerRow.motionType = ActorLayer.Air;
        // Only the first is hit. The second stands beyond the radius of 3, the flyer is near
        // enough but in the air while the owner attacks land only, and the minion is on the other
        // side.
        UnitBase[] others = [Enemy(2f), Enemy(5f), Spawn(flyerRow, new Vector2(1f, 1f)), Spawn(Row("unit_minion", UnitType.Agent), new Vector2(0f, 2f))];
        Tick();
        Hit(unit, 0f);
        Assert.Equal([99f, 100f, 100f, 100f], others.Select(other => other.currentHealth));
        // The owner stands inside its own area and is on its own side, so it is marked too.
        Assert.Equal(99f, unit.currentHealth);
    }

    [Fact]
    public void Death_sets_it_off_before_the_wave_cleans_up()
    {
        (ability.abilityTriggerType, ability.abilityTargetType, ability.radius) = (AbilityTriggerType.OnDeath, AbilityTargetType.Area, 3f);
        ability.targetLayerType = TargetingTeamType.SameSide;
        UnitBase unit = Enemy();
        UnitBase other = Enemy(1f);
        Learn(unit);
        Units.KillUnit(unit);
        Run(0.5);
        Assert.Equal(99f, other.currentHealth);
        // The object that carried out the ability outlives the dead unit and stays under this root
        // until the explicit clean-up.
        Assert.NotEmpty(Scene.Current.Find("[Ability_ExcutionerRoot]")!.Children);
        AbilityExcutionManager.Instance.CleanUpExcutionRoot();
        Assert.Empty(Scene.Current.Find("[Ability_ExcutionerRoot]")!.Children);
    }

    private void Dynamic(AbilityDynamicTriggerType type, string args) =>
        (ability.abilityTriggerType, ability.dynamicTriggerType, ability._triggerArgs) = (AbilityTriggerType.Dynamic, type, args);

    private void Learn(UnitBase unit)
    {
        // Init belongs here and not in the constructor, so that it sees the trigger, target and
        // arguments the test has just set.
        ability.Init();
        unit.unitAbilityControl.AddAbility("ability");
    }
}
