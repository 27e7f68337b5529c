namespace Gridhold;

public static class UtilityParse
{
    /// <summary>The key of a level, such as "level_normal_001_05".</summary>
    public static string GetLevelName(int chapterID, int levelID, LevelType levelType) =>
        $"level_{levelType.ToString().ToLowerInvariant()}_{chapterID:D3}_{levelID:D2}";
}
