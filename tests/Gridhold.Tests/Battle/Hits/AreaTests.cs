/*
 * Checks the effects that last: zones that lie on the ground and auras that a unit carries. Both
 * work through rows of the base class's tables, here "burn", which takes 10 health, and "slow",
 * which takes 5 damage from the usual 10. Tests open a zone or give an aura, move units about and
 * let time run, so health counts the burns and current damage shows whether the status is on.
 */
namespace Gridhold.Tests;

public sealed class AreaTests : HitField
{
    public AreaTests()
    {
        Harm("burn", 10f);
        // Lasts 30 seconds, far longer than the tests that use it. When it disappears sooner,
        // leaving the zone or losing the aura has removed it and not its own time.
        GameData.allHitStatus["slow"] = new HitStatusArgs
        {
            hitStatusName = "slow", buffDurationType = BuffDurationType.OverTime, duration = 30f, attributeType = AttributeType.Damage, value = 5f,
            statusEffectType = StatusEffectType.Debuff,
        };
    }

    [Fact]
    public void A_zone_works_at_once_and_then_at_each_interval_until_it_ends()
    {
        UnitBase inside = Enemy(1f);
        UnitBase outside = Enemy(5f);
        // Burns at 0, 1 and 2 seconds and ends at 2.5, so the unit inside goes through 90 and 80
        // to 70 and then stays there.
        Open(new HitZoneArgs { range = 2f, interval = 1f, durationType = BuffDurationType.OverTime, duration = 2.5f, triggerName = "burn" });
        Tick(2);
        Assert.Equal(90f, inside.currentHealth);
        Run(1.1);
        Assert.Equal(80f, inside.currentHealth);
        Run(5);
        Assert.Equal((70f, 100f), (inside.currentHealth, outside.currentHealth));
        Assert.Empty(Launches.objBullet.Children);
    }

    [Fact]
    public void A_permanent_zone_ends_with_the_wave()
    {
        UnitBase inside = Enemy(1f);
        Open(new HitZoneArgs { range = 2f, interval = 1f, triggerName = "burn" });
        // Five burns, at 0, 1, 2, 3 and 4 seconds, since this row names no duration. Clearing the
        // launches is what ends the zone.
        Run(4.5);
        Assert.Equal(50f, inside.currentHealth);
        Launches.Clear();
        Run(3);
        Assert.Equal(50f, inside.currentHealth);
    }

    [Fact]
    public void A_zone_s_status_comes_and_goes_with_its_visitors()
    {
        UnitBase inside = Enemy(1f);
        UnitBase visitor = Enemy(6f);
        Open(new HitZoneArgs { range = 2f, interval = 1f, statusName = "slow" });
        Run(0.1);
        Assert.Equal((5f, 10f), (inside.dynamicArgs.currentDamage, visitor.dynamicArgs.currentDamage));
        // The two units change places, so a single step checks both that entering gives the status
        // and that leaving takes it back.
        visitor.TeleportToPoint(Vector2.Zero);
        inside.TeleportToPoint(new Vector2(6f, 0f));
        Run(0.1);
        Assert.Equal((10f, 5f), (inside.dynamicArgs.currentDamage, visitor.dynamicArgs.currentDamage));
    }

    [Fact]
    public void Each_entry_gives_one_more_aura()
    {
        // An interval of 100 seconds keeps the aura from acting during the test, which only counts
        // the handlers on the visitor.
        GameData.allHitAura["sick"] = new HitAuraArgs { hitAuraName = "sick", interval = 100f };
        UnitBase visitor = Enemy(6f);
        Open(new HitZoneArgs { range = 2f, interval = 1f, auraName = "sick" });
        for (int i = 0; i < 2; i++)
        {
            visitor.TeleportToPoint(Vector2.Zero);
            Run(0.1);
            visitor.TeleportToPoint(new Vector2(6f, 0f));
            Run(0.1);
        }
        Assert.Equal(2, visitor.Object.Components.OfType<AuraHandler>().Count());
    }

