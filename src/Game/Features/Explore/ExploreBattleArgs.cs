namespace Gridhold;

/// <summary>The fight of one node.</summary>
public sealed class ExploreBattleArgs
{
    public int exploreIndex;
    public ExploreData exploreData = new();
}
