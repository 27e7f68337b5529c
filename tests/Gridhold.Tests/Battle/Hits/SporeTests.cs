/*
 * Plants spores on units and reads from lost health how often they went off. The constructor sets
 * up two harms, "sting" for 1 and "cut" for 10, and a shared spore row that stings when its bearer
 * is hit. Each test changes that row before planting, because Plant initialises it and then
 * delivers it with a strike that does no damage itself. Later hits of 0 only serve as triggers, so
 * a unit with 100 health loses just what the spore deals.
 */
namespace Gridhold.Tests;

public sealed class SporeTests : HitField
{
    private readonly SporeArgs spore = new()
    {
        sporeName = "spore", abilityTriggerType = AbilityTriggerType.OnGetHit, triggerCount = -1, hitTriggerName = "sting",
    };

    public SporeTests()
    {
        Harm("sting", 1f);
        Harm("cut", 10f);
        GameData.allSpore["spore"] = spore;
    }

    [Fact]
    public void A_staying_spore_keeps_its_pace_and_closes_when_it_is_spent()
    {
        (spore.interval, spore.triggerCount) = (0.5f, 3);
        UnitBase unit = Enemy();
        Plant(unit);
        Run(0.6);
        float before = unit.currentHealth;
        // The ticks last about two seconds, room for four stings at a pace of 0.5, yet the count
        // of 3 ends it after the third.
        for (int i = 0; i < 120; i++)
        {
            Hit(unit, 0f);
            Tick();
        }
        Assert.Equal(before - 3f, unit.currentHealth);
    }

    [Fact]
    public void Planted_again_it_only_lasts_longer()
    {
        (spore.durationType, spore.duration, spore.triggerCount) = (BuffDurationType.OverTime, 1f, 2);
        UnitBase unit = Enemy();
        Plant(unit);
        Tick(2);
        Hit(unit, 0f);
        Run(0.8);
        // The first hit has used one of two stings. Planting again at 0.8 carries the spore past
        // its first end at 1 but doesn't refill the count, so of the last two hits only one
        // stings: 100 - 1 - 1 = 98.
        Plant(unit);
        Run(0.8);
        Hit(unit, 0f);
        Hit(unit, 0f);
        Assert.Equal(98f, unit.currentHealth);
    }

    [Fact]
    public void It_wilts_when_its_time_is_over()
    {
        (spore.durationType, spore.duration) = (BuffDurationType.OverTime, 1f);
        UnitBase unit = Enemy();
        Plant(unit);
        Run(1.2);
        Hit(unit, 0f);
        Assert.Equal(100f, unit.currentHealth);
        Assert.Null(unit.GetComponent<SporeExcutioner_Unit>());
    }

    [Fact]
    public void Another_spore_takes_its_place()
    {
        GameData.allSpore["other"] = new SporeArgs { sporeName = "other", abilityTriggerType = AbilityTriggerType.OnDeath, triggerCount = -1 };
        UnitBase unit = Enemy();
        Plant(unit);
        Plant(unit, "other");
        // The newcomer waits for death, so this hit would cost health only if the first spore were
        // still there.
        Hit(unit, 0f);
        Assert.Equal(100f, unit.currentHealth);
        Assert.Single(unit.Object.Components.OfType<SporeExcutioner_Unit>());
    }

    [Fact]
    public void An_instant_spore_lives_as_long_as_its_hit()
    {
        spore.isInstant = true;
        // This test strikes without Plant, so it has to initialise the changed row itself.
        spore.Init();
        UnitBase unit = Enemy();
        Strike(Bullet(0f, new HitArgs { listSporeName = ["spore"], listHitTriggerName = ["cut", "cut"] }), unit, applyDamage: false);
        // Each cut sets off one sting: 100 - 10 - 1 - 10 - 1 = 78.
        Assert.Equal(78f, unit.currentHealth);
        Hit(unit, 0f);
        Assert.Equal(78f, unit.currentHealth);
        Assert.Null(unit.GetComponent<SporeExcutioner_Unit>());
    }

    [Fact]
    public void The_dying_leave_what_was_planted_on_them()
    {
        spore.abilityTriggerType = AbilityTriggerType.OnDeath;
        spore.hitTriggerName = "";
        spore.hitZoneName = "ashes";
        GameData.allHitZone["ashes"] = new HitZoneArgs { range = 2f, interval = 1f, triggerName = "cut" };
        UnitBase unit = Enemy();
        UnitBase other = Enemy(1f);
        Plant(unit);
        Units.KillUnit(unit);
        // Half a second is shorter than the zone's interval of 1, and the neighbour, within its
        // range of 2, is cut once.
        Run(0.5);
        Assert.True(unit.IsDestroyed);
        Assert.Equal(90f, other.currentHealth);
    }

    [Fact]
    public void A_condition_can_set_it_off()
    {
        spore.abilityTriggerType = AbilityTriggerType.Dynamic;
        spore.dynamicTriggerType = AbilityDynamicTriggerType.Cycle;
        spore._triggerArgs = "{\"ahead\":0^\"cycle\":1^\"iteration\":2}";
        UnitBase unit = Enemy();
        Plant(unit);
        Run(2.2);
        // Four stings without a single hit: the condition alone sets the spore off.
        Assert.Equal(96f, unit.currentHealth);
    }

    private void Plant(UnitBase unit, string name = "spore")
    {
        GameData.allSpore[name].Init();
        Strike(Bullet(0f, new HitArgs { listSporeName = [name] }), unit, applyDamage: false);
    }
}
