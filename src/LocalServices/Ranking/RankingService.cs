/*
 * Finds the handler for a request by the path of its URL and answers with the handler's scrambled
 * result. The constructor fills the table through On, and gives the leaderboards and the activity
 * rooms one shared RankingRecords. Answer has SealedRequest.Open check and unscramble the body,
 * then hands app and bytes to the handler. A RequestRefusedException thrown at any depth on that
 * path becomes an HTTP status in Answer.
 */
using static Gridhold.RankingClient.HVRURLConfig;

namespace Gridhold.LocalServices;

/// <summary>The ranking service. It reads and checks requests as they come over a network, and answers in the same form.</summary>
public sealed class RankingService
{
    private readonly Dictionary<string, Func<string, byte[], IMessage?>> actions = [];

    public RankingService(Storage storage)
    {
        var records = new RankingRecords(storage);
        var boards = new Leaderboards(records);
        On(HAction.COMMIT_RANKING_SCORE, RankingScoreCommitReq.Parser, boards.Commit);
        On(HAction.REMOVE_RANKING_USER, RankingRemoveReq.Parser, boards.Remove);
        On(HAction.FETCH_RANKING, FetchRankingReq.Parser, boards.Fetch);
        On(HAction.FETCH_RANKING_USER, UserRankReq.Parser, boards.Rank);
        On(HAction.FETCH_TOPHISTORY, RankingHistoryTopReq.Parser, Leaderboards.History);

        var activities = new ActivityRooms(records);
        On(HAction.JOIN_ACTIVITY, JoinActivityReqV2.Parser, activities.Join);
        On(HAction.COMMIT_ACTIVITY_SCORE, ActivityScoreCommitReq.Parser, activities.Commit);
        On(HAction.FETCH_ACTIVITY, FetchActivityReq.Parser, activities.Fetch);
        On(HAction.FETCH_ACTIVITY_ROOM, FetchActivityRoomReq.Parser, activities.FetchRoom);
        On(HAction.FETCH_TOP_HISTORY, ActivityHistoryTopReq.Parser, activities.History);
    }

    public HttpReply Answer(HttpCall call)
    {
        try
        {
            // An unknown path is refused with 404 before the body is opened or its signature
            // checked.
            if (!actions.TryGetValue(new Uri(call.Url).AbsolutePath.TrimStart('/'), out Func<string, byte[], IMessage?>? action))
            {
                throw new RequestRefusedException(404, "There is no such action");
            }
            (string app, byte[] message) = SealedRequest.Open(call);
            // A handler that returns null still succeeds: the reply is 200 with no bytes. The
            // app's name is the scrambling key, as it is in SealedRequest.Open.
            return new HttpReply(200, SignTools.simple_xor(action(app, message)?.ToByteArray() ?? [], app), null);
        }
        catch (RequestRefusedException refusal)
        {
            return new HttpReply(refusal.Status, [], $"HTTP {refusal.Status} {refusal.Message}");
        }
        catch (Exception exception) when (exception is InvalidProtocolBufferException or InvalidDataException)
        {
            return new HttpReply(400, [], "HTTP 400 The message can't be read");
        }
    }

    /// <summary>
    /// The lambda hides T, so parsers of different types fit one table. The 1 in Fields[1] is the
    /// field's number in the message, not its position, and that field has to be a string: Equals
    /// is false for any other type, which would end in 403.
    /// </summary>
    private void On<T>(HAction action, MessageParser<T> parser, Func<T, IMessage?> answer) where T : IMessage<T> =>
        actions[action.MemberStr()] = (app, bytes) =>
        {
            T request = parser.ParseFrom(bytes);
            // Every request names its app first. It must be the one that signed.
            if (!app.Equals(request.Descriptor.Fields[1].Accessor.GetValue(request))) throw new RequestRefusedException(403, "The message is another app's");
            return answer(request);
        };
}
