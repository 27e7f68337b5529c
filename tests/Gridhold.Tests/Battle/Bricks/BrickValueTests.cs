/*
 * Follows a gear's numbers from its data row through merge level, player level, skills and
 * neighbours to the damage of its bullet, the range of its launch and the health of the base.
 * Tests first write skills into the shared GameData and BattleData through the helpers at the end,
 * then place bricks, and usually call StartBattle before they read the result. Expected damage
 * comes from MetaFormula, so a changed gear row moves both sides alike, while the multipliers are
 * written out as numbers.
 */
namespace Gridhold.Tests;

/// <summary>From a gear's row to what its bullets do.</summary>
public sealed class BrickValueTests : GridTest
{
    /// <summary>
    /// Damage at merge level 1 and player level 1, the measure for the other tests. It is worked
    /// out from the current row on each read.
    /// </summary>
    private static float GatlingDamage => MetaFormula.GetGearDamage("101_gatling", GameData.allGear[GearType.Gear]["101_gatling"].damage, 1, 1, 0);

    /// <summary>
    /// The laser turns a row of 10 into 160 and grows evenly with merging: level 5 gives 5 * 160 =
    /// 800. The gatling follows another curve, and an unknown gear yields 0 instead of failing.
    /// </summary>
    [Theory]
    [InlineData("105_laser", 10, 1, 160)]
    [InlineData("105_laser", 10, 5, 800)]
    [InlineData("101_gatling", 1, 2, 3.015)]
    [InlineData("999_unknown", 10, 1, 0)]
    public void Each_gear_grows_in_its_own_way(string gear, float row, int mergeLevel, float expected) =>
        Assert.Equal(expected, MetaFormula.GetGearDamage(gear, row, mergeLevel, 1, 0), 0.001f);

    /// <summary>
    /// The factors are no plain powers of 1.5: level 3 gives 2.3, where 1.5 * 1.5 would be 2.25.
    /// </summary>
    [Theory]
    [InlineData(1, 1f)]
    [InlineData(2, 1.5f)]
    [InlineData(3, 2.3f)]
    [InlineData(4, 3.5f)]
    public void Merging_multiplies_damage(int level, float factor)
    {
        Place("101_gatling", 2, 3, level);
        Board.StartBattle();
        Assert.Equal(GatlingDamage * factor, Bullet(2, 3).damage, 0.001f);
    }

    [Fact]
    public void The_players_own_level_counts_for_branches_too()
    {
        // The player's level is stored under the gear's own name, not the branch's. The expected
        // value therefore takes the damage from the branch row but the name and level 10 from the
        // gear.
        GameData.userData.userGear.dictGear["101_gatling"] = new UserGearArgs { level = 10 };
        Place("101_gatling_5_1", 2, 3, 5);
        Board.StartBattle();
        float row = GameData.allGear[GearType.GearBranch]["101_gatling_5_1"].damage;
        Assert.Equal(MetaFormula.GetGearDamage("101_gatling", row, 5, 10, 0), Bullet(2, 3).damage, 0.01f);
    }

    [Fact]
    public void Launch_modifiers_build_on_the_value_before_skills()
    {
        // Two rates of 0.5 are added before they multiply: 1 + 0.5 + 0.5 gives twice the row's
        // range, where compounding would give 2.25 times. The fixed 2 is simply added to the
        // launch count.
        LaunchSkill("far", GearAttributeType.Range, ValueType.Rate, 0.5f);
        LaunchSkill("further", GearAttributeType.Range, ValueType.Rate, 0.5f);
        LaunchSkill("more", GearAttributeType.LaunchCount, ValueType.Fixed, 2f);
        Place("101_gatling", 2, 3);
        Board.StartBattle();
        BattleGearArgs gear = Board.GetMappingBrick(2, 3)!.GetGearArgs().battleGearArgs;
        LaunchArgs row = GameData.allLaunch["launch_101_gatling"];
        Assert.Equal(row.range * 2f, gear.range, 0.001f);
        Assert.Equal(row.launchCount + 2, gear.launchCount);
    }

    [Fact]
    public void A_branch_inherits_the_skills_of_its_gear()
    {
        // The skill is registered for 101_gatling only, yet it must raise the launch count of the
        // branch, counted from the branch's own launch row.
        LaunchSkill("more", GearAttributeType.LaunchCount, ValueType.Fixed, 2f);
        Place("101_gatling_5_1", 2, 3, 5);
        Board.StartBattle();
        Assert.Equal(GameData.allLaunch["launch_101_gatling_5_1"].launchCount + 2, Board.GetMappingBrick(2, 3)!.GetGearArgs().battleGearArgs.launchCount);
    }

