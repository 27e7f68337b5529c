/*
 * Holds stage lists for three rankings and the likes by key, all null until InitData gives them
 * empty collections.
 */
namespace Gridhold;

public sealed class UserRanking
{
    public List<UserRankStageData> powerStage = null!;
    public List<UserRankStageData> chapterStage = null!;
    public List<UserRankStageData> towerStage = null!;

    /// <summary>The likes given today.</summary>
    public Dictionary<string, List<string>> dictRankingLike = null!;

    public void InitData()
    {
        powerStage = [];
        chapterStage = [];
        towerStage = [];
        dictRankingLike = [];
    }

    /// <summary>
    /// Returns the list itself, so what a caller adds or removes changes this object. Power and
    /// unknown types get powerStage.
    /// </summary>
    public List<UserRankStageData> GetStages(RankingType type) => type switch
    {
        RankingType.Chapter => chapterStage,
        RankingType.Tower => towerStage,
        _ => powerStage,
    };

    public void OnResetDaily() => dictRankingLike.Clear();
}

public sealed class UserRankStageData
{
    public int stage;
    public bool isClaimed;
    public bool isPlayer;
    public int agentSeed;
}
