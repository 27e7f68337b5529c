namespace Gridhold.PublisherSdk;

/// <summary>What a node's calculation may hold: caps, and other nodes to ask.</summary>
public enum HVCOPSCalculation
{
    /// <summary>How often the node may be taken in a day.</summary>
    maxTimes = 0,

    /// <summary>Seconds between two shows.</summary>
    cdSeconds = 1,

    /// <summary>A node that is asked first.</summary>
    glPart = 2,

    /// <summary>The requests that count as made when the game starts.</summary>
    initTimes = 3,

    /// <summary>Only every so many requests are served.</summary>
    hitGapTimes = 4,

    /// <summary>A node that is asked when this one has nothing.</summary>
    defaultFill = 5,
}
