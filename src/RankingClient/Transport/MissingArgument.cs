namespace Gridhold.RankingClient;

/// <summary>What a call can't be made without, with the code and the text that refuse it.</summary>
internal sealed record MissingArgument(int Code, string Message)
{
    public static readonly MissingArgument App = new(201, "bundle_id不能为空");
    public static readonly MissingArgument Activity = new(202, "activity_id不能为空");
    public static readonly MissingArgument PastRanking = new(202, "ranking_id不能为空");
    public static readonly MissingArgument Geo = new(203, "geo 不能为空");
    public static readonly MissingArgument Ranking = new(204, "ranking_id不能为空");
    public static readonly MissingArgument AskedUser = new(204, "user_id不能为空");
    public static readonly MissingArgument User = new(205, "user_id不能为空");
    public static readonly MissingArgument Scores = new(206, "scores不能为空");
    public static readonly MissingArgument Room = new(207, "room_id不能为空");

    /// <summary>The first that is missing, or none.</summary>
    public static MissingArgument? First(params ReadOnlySpan<(bool IsThere, MissingArgument Otherwise)> needs)
    {
        foreach ((bool isThere, MissingArgument otherwise) in needs)
        {
            if (!isThere) return otherwise;
        }
        return null;
    }
}
