/*
 * Reads and changes leaderboards: two operations ask for rows, one commits scores and one removes
 * a player. Each fills in the geo before IsRefused looks at it, then builds its message and passes
 * it to Ask, or to Tell where success or failure is the whole answer. After the app's id the geo
 * is checked first, so a call lacking both geo and ranking gets 203, not 204.
 */
using static Gridhold.RankingClient.HVRURLConfig;

namespace Gridhold.RankingClient;

public sealed partial class HVRWebRequestMgr
{
    public void FetchRanking(string? ranking_id, string? geo, int start, int end, HVRaninSDK.onFetchRankingCallback? callBack)
    {
        Answer<List<HVRankingInfo>> answer = (isSuccess, code, message, list) => callBack?.Invoke(isSuccess, code, message, list);
        geo = GeoOrDefault(geo);
        if (IsRefused(answer, (geo.Length > 0, MissingArgument.Geo), (!string.IsNullOrEmpty(ranking_id), MissingArgument.Ranking))) return;
        // A negative start becomes 0, while end keeps its bits: -1 goes out as 4294967295.
        var request = new FetchRankingReq
        {
            BundleId = bundle_id,
            RankingId = ranking_id,
            UserGeo = geo,
            Start = (uint)Math.Max(start, 0),
            End = unchecked((uint)end),
        };
        // The name goes into the messages: "FetchRanking sucess", or on failure "FetchRanking
        // error :" followed by the error and the code.
        Ask(GetRankingUrlAction(HAction.FETCH_RANKING), request, FetchRankingResp.Parser,
            static reply => reply.UserInfos.Select(HVRankingInfo.From).ToList(), answer, nameof(FetchRanking));
    }

    public void FetchUserRank(List<string>? ranking_ids, string? user_id, string? geo, HVRaninSDK.onFetchUserRankCallback? callBack)
    {
        Answer<List<HVUserRankInfo>> answer = (isSuccess, code, message, list) => callBack?.Invoke(isSuccess, code, message, list);
        geo = GeoOrDefault(geo);
        // The user isn't defaulted here, so an empty one is refused even after setUserId. For the
        // rankings just null is refused; an empty list is sent as it is.
        if (IsRefused(answer, (geo.Length > 0, MissingArgument.Geo), (!string.IsNullOrEmpty(user_id), MissingArgument.AskedUser),
            (ranking_ids is not null, MissingArgument.Ranking))) return;
        var request = new UserRankReq { BundleId = bundle_id, UserId = user_id, UserGeo = geo, RankingId = { ranking_ids } };
        Ask(GetRankingUrlAction(HAction.FETCH_RANKING_USER), request, UserRankResp.Parser,
            static reply => reply.List.Select(HVUserRankInfo.From).ToList(), answer, nameof(FetchUserRank));
    }

    public void CommitRankingScore(string? userid, string? ranking_id, string? geo, List<int>? scores, string? extends_info, HVRaninSDK.onBoolCallback? callBack)
    {
        Answer<object> answer = (isSuccess, code, message, _) => callBack?.Invoke(isSuccess, code, message);
        (geo, userid) = (GeoOrDefault(geo), UserOrDefault(userid));
        // A null list makes the comparison false, so null and empty scores are both refused with
        // 206, and the list is known to be there below.
        if (IsRefused(answer, (geo.Length > 0, MissingArgument.Geo), (!string.IsNullOrEmpty(ranking_id), MissingArgument.Ranking),
            (userid.Length > 0, MissingArgument.User), (scores?.Count > 0, MissingArgument.Scores))) return;
        // Scores travel unsigned with their bits kept: -1 is sent as 4294967295, and Bits.ToSigned
        // makes it -1 again when rows are read.
        Tell(GetRankingUrlAction(HAction.COMMIT_RANKING_SCORE), new RankingScoreCommitReq
        {
            BundleId = bundle_id,
            RankingId = ranking_id,
            UserId = userid,
            UserGeo = geo,
            Score = { Bits.ToUnsigned(scores!) },
            ExtendsInfo = extends_info ?? "",
        }, answer);
    }

    public void removeRankingUser(string? userid, string? geo, string? ranking_id, HVRaninSDK.onBoolCallback? callBack)
    {
        Answer<object> answer = (isSuccess, code, message, _) => callBack?.Invoke(isSuccess, code, message);
        (geo, userid) = (GeoOrDefault(geo), UserOrDefault(userid));
        // The user was defaulted above, so a call without one removes the player given to
        // setUserId; 205 comes back if that is empty too.
        if (IsRefused(answer, (geo.Length > 0, MissingArgument.Geo), (!string.IsNullOrEmpty(ranking_id), MissingArgument.Ranking),
            (userid.Length > 0, MissingArgument.User))) return;
        Tell(GetRankingUrlAction(HAction.REMOVE_RANKING_USER),
            new RankingRemoveReq { BundleId = bundle_id, RankingId = ranking_id, UserId = userid, UserGeo = geo }, answer);
    }
}
