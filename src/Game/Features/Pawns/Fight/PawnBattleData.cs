/*
 * Holds the state that the pawn battle's classes share. InitLevelData takes the request and sets
 * the type, the record that belongs to it and both names. Init comes later, when the field is laid
 * out, and clears positions, counts, health and rewards. PawnBattleUnitControl then adds pawns and
 * health totals, and PawnBattleSystem keeps the two health subjects up to date.
 */
namespace Gridhold;

/// <summary>The one pawn battle there can be: who fights, who still stands, and what it brings.</summary>
public static class PawnBattleData
{
    private const string TestAvatar = "avatar_901";

    /// <summary>
    /// Tells which record below is the current one; the others may still hold an earlier battle.
    /// </summary>
    public static PawnBattleType battleType;
    public static DungeonData dungeonArgs = new();
    public static LevelAssetData dungeonLevelArgs = new();
    public static int dungeonLevel;
    public static ArenaBattleArgs arenaArgs = new();
    public static TowerBattleArgs towerArgs = new();
    public static ExploreBattleArgs exploreArgs = new();
    public static string userName = "";
    public static string userAvatarName = "";
    public static string opponentName = "";
    public static string opponentAvatarName = "";
    /// <summary>
    /// Goes up as units are made, through IncreasePawnCount.
    /// </summary>
    public static int enemyPawnCount;
    public static int playerPawnCount;
    /// <summary>
    /// The sum of the pawns' base health, added up while they are created, so it must be 0 before a
    /// team is built.
    /// </summary>
    public static float maxPlayerHealth;
    public static float maxEnemyHealth;
    /// <summary>
    /// Init puts a new Subject here, so whoever watches the health must subscribe after Init; the
    /// old one gets no more values.
    /// </summary>
    public static Subject<float> playerHealth = new(0f);
    public static Subject<float> enemyHealth = new(0f);

    /// <summary>The saved formation itself.</summary>
    public static Dictionary<int, string> equipedPawn = [];

    /// <summary>Where the places of the enemy's formation are on the screen; none in a dungeon.</summary>
    public static Dictionary<int, Vector2>? enemyPosition = [];

    /// <summary>
    /// Screen positions by formation slot; CreatePlayerPawn turns them into places in the world.
    /// </summary>
    public static Dictionary<int, Vector2> playerPosition = [];

    /// <summary>
    /// Item name to number, gathered during the fight.
    /// </summary>
    public static Dictionary<string, int> itemRewardDict = [];

    /// <summary>The enemy's team; empty in a dungeon, where a boss waits.</summary>
    public static Dictionary<int, PawnInBattleArgs> EnemyTeam => battleType switch
    {
        PawnBattleType.Tower => towerArgs.enemyPawnDict,
        PawnBattleType.Arena or PawnBattleType.Test => arenaArgs.opponentArgs.pawnDict,
        PawnBattleType.Explore => exploreArgs.exploreData.pawnDict,
        _ => [],
    };

    /// <summary>Takes over a request, before anything of it is shown.</summary>
    public static void InitLevelData(PawnBattleArgs pawnBattleArgs)
    {
        BattleData.chapterMode = ChapterMode.Normal;
        userName = GameData.userData.userProfile.userName ?? "";
        userAvatarName = GameData.userData.userProfile.userAvatar ?? "";
        switch (pawnBattleArgs.pawmBattleType)
        {
            case PawnBattleType.Dungeon:
                dungeonArgs = pawnBattleArgs.dungeonArgs;
                // The level must exist in the table, or the lookup throws.
                dungeonLevelArgs = GameData.allLevel.dictLevelData[dungeonArgs.levelName];
                dungeonLevel = pawnBattleArgs.dungeonLevel;
                // Dungeons have no opponent of their own, so a boss avatar stands in: avatar_802
                // for dungeon_02, avatar_801 for the others.
                SetOpponent(dungeonArgs.dungeonName == "dungeon_02" ? "avatar_802" : "avatar_801");
                break;
            case PawnBattleType.Tower:
                towerArgs = pawnBattleArgs.towerArgs;
                SetOpponent(towerArgs.opponentAvatarName);
                break;
            case PawnBattleType.Arena:
                arenaArgs = pawnBattleArgs.arenaArgs;
                // An arena opponent brings a display name, unlike those of SetOpponent, who are
                // called after their avatar.
                opponentAvatarName = arenaArgs.opponentArgs.avatarName;
                opponentName = arenaArgs.opponentArgs.displayName;
                break;
            case PawnBattleType.Explore:
                exploreArgs = pawnBattleArgs.exploreArgs;
                SetOpponent(exploreArgs.exploreData.opponentAvatarName);
                break;
            case PawnBattleType.Test:
                // A test borrows the arena record, and EnemyTeam reads it from there too.
                arenaArgs = pawnBattleArgs.arenaArgs;
                opponentAvatarName = TestAvatar;
                opponentName = "TEST";
                break;
            default:
                // An unknown type leaves battleType and the opponent as they were.
                return;
        }
        // Set only once the record for the type is in place.
        battleType = pawnBattleArgs.pawmBattleType;
    }

    /// <summary>Begins anew, each time the field is laid out.</summary>
    public static void Init()
    {
        // The same dictionary as in the user data, not a copy, so a change here changes the saved
        // formation.
        equipedPawn = GameData.userData.userPawn.formation;
        InitRewardData();
        enemyPosition = [];
        playerPosition = [];
        enemyPawnCount = playerPawnCount = 0;
        maxPlayerHealth = maxEnemyHealth = 0f;
        playerHealth = new Subject<float>(0f);
        enemyHealth = new Subject<float>(0f);
    }

    public static void InitRewardData() => itemRewardDict = [];

    public static void IncreasePawnCount(bool isPlayerPawn) => Count(isPlayerPawn) += 1;

    public static void DecreasePawnCount(bool isPlayerPawn) => Count(isPlayerPawn) -= 1;

    /// <summary>
    /// Adds to what is there: 3 and then 2 of an item make 5.
    /// </summary>
    public static void AddItemReward(string itemName, int num) =>
        itemRewardDict[itemName] = itemRewardDict.GetValueOrDefault(itemName) + num;

    /// <summary>
    /// Makes new entries and leaves the gathered numbers alone: 5 of an item with a multiplier of 2
    /// gives 10, and a second call gives 10 again.
    /// </summary>
    public static List<RewardArgs> GetItemRewardList(int multiplier) =>
        [.. itemRewardDict.Select(item => new RewardArgs { reward = item.Key, num = item.Value * multiplier })];

    /// <summary>
    /// Returns the field itself by reference, so that += and -= in the two methods above change the
    /// stored count.
    /// </summary>
    private static ref int Count(bool isPlayerPawn)
    {
        if (isPlayerPawn) return ref playerPawnCount;
        return ref enemyPawnCount;
    }

    /// <summary>
    /// Names the opponent after the avatar, in the player's language.
    /// </summary>
    private static void SetOpponent(string avatarName)
    {
        opponentAvatarName = avatarName;
        opponentName = LocalizationUtility.GetLocalization(GameData.allAvatar.GetAvatar(avatarName).displayNameKey);
    }
}
