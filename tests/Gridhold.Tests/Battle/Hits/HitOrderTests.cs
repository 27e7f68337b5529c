/*
 * Reads the order of a hit's steps from its error messages. The shared row names one entry of each
 * kind, none of which is entered in a table here, so each step complains with "No" and its kind.
 * Note keeps the kind, and the tests compare the collected list with the expected order for a
 * single strike, an explosion, a hit on the base and a hit on a dead unit.
 */
namespace Gridhold.Tests;

/// <summary>The order in which a hit works, told by the complaints about rows that are missing.</summary>
public sealed class HitOrderTests : HitField
{
    private static readonly HitArgs everything = new()
    {
        listHitTriggerName = ["trigger"],
        listHitZoneName = ["zone"],
        listHitRelaunchName = ["relaunch"],
        listHitStatusName = ["status"],
        listHitAuraName = ["aura"],
        listBattleEffectKeys = ["effect"],
        listSporeName = ["spore"],
        listHitSurroundName = ["surround"],
    };

    private readonly List<string> log = [];

    public HitOrderTests()
    {
        Log.Written += Note;
        ExpectError("No ");
    }

    [Fact]
    public void A_hit_runs_its_effects_kind_by_kind()
    {
        Strike(Bullet(1f, everything), Enemy());
        Assert.Equal(["spore", "trigger", "relaunch", "status", "zone", "aura", "surround", "effect"], log);
    }

    [Fact]
    public void An_explosion_does_once_what_belongs_to_the_place_and_hits_everyone_around()
    {
        UnitBase near = Enemy(1f);
        UnitBase other = Enemy(-1f);
        UnitBase far = Enemy(9f);
        BattleBulletArgs bullet = Bullet(10f, everything);
        bullet.effectRange = 2f;
        Tick();

        Hits.DoHitByPos(bullet, Vector2.Zero);

        // The enemies at 1 and -1 lie within the range of 2 and go through these six kinds one
        // after the other, while the one at 9 is left out. Zone and relaunch come once, ahead of
        // them.
        string[] each = ["spore", "trigger", "status", "aura", "surround", "effect"];
        Assert.Equal(["zone", "relaunch", .. each, .. each], log);
        Assert.Equal((90f, 90f, 100f), (near.currentHealth, other.currentHealth, far.currentHealth));
    }

    [Fact]
    public void A_hit_for_the_base_knows_four_kinds()
    {
        Hits.DoHitCastle(Bullet(1f, everything), Vector2.Zero);
        Assert.Equal(["trigger", "zone", "surround", "spore"], log);
    }

    [Fact]
    public void Only_those_who_can_be_touched_are_hit_unless_death_is_no_matter()
    {
        UnitBase unit = Enemy();
        unit.isDead = true;
        Strike(Bullet(1f, everything), unit);
        Assert.Empty(log);
        // The last argument lets the hit pass although the unit is dead, and the eight kinds
        // complain again.
        Hits.DoHit(Bullet(1f, everything), unit, Vector2.Zero, Vector2.Zero, true, false, false, true);
        Assert.Equal(8, log.Count);
    }

    public override void Dispose()
    {
        // The event outlives the test object, so a handler left behind would go on collecting from
        // later tests.
        Log.Written -= Note;
        base.Dispose();
    }

    private void Note(LogLevel level, string text)
    {
        // The second word is the kind: a text that starts with "No spore" adds "spore".
        if (level == LogLevel.Error && text.StartsWith("No ", StringComparison.Ordinal)) log.Add(text.Split(' ')[1]);
    }
}
