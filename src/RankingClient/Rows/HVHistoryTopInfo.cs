namespace Gridhold.RankingClient;

/// <summary>The best rows of a leaderboard's past period.</summary>
public sealed class HVHistoryTopInfo
{
    public long end_time;
    public List<HVRankingInfo> player_list = [];

    public override string ToString() =>
        $"HVHistoryTopInfo{{end_time='{end_time}', HVRankingInfo_list=[{string.Join(", ", player_list)}]}}";
}
