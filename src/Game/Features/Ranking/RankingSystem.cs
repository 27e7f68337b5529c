namespace Gridhold;

/// <summary>The leaderboards.</summary>
public sealed class RankingSystem : Singleton<RankingSystem>
{
    public void Init()
    {
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnFeatureUnlocked);
        HVRWebRequestMgr.Instance.WentAway = TellAbsence;
    }

    public void Open() => TipManager.Instance.OnComingSoon();

    /// <summary>The game goes on without its leaderboards, and says so.</summary>
    private static void TellAbsence()
    {
        if (TipManager.Exists) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("ranking/no_answer"));
    }

    private static void OnFeatureUnlocked(UIFeatureArgs args)
    {
        if (args.featureType != FeatureType.Ranking || GameConfig.main.productMode == ProductMode.DevOffline) return;
        RankingSDK.JoinPowerRanking(null);
        RankingSDK.JoinChapterRanking(null);
    }
}
