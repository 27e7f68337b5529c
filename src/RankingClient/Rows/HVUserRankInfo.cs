namespace Gridhold.RankingClient;

/// <summary>A player's place in a leaderboard.</summary>
public sealed class HVUserRankInfo
{
    public string ranking_id = "";
    public List<int> scores = [];
    public uint rank;

    /// <summary>The text that the player sent along with the scores.</summary>
    public string extends_info = "";

    internal static HVUserRankInfo From(UserRankInfo row) => new()
    {
        ranking_id = row.RankingId,
        scores = Bits.ToSigned(row.Scores),
        rank = row.Rank,
        extends_info = row.ExtendsInfo,
    };

    public override string ToString() =>
        $"RankingInfo{{rank='{rank}', scores=[{string.Join(", ", scores)}], extends_info='{extends_info}'}}";
}
