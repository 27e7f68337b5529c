namespace Gridhold;

/// <summary>What becomes of an object that is given back, besides being reset and switched off.</summary>
public enum PoolRelease
{
    Test = 0,
    Nomel = 1,

    /// <summary>It loses all components but its sprite.</summary>
    AllComp = 2,

    /// <summary>It loses its children.</summary>
    AllChild = 3,

    AllChildAndComp = 4,

    /// <summary>It returns to where it was created.</summary>
    SetParent = 5,

    /// <summary>Only the pool's own action runs.</summary>
    Other = 6,
}
