namespace Gridhold.RankingClient;

/// <summary>The best players of an activity that has ended.</summary>
public sealed class HVHistoryRankingInfo
{
    public long end_time;
    public List<string> player_list = [];

    public override string ToString() => $"RankingInfo{{end_time='{end_time}', player_list=[{string.Join(", ", player_list)}]}}";
}
