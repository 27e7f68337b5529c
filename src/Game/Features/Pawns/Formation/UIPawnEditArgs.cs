namespace Gridhold;

/// <summary>Both teams before a fight, and the player's as it is being changed.</summary>
public sealed class UIPawnEditArgs : UIBaseArgs
{
    public const int NO_SLOT = -1;

    public int enemyPower;
    public string enemyEditType = "";

    /// <summary>Pawns by places. A dungeon has its name in place 1.</summary>
    public Dictionary<int, string> enemyTeam = [];

    public int playerPower;
    public string playerEditType = "";

    /// <summary>Keeps the order in which they were chosen, also after changes.</summary>
    public OrderedDictionary<int, string> playerTeam = [];

    /// <summary>Everyone who could fight.</summary>
    public List<PawnEditArgs> listPawn = [];

    /// <summary>The place that waits for a pawn.</summary>
    public int selectIndex = NO_SLOT;
}

/// <summary>A pawn that could join the team.</summary>
public sealed class PawnEditArgs
{
    public string pawnName = "";
    public int level;
    public int star;
    public bool isSelected;
}

public sealed class PopupPawnEditArgs : PopupArgs
{
    public UIPawnEditArgs uiPawnEditArgs = new();
}
