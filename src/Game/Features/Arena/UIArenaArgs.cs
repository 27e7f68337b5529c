namespace Gridhold;

/// <summary>All that the arena's page shows.</summary>
public sealed class UIArenaArgs : UIBaseArgs
{
    public ArenaMainArgs mainArgs = new();
    public ArenaRankArgs rankArgs = new();
}

/// <summary>Whom the player can fight, and for how much.</summary>
public sealed class ArenaMainArgs
{
    public ArenaPlayerArgs playerArgs = new();
    public List<ArenaPlayerArgs> opponentList = [];
    public int scoreWin;
    public int scoreLose;
}

/// <summary>The table of the league, the best first.</summary>
public sealed class ArenaRankArgs
{
    public List<ArenaPlayerArgs> rankedPlayerList = [];

    /// <summary>The player's place when the day began, from 1.</summary>
    public int userDailyRank;

    public bool isDailyClaimable;
}
