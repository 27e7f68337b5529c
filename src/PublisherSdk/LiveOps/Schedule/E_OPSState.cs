namespace Gridhold.PublisherSdk;

/// <summary>Where a group of offers stands. Conditions ask for these names.</summary>
public enum E_OPSState
{
    /// <summary>It waits for the game to begin.</summary>
    wait = 0,

    /// <summary>It is open.</summary>
    conduct = 1,

    /// <summary>It is over, and waits for the game to close it.</summary>
    end = 2,

    /// <summary>It rests.</summary>
    CD = 3,
}
