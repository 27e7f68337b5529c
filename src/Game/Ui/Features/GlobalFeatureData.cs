namespace Gridhold;

/// <summary>Which features the player has. Worked out anew at each start; only the player's progress is saved.</summary>
public static class GlobalFeatureData
{
    private static List<FeatureType> listLockTypeArgs = [];
    private static List<FeatureType> forceUnlockedFeatureList = [];

    /// <summary>The locked features are known.</summary>
    public static bool isInit { get; private set; }

    public static void Init()
    {
        forceUnlockedFeatureList = [];
        listLockTypeArgs = [.. GameData.allFeature.dictFeatureData.Keys.Where(type => !CheckIsUnlock(type))];
        isInit = true;
    }

    /// <summary>Another player's unlocks must not count for the next.</summary>
    public static void Reset()
    {
        isInit = false;
        listLockTypeArgs = [];
        forceUnlockedFeatureList = [];
    }

    /// <summary>Whether the player's progress opens the feature now, even if the player hasn't been told yet.</summary>
    public static bool CheckIsUnlock(FeatureType type)
    {
        if (!GameData.allFeature.dictFeatureData.TryGetValue(type, out FeatureData? feature))
        {
            Log.Warning("=== FeatureData: key not found ===");
            return false;
        }
        return forceUnlockedFeatureList.Contains(type) || feature.unlockConditionType switch
        {
            FeatureUnlockConditionType.None => true,
            FeatureUnlockConditionType.Progress => (GameData.ChapterID, GameData.LevelID).CompareTo((feature.chapterID, feature.levelID)) >= 0,
            _ => false,
        };
    }

    /// <summary>Whether the feature has left the list of the locked ones.</summary>
    public static bool GetIsUnlock(FeatureType type) => !listLockTypeArgs.Contains(type);

    public static List<FeatureType> GetLockFeatureList() => listLockTypeArgs;

    public static bool GetIsAllFeatureUnlock() => listLockTypeArgs.Count == 0;

    /// <summary>Opens a feature until the next start.</summary>
    public static void ForceUnlockFeature(FeatureType type) => forceUnlockedFeatureList.Add(type);

    public static void UnlockFeature(FeatureType type) => listLockTypeArgs.Remove(type);
}
