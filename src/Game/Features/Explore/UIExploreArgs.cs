namespace Gridhold;

/// <summary>The explore map as its page shows it.</summary>
public sealed class UIExploreArgs : UIBaseArgs
{
    public List<ExploreData> exploreDataList = [];

    /// <summary>The node that was revealed or acted on last.</summary>
    public int currentExploreIndex;
}
