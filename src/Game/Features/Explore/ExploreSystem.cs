namespace Gridhold;

/// <summary>The explore map with its timed nodes.</summary>
public sealed class ExploreSystem : Singleton<ExploreSystem>
{
    public void Init()
    {
        UserExplore user = GameData.userData.userExplore;
        user.exploreLevel = Math.Max(1, user.exploreLevel);
    }

    public void OnApplyBackendTime() { }

    public void Open() => TipManager.Instance.OnComingSoon();

    public void OnPassExplore() { }

    public List<RewardArgs> GetCurrentEventReward() => [];
}
