/*
 * Checks what a single hit does: its damage, the triggers and statuses it sets off, and whom these
 * reach. Tests build a bullet with hit rows, strike a unit and compare health or current damage
 * with values worked out by hand. Where the effects alone matter, the strike is made without
 * damage of its own. The tables come empty from the base class, so the rows a test adds are the
 * only ones at work.
 */
namespace Gridhold.Tests;

public sealed class HitDamageTests : HitField
{
    [Theory]
    [InlineData(0f, 0f, 10f)]
    [InlineData(2f, 0f, 15f)]
    [InlineData(2f, 0.5f, 20f)]
    public void A_critical_hit_is_half_as_strong_again_and_more_with_a_bonus(float rate, float bonus, float damage)
    {
        UnitBase unit = Enemy();
        BattleBulletArgs bullet = Bullet(10f);
        (bullet.critRate, bullet.critDamage) = (rate, bonus);
        Strike(bullet, unit);
        Assert.Equal(100f - damage, unit.currentHealth);
    }

    [Fact]
    public void Modifiers_add_up_and_apply_once()
    {
        BattleBulletArgs bullet = Bullet(100f);
        var more = new ModiferArgs { attributeType = AttributeType.Damage, valueType = ValueType.Rate, value = 0.2f };
        // Rates are added before they multiply, and the flat value comes last: 100 x (1 + 0.2 +
        // 0.2) + 5 = 145. Multiplying them one after the other would give 149.
        bullet.listModiferArgs = [more, more, new ModiferArgs { attributeType = AttributeType.Damage, value = 5f }];

        UnitBase unit = Enemy(health: 1000f);
        Strike(bullet, unit);
        Assert.Equal(855f, unit.currentHealth);

        BattleBulletArgs hit = Hits.InitData(bullet);
        Assert.Equal(145f, hit.damage);
        // A hit that was worked out once can pass through again unchanged. The bullet itself keeps
        // its 100 and its three modifiers, so it can strike several times.
        Assert.Equal(145f, Hits.InitData(hit).damage);
        Assert.Equal((100f, 3), (bullet.damage, bullet.listModiferArgs.Count));
    }

    [Fact]
    public void A_trigger_that_two_rows_name_works_twice()
    {
        Harm("cut", 10f);
        var row = new HitArgs { listHitTriggerName = ["cut"] };
        UnitBase unit = Enemy();
        // The same row is listed twice and is not merged: 2 x 10 health.
        Strike(Bullet(0f, row, row), unit);
        Assert.Equal(80f, unit.currentHealth);
    }

    [Fact]
    public void A_hit_goes_on_with_its_own_effects_after_it_set_off_another()
    {
        Harm("cut", 10f);
        Harm("thorn", 5f);
        GameData.allHitStatus["slow"] = new HitStatusArgs { hitStatusName = "slow", buffDurationType = BuffDurationType.OverTime, duration = 1f, attributeType = AttributeType.Speed };
        GameData.allUnitAbility["thorns"] = new AbilityArg
        {
            abilityKey = "thorns", abilityTriggerType = AbilityTriggerType.OnGetHit, hitTriggerName = "thorn",
        };
        GameData.allUnitAbility["thorns"].Init();
        UnitBase unit = Enemy();
        unit.unitAbilityControl.AddAbility("thorns");

        // The cut takes 10 and sets off the thorns, which take 5 through a hit inside the first.
        // The status comes after that and must still be applied, so the outer hit may not lose its
        // own data to the inner one.
        Strike(Bullet(0f, new HitArgs { listHitTriggerName = ["cut"], listHitStatusName = ["slow"] }), unit, applyDamage: false);

        Assert.Equal(85f, unit.currentHealth);
        Assert.Equal("slow", Assert.Single(unit.statusDataList).statusName);
    }

