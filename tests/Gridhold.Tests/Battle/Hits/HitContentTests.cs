/*
 * Runs the game's real content through a battle to find rows that break. The constructor starts a
 * level, places a gatling and lets the wave run for four seconds, so that enemies are on the
 * field. Each test then walks through one or more tables, applies their rows and runs the battle a
 * little between them, because delayed effects show their errors only with time. Only a few
 * outcomes are asserted, such as the phase, the references between rows and the strength of the
 * ship's skills.
 */
namespace Gridhold.Tests;

/// <summary>Everything that hits, skills and abilities can do, done once in a real battle. No error may be logged.</summary>
public sealed class HitContentTests : GameTest
{
    private readonly BattleHarness harness;

    public HitContentTests()
    {
        harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
        harness.Place("101_gatling", 1, 2, 3);
        BattleSystem.Instance.OnWaveFight();
        harness.Run(4);
    }

    /// <summary>
    /// Looks up a touchable enemy afresh on each use, as an earlier one may have died. First throws
    /// when there is none, so a test needs an enemy alive at that moment.
    /// </summary>
    private static UnitBase Target => UnitSystem.Instance.GetEnemyList().First(static unit => unit.isTouchable);

    [Fact]
    public void Every_hit_row_works_on_units_places_and_the_base()
    {
        // Skills are wrapped as hits and go the same way. The copy keeps the loop from enumerating
        // the tables while the battle runs.
        foreach (HitArgs row in GameData.allHit.Values.Concat(GameData.allSkill.Values.Select(static skill => new HitArgs(skill))).ToArray())
        {
            foreach (ActorLayerMask layer in (ActorLayerMask[])[ActorLayerMask.Land, ActorLayerMask.Both])
            {
                BattleBulletArgs bullet = new() { damage = 1f, speed = 5f, effectRange = 2f, attackLayer = layer, listHitArgs = [row], listModiferArgs = [] };
                UnitBase target = Target;
                // Enough health to outlast the blows, so that the effects on a living unit are
                // carried out.
                target.dynamicArgs.currentHealth = 1e6f;
                BattleHitManage.Instance.DoHit(bullet, target, target.aimCenter, Vector2.UnitX, true, false, true, false);
                BattleHitManage.Instance.DoHitByPos(bullet, target.position);
            }
            harness.Run(0.1);
        }
        // Gives effects that outlast the short steps time to finish or to log an error.
        harness.Run(5);
    }

    [Fact]
    public void Every_windup_ends_in_a_blow_or_in_nothing_of_it()
    {
        BattleEffectParam_Windup[] windups = [.. GameData.allBattleEffect.Values.Select(static row => row.battleEffectParam).OfType<BattleEffectParam_Windup>()];
        // Assert.All passes on an empty list, so this makes sure that there is something to check.
        Assert.NotEmpty(windups);
        Assert.All(windups, static windup =>
        {
            // The names of a windup lead into other tables: both outcomes have to be abilities and
            // the plot has to exist.
            Assert.Contains(windup.release, GameData.allUnitAbility);
            Assert.Contains(windup.broken, GameData.allUnitAbility);
            Assert.Contains(windup.plot, GameData.AllPlot);
        });
    }

    [Fact]
    public void No_launch_fires_a_bullet_that_already_flies_by_itself()
    {
        foreach (string bullet in GameData.allLaunch.Values.Select(static launch => launch.bullet).Where(static bullet => bullet.Length > 0).Distinct())
        {
            // The prefab must come without a bullet component of its own. The name is passed as
            // the message, so a failure tells which one it is.
            Assert.True(Assets.Get<Template>(bullet)!.Instantiate().GetComponent<UnitBulletBase>() is null, bullet);
        }
    }

