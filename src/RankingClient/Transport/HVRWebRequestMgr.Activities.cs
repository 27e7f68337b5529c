/*
 * Turns activity calls, and the one for a leaderboard's past periods, into messages for the
 * service. Each operation wraps the game's callback in an Answer, lets IsRefused stop a call that
 * lacks something, and hands Ask the address, the message and a function that copies the reply
 * into the game's own types. Activities need no geo; the leaderboard's history does, and uses the
 * ranking address instead of the activity one.
 */
using static Gridhold.RankingClient.HVRURLConfig;

namespace Gridhold.RankingClient;

public sealed partial class HVRWebRequestMgr
{
    public void FetchActivity(string? activity_id, HVRaninSDK.onFetchActivityCallback? callBack)
    {
        // The wrapper gives IsRefused and Ask one shape to answer through, and lets the game pass
        // a null callback.
        Answer<HVFetchActivityResp> answer = (isSuccess, code, message, result) => callBack?.Invoke(isSuccess, code, message, result);
        if (IsRefused(answer, (!string.IsNullOrEmpty(activity_id), MissingArgument.Activity))) return;
        Ask(GetActivityUrlAction(HAction.FETCH_ACTIVITY), new FetchActivityReq { BundleId = bundle_id, ActivityId = activity_id }, FetchActivityResp.Parser,
            static reply => new HVFetchActivityResp { room_nums = unchecked((int)reply.RoomNums), room_weight = unchecked((int)reply.RoomWeight) }, answer);
    }

    public void JoinActivity(string? user_id, int active, string? activity_id, int weight, long end_time, string? extends_info, int progress, string? room_id, long score, string? tag, HVRaninSDK.onJoinActivityCallback? callBack)
    {
        Answer<string> answer = (isSuccess, code, message, room) => callBack?.Invoke(isSuccess, code, message, room);
        // The default must be filled in before the check, so that 205 comes back just when neither
        // the call nor setUserId gave a user.
        user_id = UserOrDefault(user_id);
        if (IsRefused(answer, (!string.IsNullOrEmpty(activity_id), MissingArgument.Activity), (user_id.Length > 0, MissingArgument.User))) return;
        // Numbers keep their bits when they lose their sign: a weight of -1 goes out as
        // 4294967295. The optional texts become empty ones because a protobuf string property
        // throws on null.
        var request = new JoinActivityReqV2
        {
            BundleId = bundle_id,
            UserId = user_id,
            ActivityId = activity_id,
            Weight = unchecked((uint)weight),
            EndTime = unchecked((ulong)end_time),
            Active = unchecked((uint)active),
            Tag = tag ?? "",
            ExtendsInfo = extends_info ?? "",
            Progress = unchecked((uint)progress),
            RoomId = room_id ?? "",
            Score = unchecked((ulong)score),
        };
        // The game is told the room's id from the reply, which matters most when it sent none
        // itself.
        Ask(GetActivityUrlAction(HAction.JOIN_ACTIVITY), request, JoinActivityResp.Parser, static reply => reply.RoomId, answer);
    }

    public void FetchActivityRoom(string? activity_id, string? room_id, HVRaninSDK.onFetchActivityRoomCallback? callBack)
    {
        Answer<List<HVActivtyRoomInfo>> answer = (isSuccess, code, message, list) => callBack?.Invoke(isSuccess, code, message, list);
        // Here the room is required, unlike in JoinActivity: without it the call is refused with
        // 207, or with 202 if the activity is missing as well.
        if (IsRefused(answer, (!string.IsNullOrEmpty(activity_id), MissingArgument.Activity), (!string.IsNullOrEmpty(room_id), MissingArgument.Room))) return;
        Ask(GetActivityUrlAction(HAction.FETCH_ACTIVITY_ROOM),
            new FetchActivityRoomReq { BundleId = bundle_id, ActivityId = activity_id, RoomId = room_id }, FetchActivityRoomResp.Parser,
            static reply => reply.ActivityRoomInfo.Select(static row => new HVActivtyRoomInfo { user_id = row.UserId, extends_info = row.ExtendsInfo }).ToList(),
            answer);
    }

    public void FetchActivityHistoryTop(string? activity_id, HVRaninSDK.onFetchActivityHistoryTopCallback? callBack)
    {
        Answer<List<HVHistoryRankingInfo>> answer = (isSuccess, code, message, list) => callBack?.Invoke(isSuccess, code, message, list);
        if (IsRefused(answer, (!string.IsNullOrEmpty(activity_id), MissingArgument.Activity))) return;
        // FETCH_TOP_HISTORY is the activities' path, v2/a/fetchTopHistory; the similar
        // FETCH_TOPHISTORY below is the leaderboards' path under v1/r. Mixing them up would send a
        // message to the wrong operation.
        Ask(GetActivityUrlAction(HAction.FETCH_TOP_HISTORY),
            new ActivityHistoryTopReq { BundleId = bundle_id, ActivityId = activity_id }, ActivityHistoryTopResp.Parser,
            static reply => reply.List.Select(static past => new HVHistoryRankingInfo { end_time = unchecked((long)past.EndTime), player_list = [.. past.PlayerList] }).ToList(),
            answer);
    }

    public void FetchTopHistory(string? ranking_id, string? geo, ulong end_time, HVRaninSDK.onFetchTopHistoryCallback? callBack)
    {
        Answer<List<HVHistoryTopInfo>> answer = (isSuccess, code, message, list) => callBack?.Invoke(isSuccess, code, message, list);
        geo = GeoOrDefault(geo);
        // A missing ranking is refused with 202 here, not with the 204 of the other leaderboard
        // calls, and is checked before the geo.
        if (IsRefused(answer, (!string.IsNullOrEmpty(ranking_id), MissingArgument.PastRanking), (geo.Length > 0, MissingArgument.Geo))) return;
        // The end time is sent unchanged, including the 0 that the shorter overloads fill in.
        Ask(GetRankingUrlAction(HAction.FETCH_TOPHISTORY),
            new RankingHistoryTopReq { BundleId = bundle_id, RankingId = ranking_id, Geo = geo, EndTime = end_time }, RankingHistoryTopResp.Parser,
            static reply => reply.List.Select(static past => new HVHistoryTopInfo
            {
                end_time = unchecked((long)past.EndTime),
                player_list = [.. past.PlayerList.Select(HVRankingInfo.From)],
            }).ToList(),
            answer);
    }
}
