/*
 * Carries a battle run between the static fields of BattleData and a stored record, with three
 * extra values in Prefs. SaveUserBattleData copies the fields out; InitUserBattleData copies them
 * back if the record is ready, belongs to the starting level and passes IsSound. The level's own
 * fields must be set before that call, because the record is compared with them. Health, shield
 * and mana wait for InitUserBattleDataBase, which needs the base object. Skill bonuses are not
 * stored but applied again from the chosen skill names.
 */
namespace Gridhold;

/// <summary>The saved run: written at its start and after every won wave, taken over when the same level starts again.</summary>
public static partial class BattleData
{
    private const string RUN_SEED = "battle_run_seed";
    private const string RUN_HELP = "battle_run_help";
    private const string RUN_AD_GEAR = "battle_run_ad_gear";

    /// <summary>This battle goes on from a saved run.</summary>
    public static bool IsResuming { get; private set; }

    /// <summary>
    /// Has to run before InitUserBattleData, which otherwise finds no record and starts with a new
    /// one.
    /// </summary>
    public static void LoadUserBattleData() => userBattleData = UserBattleData.Load();

    public static void ClearUserBattleData() => userBattleData?.Clear();

    /// <summary>What the player has done in this battle so far.</summary>
    public static void KeepCounts(UserBattleData data)
    {
        data.enemyKilled = enemyKilled;
        data.eliteKilled = eliteKilled;
        data.bossKilled = bossKilled;
        data.mergeCount = mergeCount;
        data.battleTokenEarned = battleTokenEarned;
    }

    /// <summary>
    /// The mirror of KeepCounts: a counter added to one must be added to the other, or it is lost
    /// on resuming.
    /// </summary>
    public static void TakeCounts(UserBattleData data)
    {
        enemyKilled = data.enemyKilled;
        eliteKilled = data.eliteKilled;
        bossKilled = data.bossKilled;
        mergeCount = data.mergeCount;
        battleTokenEarned = data.battleTokenEarned;
    }

    public static void SaveUserBattleData()
    {
        // Without a base object there is no health, shield or mana to read, so nothing is written
        // and the earlier record stays as it was.
        if (IsSandbox || BaseControl.Instance.BaseObject is not { } baseObject) return;
        UserBattleData data = userBattleData ??= new UserBattleData();
        // Level type, chapter, level and, further down, chapter mode form the key that
        // IsOfThisLevel compares at the next start.
        data.levelType = levelType;
        data.chapterID = chapterID;
        data.levelID = levelID;
        data.eliteName = eliteName;
        data.currentWave = currentWave;
        data.randomSpawnPointWave = randomSpawnPointWave;
        data.chapterMode = chapterMode;
        data.baseHealthPercent = baseObject.GetHealthPercent();
        data.baseShield = baseObject.Shield;
        data.baseMana = baseObject.Mana;
        data.expandedBrickRate = expandedBrickRate;
        data.expandedBrickStack = expandedBrickStack;
        data.refreshCountPerWave = refreshCountPerWave;
        data.refreshCountTotal = refreshCountTotal;
        data.inGameExp = inGameExp;
        data.inGameLevel = inGameLevel;
        data.battleToken = battleToken;
        data.expandCount = expandCount;
        data.reviveCount = reviveCount;
        data.dictBattleGearWeight = dictBattleGearWeight;
        data.dictADGear = dictADGear;
        data.dictGearSkillPool = dictGearSkillPool;
        data.listBasicSkillPool = listBasicSkillPool;
        data.listSkillNameToSelect = listSkillNameToSelect;
        data.dictGearSkill = dictGearSkill;
        data.dictSelectSkill = dictSelectSkill;
        data.selectedSkillCount = selectedSkillCount;
        data.dictADGearSkill = dictADGearSkill;
        data.GearIIAdSkillCount = GearIIAdSkillCount;
        data.BasicAdSkillCount = BasicAdSkillCount;
        data.battleActiveSkillData = battleActiveSkillData;
        data.gridArgsData = BattleGridControl.Instance.GetGridData();
        data.brickArgsData = BattleGridControl.Instance.listBrickArgs;
        // A Stack enumerates its newest item first, while its constructor pushes in the order
        // given. That is why InitUserBattleData reverses this: C, B, A becomes A, B, C, and C ends
        // on top again.
        data.heroUpgradeDatas = heroUpgrades;
        KeepCounts(data);
        data.itemRewardDict = itemRewardDict;
        data.Save();
        // The record's form is fixed; these stand beside it.
        Prefs.SetInt(RUN_SEED, runSeed);
        Prefs.SetInt(RUN_HELP, crewHelpCount);
        Prefs.SetString(RUN_AD_GEAR, adGearName);
    }