    [Theory]
    [InlineData(BattleActorTeamType.PlayerSide, TargetingTeamType.OppositeSide, false)]
    [InlineData(BattleActorTeamType.PlayerSide, TargetingTeamType.SameSide, true)]
    [InlineData(BattleActorTeamType.PlayerSide, TargetingTeamType.Any, true)]
    [InlineData(BattleActorTeamType.OpponentSide, TargetingTeamType.OppositeSide, true)]
    [InlineData(BattleActorTeamType.OpponentSide, TargetingTeamType.SameSide, false)]
    public void A_trigger_knows_its_side(BattleActorTeamType shooter, TargetingTeamType team, bool reachesPlayer)
    {
        // Sides are seen from the shooter, not from the unit that was struck. The friend stands 2
        // away from the enemy, inside the range of 3, so only the side decides. With Any, a shot
        // from the player's side reaches the friend and spares the enemy, just as with SameSide.
        Harm("burst", 10f, TargetType.Area, 3f).targetingTeamType = team;
        UnitBase enemy = Enemy(1f);
        UnitBase friend = Spawn(Row("unit_minion", UnitType.Agent), new Vector2(-1f, 0f));
        BattleBulletArgs bullet = Bullet(0f, new HitArgs { listHitTriggerName = ["burst"] });
        bullet.sourceTeamType = shooter;
        Tick();
        Strike(bullet, enemy, applyDamage: false);
        Assert.Equal(reachesPlayer ? (100f, 90f) : (90f, 100f), (enemy.currentHealth, friend.currentHealth));
    }

    [Fact]
    public void Several_are_the_nearest_ones()
    {
        Harm("chain", 10f, TargetType.Multi).targetNum = 2;
        // Created out of order of distance, so taking the first two would give a different result.
        // From the struck unit at 0 the nearest two are itself and the one at 2.
        UnitBase[] row = [Enemy(), Enemy(8f), Enemy(2f), Enemy(5f)];
        Tick();
        Strike(Bullet(0f, new HitArgs { listHitTriggerName = ["chain"] }), row[0], applyDamage: false);
        Assert.Equal([90f, 100f, 90f, 100f], row.Select(unit => unit.currentHealth));
    }

    [Fact]
    public void Statuses_for_many_reach_enemies_only()
    {
        GameData.allHitStatus["wave"] = new HitStatusArgs
        {
            hitStatusName = "wave", targetType = TargetType.Area, range = 5f, attributeType = AttributeType.Damage, value = 4f,
            buffDurationType = BuffDurationType.OverTime, duration = 1f, statusEffectType = StatusEffectType.Debuff,
        };
        UnitBase enemy = Enemy(1f);
        UnitBase friend = Spawn(Row("unit_minion", UnitType.Agent));
        Tick();
        // The friend is the one struck and stands in the middle of the area, yet only the enemy
        // loses damage, from 10 to 6.
        Strike(Bullet(0f, new HitArgs { listHitStatusName = ["wave"] }), friend, applyDamage: false);
        Assert.Equal((6f, 10f), (enemy.dynamicArgs.currentDamage, friend.dynamicArgs.currentDamage));
    }

    [Fact]
    public void The_weakened_suffer_more_from_the_next_hit()
    {
        GameData.allHitStatus["weak"] = new HitStatusArgs
        {
            hitStatusName = "weak", statusEffectType = StatusEffectType.Debuff, buffDurationType = BuffDurationType.OverTime, duration = 1f,
            attributeType = AttributeType.CryoResistance, value = 0.5f,
        };
        UnitBase unit = Enemy();
        BattleBulletArgs bullet = Bullet(10f, new HitArgs { listHitStatusName = ["weak"] });
        // The type has to match the resistance that the status lowers.
        bullet.damageType = DamageType.Cryo;
        Strike(bullet, unit);
        Strike(bullet, unit);
        // The first strike does 10 and leaves the weakness behind, the second does 10 x 1.5 = 15,
        // so 75 remain. After 1.1 seconds the status has run out, and the third does 10 again.
        Assert.Equal(75f, unit.currentHealth);
        Run(1.1);
        Strike(bullet, unit);
        Assert.Equal(65f, unit.currentHealth);
    }
}
