/*
 * Checks battle effects, which resize, teleport, teach or spawn, when they come from a hit on a
 * unit or on a mere place. Effect turns raw type and parameter text into a row of the table; a
 * test then strikes a unit or calls the effect system with a position. The summon manager is
 * started for each test, since spawning depends on its state.
 */
namespace Gridhold.Tests;

public sealed class BattleEffectTests : HitField
{
    public BattleEffectTests()
    {
        new SceneObject("[Summon]").AddComponent<BattleSummonManage>().OnBattleStart();
    }

    [Fact]
    public void Only_the_unit_that_was_hit_grows_learns_and_leaves()
    {
        Harm("mark", 1f);
        var ability = new AbilityArg { abilityKey = "curse", abilityTriggerType = AbilityTriggerType.OnGetHit, hitTriggerName = "mark" };
        // The row is initialised before the effect that teaches it can hand it to a unit.
        ability.Init();
        GameData.allUnitAbility["curse"] = ability;
        Effect("grow", BattleEffectType.Resize, "0.5");
        Effect("curse", BattleEffectType.AddAbility, "curse&curse");
        Effect("blink", BattleEffectType.Teleport, "3");
        UnitBase unit = Enemy();

        // Without damage the strike leaves health at 100, so the later 99 proves that the ability
        // was learned.
        Strike(Bullet(0f, new HitArgs { listBattleEffectKeys = ["grow", "curse", "blink"] }), unit, applyDamage: false);

        // Only the distance from the origin is checked, not the direction. The teleport is done at
        // once, whereas the growth to 1 + 0.5 is checked after 0.6 seconds.
        Assert.Equal(3f, unit.position.Length(), 3);
        Hit(unit, 0f);
        Assert.Equal(99f, unit.currentHealth);
        Run(0.6);
        Assert.Equal(1.5f, unit.Object.LossyScale.X, 3);
    }

    [Fact]
    public void A_place_can_only_spawn_others()
    {
        Effect("grow", BattleEffectType.Resize, "0.5");
        Effect("split", BattleEffectType.SpawnActor, "{\"spawnAmount\":1^\"spawnKey\":\"self\"}");
        ExpectError("can not spawn self");
        // The table began empty, so these are just the two rows above. Neither has a unit to work
        // on: growing does nothing and spawning "self" logs the expected error.
        foreach (BattleEffectArgs row in GameData.allBattleEffect.Values) HitBattleEffectSystem.Instance.OnBattleEffectByPos(row, Bullet(), Vector2.Zero);
        Assert.Equal(0, Units.GetCurrentEnemyCount());
    }

    [Fact]
    public void A_late_hit_calls_nobody_any_more()
    {
        Effect("call", BattleEffectType.SpawnActor, "{\"spawnAmount\":1^\"spawnKey\":\"unit_zreep_melee_1\"}");
        // After this clean-up, a spawn from a hit still on its way must be ignored.
        BattleSummonManage.Instance.OnCleanUpSummon();
        HitBattleEffectSystem.Instance.OnBattleEffectByPos(GameData.allBattleEffect["call"], Bullet(), Vector2.Zero);
        Assert.Equal(0, Units.GetCurrentEnemyCount());
    }

    [Theory]
    [InlineData("unit_zreep_melee_0", BattleActorType.Unit, false)]
    [InlineData("unknown", BattleActorType.Unit, true)]
    [InlineData("unit_zreep_melee_0", BattleActorType.Construction, true)]
    public void Only_flyers_need_no_ground(string key, BattleActorType type, bool isGrounded)
    {
        Row("unit_zreep_melee_0").motionType = ActorLayer.Air;
        // The same key gives both answers: as a unit it flies, as a construction it needs ground.
        // A key without a row counts as grounded.
        Assert.Equal(isGrounded, HitBattleEffectSystem.Instance.IsSummonneeGrounded(type, key));
    }

    private static void Effect(string key, BattleEffectType type, string param)
    {
        var row = new BattleEffectArgs { effectKey = key, _battleEffectType = type, _effectParam = param };
        // Init reads the raw fields, so it has to follow them and come before the row is used.
        row.Init();
        GameData.allBattleEffect[key] = row;
    }
}
