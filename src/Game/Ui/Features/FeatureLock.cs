using System.Globalization;

namespace Gridhold;

/// <summary>Tells the player when a feature opens.</summary>
public static class FeatureLock
{
    /// <summary>It is announced, but not in the game yet.</summary>
    public static bool IsComing(FeatureType type) => Row(type).unlockConditionType == FeatureUnlockConditionType.Coming;

    /// <summary>The next feature that the campaign will open, and show; none after the last.</summary>
    public static FeatureData? FindNext() => GameData.allFeature.dictFeatureData.Values
        .Where(static row => row is { isUnlockView: true, unlockConditionType: FeatureUnlockConditionType.Progress } && !GlobalFeatureData.CheckIsUnlock(row.featureType))
        .MinBy(static row => (row.chapterID, row.levelID));

    /// <summary>The lines of a bubble; none for a feature that is never locked.</summary>
    public static List<string> GetLines(FeatureType type) => Row(type).unlockConditionType switch
    {
        FeatureUnlockConditionType.Coming => [LocalizationUtility.GetLocalization("generic/coming_soon")],
        FeatureUnlockConditionType.Progress =>
        [
            LocalizationUtility.GetLocalization("generic/unlock_at"),
            LocalizationUtility.GetLocalization("dynamic/chapter_level_x", string.Create(CultureInfo.InvariantCulture, $"{Row(type).chapterID} - {Row(type).levelID}")),
        ],
        _ => [],
    };

    /// <summary>The name of a locked feature, what it is good for, and when it opens.</summary>
    public static List<string> Describe(FeatureType type)
    {
        string[] texts = [Row(type).displayName, Row(type).info];
        return [.. texts.Where(static key => key.Length > 0).Select(key => LocalizationUtility.GetLocalization(key)), string.Join(' ', GetLines(type))];
    }

    /// <summary>Opens the feature, or says in a tip when it will be there.</summary>
    public static bool TryOpen(FeatureType type, Action open)
    {
        bool isUnlocked = GlobalFeatureData.CheckIsUnlock(type);
        if (isUnlocked) open();
        else TipManager.Instance.OnTip(string.Join(' ', GetLines(type)));
        return isUnlocked;
    }

    private static FeatureData Row(FeatureType type) => GameData.allFeature.dictFeatureData[type];
}
