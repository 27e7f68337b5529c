/*
 * Holds the storyboard rows loaded from a data asset, for lookup by storyboardName.
 */
namespace Gridhold;

public sealed class StoryboardData
{
    public string storyboardName = "";
    public string contentList = "";
}

/// <summary>The data asset "all_storyboard".</summary>
public sealed class StoryboardDataCollection
{
    public List<StoryboardData> listStoryboardData = [];
}

public sealed class AllStoryboard
{
    /// <summary>
    /// Empty until the load that Init awaits has finished; the loaded dictionary then replaces it
    /// whole.
    /// </summary>
    public Dictionary<string, StoryboardData> dictStoryboardData = [];

    public async Task Init() =>
        dictStoryboardData = await DataCollection.Load<StoryboardDataCollection, string, StoryboardData>("all_storyboard", all => all.listStoryboardData, row => row.storyboardName);
}
