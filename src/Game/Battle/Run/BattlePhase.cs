namespace Gridhold;

/// <summary>Where a battle stands. Each wave has one outcome: once won or fallen, it stays so.</summary>
public enum BattlePhase
{
    /// <summary>No battle, or the ship is still landing.</summary>
    None,
    Prepare,
    Fight,

    /// <summary>The last enemy is gone; the wave ends in a moment.</summary>
    Won,

    /// <summary>The base is gone; a revive may follow.</summary>
    Fallen,

    /// <summary>Won or lost for good.</summary>
    Settled,
}