    /// <summary>
    /// BagSkill sets no value, so the share comes from the merge level of the power brick: a tenth
    /// at level 1, 0.43 at level 3 and 0.88 at level 4.
    /// </summary>
    [Theory]
    [InlineData(AttributeType.Damage, 1, 0.1f)]
    [InlineData(AttributeType.Damage, 3, 0.43f)]
    [InlineData(AttributeType.FinalDamage, 4, 0.88f)]
    public void Power_bricks_strengthen_their_neighbours(AttributeType attribute, int level, float share)
    {
        BagSkill("902_power", attribute, BagSkillEffectType.FourDirection);
        Place("902_power", 2, 3, level);
        // This gatling shares an edge with the power brick; the next one touches it only at a
        // corner and must get nothing from a four-direction skill.
        Place("101_gatling", 2, 4);
        Place("101_gatling", 3, 4);
        Board.StartBattle();
        Assert.Equal(GatlingDamage * (1f + share), Bullet(2, 4).damage, 0.001f);
        Assert.Equal(GatlingDamage, Bullet(3, 4).damage, 0.001f);
        // Nothing is left over for the next fight.
        Board.StartBattle();
        Assert.Equal(GatlingDamage * (1f + share), Bullet(2, 4).damage, 0.001f);
    }

    [Fact]
    public void A_brick_that_wakes_a_skill_keeps_what_its_neighbours_give()
    {
        // The gatling in the middle has a power brick on one side and a second gatling on the
        // other, and both strengthen it. It also wakes a skill of its own during the fight, which
        // must not wipe out these gifts.
        BagSkill("902_power", AttributeType.Damage, BagSkillEffectType.FourDirection);
        BagSkill("101_gatling", AttributeType.Damage, BagSkillEffectType.FourDirection);
        Skill("overdrive", "101_gatling").listLaunchSporeName = ["soon"];
        // No placed brick is named "nobody", so waking this skill adds no damage and any change in
        // the result would come from the waking itself.
        Skill("fury", "nobody");
        GameData.allLaunchSpore.dictLaunchSporeData["soon"] =
            new LaunchSporeData { launchSporeName = "soon", triggerInterval = 0.2f, durationType = BuffDurationType.OverTime, duration = 0.2f, triggerCount = -1, skillName = "fury" };
        // The key is the one BagSkill builds from gear and attribute. The gatling's share is set
        // here by hand, while the power brick gets its 0.43 from level 3.
        GameData.allBagSkill["101_gatling_Damage"].value = 0.5f;
        Place("902_power", 1, 3, 3);
        Place("101_gatling", 2, 3);
        Place("101_gatling", 3, 3);
        Board.StartBattle();
        float expected = GatlingDamage * (1f + 0.43f + 0.5f);
        // Ten looks 0.1 s apart span several rounds of the 0.2 s trigger, so the damage is checked
        // both before and after the skill wakes and runs out.
        for (int turn = 0; turn < 10; turn++)
        {
            Assert.Equal(expected, Bullet(2, 3).damage, 0.001f);
            Run(0.1);
        }
    }

    [Fact]
    public void Final_damage_builds_on_all_the_rest()
    {
        // Damage shares add up first and final damage multiplies the sum: (1 + 0.3 + 2) * 1.1 =
        // 3.63 times the plain damage. Here 0.3 is the battle-wide bonus, 2 comes from the
        // drilling brick and 0.1 from the power brick.
        BagSkill("902_power", AttributeType.FinalDamage, BagSkillEffectType.FourDirection);
        BagSkill("901_drilling", AttributeType.Damage, BagSkillEffectType.FourDirection);
        BattleData.gearDamageBonus = 0.3f;
        Place("902_power", 1, 3);
        Place("901_drilling", 3, 3);
        Place("101_gatling", 2, 3);
        Board.StartBattle();
        Assert.Equal(GatlingDamage * (1f + 0.3f + 2f) * 1.1f, Bullet(2, 3).damage, 0.01f);
    }

    [Fact]
    public void The_base_gains_what_stands_on_the_board()
    {
        float before = Home.BaseObject!.MaxHealth;
        // Placing is enough to raise the base's health, with no fight started, and removing the
        // brick must bring back exactly the old value.
        BattleBrickObject power = Place("301_power", 2, 3);
        float gained = Home.BaseObject.MaxHealth - before;
        Assert.True(gained >= MetaFormula.GetGearHealthBonus("301_power", 30f, 1, 1, 0), $"Gained {gained}");
        Board.OnRemoveBrickFromBoard(power);
        Assert.Equal(before, Home.BaseObject.MaxHealth);
    }

