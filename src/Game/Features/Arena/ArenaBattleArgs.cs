namespace Gridhold;

/// <summary>A fight against another team.</summary>
public sealed class ArenaBattleArgs : UIBaseArgs
{
    public ArenaPlayerArgs playerArgs = new();
    public ArenaPlayerArgs opponentArgs = new();
    public ArenaBattleOpponentType opponentType;
    public bool isRevenge;

    /// <summary>The entry of the log that is avenged.</summary>
    public int revengeIndex;
}
