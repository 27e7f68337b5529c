namespace Gridhold;

/// <summary>The leaderboards as they were last heard of, best first, and the player's own place on them.</summary>
public static class RankingData
{
    public static readonly List<RankingUserInfo> listPowerRankingInfo = [];
    public static readonly List<RankingUserInfo> listChapterRankingInfo = [];

    public static RankingUserInfo? playerPowerRankingInfo;
    public static RankingUserInfo? playerChapterRankingInfo;

    public static void Init()
    {
        listPowerRankingInfo.Clear();
        listChapterRankingInfo.Clear();
        playerPowerRankingInfo = playerChapterRankingInfo = null;
    }

    public static List<RankingUserInfo> GetList(RankingType type) => type == RankingType.Chapter ? listChapterRankingInfo : listPowerRankingInfo;

    /// <summary>The place in the list is newer than the one heard before the last score was sent.</summary>
    public static RankingUserInfo? GetPlayer(RankingType type) =>
        GetList(type).Find(static row => row.IsPlayer) ?? (type == RankingType.Chapter ? playerChapterRankingInfo : playerPowerRankingInfo);

    public static void SetPlayer(RankingType type, RankingUserInfo? player)
    {
        if (type == RankingType.Chapter) playerChapterRankingInfo = player;
        else playerPowerRankingInfo = player;
    }
}
