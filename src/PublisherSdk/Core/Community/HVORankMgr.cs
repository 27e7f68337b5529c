namespace Gridhold.PublisherSdk;

/// <summary>The rankings of the publisher. The game's own are elsewhere.</summary>
public sealed class HVORankMgr : SdkService<HVORankMgr>
{
    private const string RANKING = "ranking_id";

    public string getUserId() => HelvoSDK.Invoke(RANK_GET_USER_ID);

    /// <summary>The callback hears the places from start to end, or none.</summary>
    public void fetchRanking(string ranking_id, int start, int end, onRankCallback? callback)
    {
        HVUCallback.Instance.AddOnce(RANK_FETCH, answer => callback?.Invoke(NativeJson.Read<HVORankModel>(answer)));
        HVUInvoke.Send(RANK_FETCH, (RANKING, ranking_id), ("start", start), ("end", end));
    }

    public void commitRankingScore(string ranking_id, List<int> scores, onBoolCallback? callback, string extends_info)
    {
        HVUCallback.Instance.AddOnce(RANK_COMMIT, answer => callback?.Invoke(answer == SdkTexts.Yes));
        HVUInvoke.Send(RANK_COMMIT, (RANKING, ranking_id), ("scores", string.Join(SdkTexts.ListSeparator, scores)), ("extends_info", extends_info));
    }
}
