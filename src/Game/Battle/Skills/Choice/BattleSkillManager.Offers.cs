namespace Gridhold;

/// <summary>What is offered at a new level.</summary>
public sealed partial class BattleSkillManager
{
    private const int OFFERS = 3;
    private const string HEALTH_PREFIX = "skill_basic_health_";
    private const string MANA_PREFIX = "skill_basic_mana_";
    private const string GREAT_HEALTH = "skill_basic_health_3";

    /// <summary>What the first level teaches with.</summary>
    private const string FIRST_SKILL = "skill_101_gatling_01_1";

    private static readonly float[] healthThresholds = [0.9f, 0.8f, 0.7f];
    private static readonly float[] manaThresholds = [0.7f, 0.4f];

    private static BaseObject? Home => BaseControl.Exists ? BaseControl.Instance.BaseObject : null;

    /// <summary>Holds back the stronger of some numbered skills, the fuller the base is.</summary>
    public static void FilterBasicSkills(List<string> skills, float percent, string skillPrefix, float[] thresholds)
    {
        int reached = Array.FindIndex(thresholds, threshold => percent >= threshold);
        if (reached < 0) return;
        for (int i = reached + 1; i <= thresholds.Length; i++) skills.Remove(skillPrefix + i);
    }

    /// <summary>Takes one out of the list, or gives an empty name.</summary>
    public static string GetRandomBasicSkill(List<string> basicSkillList)
    {
        List<string> candidates = basicSkillList.FindAll(IsAvailable);
        if (candidates.Count == 0)
        {
            Log.Error("=== BattleSkillManager: 没有可用的基础技能 ===");
            return "";
        }
        string drawn = Rng.Rules.Pick(New(candidates));
        basicSkillList.Remove(drawn);
        return drawn;
    }

    private static List<string> DrawOffers()
    {
        List<List<string>> gears = GearPools();
        List<string> basics = BasicPool();
        List<string> offers = gears.Count > 2 ? SelectGearSkills(gears, basics) : FillWithBasicSkills(gears, basics);
        if (Home?.GetHealthPercent() < SkillAdvice.LOW_HEALTH && basics.Contains(GREAT_HEALTH)) offers[2] = GREAT_HEALTH;
        offers = ValidateSelectedSkills(offers);
        if (BattleData.IsFirstLevel && BattleData.inGameLevel == 2)
        {
            offers[0] = FIRST_SKILL;
            int twin = offers.IndexOf(FIRST_SKILL, 1);
            if (twin > 0) offers[twin] = GetRandomBasicSkill(basics);
        }
        offers.RemoveAll(static offer => offer.Length == 0);
        return offers;
    }

    /// <summary>
    /// For each gear on the board, the skills it can learn now. Branches go on learning what their gear can; their own
    /// skills are rare.
    /// </summary>
    private static List<List<string>> GearPools()
    {
        OrderedDictionary<string, List<string>> pools = [];
        foreach (BattleBrickArgs brick in BattleGridControl.Instance.listBrickArgs.Values.OrderBy(static brick => (brick.x, brick.y)))
        {
            Add(GearUtil.GetBaseGearName(brick.gearName));
            if (brick.gearType == GearType.GearBranch && Rng.Rules.Value() > 0.95f) Add(brick.gearName);
        }
        return [.. pools.Values];

        void Add(string gearName)
        {
            if (!BattleData.dictGearSkillPool.TryGetValue(gearName, out List<string>? pool)) return;
            List<string> open = pool.FindAll(IsAvailable);
            if (open.Count > 0) pools[gearName] = New(open);
        }
    }

    /// <summary>Those that the last choice didn't offer, or all where there are no others.</summary>
    private static List<string> New(List<string> skills) => skills.FindAll(IsNew) is { Count: > 0 } others ? others : skills;

    private static bool IsNew(string skillName) => !BattleData.listSkillNameToSelect.Contains(skillName);

    /// <summary>Whether a skill only helps in the shop, which never opens again after the last wave.</summary>
    public static bool IsForShop(BaseSkillType type) => type is BaseSkillType.GainBattleToken or BaseSkillType.BattleTokenBonusPerWave
        or BaseSkillType.BattleTokenInterest or BaseSkillType.ShopRefreshDiscount or BaseSkillType.ShopRefreshNumBonus
        or BaseSkillType.ShopRareGearRateBonus;

    /// <summary>Whether a skill can still help, or is for a shop that won't open again.</summary>
    public static bool IsUseful(string skillName)
    {
        SkillArgs skill = GameData.allSkill[skillName];
        return BattleData.currentWave < BattleData.totalWave || skill.targetGearName.Length > 0 || !IsForShop(skill.baseSkillType);
    }

    private static List<string> BasicPool()
    {
        List<string> pool = [.. BattleData.listBasicSkillPool];
        pool.RemoveAll(static name => !IsUseful(name));
        if (Home is not { } home) return pool;
        FilterBasicSkills(pool, home.GetHealthPercent(), HEALTH_PREFIX, healthThresholds);
        FilterBasicSkills(pool, home.GetManaPercent(), MANA_PREFIX, manaThresholds);
        return pool;
    }

    private static List<string> SelectGearSkills(List<List<string>> gears, List<string> basics)
    {
        Rng.Rules.Shuffle(gears);
        gears = [.. gears.OrderByDescending(static skills => IsNew(skills[0]))];
        List<string> offers = [];
        for (int i = 0; i < OFFERS; i++) offers.Add(Rng.Rules.Pick(gears[i]));
        float roll = Rng.Rules.Value();
        if (roll <= 0.05f) offers[1] = GetRandomBasicSkill(basics);
        if (roll <= 0.25f) offers[2] = GetRandomBasicSkill(basics);
        return offers;
    }

    private static List<string> FillWithBasicSkills(List<List<string>> gears, List<string> basics)
    {
        List<string> offers = gears.ConvertAll(static skills => Rng.Rules.Pick(skills));
        while (offers.Count < OFFERS) offers.Add(GetRandomBasicSkill(basics));
        return offers;
    }

    private static List<string> ValidateSelectedSkills(List<string> offers)
    {
        int empty = offers.IndexOf("");
        if (empty >= 0) Log.Error($"=== BattleSkillManager: Skill is empty at index {empty} ===");
        else Rng.Rules.Shuffle(offers);
        return offers;
    }
}
