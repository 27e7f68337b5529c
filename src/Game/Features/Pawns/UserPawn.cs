namespace Gridhold;

public sealed class UserPawn
{
    /// <summary>The pawn in each slot of the formation.</summary>
    public Dictionary<int, string> formation = null!;

    public string pawnEditType = null!;

    public void InitData()
    {
        formation = [];
        pawnEditType = "formation_0";
    }
}
