namespace Gridhold.Tests;

public sealed class SkillChoiceTests : GridTest
{
    private readonly BattleSkillManager manager;
    private readonly List<PopupArgs> popups = [];

    public SkillChoiceTests()
    {
        manager = new SceneObject("[Skills]").AddComponent<BattleSkillManager>();
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, popups.Add);
        (BattleData.chapterID, BattleData.levelID, BattleData.levelType, BattleData.chapterMode) = (2, 1, LevelType.Normal, ChapterMode.Normal);
        (BattleData.totalWave, BattleData.crewHelpCount) = (10, new Subject<int>(0));
        (BattleData.currentWave, BattleData.inGameLevel) = (new Subject<int>(3), new Subject<int>(3));
        BattleData.battleBase = new BattleBaseArgs { baseMana = 100 };
        Home.BaseObject!.Init();
        BattleData.dictGearSkill = [];
        BattleData.dictSelectSkill = [];
        BattleData.dictGearSkillPool = [];
        BattleData.dictADGearSkill = [];
        BattleData.GearIIAdSkillCount = BattleData.BasicAdSkillCount = 0;
        for (int i = 1; i <= 3; i++) Skill($"skill_basic_health_{i}");
        for (int i = 1; i <= 2; i++) Skill($"skill_basic_mana_{i}");
        foreach (string name in (string[])["a", "b", "c", "d"]) Skill($"skill_basic_{name}_1");
        BattleData.listBasicSkillPool = [.. GameData.allSkill.Keys];
    }

    [Theory]
    [InlineData(1f, "")]
    [InlineData(0.9f, "")]
    [InlineData(0.85f, "1")]
    [InlineData(0.75f, "12")]
    [InlineData(0.69f, "123")]
    public void The_fuller_the_base_the_less_healing_is_offered(float health, string left)
    {
        List<string> skills = ["skill_basic_health_1", "skill_basic_health_2", "skill_basic_health_3"];
        BattleSkillManager.FilterBasicSkills(skills, health, "skill_basic_health_", [0.9f, 0.8f, 0.7f]);
        Assert.Equal(left, string.Concat(skills.Select(static name => name[^1])));
    }

    [Fact]
    public void One_gear_gets_one_offer_and_the_base_two()
    {
        Gear("101_gatling", 1, 2, "skill_101_gatling_01_1");
        for (int i = 0; i < 20; i++)
        {
            List<string> offers = Offers();
            Assert.Equal(3, offers.Distinct().Count());
            Assert.Single(offers, "skill_101_gatling_01_1");
            Assert.DoesNotContain(offers, static name => name.Contains("health") || name.Contains("mana"));
        }
    }

    [Fact]
    public void Three_gears_fill_the_offers_three_times_out_of_four()
    {
        Gear("101_gatling", 1, 2, "skill_101_gatling_01_1");
        Gear("203_mine", 2, 2, "skill_203_mine_01_1");
        Gear("303_mana", 3, 2, "skill_303_mana_01_1");
        int[] basics = new int[3];
        for (int i = 0; i < 1000; i++) basics[Offers().Count(static name => name.Contains("basic"))]++;
        Assert.InRange(basics[0], 700, 800);
        Assert.InRange(basics[1], 150, 250);
        Assert.InRange(basics[2], 25, 80);
    }

    [Fact]
    public void A_chain_is_offered_step_by_step()
    {
        Gear("101_gatling", 1, 2, "skill_101_gatling_01_1", "skill_101_gatling_01_2");
        GameData.allSkill["skill_101_gatling_01_2"].skillNameToRemove = "skill_101_gatling_01_1";
        Assert.DoesNotContain("skill_101_gatling_01_2", Enumerable.Range(0, 30).SelectMany(_ => Offers()));

        manager.OnSelectSkill("skill_101_gatling_01_1", false);
        Assert.Contains("skill_101_gatling_01_2", Offers());
        manager.OnSelectSkill("skill_101_gatling_01_2", false);
        Assert.Equal(["skill_101_gatling_01_2"], BattleData.dictGearSkill["101_gatling"]);
        Assert.Equal(2, BattleData.dictSelectSkill["101_gatling"].Count);
        Assert.Empty(BattleData.dictGearSkillPool["101_gatling"]);
    }

    [Fact]
    public void A_base_in_need_is_offered_its_repair()
    {
        Home.BaseObject!.SetHealthPercent(0.4f);
        for (int i = 0; i < 20; i++) Assert.Contains("skill_basic_health_3", Offers());
    }

    [Fact]
    public void The_last_wave_offers_nothing_for_a_shop_that_never_opens_again()
    {
        string[] lasting = ["skill_basic_a_1", "skill_basic_b_1", "skill_basic_c_1"];
        foreach (string name in lasting) GameData.allSkill[name].baseSkillType = BaseSkillType.GearDamageBonus;
        GameData.allSkill["skill_basic_d_1"].baseSkillType = BaseSkillType.GainBattleToken;
        Assert.Contains("skill_basic_d_1", Enumerable.Range(0, 30).SelectMany(_ => Offers()));
        BattleData.currentWave.Value = BattleData.totalWave;
        for (int i = 0; i < 30; i++) Assert.Equal(lasting, Offers().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void The_first_level_begins_with_the_gatling()
    {
        (BattleData.chapterID, BattleData.inGameLevel) = (1, new Subject<int>(2));
        Gear("101_gatling", 1, 2, "skill_101_gatling_01_1");
        for (int i = 0; i < 20; i++)
        {
            List<string> offers = Offers();
            Assert.Equal(0, offers.LastIndexOf("skill_101_gatling_01_1"));
            Assert.Equal(3, offers.Count);
        }
    }

    [Fact]
    public void With_nothing_left_to_choose_the_battle_goes_on()
    {
        ExpectError("没有可用的基础技能");
        ExpectError("Skill is empty");
        BattleData.listBasicSkillPool = ["skill_basic_a_1"];
        Assert.Equal(["skill_basic_a_1"], Offers());
        BattleBehaviourManager.Instance.SetPause(false);
        BattleData.listBasicSkillPool = [];
        popups.Clear();
        manager.OnOpenSkillSelect();
        Assert.Empty(popups);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void After_a_great_gear_skill_an_ad_offers_its_next_step()
    {
        Gear("101_gatling", 1, 2, "skill_101_gatling_03_1", "skill_101_gatling_03_2", "skill_101_gatling_04_1");
        GameData.allSkill["skill_101_gatling_03_1"].skillQuality = SkillQuality.III;
        GameData.allSkill["skill_101_gatling_03_2"].skillNameToRemove = "skill_101_gatling_03_1";
        manager.OnSelectSkill("skill_101_gatling_03_1", true);
        var offer = Assert.IsType<PopupBattleADSkillArgs>(Assert.Single(popups));
        Assert.Equal((2, "skill_101_gatling_03_2"), (offer.listSkillName.Count, offer.listSkillName[0]));
        Assert.True(BattleBehaviourManager.Instance.IsPaused);

        manager.OnSelectADSkill();
        Assert.Single(popups);
        Assert.Contains("skill_101_gatling_03_2", BattleData.dictGearSkill["101_gatling"]);
        Assert.False(BattleBehaviourManager.Instance.IsPaused);
    }

    [Fact]
    public void After_base_skills_an_ad_comes_the_third_time_at_the_latest()
    {
        Gear("101_gatling", 1, 2, "skill_101_gatling_03_1");
        int without = 0;
        for (int i = 0; i < 200; i++)
        {
            popups.Clear();
            manager.OnSelectSkill("skill_basic_a_1", true);
            without = popups.Count > 0 ? 0 : without + 1;
            Assert.InRange(without, 0, 2);
        }
    }

    [Fact]
    public void The_first_level_has_no_ads()
    {
        BattleData.chapterID = 1;
        Gear("101_gatling", 1, 2, "skill_101_gatling_03_1", "skill_101_gatling_03_2");
        GameData.allSkill["skill_101_gatling_03_1"].skillQuality = SkillQuality.III;
        manager.OnSelectSkill("skill_101_gatling_03_1", true);
        Assert.Empty(popups);
    }

    [Fact]
    public void A_skill_out_of_turn_opens_its_successors()
    {
        string[] chain = ["skill_101_gatling_01_1", "skill_101_gatling_01_2", "skill_101_gatling_01_3"];
        Gear("101_gatling", 1, 2, chain);
        for (int i = 1; i < 3; i++) GameData.allSkill[chain[i]].skillNameToRemove = chain[i - 1];
        GameData.allSkill[chain[1]].skillQuality = SkillQuality.II;
        BattleData.dictGearSkillPool["101_gatling"] = [chain[0]];
        manager.OnSelectSkill(chain[1], false);
        Assert.Equal([chain[0], chain[2]], BattleData.dictGearSkillPool["101_gatling"]);
    }

    [Fact]
    public void Base_skills_change_the_run()
    {
        BattleData.expBonus = BattleData.battleTokenInterest = BattleData.shopRefreshDiscountRate = 0f;
        BattleData.battleTokenPerWave = 15;
        BattleData.shopGearRefreshNum = 3;
        BaseObject home = Home.BaseObject!;
        home.SetHealthPercent(0.5f);
        home.Mana = 10f;
        Take(BaseSkillType.GainBattleToken, 30.9f);
        Take(BaseSkillType.GearDamageBonus, 0.1f);
        Take(BaseSkillType.GearSpeedBonus, 0.2f);
        Take(BaseSkillType.ExpRate, 0.3f);
        Take(BaseSkillType.BattleTokenBonusPerWave, 5f);
        Take(BaseSkillType.BattleTokenInterest, 0.4f);
        Take(BaseSkillType.ShopRefreshDiscount, 0.5f);
        Take(BaseSkillType.ShopRefreshNumBonus, 1f);
        Take(BaseSkillType.ShopRareGearRateBonus, 0.6f);
        Take(BaseSkillType.GainBaseHealth, 0.3f);
        Take(BaseSkillType.GainBaseMana, 5f);
        Assert.Equal((30, 20, 4), (BattleData.battleToken.Value, BattleData.battleTokenPerWave, BattleData.shopGearRefreshNum));
        Assert.Equal([0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f],
        [
            BattleData.gearDamageBonus, BattleData.gearSpeedBonus, BattleData.expBonus, BattleData.battleTokenInterest,
            BattleData.shopRefreshDiscountRate, GlobalBonusData.advancedGearRate,
        ]);
        Assert.Equal((0.8f, 15f), (home.GetHealthPercent(), home.Mana));
    }

    [Fact]
    public void Gear_skills_beat_base_skills_then_quality_rarity_and_experience()
    {
        BattleSkillItemArgs[] worstFirst =
        [
            new() { skillName = "skill_basic_a", skillQuality = SkillQuality.IV },
            new() { skillName = "skill_1" },
            new() { skillName = "skill_2", currentStar = 2 },
            new() { skillName = "skill_3", affectGearCount = 1 },
            new() { skillName = "skill_4", rarity = Rarity.Epic },
            new() { skillName = "skill_5", skillQuality = SkillQuality.II },
        ];
        for (int i = 1; i < worstFirst.Length; i++)
        {
            PopupBattleSkill.SetRecommendSkill([.. worstFirst[..(i + 1)]]);
            Assert.Same(worstFirst[i], Assert.Single(worstFirst[..(i + 1)], static card => card.isRecommend));
        }
    }

    [Fact]
    public void The_pick_strengthens_what_does_the_damage_and_repairs_only_a_battered_ship()
    {
        string[] bladeFirst = ["skill_107_blade_01_1", "skill_basic_health_3", "skill_104_frost_01_3", "skill_303_mana_02_3"];
        foreach (string name in bladeFirst.Where(static name => !name.Contains("basic"))) Skill(name, name[6..^5]);
        GameData.allSkill["skill_basic_health_3"].baseSkillType = BaseSkillType.GainBaseHealth;
        foreach (string name in bladeFirst[1..]) GameData.allSkill[name].skillQuality = SkillQuality.III;
        BattleData.damageStatsArgs.Value = new UIDamageStatsArgs
        {
            listDamageStats =
            [
                new DamageStatsArgs { damageStatsName = "107_blade_1", damagePercent = 0.8f },
                new DamageStatsArgs { damageStatsName = "104_frost_1", damagePercent = 0.2f },
            ],
        };
        Assert.Equal("skill_107_blade_01_1", Pick(bladeFirst));
        Assert.Equal("skill_104_frost_01_3", Pick(bladeFirst[1..]));
        Home.BaseObject!.SetHealthPercent(0.4f);
        Assert.Equal("skill_basic_health_3", Pick(bladeFirst));
    }

    [Fact]
    public void What_was_declined_waits_while_other_gears_have_something_to_learn()
    {
        string[] gears = ["101_gatling", "203_mine", "303_mana", "301_power", "102_missile", "106_tesla"];
        for (int i = 0; i < gears.Length; i++) Gear(gears[i], 1 + (i % 4), 2 + (i / 4), $"skill_{gears[i]}_01_1");
        List<string> before = Offers();
        for (int i = 0; i < 50; i++)
        {
            List<string> offers = Offers();
            Assert.Empty(offers.Intersect(before));
            before = offers;
        }
    }

    [Fact]
    public void A_branch_goes_on_learning_what_its_gear_can()
    {
        Gear("101_gatling_5_1", 1, 2);
        Skill("skill_101_gatling_01_1", "101_gatling");
        BattleData.dictGearSkillPool["101_gatling"] = ["skill_101_gatling_01_1"];
        Assert.Contains("skill_101_gatling_01_1", Offers());
    }

    private static string Pick(string[] skills)
    {
        List<BattleSkillItemArgs> cards = [.. skills.Select(static (name, place) => new BattleSkillItemArgs(name, place))];
        PopupBattleSkill.SetRecommendSkill(cards);
        return Assert.Single(cards, static card => card.isRecommend).skillName;
    }

    private List<string> Offers()
    {
        manager.OnOpenSkillSelect();
        return ((PopupBattleSkillArgs)popups[^1]).listSkillName;
    }

    private void Take(BaseSkillType type, float value) => manager.SetBasicSkill(new SkillArgs { baseSkillType = type, baseSkillValue = value });

    private static void Skill(string name, string gear = "")
    {
        var skill = new SkillArgs { skillName = name, targetGearName = gear, isRepeatable = gear.Length == 0, skillQuality = SkillQuality.I };
        skill.Init();
        GameData.allSkill[name] = skill;
    }

    private void Gear(string gear, int x, int y, params string[] skills)
    {
        Place(gear, x, y);
        foreach (string skill in skills) Skill(skill, gear);
        BattleData.dictGearSkillPool[gear] = [.. skills];
        BattleData.dictADGearSkill[gear] = [.. skills];
        BattleData.dictGearSkill[gear] = [];
    }
}
