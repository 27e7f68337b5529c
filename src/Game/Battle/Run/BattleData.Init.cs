/*
 * Builds the static state of a run. InitLevelData takes over the level, and Init then runs the
 * other steps in a fixed order: InitBattleData reads a bonus that GlobalBonusData has worked out,
 * and InitSkillData walks through the gears that InitGearData has listed. During the battle,
 * InitLv5GearSkill adds the skills of a branch. Many steps create new Subjects, so watchers of the
 * earlier ones hear nothing of the new run.
 */
namespace Gridhold;

/// <summary>How a run begins.</summary>
public static partial class BattleData
{
    /// <summary>Stands for the skills that belong to no gear.</summary>
    public const string BASIC = "basic";

    /// <summary>Forgets the saved run and what else outlives battles; another player may come.</summary>
    public static void Reset()
    {
        userBattleData = null;
        IsOpening = IsSandbox = IsResuming = false;
        GearIIAdSkillCount = BasicAdSkillCount = 0;
        isInvincible = false;
        // Empty and not null, so code that walks through the skills between two runs finds nothing
        // and goes on.
        dictGearSkill = [];
        dictSelectSkill = [];
    }

    /// <summary>Takes over a level's row, before the battle starts.</summary>
    public static void InitLevelData(LevelAssetData args, ChapterMode mode)
    {
        chapterMode = mode;
        // Chapter 0 of the normal levels is the opening battle; the same chapter number with
        // another level type is not.
        IsOpening = args is { chapterID: 0, levelType: LevelType.Normal };
        chapterID = args.chapterID;
        levelID = args.levelID;
        currentWave = new Subject<int>(0);
        randomSpawnPointWave = 0;
        levelType = args.levelType;
        cameraPos = args.cameraPos;
        totalWave = args.totalWave;
        difficulty = args.difficulty;
        bossName = args.bossName;
        eliteName = "";
        enemyCount = new Subject<int>(0);
        // Enemies are weaker for a player whose luck has risen after losses.
        unitLevel = args.unitLevel - GameData.userData.userStats.luck + 1;
        unitLevelGrowth = args.unitLevelGrowth;
        unitRace = args.unitRace;
        dictEnemy = [];
        dictEnemyUnlockWave = [];
        foreach (string entry in args.enemyUnitNameList)
        {
            string[] parts = entry.Split('&');
            // An entry must read as a unit name, '&' and a whole number, such as name&3 for wave
            // 3. One that does not, or that names an unknown unit, is logged and left out, and the
            // rest of the level still loads.
            if (parts.Length != 2 || !int.TryParse(parts[1], out int unlockWave) || !GameData.AllUnit.TryGetValue(parts[0], out UnitArgs? unit))
            {
                Log.Error($"=== BattleData: {args.levelName} names the enemy {entry} ===");
                continue;
            }
            // A known unit of another race is dropped without a log. Upper and lower case make no
            // difference.
            if (!string.Equals(unit.unitRace.ToString(), unitRace, StringComparison.OrdinalIgnoreCase)) continue;
            // Units are grouped by type, the list being made for the first of its kind, while the
            // unlock waves are kept by unit name.
            if (!dictEnemy.TryGetValue(unit.unitType, out List<UnitArgs>? units)) dictEnemy[unit.unitType] = units = [];
            units.Add(unit);
            dictEnemyUnlockWave[unit.unitName] = unlockWave;
        }
    }

    public static void Init()
    {
        GlobalBonusData.InitGlobalBattleBonus();
        InitBattleBaseData();
        InitGridData();
        InitBattleData();
        InitGearData();
        InitSkillData();
        InitRewardData();
        InitBattlePreview();
        InitGearMerge();
        InitBattleStatsData();
        InitUserBattleData();
        if (GameConfig.debugToolRunTime == DebugTool.On) InitDebugData();
    }

    public static void InitBattleBaseData()
    {
        // A player who has equipped no base gets the default one. The name must exist in
        // AllBattleBase, or the lookup throws.
        battleBase = GameData.AllBattleBase[GameData.userData.userBattleBase.equippedBase ?? BattleBaseSystem.BASE_NAME_DEFAULT];
        battleActiveSkillData = [];
        for (int i = 0; i < battleBase.listActiveSkill.Count; i++)
        {
            ActiveSkillArgs skill = GameData.AllActiveSkill[battleBase.listActiveSkill[i]];
            // skillIndex is the place in the base's own list of skills. cdCounter is not set and
            // so begins at 0.
            battleActiveSkillData.Add(new BattleActiveSkillData
            {
                skillIndex = i,
                activeSkillName = skill.activeSkillName,
                manaCost = skill.manaCost,
                cdMax = skill.coolDown,
            });
        }
        isOnCast = false;
    }

    public static void InitGridData() => SetStartGrid(1, 4, 2, 5);