    [Fact]
    public void An_aura_waits_an_interval_and_is_refreshed_rather_than_doubled()
    {
        UnitBase carrier = Enemy();
        // The status holds at once, but the first burn waits for 1 second. Given again at 1.6
        // seconds, the aura now ends at 4.1 instead of 2.5 and keeps its beat: burns at 1, 2, 3
        // and 4 leave 60. Without the renewal it would be 80.
        var aura = new HitAuraArgs { hitAuraName = "plague", interval = 1f, durationType = BuffDurationType.OverTime, duration = 2.5f, triggerName = "burn", statusName = "slow" };
        Give(aura, carrier);
        Run(0.9);
        Assert.Equal((100f, 5f), (carrier.currentHealth, carrier.dynamicArgs.currentDamage));
        Run(0.7);
        Assert.Equal(90f, carrier.currentHealth);
        Give(aura, carrier);
        Run(2.2);
        Assert.Equal(70f, carrier.currentHealth);
        Run(3);
        Assert.Equal(60f, carrier.currentHealth);
        Assert.Null(carrier.GetComponent<AuraHandler>());
        // The pause still reaches a body whose aura has gone.
        BattleBehaviourManager.Instance.SetPause(true);
        Assert.False(carrier.rigid2D.Simulated);
    }

    [Theory]
    [InlineData(TargetType.Single)]
    [InlineData(TargetType.Area)]
    public void Who_is_hit_all_the_time_burns_no_less(TargetType type)
    {
        UnitBase carrier = Enemy();
        var aura = new HitAuraArgs
        {
            hitAuraName = "fire", targetType = type, range = 2f, interval = 0.5f, durationType = BuffDurationType.OverTime, duration = 3f, triggerName = "burn",
        };
        // The aura is renewed every 0.2 seconds, more often than its interval of 0.5. If a renewal
        // restarted the interval, it would never burn. Three seconds hold about six burns, and the
        // range leaves room for one more or less, because an area aura burns at once and a single
        // one waits.
        for (int i = 0; i < 15; i++)
        {
            Give(aura, carrier);
            Run(0.2);
        }
        Assert.InRange(carrier.currentHealth, 30f, 50f);
    }

    [Fact]
    public void An_area_aura_travels_with_its_carrier()
    {
        UnitBase carrier = Enemy();
        UnitBase far = Enemy(8f);
        Give(new HitAuraArgs { hitAuraName = "plague", targetType = TargetType.Area, range = 2f, interval = 1f, triggerName = "burn" }, carrier);
        Run(0.5);
        // An area aura burns at the start, unlike one for a single target.
        Assert.Equal((90f, 100f), (carrier.currentHealth, far.currentHealth));
        carrier.TeleportToPoint(new Vector2(7f, 0f));
        Run(1);
        // The burn at 1 second finds the carrier at 7 and the other unit at 8, within the range of
        // 2. Once the carrier is cleaned up, the aura must go with it.
        Assert.Equal((80f, 90f), (carrier.currentHealth, far.currentHealth));
        carrier.CleanUp();
        Run(2);
        Assert.Equal(90f, far.currentHealth);
    }

    [Fact]
    public void An_aura_for_several_is_refused()
    {
        // The expected log message says that the target type of the aura is not supported. The
        // aura then does nothing, although ten intervals pass.
        ExpectError("不支持的光环目标类型");
        UnitBase carrier = Enemy();
        Give(new HitAuraArgs { hitAuraName = "plague", targetType = TargetType.Multi, interval = 0.1f, triggerName = "burn" }, carrier);
        Run(1);
        Assert.Equal(100f, carrier.currentHealth);
    }

    private static void Open(HitZoneArgs row) =>
        HitZoneEffectSystem.Instance.OnZone(row, Vector2.Zero, 0f, "", BattleActorTeamType.OpponentSide, ActorLayerMask.Both);

    /// <summary>
    /// The bullet carries no damage, so health is lost only through the aura's trigger.
    /// </summary>
    private static void Give(HitAuraArgs row, UnitBase carrier) => HitAuraEffectSystem.Instance.OnAura(row, carrier, Bullet());
}
