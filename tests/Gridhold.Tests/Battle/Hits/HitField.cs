/*
 * Sets up the ground for tests of hits. The constructor puts the battle's managers and effect
 * systems on one object and replaces the static tables of game data with empty ones, so no rows
 * are carried over from another test. Derived tests add rows, for example with Harm, build a
 * Bullet, place an Enemy and let Strike send the hit through the hit manager.
 */
namespace Gridhold.Tests;

/// <summary>A field on which hits work. Its tables are empty; each test fills in the rows it is about.</summary>
public abstract class HitField : Battlefield
{
    protected HitField()
    {
        SceneObject battle = new("[Battle]");
        Launches = battle.AddComponent<BattleLaunchManager>();
        Launches.Init();
        // The launch manager is initialised before the battle system receives it.
        battle.AddComponent<BattleSystem>().launchManager = Launches;
        Hits = battle.AddComponent<BattleHitManage>();
        battle.AddComponent<HitTriggerEffectSystem>();
        battle.AddComponent<HitStatusEffectSystem>();
        battle.AddComponent<HitRelaunchEffectSystem>();
        battle.AddComponent<HitZoneEffectSystem>();
        battle.AddComponent<HitAuraEffectSystem>();
        battle.AddComponent<HitBattleEffectSystem>();
        battle.AddComponent<SporeEffectSystem>();
        battle.AddComponent<HitSurroundEffectSystem>();
        GameData.allHitTrigger = [];
        GameData.allHitZone = [];
        GameData.allHitRelaunch = [];
        GameData.allHitStatus = [];
        GameData.allHitAura = [];
        GameData.allHitSurround = [];
        GameData.allSpore = [];
        GameData.allBattleEffect = [];
        GameData.allUnitAbility = [];
        GameData.allLaunch = [];
        GameData.allModifer = [];
    }

    protected BattleHitManage Hits { get; }

    protected BattleLaunchManager Launches { get; }

    /// <summary>A bullet of the player's side.</summary>
    protected static BattleBulletArgs Bullet(float damage = 0f, params HitArgs[] hits)
    {
        var bullet = new BattleBulletArgs { hitTeamType = BattleActorTeamType.OpponentSide, damage = damage, listHitArgs = [.. hits], listModiferArgs = [] };
        // Comes after the fields are filled, so that the template is taken from the finished
        // bullet.
        bullet.TakeTemplate();
        return bullet;
    }

    /// <summary>
    /// With applyDamage false the bullet's own damage is left out, while triggers, statuses and
    /// other effects still work.
    /// </summary>
    protected void Strike(BattleBulletArgs bullet, IBattleActor target, bool applyDamage = true) =>
        Hits.DoHit(bullet, target, target.aimCenter, Vector2.Zero, true, false, applyDamage, false);

    /// <summary>A trigger that takes some health. Without a target type it acts on the one who is hit.</summary>
    protected static HitTriggerArgs Harm(string name, float damage, TargetType type = TargetType.Single, float range = 0f)
    {
        var row = new HitTriggerArgs { hitTriggerName = name, targetType = type, range = range, attributeType = AttributeType.Health, value = damage };
        // The table holds the same object that is returned, so a test can still set its team or
        // number of targets afterwards.
        GameData.allHitTrigger[name] = row;
        return row;
    }

    /// <summary>An enemy that stands still.</summary>
    protected UnitBase Enemy(float x = 0f, float y = 0f, float health = 100f)
    {
        // The size of the table goes into the name, so each new enemy gets a row of its own and
        // can differ in health from the others.
        UnitArgs row = Row($"unit_zreep_melee_{GameData.allUnit.Count}");
        row.minHealth = row.maxHealth = health;
        row.moveSpeed = 0f;
        return Spawn(row, new Vector2(x, y));
    }
}