    public static void InitBattleData()
    {
        isOnFight = false;
        expandedBrickRate = EXPANDED_BRICK_RATE_DEFAULT;
        expandedBrickStack = refreshCountPerWave = refreshCountTotal = 0;
        inGameExp = new Subject<int>(0);
        inGameLevel = new Subject<int>(1);
        // The fraction of the bonus is dropped: 20.9 gives 20 tokens.
        battleToken = new Subject<int>((int)GlobalBonusData.battleStartTokenBonus);
        gearRefreshCost = new Subject<int>(GEAR_REFRESH_COST_DEFAULT);
        expandCount = 0;
        battleWaveExpandCount = new Subject<int>(0);
        battleWaveRefreshCount = new Subject<int>(0);
        battleTokenPerWave = 15;
        battleTokenInterest = enemyMoveSpeedReductionRate = gearDamageBonus = gearSpeedBonus = expBonus = shopRefreshDiscountRate = 0f;
        shopGearRefreshNum = 3;
        reviveCount = 1;
        crewHelpCount = new Subject<int>(0);
        runSeed = Rng.Rules.Range(1, int.MaxValue);
        damageStatsArgs = new Subject<UIDamageStatsArgs>(new UIDamageStatsArgs());
        bossHealth = new Subject<int>(0);
        bossShield = new Subject<int>(0);
        heroUpgrades = [];
        // Comes after expandCount is back at 0, so the first expansion costs 10 again.
        UpdateExpandCost(expandCount);
    }

    public static void InitGearData()
    {
        listBattleGear = GearSystem.Instance.OnGetGearForBattle();
        adGearName = "";
        dictADGear = [];
        dictBattleGearWeight = [];
        foreach (string gearName in listBattleGear)
        {
            // All gears begin with the same weight, so none is favoured at the start.
            dictBattleGearWeight[gearName] = 1f;
            dictADGear[gearName] = 0;
        }
    }

    public static void InitSkillData()
    {
        listSkillNameToSelect = [];
        listSelectADSkill = [];
        selectedSkillCount = 0;
        (dictGearSkillPool, dictADGearSkill) = GearSystem.Instance.OnGetGearSkillForBattle();
        listBasicSkillPool = [];
        dictGearSkill = new() { [BASIC] = [] };
        dictSelectSkill = new() { [BASIC] = [] };
        // Each gear of the battle gets a list even if it ends up empty. The lookup in
        // dictGearSkill below relies on this to pass over the skills of gears that are not in the
        // battle.
        foreach (string gearName in listBattleGear)
        {
            dictGearSkill[gearName] = [];
            dictSelectSkill[gearName] = [];
        }
        foreach (SkillArgs skill in GameData.AllSkill.Values)
        {
            if (skill.targetGearName == "")
            {
                // Skills without a gear are only offered, not owned, so they go into a pool. Those
                // that load by themselves or launch spores are kept out of it.
                if (!skill.isAutoLoad && !skill.isLaunchSpore) listBasicSkillPool.Add(skill.skillName);
            }
            else if (skill.isAutoLoad && dictGearSkill.TryGetValue(skill.targetGearName, out List<string>? skills))
            {
                skills.Add(skill.skillName);
                Log.Info($"初始化已经上阵的武器的基础技能:{skill.skillName}");
            }
        }
    }

    public static void InitRewardData() => itemRewardDict = [];

    public static void InitBattlePreview() => uibattlePreviewArgs = new Subject<UIBattlePreviewArgs>(new UIBattlePreviewArgs());

    public static void InitGearMerge() => dictGearMerge = [];

    public static void InitBattleStatsData()
    {
        isPassLevel = false;
        enemyKilled = eliteKilled = bossKilled = mergeCount = battleTokenEarned = 0;
        dictDamageTaken = [];
    }

    public static void InitDebugData()
    {
        popupSkillUI = true;
        isInvincible = false;
    }

    public static void InitDamageStats()
    {
        // Only the value is replaced here, not the Subject as in InitBattleData, so those who
        // watch it stay attached.
        damageStatsArgs.Value = new UIDamageStatsArgs();
        totalDamage = 0f;
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_DAMAGE_STATS_INIT, damageStatsArgs.Value);
    }

    /// <summary>Takes in the skills of a branch, when the first brick has grown into it.</summary>
    public static void InitLv5GearSkill(string gearName)
    {
        // The key also marks that the branch was taken in. A second brick of the same branch would
        // otherwise add its skills to the pools again and double them.
        if (dictGearSkill.ContainsKey(gearName)) return;
        List<string> own = dictGearSkill[gearName] = [];
        foreach (SkillArgs skill in GameData.AllSkill.Values)
        {
            if (skill.targetGearName != gearName) continue;
            // A skill that loads by itself is owned at once; the others join both pools and wait
            // to be offered, except those that launch spores.
            if (skill.isAutoLoad)
            {
                own.Add(skill.skillName);
                Log.Info($"初始化武器的基础技能:{skill.skillName}");
            }
            else if (!skill.isLaunchSpore)
            {
                // ListOf is needed because a branch may have no list in the pools yet.
                ListOf(dictGearSkillPool, gearName).Add(skill.skillName);
                ListOf(dictADGearSkill, gearName).Add(skill.skillName);
                Log.Info($"添加5级武器的技能进入技能池:{skill.skillName}");
            }
        }
    }

    /// <summary>The list of a gear, made when it is first asked for.</summary>
    public static List<string> ListOf(Dictionary<string, List<string>> lists, string key)
    {
        // A new list is stored before it is returned, so whatever the caller adds stays in the
        // dictionary.
        if (!lists.TryGetValue(key, out List<string>? list)) lists[key] = list = [];
        return list;
    }
}
