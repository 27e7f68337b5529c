namespace Gridhold;

/// <summary>Reports what players do, where that is wanted.</summary>
public sealed class AnalyticsControl : Singleton<AnalyticsControl>
{
    public void OnLogLevelStart(LevelType levelType, int levelIndexID, int chapterID, int levelID, string levelDifficulty) { }

    public void OnLogLevelRevive(LevelType levelType, int chapterID, int levelID, int currentWave) { }
}
