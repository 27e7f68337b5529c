namespace Gridhold.PublisherSdk;

/// <summary>A plan for automatic tests of a game, kept beside its strategy.</summary>
public sealed class HVOPATModel
{
    public List<HVOAutoTestList> AUTOTEST = [];
}
