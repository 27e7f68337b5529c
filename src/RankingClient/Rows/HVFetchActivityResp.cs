namespace Gridhold.RankingClient;

/// <summary>How full an activity is.</summary>
public sealed class HVFetchActivityResp
{
    public int room_nums;
    public int room_weight;
}
