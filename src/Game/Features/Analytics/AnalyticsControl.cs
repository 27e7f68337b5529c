namespace Gridhold;

/// <summary>Reports what players do, where that is wanted.</summary>
public sealed class AnalyticsControl : Singleton<AnalyticsControl>
{
    public void OnLogLevelStart(LevelType levelType, int levelIndexID, int chapterID, int levelID, string levelDifficulty) { }

    public void OnLogLevelRevive(LevelType levelType, int chapterID, int levelID, int currentWave) { }

    public void OnLogLevelWin(LevelType levelType, int chapterID, int levelID) { }

    public void OnLogLevelFail(LevelType levelType, int chapterID, int levelID, int currentWave, int totalWave) { }

    public void OnLogLevelQuit(LevelType levelType, int chapterID, int levelID, int currentWave) { }
}
