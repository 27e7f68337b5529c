namespace Gridhold;

/// <summary>From the easiest to the hardest, and the richest.</summary>
public enum ExploreDifficulty
{
    D = 0,
    C = 1,
    B = 2,
    A = 3,
    S = 4,
}
