namespace Gridhold.PublisherSdk;

/// <summary>How a placement node was used in this run. What counts for the whole day stands in the player's record.</summary>
public sealed class HVOCalculationModel
{
    /// <summary>In milliseconds of this run; 0 before the first show.</summary>
    public long lastShowTime;

    /// <summary>The requests that got as far as the gap between hits.</summary>
    public int hitTimes;
}
