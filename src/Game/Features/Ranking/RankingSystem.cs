namespace Gridhold;

/// <summary>The leaderboards.</summary>
public sealed class RankingSystem : Singleton<RankingSystem>
{
    public void Init() =>
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnFeatureUnlocked);

    public void Open() => TipManager.Instance.OnComingSoon();

    private static void OnFeatureUnlocked(UIFeatureArgs args)
    {
        if (args.featureType != FeatureType.Ranking || GameConfig.main.productMode == ProductMode.DevOffline) return;
        RankingSDK.JoinPowerRanking(null);
        RankingSDK.JoinChapterRanking(null);
    }
}
