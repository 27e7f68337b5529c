/*
 * Checks the player's base as a single object: shield, health, mana, brick bonuses and
 * invincibility. xUnit runs the constructor anew for each test, so each one starts from a fresh
 * scene and a base with 1000 health. The tests call the base directly, then compare its numbers,
 * its change events or the battle actions that the listener has collected. No battle manager runs
 * here, so a test that needs time to pass calls BattleUpdate itself.
 */
namespace Gridhold.Tests;

public sealed class BaseObjectTests : GameTest
{
    private readonly BaseObject player;
    private readonly List<string> calls = [];

    public BaseObjectTests()
    {
        new SceneObject("[Events]").AddComponent<EventManager>();
        var root = new SceneObject("[Battle]");
        root.AddComponent<BaseControl>();
        root.AddComponent<VFXControl>();
        // The bonuses and the base data are static and outlive a test, so both are set again
        // before the base is initialised.
        GlobalBonusData.ClearBattleBonus();
        BattleData.battleBase = new BattleBaseArgs { baseName = "battle_base_01", baseMana = 100 };
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, args => calls.Add(args.battleAction.ToString()));
        player = new SceneObject("Base").AddComponent<BaseObject>();
        player.Init();
    }

    [Fact]
    public void The_shield_takes_hits_and_only_the_rest_hurts()
    {
        player.OnAddBonusShield(1, 200);
        Assert.Equal(200f, player.Shield);
        player.OnDamage(200);
        Assert.Equal((0f, 1000f), (player.Shield, player.Health));
        player.Shield = 50;
        List<float> seen = [];
        player.onShieldChange += (shield, _) => seen.Add(shield);
        player.OnDamage(80);
        Assert.Equal((0f, 970f), (player.Shield, player.Health));
        // The first event carries the raw remainder, 50 - 80 = -30, and the second the shield put
        // back to 0. The missing 30 come off health: 1000 - 30 = 970.
        Assert.Equal([-30f, 0f], seen);
    }

    [Fact]
    public void It_falls_once_and_can_fall_again_after_a_revive()
    {
        player.OnDamage(1500);
        // This hit finds the base already at 0 and must not report PlayerDead a second time.
        player.OnDamage(10);
        Assert.Equal(0f, player.Health);
        Assert.True(player.IsDead);
        Assert.Equal(["PlayerDead"], calls);
        player.Revive();
        Assert.Equal(1000f, player.Health);
        player.OnDamage(1000);
        Assert.Equal(2, calls.Count);
    }

    /// <summary>
    /// The mark lies at 300 of 1000 and belongs to the low side: 310 to 300 crosses it, 300 to 290
    /// does not, and 300 to 310 crosses back.
    /// </summary>
    [Theory]
    [InlineData(310, 300, true)]
    [InlineData(300, 290, false)]
    [InlineData(300, 310, true)]
    [InlineData(500, 400, false)]
    public void The_warning_mark_is_crossed_both_ways(float from, float to, bool isCrossing)
    {
        player.Health = from;
        bool? crossed = null;
        // Subscribing after the first assignment keeps that change out of the result.
        player.onHealthChange += (_, _, crossing) => crossed = crossing;
        player.Health = to;
        Assert.Equal(isCrossing, crossed);
    }

    [Fact]
    public void Bricks_strengthen_it_only_while_they_stand()
    {
        player.OnDamage(500);
        player.OnAddBonusHealth(7, 400);
        // Health keeps its share of the maximum: 500 of 1000 becomes 700 of 1400, and goes back
        // when the bonus does.
        Assert.Equal((1400f, 700f), (player.MaxHealth, player.Health));
        // Brick 8 never gave a bonus, so removing it must change nothing.
        player.OnRemoveBonusHealth(8);
        player.OnRemoveBonusHealth(7);
        Assert.Equal((1000f, 500f), (player.MaxHealth, player.Health));
        player.OnAddBonusShield(7, 0.5f);
        Assert.Equal(0f, player.MaxShield);
    }

    [Fact]
    public void Waves_bring_a_tenth_of_the_shield_back()
    {
        player.OnAddBonusShield(1, 300);
        player.Shield = 0;
        player.CalculateShieldPercent();
        Assert.Equal(30f, player.Shield);
    }

    [Fact]
    public void A_brick_that_is_rebuilt_repairs_no_shield()
    {
        player.OnAddBonusShield(1, 300);
        player.OnAddBonusShield(2, 100);
        // This leaves 100 of 400, a quarter. Rebuilding must keep that quarter, 150 of 600,
        // instead of filling the shield again.
        player.OnDamage(300);
        for (int brick = 1; brick <= 2; brick++)
        {
            player.OnRemoveBonusShield(brick);
            player.OnAddBonusShield(brick, brick == 1 ? 500 : 100);
        }
        Assert.Equal((600f, 150f), (player.MaxShield, player.Shield));
        // One that has only now learned to shield brings an equal share.
        player.OnAddBonusShield(3, 400);
        Assert.Equal((1000f, 250f), (player.MaxShield, player.Shield));
    }

    [Fact]
    public void Mana_is_capped()
    {
        player.UseMana(1);
        player.GainMana(ValueType.Rate, 0.05f);
        Assert.Equal(100f, player.Mana);
    }

    [Fact]
    public void Invincibility_ends_in_battle_time()
    {
        player.OnAddStatus(new HitStatusArgs { attributeType = AttributeType.Invincible, buffDurationType = BuffDurationType.OverTime, duration = 0.5f });
        player.OnDamage(100);
        Assert.Equal(1000f, player.Health);
        Assert.False(player.isTouchable);
        // At 60 ticks a second, half a second is 30 ticks, so 31 are just past the end.
        for (int i = 0; i < 31; i++)
        {
            Tick();
            player.BattleUpdate();
        }
        player.OnDamage(100);
        Assert.Equal(900f, player.Health);
    }

    [Fact]
    public void The_same_shot_hits_it_only_once()
    {
        Assert.True(player.CanBeHitUniqueBullet(7));
        player.AddComponent<HitEffected>().AddHitEffected(7);
        Assert.False(player.CanBeHitUniqueBullet(7));
        Assert.True(player.CanBeHitUniqueBullet(8));
    }

    [Fact]
    public void Hits_add_what_they_do_to_structures_and_shields()
    {
        player.OnAddBonusShield(1, 10);
        player.TakeDamage(new AttackData { damage = 20, damageToStructure = 5, damageToShield = 100 }, Vector2.Zero, Vector2.UnitX);
        // The 100 against shields use up the 10 points of shield and do not spill over, so 20 + 5
        // = 25 reach health in full.
        Assert.Equal(975f, player.Health);
    }
}
