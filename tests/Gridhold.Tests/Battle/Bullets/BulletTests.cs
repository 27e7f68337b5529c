/*
 * Fires single bullets of each kind at Dummy targets, without a gear or a running battle around
 * them. Make takes a bullet from a new pool, Create gives it its values and its course, and Run
 * lets it fly; the Dummy records the hits. Values supplies a speed of 10 units a second unless
 * told otherwise, which is what the distances and run times are fitted to.
 */
namespace Gridhold.Tests;

/// <summary>How single bullets fly and hit.</summary>
public sealed class BulletTests : GridTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    public void A_projectile_passes_through_as_many_as_it_can_pierce(int penetration, int hits)
    {
        // Five enemies stand in line at 2, 4, 6, 8 and 10, all within the range of 20. The first
        // hit costs no penetration, so a bullet with 2 strikes three of them.
        Dummy[] row = [.. Enumerable.Range(1, 5).Select(i => Enemy(new Vector2(0, 2 * i)))];
        Make<Projectile>().Create(Values(), Vector2.UnitY, 20f, penetration);
        Run(2);
        Assert.Equal(hits, row.Sum(enemy => enemy.Hits.Count));
    }

    [Fact]
    public void A_projectile_ends_at_its_range()
    {
        Dummy far = Enemy(new Vector2(0, 8));
        // At 10 units a second the enemy at 8 would be reached well within the run, so only the
        // range of 5 can save it.
        Make<Projectile>().Create(Values(), Vector2.UnitY, 5f, 0);
        Run(2);
        Assert.Empty(far.Hits);
    }

    [Fact]
    public void Range_modifiers_build_on_each_other()
    {
        // Rates compound here, other than in the launch modifiers of a gear: 2 * 1.5 * 1.5 + 1 =
        // 5.5, where added rates would give 5. The damage modifier must leave the range alone.
        BattleBulletArgs values = Values(effectRange: 2f);
        values.listModiferArgs =
        [
            new ModiferArgs { attributeType = AttributeType.EffectRange, valueType = ValueType.Rate, value = 0.5f },
            new ModiferArgs { attributeType = AttributeType.EffectRange, valueType = ValueType.Rate, value = 0.5f },
            new ModiferArgs { attributeType = AttributeType.EffectRange, valueType = ValueType.Fixed, value = 1f },
            new ModiferArgs { attributeType = AttributeType.Damage, valueType = ValueType.Fixed, value = 100f },
        ];
        Projectile bullet = Make<Projectile>();
        bullet.Create(values, Vector2.UnitY, 5f, 0);
        Assert.Equal(5.5f, bullet.m_realEffectRange);
    }

    [Fact]
    public void A_missile_follows_its_target_and_strikes_where_a_lost_one_was()
    {
        Dummy runner = Enemy(new Vector2(3, 6));
        Make<Missile>().Create(Values(), runner, Vector2.UnitY);
        // Sixty steps of 0.04 carry the runner 2.4 units to the left while the missile is under
        // way.
        for (int i = 0; i < 60; i++)
        {
            runner.Object.Position += new Vector2(-0.04f, 0f);
            Tick();
        }
        // Once hidden, the target is lost, and its later jump to (20, 20) must not draw the
        // missile along. The bystander takes the last place it was seen at and is hit in its
        // stead.
        runner.IsHidden = true;
        Vector2 last = runner.Object.Position;
        runner.Object.Position = new Vector2(20, 20);
        Dummy bystander = Enemy(last);
        Run(3);
        Assert.Empty(runner.Hits);
        Assert.Single(bystander.Hits);
    }

    [Theory]
    [InlineData(0f, 0f, 0f)]
    [InlineData(0.5f, 3f, 4f)]
    [InlineData(1f, 6f, 0f)]
    public void A_shell_rises_four_units_over_the_straight_way(float t, float x, float y) =>
        Assert.Equal(new Vector2(x, y), Parabola.CalculateParabolaPosition(Vector2.Zero, new Vector2(6, 0), t));

    [Fact]
    public void A_wave_strikes_everyone_once_however_often_it_is_touched()
    {
        Dummy enemy = Enemy(new Vector2(0, 3));
        Make<WaveImpulse>("bullet_pulse").Create(Values(), Vector2.UnitY, 12f);
        Run(0.4);
        // The enemy is taken out of the wave and put back, so it is touched a second time; the
        // wave must remember whom it has struck.
        enemy.Object.Position += new Vector2(9, 0);
        Run(0.1);
        enemy.Object.Position -= new Vector2(9, 0);
        Run(2);
        Assert.Single(enemy.Hits);
    }

    [Fact]
    public void A_spread_reaches_its_range_and_no_further()
    {
        // The two stand half a unit inside and half a unit outside the range of 3.
        Dummy near = Enemy(new Vector2(2.5f, 0));
        Dummy far = Enemy(new Vector2(3.5f, 0));
        Make<CircularSpread>("bullet_frost_ring").Create(Values(effectRange: 3f));
        Run(3);
        Assert.Single(near.Hits);
        Assert.Empty(far.Hits);
    }

    [Fact]
    public void A_laser_strikes_at_once_and_twice_a_second()
    {
        Dummy enemy = Enemy(new Vector2(0, 5));
        // One hit falls at once and the second by 0.6 s. Another second brings no third, so the
        // laser is over by then.
        Make<Laser>("bullet_laser").Create(Values(), new Vector2(0, 2), 10f);
        Run(0.1);
        Assert.Single(enemy.Hits);
        Run(0.5);
        Assert.Equal(2, enemy.Hits.Count);
        Run(1);
        Assert.Equal(2, enemy.Hits.Count);
    }

    [Fact]
    public void A_bound_beam_turns_with_its_gear()
    {
        Dummy side = Enemy(new Vector2(-4, 0));
        SceneObject muzzle = Root("muzzle");
        // The beam starts upwards while the muzzle is already at 30 degrees, and turns only by
        // what the muzzle turns afterwards: from 30 to 120 is a quarter turn, from up to left,
        // onto the enemy. Taking 120 itself as the angle would point it down and to the left, past
        // him.
        muzzle.Rotation = 30f;
        Make<Laser>("bullet_blade").Create(Values(), new Vector2(0, 4), 6f, muzzle);
        Run(0.2);
        Assert.Empty(side.Hits);
        muzzle.Rotation = 120f;
        Run(0.5);
        Assert.Single(side.Hits);
    }

    [Fact]
    public void A_sector_strikes_each_in_its_fan_once()
    {
        Dummy inside = Enemy(new Vector2(0, 2), 0.8f);
        Dummy beside = Enemy(new Vector2(3, 0));
        // The hits are checked without a Run, as a sector strikes within Create. A fan of 80
        // degrees reaches 40 to each side of its direction, and the second enemy stands at 90.
        Make<Sector>().Create(Values(effectRange: 4f), Vector2.UnitY, 80f);
        Assert.Single(inside.Hits);
        Assert.Empty(beside.Hits);
    }

    [Fact]
    public void What_could_never_arrive_is_reported_and_ends()
    {
        // A missile without speed would stay in the air for ever. It must report this and leave no
        // active bullet behind.
        ExpectError("has no speed");
        Make<Missile>().Create(Values(speed: 0f), new Vector2(0, 5), Vector2.UnitY);
        Run(0.1);
        Assert.DoesNotContain(Launches.objBullet.Children, bullet => bullet.Active);
    }

    /// <summary>
    /// Take receives empty values only to hand the bullet out; the ones that count are passed to
    /// Create. The pool is new on each call, so no bullet is reused within a test.
    /// </summary>
    private T Make<T>(string template = "bullet_gatling") where T : BattleBehaviour, new() =>
        new BulletPool().Take<T>(Assets.Get<Template>(template), Launches.objBullet, Vector2.Zero, new BattleBulletArgs(), out _);

    private static BattleBulletArgs Values(float effectRange = 1f, float speed = 10f) => new()
    {
        damage = 10f,
        speed = speed,
        effectRange = effectRange,
        bulletArgs = new BulletArgs(),
    };
}
