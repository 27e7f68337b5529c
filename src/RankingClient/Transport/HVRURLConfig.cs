namespace Gridhold.RankingClient;

/// <summary>Where the ranking service is.</summary>
public static class HVRURLConfig
{
    /// <summary>Where requests go as long as no address is set. The game answers them itself; no network knows this name.</summary>
    public const string Inside = "https://ranking.invalid/";

    public enum HAction
    {
        [MemberStr("v2/a/commit")] COMMIT_ACTIVITY_SCORE = 0,
        [MemberStr("v2/a/fetchRoom")] FETCH_ACTIVITY_ROOM = 1,
        [MemberStr("v2/a/fetchTopHistory")] FETCH_TOP_HISTORY = 2,
        [MemberStr("v1/r/fetchTopHistory")] FETCH_TOPHISTORY = 3,
        [MemberStr("v2/a/join")] JOIN_ACTIVITY = 4,
        [MemberStr("v2/a/fetch")] FETCH_ACTIVITY = 5,
        [MemberStr("v1/r/fetch")] FETCH_RANKING = 6,
        [MemberStr("v1/r/rank")] FETCH_RANKING_USER = 7,
        [MemberStr("v1/r/commit")] COMMIT_RANKING_SCORE = 8,
        [MemberStr("v1/r/remove")] REMOVE_RANKING_USER = 9,
    }

    public static string RANKING { get; private set; } = Inside;

    /// <summary>The service for players in China.</summary>
    public static string RANKING_INLAND { get; private set; } = Inside;

    public static string ACTIVITY => RANKING;

    public static string ACTIVITY_INLAND => RANKING_INLAND;

    /// <summary>Sets the services' addresses. An empty one leaves the answers to the game itself.</summary>
    public static void SetAddresses(string ranking, string inland = "") =>
        (RANKING, RANKING_INLAND) = (Complete(ranking), Complete(inland.Length > 0 ? inland : ranking));

    public static string GetRankingUrlAction(HAction action) =>
        (HVRWebRequestMgr.Instance.IsInLan() ? RANKING_INLAND : RANKING) + action.MemberStr();

    public static string GetActivityUrlAction(HAction action) =>
        (HVRWebRequestMgr.Instance.IsInLan() ? ACTIVITY_INLAND : ACTIVITY) + action.MemberStr();

    private static string Complete(string address) => ServiceAddress.Complete(address, Inside);
}
