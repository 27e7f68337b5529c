namespace Gridhold.PublisherSdk;

/// <summary>The data asset "ab_levels": sets of levels that are tried out against the game's own.</summary>
public sealed class ABLevels
{
    public List<ABLevel> ABLevel = [];
}
