namespace Gridhold;

/// <summary>Someone in the arena: the player, or one of the league.</summary>
public sealed class ArenaPlayerArgs
{
    public string displayName = "";
    public string avatarName = "";
    public int randomSeed;
    public int score;
    public int grouthLevel;
    public int grouthStage;
    public int pawnAverageLevel;

    /// <summary>The team, by places of the formation.</summary>
    public Dictionary<int, PawnInBattleArgs> pawnDict = [];

    public int power;
    public bool isUser;
    public bool isKilled;
}