    [Fact]
    public void Every_skill_can_be_taken_while_its_gear_fights()
    {
        harness.OpenBoard();
        // Keeps the base alive, since losing it would end the Fight phase that is checked after
        // each gear.
        BaseControl.Instance.BaseObject!.OnAddStatus(GameData.allHitStatus["hit_status_invincible_25s"]);
        // Somebody to shoot at who lasts to the end.
        Target.dynamicArgs.currentHealth = float.MaxValue;
        foreach (IGrouping<string, SkillArgs> gear in GameData.allSkill.Values.Where(static skill => !skill.isLaunchSpore).GroupBy(static skill => skill.targetGearName))
        {
            // Skills without a gear name form a group of their own and are taken without placing
            // anything.
            if (gear.Key.Length > 0)
            {
                // Both pools are narrowed to the skills of this gear before it is placed.
                BattleData.dictGearSkillPool[gear.Key] = [.. gear.Select(static skill => skill.skillName)];
                BattleData.dictADGearSkill[gear.Key] = [.. gear.Select(static skill => skill.skillName)];
                BattleGridControl grid = BattleGridControl.Instance;
                // The board is emptied to make room for the gear. The copy is needed because
                // removing a brick changes the collection that is being walked.
                foreach (BattleBrickObject brick in grid.listBrickObject.Values.ToArray()) grid.OnRemoveBrickFromBoard(brick);
                Assert.True(harness.Place(gear.Key, GearUtil.IsBranch(gear.Key) ? 5 : 2, 2, 3), gear.Key);
            }
            foreach (SkillArgs skill in gear)
            {
                BattleSystem.Instance.skillManager.OnSelectSkill(skill.skillName, false);
                Assert.NotEmpty(GearUtil.GetGearSkillText(skill));
                // A short stretch of battle after each skill lets it act together with those taken
                // before it.
                harness.Run(0.2);
            }
            harness.Run(1);
            Assert.Equal(BattlePhase.Fight, BattleSystem.Instance.Phase);
        }
    }

    [Fact]
    public void Every_ability_works()
    {
        foreach (AbilityArg ability in GameData.allUnitAbility.Values)
        {
            UnitBase target = Target;
            // Adding it tests the normal way through its trigger. The direct call after it makes
            // sure that the ability is carried out even if its trigger does not occur within 0.3
            // seconds.
            target.unitAbilityControl.AddAbility(ability.abilityKey);
            AbilityExcutionManager.HandleAbility(new HitArgs(ability), target, target);
            harness.Run(0.3);
        }
    }

    [Fact]
    public void The_skills_of_the_ship_are_felt_by_enemies_of_any_strength()
    {
        ActiveSkillCastManager casts = BattleSystem.Instance.castManager;
        BaseObject ship = BaseControl.Instance.BaseObject!;
        // Beyond the lesson.
        BattleData.levelID = 2;
        ship.OnAddStatus(GameData.allHitStatus["hit_status_invincible_25s"]);
        foreach (ActiveSkillArgs row in GameData.allActiveSkill.Values)
        {
            UnitSystem.Instance.CleanUpBattleField();
            // Seeded anew for each skill, so the crowd and the result do not depend on the skills
            // before it.
            Rng.Seed(3);
            List<UnitBase> crowd = [];
            for (int i = 0; i < 40; i++)
            {
                // An aimed skill finds them together.
                Vector2 place = row.targetingType == ActiveSkillTargetingType.ManualPosition ? new Vector2(0f, 7f) + Rng.Rules.InsideCircle() : 8f * Vector2.Normalize(Rng.Rules.InsideCircle());
                UnitBase enemy = UnitSystem.Instance.CreateUnit("unit_zreep_melee_1", place, 1, true, "", true)!;
                // The argument is a difference, not the new maximum. With health near a million, a
                // fixed amount of damage would hardly show, so the skill has to scale with its
                // target.
                enemy.dynamicArgs.ChangeMaxHealth(1e6f - enemy.currentHealth);
                crowd.Add(enemy);
            }
            harness.Run(0.5);
            ship.Mana = 100f;
            // The only skill in the list, hence the cast by index 0. Mana is filled up first, so
            // the cost does not stand in the way.
            BattleData.battleActiveSkillData = [new BattleActiveSkillData { activeSkillName = row.activeSkillName }];
            casts.OnCastActiveSkillByIndex(0);
            if (row.targetingType == ActiveSkillTargetingType.ManualPosition)
            {
                // An aimed skill waits for a touch after the cast. The world point has to be
                // turned into screen coordinates, as the input expects a finger.
                casts.inputControl!.OnFingerDown(new PointerEvent(Camera.Main!.WorldToScreen(new Vector2(0f, 6.5f)), default, default));
            }
            harness.Run(5);
            float share = crowd.Average(static enemy => 1f - (enemy.currentHealth / enemy.dynamicArgs.currentMaxHealth));
            // Skills that summon are judged by the units they bring. The others must cost the
            // crowd between 6 and 30 percent of its maximum health on average.
            if (row.summoneeName.Length > 0) Assert.NotEqual(0, UnitSystem.Instance.GetCurrentPlayerUnitCount());
            else Assert.True(share is > 0.06f and < 0.3f, $"{row.activeSkillName}: {share}");
        }
    }
}
