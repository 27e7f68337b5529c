/*
 * Puts players into the rooms of an activity's rounds and answers questions about them from the
 * shared records. A round is known by its end time, and a room exists only as a name that its
 * players carry. Join creates or updates a player, Commit updates one who has joined, and both
 * save; the other requests only read.
 */
namespace Gridhold.LocalServices;

/// <summary>Activities, whose players compete in rooms.</summary>
internal sealed class ActivityRooms(RankingRecords records)
{
    private const int RoomSize = 50;
    private const int BestOfRound = 3;

    public IMessage Join(JoinActivityReqV2 request)
    {
        RequestRefusedException.Need(request.ActivityId, request.UserId);
        // Only players with the same end time count, so joining a later round makes a new record
        // and leaves the old one for History.
        List<ActivityPlayer> round = Of(request.BundleId, request.ActivityId).FindAll(player => player.endTime == request.EndTime);
        ActivityPlayer? player = round.Find(player => player.user == request.UserId);
        // Joining the same round again keeps the first room, whatever room the request names; only
        // the values below are replaced.
        if (player is null)
        {
            player = new()
            {
                app = request.BundleId,
                activity = request.ActivityId,
                endTime = request.EndTime,
                user = request.UserId,
                room = request.RoomId.Length > 0 ? request.RoomId : FreeRoom(round, request.EndTime),
            };
            records.Players.Add(player);
        }
        (player.weight, player.progress, player.score, player.extendsInfo) = (request.Weight, request.Progress, request.Score, request.ExtendsInfo);
        records.Save();
        return new JoinActivityResp { RoomId = player.room };
    }

    public IMessage? Commit(ActivityScoreCommitReq request)
    {
        // The request names no end time. Rooms named by FreeRoom contain it, so such a room also
        // tells which round is meant.
        ActivityPlayer player = Of(request.BundleId, request.ActivityId).Find(player => player.room == request.RoomId && player.user == request.UserId)
            ?? throw new RequestRefusedException(404, "The player isn't in this room");
        (player.progress, player.extendsInfo) = (request.Progress, request.ExtendsInfo);
        records.Save();
        return null;
    }

    public IMessage Fetch(FetchActivityReq request)
    {
        RequestRefusedException.Need(request.ActivityId);
        List<ActivityPlayer> players = Of(request.BundleId, request.ActivityId);
        // Max throws on an empty list of numbers, hence the 0 for an activity that nobody has
        // joined.
        ulong newest = players.Count == 0 ? 0 : players.Max(static player => player.endTime);
        // This removes players only from the list that Of has just built; the records keep the
        // earlier rounds.
        players.RemoveAll(player => player.endTime != newest);
        return new FetchActivityResp
        {
            RoomNums = (uint)players.DistinctBy(static player => player.room).Count(),
            RoomWeight = (uint)players.Sum(static player => player.weight),
        };
    }

    public IMessage FetchRoom(FetchActivityRoomReq request)
    {
        RequestRefusedException.Need(request.ActivityId, request.RoomId);
        return new FetchActivityRoomResp
        {
            ActivityRoomInfo =
            {
                Of(request.BundleId, request.ActivityId).Where(player => player.room == request.RoomId)
                    .Select(static player => new ActivityRoomInfo { UserId = player.user, ExtendsInfo = player.extendsInfo }),
            },
        };
    }

    /// <summary>The best of each round that is over, the latest round first.</summary>
    public IMessage History(ActivityHistoryTopReq request)
    {
        RequestRefusedException.Need(request.ActivityId);
        ulong now = (ulong)new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();
        // A round that ends exactly now is already over. The sort is stable, so of equal scores
        // the player who joined first is ahead.
        return new ActivityHistoryTopResp
        {
            List =
            {
                Of(request.BundleId, request.ActivityId).Where(player => player.endTime <= now)
                    .GroupBy(static player => player.endTime).OrderByDescending(static round => round.Key)
                    .Select(static round => new HistoryRankingInfo
                    {
                        EndTime = round.Key,
                        PlayerList = { round.OrderByDescending(static player => player.score).Take(BestOfRound).Select(static player => player.user) },
                    }),
            },
        };
    }

    /// <summary>
    /// FindAll gives a new list of the same player objects: changing a player changes the records,
    /// while adding or removing here doesn't.
    /// </summary>
    private List<ActivityPlayer> Of(string app, string activity) =>
        records.Players.FindAll(player => player.app == app && player.activity == activity);

    /// <summary>
    /// Takes the lowest number whose room has space: with end time 1000 and 50 players in "1000_1",
    /// the next goes to "1000_2". The loop ends because a finite round can fill only so many rooms.
    /// </summary>
    private static string FreeRoom(List<ActivityPlayer> round, ulong endTime)
    {
        for (int number = 1; ; number++)
        {
            string room = FormattableString.Invariant($"{endTime}_{number}");
            if (round.Count(player => player.room == room) < RoomSize) return room;
        }
    }
}
