namespace Gridhold.RankingClient;

/// <summary>A row of a leaderboard.</summary>
public sealed class HVRankingInfo
{
    public string user_id = "";
    public List<int> scores = [];

    /// <summary>The text that the row's owner sent along with the scores.</summary>
    public string extends_info = "";

    internal static HVRankingInfo From(RankInfo row) => new()
    {
        user_id = row.UserId,
        scores = Bits.ToSigned(row.Scores),
        extends_info = row.ExtendsInfo,
    };

    public override string ToString() =>
        $"RankingInfo{{user_id='{user_id}', scores=[{string.Join(", ", scores)}], extends_info='{extends_info}'}}";
}