    [Fact]
    public void The_base_is_as_strong_in_the_fight_as_before_it()
    {
        // Skills are registered for a gear, its branch and a shield, so that both health and
        // shield depend on them. If they counted only once the fight begins, StartBattle would
        // change the pair read before it.
        LaunchSkill("tough", GearAttributeType.HealthBonus, ValueType.Rate, 0.5f, "301_power");
        LaunchSkill("tougher", GearAttributeType.HealthBonus, ValueType.Rate, 0.5f, "301_power_5_1");
        Place("301_power", 1, 3);
        LaunchSkill("guarded", GearAttributeType.ShieldBonus, ValueType.Rate, 0.5f, "302_shield");
        Place("301_power_5_1", 2, 3, 5);
        Place("302_shield", 3, 3);
        (float, float) before = (Home.BaseObject!.MaxHealth, Home.BaseObject.MaxShield);
        Board.StartBattle();
        Assert.Equal(before, (Home.BaseObject.MaxHealth, Home.BaseObject.MaxShield));
    }

    [Fact]
    public void A_missing_row_is_reported_and_left_out()
    {
        // The error has to be announced before it occurs. The skill with the missing row then adds
        // nothing, and the brick fires with plain damage.
        ExpectError("No launch modifier is named \"nowhere_to_be_found\"");
        Skill("broken", "101_gatling").listLaunchModiferName = ["nowhere_to_be_found"];
        Place("101_gatling", 2, 3);
        Board.StartBattle();
        Assert.Equal(GatlingDamage, Bullet(2, 3).damage, 0.001f);
    }

    [Fact]
    public void Money_bags_pay_at_each_waves_start()
    {
        Place("901_drilling", 1, 2, 1);
        Place("901_drilling", 2, 2, 2);
        BattleBrickObject best = Place("901_drilling", 3, 2, 4);
        // The event stands in for a real wave. The second one adds only 6, from levels 1 and 2, so
        // of the first 22 the level 4 brick brought 16.
        Functions.OnBattleAction(new BattleActionArgs { battleAction = BattleActionType.WaveStart });
        Assert.Equal(22, BattleData.battleToken.Value);
        Board.OnRemoveBrickFromBoard(best);
        Functions.OnBattleAction(new BattleActionArgs { battleAction = BattleActionType.WaveStart });
        Assert.Equal(28, BattleData.battleToken.Value);
    }

    /// <summary>
    /// Works out the bullet's values at the moment of the call. A brick must stand on the cell, or
    /// the lookup gives null and the test fails there.
    /// </summary>
    private BattleBulletArgs Bullet(int x, int y) => Board.GetMappingBrick(x, y)!.GetBaseBulletArgs();

    /// <summary>
    /// A skill needs two entries: its row by name, and its name in the list of the gear, which is
    /// created with the gear's first skill. The row is returned so that callers can fill it in
    /// afterwards; it is the same object the game reads.
    /// </summary>
    private static SkillArgs Skill(string name, string gear)
    {
        var skill = new SkillArgs { skillName = name, targetGearName = gear };
        GameData.allSkill[name] = skill;
        if (!BattleData.dictGearSkill.TryGetValue(gear, out List<string>? skills)) BattleData.dictGearSkill[gear] = skills = [];
        skills.Add(name);
        return skill;
    }

    /// <summary>
    /// Modifier and skill share one name, which is how the skill's list finds the modifier row.
    /// </summary>
    private static void LaunchSkill(string name, GearAttributeType attribute, ValueType type, float value, string gear = "101_gatling")
    {
        GameData.allLaunchModifer[name] = new LaunchModiferArgs { launchModiferName = name, attributeType = attribute, valueType = type, value = value };
        Skill(name, gear).listLaunchModiferName = [name];
    }

    /// <summary>
    /// The name joins gear and attribute, so a second call with the same pair replaces the row but
    /// lists the skill twice.
    /// </summary>
    private static void BagSkill(string gear, AttributeType attribute, BagSkillEffectType reach)
    {
        string name = $"{gear}_{attribute}";
        GameData.allBagSkill[name] = new BagSkillArgs { skillName = name, attributeType = attribute, valueType = ValueType.Rate, skillEffectType = reach };
        Skill(name, gear).bagSkillName = name;
    }
}
