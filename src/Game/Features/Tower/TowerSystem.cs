namespace Gridhold;

/// <summary>The towers, climbed floor by floor.</summary>
public sealed class TowerSystem : Singleton<TowerSystem>
{
    public void Init()
    {
        UserTower user = GameData.userData.userTower;
        if (user.randomSeed == 0) user.randomSeed = Rng.Rules.Range(100000, 1000000);
    }

    public void Open() => TipManager.Instance.OnComingSoon();

    public void OnNextFloor() { }

    public List<RewardArgs> GetTowerReward(int floor) => [];
}
