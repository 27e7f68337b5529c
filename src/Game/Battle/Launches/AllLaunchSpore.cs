/*
 * Loads the spore rows from the data asset into a dictionary keyed by launchSporeName, which stays
 * empty until the task of Init has finished.
 */
namespace Gridhold;

/// <summary>The data asset "all_launch_spore".</summary>
public sealed class LaunchSporeDataList
{
    public List<LaunchSporeData> listLaunchSporeData = [];
}

public sealed class AllLaunchSpore
{
    public Dictionary<string, LaunchSporeData> dictLaunchSporeData = [];

    public async Task Init() =>
        dictLaunchSporeData = await DataCollection.Load<LaunchSporeDataList, string, LaunchSporeData>("all_launch_spore", all => all.listLaunchSporeData, row => row.launchSporeName);
}
