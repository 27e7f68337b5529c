/*
 * Passes the game's activity calls, and those for a leaderboard's past periods, on to
 * HVRWebRequestMgr, which checks, sends and answers them. The short overloads differ from the full
 * ones in what they fill in: null for a user, geo or tag, and 0 or 1 for a number. Nothing is
 * stored here, so a call depends on what Init and setMonBehaviour have left in the manager.
 */
namespace Gridhold.RankingClient;

public sealed partial class HVRaninSDK
{
    public void FetchActivity(string? activity_id, onFetchActivityCallback? callBack) => Manager.FetchActivity(activity_id, callBack);

    public void JoinActivity(string? user_id, int active, string? activity_id, int weight, long end_time, string? extends_info, int progress, string? room_id, long score, string? tag, onJoinActivityCallback? callBack) =>
        Manager.JoinActivity(user_id, active, activity_id, weight, end_time, extends_info, progress, room_id, score, tag, callBack);

    /// <summary>
    /// Fills in active 0 and weight 1, and sends progress a second time as the score: a progress of
    /// 30 goes out as Progress 30 and Score 30. The null user makes the manager take the one from
    /// setUserId, and the call is refused with 205 if that is empty too.
    /// </summary>
    public void JoinActivity(string? activity_id, long end_time, string? extends_info, int progress, string? room_id, onJoinActivityCallback? callBack) =>
        Manager.JoinActivity(null, 0, activity_id, 1, end_time, extends_info, progress, room_id, progress, null, callBack);

    public void JoinActivity(string? activity_id, int weight, long end_time, string? extends_info, int progress, string? room_id, onJoinActivityCallback? callBack) =>
        Manager.JoinActivity(null, 0, activity_id, weight, end_time, extends_info, progress, room_id, progress, null, callBack);

    public void JoinActivity(int active, string? activity_id, int weight, long end_time, string? extends_info, int progress, string? room_id, onJoinActivityCallback? callBack) =>
        Manager.JoinActivity(null, active, activity_id, weight, end_time, extends_info, progress, room_id, progress, null, callBack);

    /// <summary>
    /// Of the two leading strings the user comes first; swapped ids would still compile.
    /// </summary>
    public void JoinActivity(string? user_id, string? activity_id, long end_time, string? extends_info, int progress, string? room_id, onJoinActivityCallback? callBack) =>
        Manager.JoinActivity(user_id, 0, activity_id, 1, end_time, extends_info, progress, room_id, progress, null, callBack);

    public void FetchActivityRoom(string? activity_id, string? room_id, onFetchActivityRoomCallback? callBack) =>
        Manager.FetchActivityRoom(activity_id, room_id, callBack);

    public void FetchActivityHistoryTop(string? activity_id, onFetchActivityHistoryTopCallback? callBack) =>
        Manager.FetchActivityHistoryTop(activity_id, callBack);

    public void FetchTopHistory(string? ranking_id, onFetchTopHistoryCallback? callBack) =>
        Manager.FetchTopHistory(ranking_id, null, 0, callBack);

    public void FetchTopHistory(string? ranking_id, string? geo, onFetchTopHistoryCallback? callBack) =>
        Manager.FetchTopHistory(ranking_id, geo, 0, callBack);

    /// <summary>
    /// The type of the second argument picks the overload: a string is a geo, a ulong an end time.
    /// </summary>
    public void FetchTopHistory(string? ranking_id, ulong end_time, onFetchTopHistoryCallback? callBack) =>
        Manager.FetchTopHistory(ranking_id, null, end_time, callBack);

    public void FetchTopHistory(string? ranking_id, string? geo, ulong end_time, onFetchTopHistoryCallback? callBack) =>
        Manager.FetchTopHistory(ranking_id, geo, end_time, callBack);
}
