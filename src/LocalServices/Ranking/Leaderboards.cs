namespace Gridhold.LocalServices;

/// <summary>The leaderboards: what players have sent, and the rivals among them.</summary>
internal sealed class Leaderboards(RankingRecords records)
{
    private const int LongestInfo = 4096;

    /// <summary>Loaded when somebody asks for a board.</summary>
    private Rivals Rivals => field ??= DataAssets.Load<Rivals>("ranking_rivals") ?? new();

    public IMessage? Commit(RankingScoreCommitReq request)
    {
        RequestRefusedException.Need(request.RankingId, request.UserGeo, request.UserId);
        if (request.Score.Count == 0 || request.ExtendsInfo.Length > LongestInfo) throw new RequestRefusedException(400, "These are no scores");
        LeaderboardRow? row = records.Rows.Find(row => IsOn(row, request.BundleId, request.RankingId, request.UserGeo) && row.user == request.UserId);
        if (row is null)
        {
            row = new() { app = request.BundleId, ranking = request.RankingId, geo = request.UserGeo, user = request.UserId };
            records.Rows.Add(row);
        }
        if (row.begin == 0) row.begin = request.Score[0];
        (row.scores, row.extendsInfo) = ([.. request.Score], request.ExtendsInfo);
        records.Save();
        return null;
    }

    public IMessage? Remove(RankingRemoveReq request)
    {
        RequestRefusedException.Need(request.RankingId, request.UserGeo, request.UserId);
        records.Rows.RemoveAll(row => IsOn(row, request.BundleId, request.RankingId, request.UserGeo) && row.user == request.UserId);
        records.Save();
        return null;
    }

    public IMessage Fetch(FetchRankingReq request)
    {
        RequestRefusedException.Need(request.RankingId, request.UserGeo);
        IEnumerable<RankInfo> rows = Standing(request.BundleId, request.RankingId, request.UserGeo)
            .Where((_, place) => place >= request.Start && place < request.End);
        return new FetchRankingResp { UserInfos = { rows } };
    }

    public IMessage Rank(UserRankReq request)
    {
        RequestRefusedException.Need(request.UserId, request.UserGeo);
        var reply = new UserRankResp();
        foreach (string ranking in request.RankingId.Distinct())
        {
            List<RankInfo> standing = Standing(request.BundleId, ranking, request.UserGeo);
            int place = standing.FindIndex(row => row.UserId == request.UserId);
            if (place < 0) continue;
            reply.List.Add(new UserRankInfo
            {
                RankingId = ranking,
                Rank = (uint)place + 1,
                Scores = { standing[place].Scores },
                ExtendsInfo = standing[place].ExtendsInfo,
            });
        }
        return reply;
    }

    /// <summary>These leaderboards never end, so they have no past.</summary>
    public static IMessage History(RankingHistoryTopReq request)
    {
        RequestRefusedException.Need(request.RankingId, request.Geo);
        return new RankingHistoryTopResp();
    }

    /// <summary>All rows, best first. Of equals the one who was there first is ahead.</summary>
    private List<RankInfo> Standing(string app, string ranking, string geo)
    {
        Dictionary<string, RankInfo> rows = records.Rows.Where(row => IsOn(row, app, ranking, geo)).ToDictionary(
            static row => row.user, static row => new RankInfo { UserId = row.user, Scores = { row.scores }, ExtendsInfo = row.extendsInfo });
        // Rivals keep up with half of what the player gains: getting stronger pays, and the board isn't won at once.
        double player = records.Rows.Find(row => IsOn(row, app, ranking, geo) && !Rivals.Has(row.user)) is { scores: [var now, ..] } own
            ? Math.Sqrt((double)Math.Max(own.begin, 1) * now) : 0;
        foreach (RankInfo rival in Rivals.On(ranking, (Clock.UtcNow - records.Opened).TotalDays, player))
        {
            // Someone has liked this rival: that is kept, while the rival plays on.
            if (rows.TryGetValue(rival.UserId, out RankInfo? liked)) rival.ExtendsInfo = liked.ExtendsInfo;
            rows[rival.UserId] = rival;
        }
        return [.. rows.Values.OrderByDescending(static row => row.Scores, Comparer<IList<uint>>.Create(Compare))];
    }

    private static bool IsOn(LeaderboardRow row, string app, string ranking, string geo) =>
        row.app == app && row.ranking == ranking && row.geo == geo;

    /// <summary>Score by score. The game's numbers have signs, which travel as the highest bit.</summary>
    private static int Compare(IList<uint>? left, IList<uint>? right)
    {
        for (int i = 0; i < Math.Min(left!.Count, right!.Count); i++)
        {
            if (left[i] != right[i]) return unchecked((int)left[i]).CompareTo(unchecked((int)right[i]));
        }
        return left.Count.CompareTo(right.Count);
    }
}
