namespace Gridhold;

/// <summary>A pawn of a team that the game has made up.</summary>
public sealed class PawnInBattleArgs
{
    public string pawnName = "";

    /// <summary>Level of the pawn's gear.</summary>
    public int level;

    /// <summary>Stars of the pawn's gear.</summary>
    public int star;
}
