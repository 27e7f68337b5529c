namespace Gridhold;

/// <summary>The achievements. Their table and the player's record are ready; nothing counts or pays them so far.</summary>
public sealed class AchievementSystem : Singleton<AchievementSystem>
{
    public void Init() => Log.Info($"AchievementSystem Init: Achievement Data Count: {GameData.allAchievement.dictAchievementData.Count}");

    public void OnClaimAchieve(string achieveName) => Log.Error($"Achieve {achieveName} is not done. 无法领取奖励");

    public bool CheckIsAchieveAllDone(string achieveName) => false;

    public bool CheckIsAchieveStageDone(string achieveName) => false;
}
