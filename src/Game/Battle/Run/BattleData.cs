namespace Gridhold;

/// <summary>
/// The one battle run there can be. Its values last until the next battle starts; observers of its counters are dropped
/// then, because every counter is made anew.
/// </summary>
public static partial class BattleData
{
    public const int GEAR_REFRESH_COST_DEFAULT = 15;
    public const float EXPANDED_BRICK_RATE_LOW = 0.01f;
    public const float EXPANDED_BRICK_RATE_DEFAULT = 0.04f;
    public const float EXPANDED_BRICK_FREE_RATE = 0.25f;

    // The level.
    public static ChapterMode chapterMode;
    public static int chapterID;
    public static int levelID;
    public static LevelType levelType;
    public static LevelCameraPos cameraPos;
    public static Subject<int> currentWave = new(0);
    public static int randomSpawnPointWave;
    public static int totalWave;
    public static Difficulty difficulty;
    public static string bossName = "";
    public static string eliteName = "";
    public static string unitRace = "";
    public static int unitLevel;
    public static float unitLevelGrowth;
    public static bool lockUnitLevelToFive;
    public static Dictionary<UnitType, List<UnitArgs>> dictEnemy = [];
    public static Dictionary<string, int> dictEnemyUnlockWave = [];
    public static Subject<int> enemyCount = new(0);

    // The base.
    public static BattleBaseArgs battleBase = new();
    public static List<BattleActiveSkillData> battleActiveSkillData = [];
    public static bool isOnCast;

    // The block of cells a board starts with; the ends are exclusive.
    public static int gridStartX = 1;
    public static int gridEndX = 4;
    public static int gridStartY = 2;
    public static int gridEndY = 5;

    // The run.
    public static bool isOnFight;
    public static float expandedBrickRate = EXPANDED_BRICK_RATE_DEFAULT;
    public static int expandedBrickStack;
    public static int refreshCountPerWave;
    public static int refreshCountTotal;
    public static Subject<int> inGameExp = new(0);
    public static Subject<int> inGameLevel = new(1);
    public static Subject<int> battleToken = new(0);
    public static Subject<int> gearRefreshCost = new(GEAR_REFRESH_COST_DEFAULT);
    public static int expandCost = 10;
    public static int expandCount;
    public static Subject<int> battleWaveExpandCount = new(0);
    public static Subject<int> battleWaveRefreshCount = new(0);
    public static int battleTokenPerWave = 15;
    public static float battleTokenInterest;
    public static float enemyMoveSpeedReductionRate;
    public static float gearDamageBonus;
    public static float gearSpeedBonus;
    public static float expBonus;
    public static int shopGearRefreshNum = 3;
    public static float shopRefreshDiscountRate;
    public static int reviveCount = 1;
    public static Subject<int> crewHelpCount = new(0);

    /// <summary>What the shop offers follows from this, so that leaving and coming back brings nothing new.</summary>
    public static int runSeed;
    public static Subject<int> bossHealth = new(0);
    public static Subject<int> bossShield = new(0);
    public static Stack<HeroUpgradeData> heroUpgrades = [];

    // Gears.
    public static List<string> listBattleGear = [];
    public static Dictionary<string, float> dictBattleGearWeight = [];
    public static Dictionary<string, int> dictADGear = [];
    public static string adGearName = "";

    // Skills; "basic" stands for those that belong to no gear.
    public static Dictionary<string, List<string>> dictGearSkillPool = [];
    public static List<string> listBasicSkillPool = [];
    public static List<string> listSkillNameToSelect = [];
    public static Dictionary<string, List<string>> dictGearSkill = [];
    public static int selectedSkillCount;
    public static Dictionary<string, List<string>> dictADGearSkill = [];
    public static List<string> listSelectADSkill = [];
    public static int GearIIAdSkillCount;
    public static int BasicAdSkillCount;
    public static Dictionary<string, List<string>> dictSelectSkill = [];

    // What the run has brought.
    public static Dictionary<string, int> itemRewardDict = [];
    public static Subject<UIDamageStatsArgs> damageStatsArgs = new(new UIDamageStatsArgs());
    public static float totalDamage;
    public static UserBattleData? userBattleData;
    public static Subject<UIBattlePreviewArgs> uibattlePreviewArgs = new(new UIBattlePreviewArgs());

    /// <summary>The bricks on the board that can still merge: how many by gear and level.</summary>
    public static Dictionary<string, Dictionary<int, int>> dictGearMerge = [];

    public static bool isPassLevel;
    public static int enemyKilled;
    public static int eliteKilled;
    public static int bossKilled;
    public static int mergeCount;
    public static int battleTokenEarned;

    /// <summary>How hard each kind of enemy has hit the base.</summary>
    public static Dictionary<string, float> dictDamageTaken = [];

    // The developers' switches.
    public static bool popupSkillUI;
    public static bool isInvincible;

    /// <summary>The scripted battle that every player starts with.</summary>
    public static bool IsOpening { get; set; }

    /// <summary>The developers' test battle. It knows no saved run, and nothing of it reaches the player's record.</summary>
    public static bool IsSandbox { get; set; }

    /// <summary>The first level teaches; it withholds ads, ad gears and tiles.</summary>
    public static bool IsFirstLevel =>
        (chapterMode, levelType, chapterID, levelID) == (ChapterMode.Normal, LevelType.Normal, 1, 1);

    public static int ActiveSkillNum => battleActiveSkillData.Count;

    /// <summary>The level of the enemies that come now.</summary>
    public static int CurrentUnitLevel =>
        lockUnitLevelToFive ? 5 : unitLevel + (int)MathF.Floor(unitLevelGrowth * (currentWave - 1));

    public static int GridStartX => gridStartX;

    public static int GridEndX => gridEndX;

    public static int GridStartY => gridStartY;

    public static int GridEndY => gridEndY;
}
