/*
 * Keeps a battle on disk so that it can be taken up again. Load reads it or gives a blank record,
 * Save marks it ready and writes it, and Clear writes it back as not ready while the other members
 * stay as they are.
 */
namespace Gridhold;

/// <summary>
/// The file "battledata.json": a battle as it stood after its last wave. The members keep their names and their order,
/// because the file does.
/// </summary>
public sealed class UserBattleData
{
    /// <summary>
    /// True only between Save and Clear; a blank record has it false, so it tells whether the other
    /// members mean anything.
    /// </summary>
    public bool isReady;
    public LevelType levelType;
    public int chapterID;
    public int levelID;
    public string? eliteName;
    public int currentWave;
    public int randomSpawnPointWave;
    public ChapterMode chapterMode;
    public float baseHealthPercent;
    public float baseShield;
    public float baseMana;
    public float expandedBrickRate;
    public int expandedBrickStack;
    public int refreshCountPerWave;
    public int refreshCountTotal;
    public int inGameExp;
    public int inGameLevel;
    public int battleToken;
    public int expandCount;
    public int reviveCount;
    /// <summary>
    /// The nullable collections are null in a blank record, so a reader has to expect that.
    /// </summary>
    public Dictionary<string, float>? dictBattleGearWeight;
    public Dictionary<string, int>? dictADGear;
    public Dictionary<string, List<string>>? dictGearSkillPool;
    public List<string>? listBasicSkillPool;
    public List<string>? listSkillNameToSelect;
    public Dictionary<string, List<string>>? dictGearSkill;
    public Dictionary<string, List<string>>? dictSelectSkill;
    public int selectedSkillCount;
    public Dictionary<string, List<string>>? dictADGearSkill;
    public int GearIIAdSkillCount;
    public int BasicAdSkillCount;
    public List<BattleActiveSkillData>? battleActiveSkillData;
    public BattleGridArgs[,]? gridArgsData;
    public Dictionary<string, BattleBrickArgs>? brickArgsData;
    public Stack<HeroUpgradeData>? heroUpgradeDatas;
    public int enemyKilled;
    public int eliteKilled;
    public int bossKilled;
    public int mergeCount;
    public int battleTokenEarned;
    public Dictionary<string, int>? itemRewardDict;

    /// <summary>
    /// A null read becomes a blank record, which spares callers a null check.
    /// </summary>
    public static UserBattleData Load() => ReadWrite.ReadUserBattleData() ?? new();

    public void Save()
    {
        Log.Info("=== UserBattleData: 保存用户战斗数据 ===");
        // Set before the write, or the file would still carry the old value.
        isReady = true;
        ReadWrite.WriteUserBattleData(this);
    }

    /// <summary>Marks the run as spent, together with what the player got for it.</summary>
    public void Clear()
    {
        Log.Info("=== UserBattleData: 清除用户战斗数据 ===");
        isReady = false;
        ReadWrite.WriteWithUserdata(this);
    }
}
