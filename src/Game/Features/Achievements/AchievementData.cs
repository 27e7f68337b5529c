/*
 * Init loads the rows of the asset and keys them by achievementName for look-ups by name.
 */
namespace Gridhold;

public sealed class AchievementData
{
    public string achievementName = "";

    /// <summary>The targets of its stages.</summary>
    public List<int> targetNumList = [];

    [Ref(typeof(TaskBaseData))]
    public string taskBaseName = "";
}

/// <summary>The data asset "all_achievement".</summary>
public sealed class AchievementDataCollection
{
    public List<AchievementData> listAchievementData = [];
}

public sealed class AllAchievement
{
    /// <summary>
    /// Empty until Init has finished, so that an earlier look-up finds no row instead of meeting
    /// null.
    /// </summary>
    public Dictionary<string, AchievementData> dictAchievementData = [];

    public async Task Init() =>
        dictAchievementData = await DataCollection.Load<AchievementDataCollection, string, AchievementData>("all_achievement", all => all.listAchievementData, row => row.achievementName);
}
