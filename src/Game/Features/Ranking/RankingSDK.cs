using System.Globalization;

namespace Gridhold;

/// <summary>
/// The game's way to the leaderboards. A game without services has none: then every call just comes back. Whatever happens
/// on the way, who asked hears of the end.
/// </summary>
public sealed partial class RankingSDK : Singleton<RankingSDK>
{
    private const string APP = "com.zembra.diroz";
    private const string APP_DEV = "com.plovik.tarnwick.test";
    private const int LONGEST_LIST = 100;

    public static string PlayerID => Number(GameData.userData.userAccount.userID);

    /// <summary>Whether the game answers itself, so that nobody else has a row there.</summary>
    public static bool IsInside => HVRURLConfig.GetRankingUrlAction(HVRURLConfig.HAction.REMOVE_RANKING_USER).StartsWith(HVRURLConfig.Inside, StringComparison.Ordinal);

    private static HVRaninSDK Service => HVRaninSDK.Instance;

    /// <summary>Again after the player has become a tester, who has boards of their own.</summary>
    public void Init()
    {
        Service.setMonBehaviour(this);
        Service.Init(CheckIsDev() ? APP_DEV : APP, "", HelvoSDK.UTGetCountryCode());
        RankingData.Init();
    }

    public static void SetUserID(int userID) => Service.setUserId(Number(userID));

    public static bool CheckIsDev() =>
        GameConfig.main.productMode != ProductMode.Release || GameData.userData is { userTag.isDebugUser: true };

    public static List<int> GetPowerScore() => [PowerSystem.Instance.totalAllPower];

    public static List<int> GetChapterScore()
    {
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        return [progress.chapter, progress.level];
    }

    /// <summary>Puts the player's power on its board.</summary>
    public static void JoinPowerRanking(Action? callback) => Join(RankingType.Power, callback);

    /// <summary>Puts the player's progress on its board.</summary>
    public static void JoinChapterRanking(Action? callback) => Join(RankingType.Chapter, callback);

    /// <summary>Adds the board's rows to what is known of it. The callback hears whether that worked.</summary>
    public static void GetPowerRanking(Action<bool> callback) => Fetch(RankingType.Power, callback);

    public static void GetChapterRanking(Action<bool> callback) => Fetch(RankingType.Chapter, callback);

    /// <summary>Gives a captain one like more. The callback runs only if it got there.</summary>
    public static void OnClickPowerLike(string userID, Action action) => Like(RankingType.Power, userID, action);

    public static void OnClickChapterLike(string userID, Action action) => Like(RankingType.Chapter, userID, action);

    public static string GetScoreString(IEnumerable<int> scores) => string.Join('-', scores.Select(Number));

    private static List<int> GetScore(RankingType type) => type == RankingType.Chapter ? GetChapterScore() : GetPowerScore();

    private static string GetRankingID(RankingType type) => $"personal.{Name(type)}.rankings{(CheckIsDev() ? ".test" : "")}";

    /// <summary>Captains meet those of their own server.</summary>
    private static string GetRoomID(RankingType type) => $"{Name(type)}_{Number(GameData.userData.userServer.serverID)}";

    private static string Name(RankingType type) => type == RankingType.Chapter ? "chapter" : "power";

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
