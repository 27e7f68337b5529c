/*
 * Builds the scene that unit tests share: managers, an empty node map and an empty unit table. A
 * derived test makes a row with Row, turns it into a unit with Create or Spawn, and deals damage
 * with Hit. Row must come first, because units are made from the row it returns.
 */
namespace Gridhold.Tests;

/// <summary>A field with everything that units need to live, and rows made for the test.</summary>
public abstract class Battlefield : GameTest
{
    protected Battlefield()
    {
        Root("[Event]").AddComponent<EventManager>();
        Root("[Battle]").AddComponent<BattleBehaviourManager>().Init();
        Root("[Scan]").AddComponent<BattleActorScanSystem>();
        Root("[Sight]").AddComponent<VFXControl>();
        Root("[Sound]").AddComponent<AudioControl>();
        Map = Root("[Map]").AddComponent<MapNodeControl>();
        Map.OnEnableMapNode([]);
        Root("[Ability]").AddComponent<AbilityExcutionManager>().Init();
        Units = Root("[Unit]").AddComponent<UnitSystem>();
        Units.unitBulletRoot = Root("[Unit Bullets]");
        GameData.Reset();
        // Replaces the table, so that it holds only the rows a test adds.
        GameData.allUnit = [];
        GameData.userData = new UserData { userProgress = new UserProgress() };
        // These values are static and would otherwise carry over from an earlier test.
        BattleData.chapterMode = ChapterMode.Normal;
        BattleData.enemyMoveSpeedReductionRate = 0f;
        GlobalBonusData.bossDamageBonus = 0f;
    }

    protected UnitSystem Units { get; }

    protected MapNodeControl Map { get; }

    /// <summary>A plain enemy; the test changes what matters to it.</summary>
    protected static UnitArgs Row(string name = "unit_zreep_melee_1", UnitType type = UnitType.PVE_Melee)
    {
        // Least and greatest health and damage are equal, so the unit's level makes no difference
        // until a test changes them. The row is also entered in the table, where a second one of
        // the same name replaces the first.
        var row = new UnitArgs
        {
            unitName = name,
            unitType = type,
            unitBehaviorType = type == UnitType.Agent ? UnitBehaviorType.Simple : UnitBehaviorType.PVE_Enemy,
            facingType = FacingType.Horizontal,
            maxLevel = 100,
            minHealth = 100f,
            maxHealth = 100f,
            minDamage = 10f,
            maxDamage = 10f,
            moveSpeed = 2f,
            attackSpeed = 1f,
        };
        GameData.allUnit[name] = row;
        return row;
    }

    /// <summary>A unit that has spawned and may act.</summary>
    protected UnitBase Spawn(UnitArgs row, Vector2 position = default)
    {
        UnitBase unit = Create(row, position);
        unit.SwitchUnitBehavior(true);
        unit.isSpawned = true;
        return unit;
    }

    /// <summary>
    /// Stops short of Spawn: the unit is initialised, but its behaviour isn't switched on and it
    /// isn't marked as spawned.
    /// </summary>
    protected UnitBase Create(UnitArgs row, Vector2 position = default)
    {
        bool isEnemy = UnitService.IsEnemyType(row.unitType);
        SceneObject body = new("body", Units.Object) { Position = position };
        // Layer and unit class both follow from the row's type, so the two always agree on which
        // side the unit fights.
        body.Layer = isEnemy ? UnitService.EnemyLayer : UnitService.FriendlyLayer;
        body.AddComponent<CircleCollider>().Radius = 0.3f;
        body.AddComponent<Body>();
        // Collider, body and view are in place before the unit is added and initialised.
        body.AddComponent<UnitViewBasic>().animationRoot = new SceneObject("art", body);
        UnitBase unit = isEnemy ? body.AddComponent<Unit_PVEEnemy>() : body.AddComponent<UnitBase>();
        return unit.Init(new UnitObjectArgs(row, 1, isEnemy), "test");
    }

    /// <summary>
    /// Strikes at the unit's own aim point with a zero vector as the last argument, so only amount
    /// and type vary between hits.
    /// </summary>
    protected static void Hit(UnitBase unit, float damage, DamageType type = DamageType.Physical) =>
        unit.TakeDamage(new AttackData { damage = damage, damageType = type }, unit.aimCenter, Vector2.Zero);

    private static SceneObject Root(string name) => new(name);
}