    /// <summary>Takes over a ready run if it belongs to the level that starts; one of another level is spent.</summary>
    public static void InitUserBattleData()
    {
        // Reset before the early returns, so that a battle which takes nothing over does not keep
        // the answer of the one before.
        IsResuming = false;
        if (IsSandbox) return;
        UserBattleData data = userBattleData ??= new UserBattleData();
        if (!data.isReady) return;
        // A run that fails either test is cleared, not kept for later. IsSound measures the saved
        // wave against totalWave of the level that starts now, which is why the level is compared
        // first.
        if (!IsOfThisLevel(data) || !IsSound(data))
        {
            data.Clear();
            return;
        }
        // Must come before the reads below: they take over the lists it trims and the ad gear name
        // it may delete from Prefs.
        DropUnknown(data);
        IsResuming = true;
        runSeed = Prefs.GetInt(RUN_SEED, runSeed);
        crewHelpCount.Value = Prefs.GetInt(RUN_HELP);
        adGearName = Prefs.GetString(RUN_AD_GEAR);
        eliteName = data.eliteName ?? "";
        // Setting Value keeps the Subject itself, and with it whoever already observes the
        // counter.
        currentWave.Value = data.currentWave;
        randomSpawnPointWave = data.randomSpawnPointWave;
        expandedBrickRate = data.expandedBrickRate;
        expandedBrickStack = data.expandedBrickStack;
        refreshCountPerWave = data.refreshCountPerWave;
        refreshCountTotal = data.refreshCountTotal;
        inGameExp.Value = data.inGameExp;
        inGameLevel.Value = data.inGameLevel;
        battleToken.Value = data.battleToken;
        reviveCount = data.reviveCount;
        expandCount = data.expandCount;
        // The cost is not in the record; it is worked out again from the number of expansions.
        UpdateExpandCost(expandCount);
        // For a collection missing from the record, here and below, the one already set up for
        // this battle stays, so later lookups do not meet null.
        dictBattleGearWeight = data.dictBattleGearWeight ?? dictBattleGearWeight;
        dictADGear = data.dictADGear ?? dictADGear;
        dictGearSkillPool = data.dictGearSkillPool ?? dictGearSkillPool;
        listBasicSkillPool = data.listBasicSkillPool ?? listBasicSkillPool;
        listSkillNameToSelect = data.listSkillNameToSelect ?? listSkillNameToSelect;
        dictGearSkill = data.dictGearSkill ?? dictGearSkill;
        dictSelectSkill = data.dictSelectSkill ?? dictSelectSkill;
        selectedSkillCount = data.selectedSkillCount;
        dictADGearSkill = data.dictADGearSkill ?? dictADGearSkill;
        GearIIAdSkillCount = data.GearIIAdSkillCount;
        BasicAdSkillCount = data.BasicAdSkillCount;
        // DropUnknown sets the saved list to null if one of its skills is unknown; the battle's
        // present list is then kept whole.
        battleActiveSkillData = data.battleActiveSkillData ?? battleActiveSkillData;
        // The newest upgrade stays on top.
        heroUpgrades = new Stack<HeroUpgradeData>(data.heroUpgradeDatas?.Reverse() ?? []);
        TakeCounts(data);
        itemRewardDict = data.itemRewardDict ?? itemRewardDict;
        // Reads dictGearSkill, so it has to follow the takeover of that dictionary.
        InitUserBasicSkill();
    }

    public static void InitUserBattleDataBase()
    {
        // Does not look at IsResuming: it applies whatever the record holds, so callers must ask
        // first. The base object must exist by now, or nothing is set.
        if (userBattleData is not { } data || BaseControl.Instance.BaseObject is not { } baseObject) return;
        baseObject.SetHealthPercent(data.baseHealthPercent);
        baseObject.Shield = data.baseShield;
        baseObject.Mana = data.baseMana;
    }

    /// <summary>Raises the run's bonuses again, which are not saved themselves.</summary>
    public static void InitUserBasicSkill()
    {
        if (!dictGearSkill.TryGetValue(BASIC, out List<string>? skills)) return;
        foreach (string skillName in skills)
        {
            // A name without a definition is skipped, and the skills after it still count.
            if (!GameData.AllSkill.TryGetValue(skillName, out SkillArgs? skill)) continue;
            AddBasicSkill(skill);
            SetLastingSkill(skill);
        }
    }

    /// <summary>Applies what a skill replaced, the oldest first.</summary>
    public static void AddBasicSkill(SkillArgs args)
    {
        // Applies the predecessors only; the caller applies args itself. If C replaced B and B
        // replaced A, a call with C goes down to A, then sets A and B on the way back. The chain
        // ends at a name that AllSkill does not hold, so skill data must never form a circle, or
        // the recursion would not end.
        if (!GameData.AllSkill.TryGetValue(args.skillNameToRemove, out SkillArgs? replaced)) return;
        AddBasicSkill(replaced);
        SetLastingSkill(replaced);
    }

    /// <summary>Tokens, health and mana were given when the skill was chosen; they are in the saved numbers.</summary>
    private static void SetLastingSkill(SkillArgs skill)
    {
        // Setting these again would pay twice: a gain of 10 already inside 40 saved tokens would
        // make 50.
        if (skill.baseSkillType is BaseSkillType.GainBattleToken or BaseSkillType.GainBaseHealth or BaseSkillType.GainBaseMana) return;
        BattleSystem.Instance.skillManager.SetBasicSkill(skill);
    }

    private static bool IsOfThisLevel(UserBattleData data) =>
        data.levelType == levelType && data.chapterID == chapterID && data.levelID == levelID && data.chapterMode == chapterMode;
}
