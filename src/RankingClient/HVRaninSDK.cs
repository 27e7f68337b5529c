/*
 * Gives the game one object through which it sets up the ranking service and reads or changes
 * leaderboards. Each method hands its arguments to the single HVRWebRequestMgr, which holds the
 * settings, checks the call and sends it. Before the first request the app's id and a component to
 * run requests must be set; Init covers the id, setMonBehaviour the component.
 */
namespace Gridhold.RankingClient;

/// <summary>
/// The ranking service as the game sees it. Answers come on the main thread; what is missing in a call is refused within
/// it. Who leaves out the user or the geo means those that were set.
/// </summary>
public sealed partial class HVRaninSDK
{
    private HVRaninSDK() { }

    public static HVRaninSDK Instance { get; } = new();

    private static HVRWebRequestMgr Manager => HVRWebRequestMgr.Instance;

    /// <summary>
    /// Null is stored as an empty text, so Init with a null bundleId succeeds, and later calls are
    /// refused with 201.
    /// </summary>
    public void Init(string? bundleId, string? userId, string? user_geo)
    {
        setBundleId(bundleId);
        setUserId(userId);
        setUserGeo(user_geo);
    }

    public void setBundleId(string? bundleId) => Manager.setBundleId(bundleId);

    public void setUserId(string? userId) => Manager.setUserId(userId);

    public void setUserGeo(string? user_geo) => Manager.setUserGeo(user_geo);

    /// <summary>
    /// Also makes the manager forget that the service was away, so the next failure to reach it is
    /// reported again.
    /// </summary>
    public void setMonBehaviour(Component? mono) => Manager.setMonBehaviour(mono);

    /// <summary>
    /// Takes effect from the next call on, since the address is chosen when a request is made.
    /// </summary>
    public void setInLan(bool inlan) => Manager.setInLan(inlan);

    public void setDebug(bool isDebug) => Manager.setDebug(isDebug);

    public void FetchRanking(string? ranking_id, int start, int end, onFetchRankingCallback? callback) =>
        Manager.FetchRanking(ranking_id, null, start, end, callback);

    public void FetchRanking(string? ranking_id, string? geo, int start, int end, onFetchRankingCallback? callback) =>
        Manager.FetchRanking(ranking_id, geo, start, end, callback);

    /// <summary>
    /// The null geo is replaced by the one that was set, but user_id has no such default: left
    /// empty, it is refused with 204.
    /// </summary>
    public void FetchUserRank(List<string>? ranking_ids, string? user_id, onFetchUserRankCallback? callback) =>
        Manager.FetchUserRank(ranking_ids, user_id, null, callback);

    public void FetchUserRank(List<string>? ranking_ids, string? user_id, string? geo, onFetchUserRankCallback? callback) =>
        Manager.FetchUserRank(ranking_ids, user_id, geo, callback);

    public void CommitRankingScore(string? ranking_id, List<int>? scores, string? extends_info, onBoolCallback? callBack) =>
        Manager.CommitRankingScore(null, ranking_id, null, scores, extends_info, callBack);

    public void CommitRankingScore(string? userid, string? ranking_id, List<int>? scores, string? extends_info, onBoolCallback? callBack) =>
        Manager.CommitRankingScore(userid, ranking_id, null, scores, extends_info, callBack);

    /// <summary>
    /// The place of the scores tells the five-argument overloads apart: second here, third where a
    /// user leads.
    /// </summary>
    public void CommitRankingScore(string? ranking_id, List<int>? scores, string? geo, string? extends_info, onBoolCallback? callBack) =>
        Manager.CommitRankingScore(null, ranking_id, geo, scores, extends_info, callBack);

    public void CommitRankingScore(string? userid, string? ranking_id, List<int>? scores, string? geo, string? extends_info, onBoolCallback? callBack) =>
        Manager.CommitRankingScore(userid, ranking_id, geo, scores, extends_info, callBack);

    /// <summary>
    /// The manager takes geo before ranking_id, unlike this method; as all three are strings, the
    /// compiler wouldn't notice a swap.
    /// </summary>
    public void RemoveRankingUser(string? userid, string? ranking_id, onBoolCallback? callBack) =>
        Manager.removeRankingUser(userid, null, ranking_id, callBack);

    public void RemoveRankingUser(string? userid, string? ranking_id, string? geo, onBoolCallback? callBack) =>
        Manager.removeRankingUser(userid, geo, ranking_id, callBack);
}
