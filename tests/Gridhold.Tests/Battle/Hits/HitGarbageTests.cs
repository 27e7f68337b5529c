/*
 * Puts one bullet that carries a status, an aura and a spore through a hundred single strikes and
 * then a hundred area hits, and asserts that neither loop allocates. The rows are entered in the
 * game tables first, since the bullet refers to them by name.
 */
namespace Gridhold.Tests;

/// <summary>Hundreds of hits a second must not keep the collector busy.</summary>
public sealed class HitGarbageTests : HitField
{
    [Fact]
    public void Ordinary_hits_make_no_garbage()
    {
        GameData.allHitStatus["slow"] = new HitStatusArgs { hitStatusName = "slow", attributeType = AttributeType.Speed };
        GameData.allHitAura["burn"] = new HitAuraArgs { hitAuraName = "burn", durationType = BuffDurationType.OverTime, duration = 9f, interval = 9f };
        GameData.allSpore["spore"] = new SporeArgs { sporeName = "spore", abilityTriggerType = AbilityTriggerType.OnDeath };
        // A million health outlasts the small damage of these loops, so no death runs inside the
        // measured parts.
        UnitBase unit = Enemy(health: 1e6f);
        Enemy(1f, health: 1e6f);
        var row = new HitArgs { listHitStatusName = ["slow"], listHitAuraName = ["burn"], listSporeName = ["spore"] };
        BattleBulletArgs bullet = Bullet(1f, row);
        bullet.listModiferArgs = [new ModiferArgs { attributeType = AttributeType.Damage, value = 1f }];
        bullet.effectRange = 3f;
        Tick(2);
        Assert.Equal(0, GarbageOf(() =>
        {
            for (int i = 0; i < 100; i++) Strike(bullet, unit);
        }));
        Assert.Equal(0, GarbageOf(() =>
        {
            for (int i = 0; i < 100; i++) Hits.DoHitByPos(bullet, Vector2.Zero);
        }));
    }
}
