namespace Gridhold;

/// <summary>The leaderboards.</summary>
public sealed class RankingSystem : Singleton<RankingSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
