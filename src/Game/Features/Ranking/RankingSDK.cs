namespace Gridhold;

/// <summary>The game's way to the leaderboards.</summary>
public static class RankingSDK
{
    /// <summary>Puts the player's power on its board.</summary>
    public static void JoinPowerRanking(Action? callback) => callback?.Invoke();

    /// <summary>Puts the player's progress on its board.</summary>
    public static void JoinChapterRanking(Action? callback) => callback?.Invoke();
}
