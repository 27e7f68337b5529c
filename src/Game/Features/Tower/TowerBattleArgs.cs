namespace Gridhold;

/// <summary>The fight of one floor.</summary>
public sealed class TowerBattleArgs
{
    public TowerArgs towerArgs = new();
    public int floor;
    public string opponentAvatarName = "";

    /// <summary>Who holds the floor, by places of the formation.</summary>
    public Dictionary<int, PawnInBattleArgs> enemyPawnDict = [];
}
