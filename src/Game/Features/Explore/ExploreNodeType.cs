namespace Gridhold;

/// <summary>What waits behind a signal of the explore map.</summary>
public enum ExploreNodeType
{
    Battle = 0,
    Chest = 1,
    Event = 2,
}
