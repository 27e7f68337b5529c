namespace Gridhold;

/// <summary>The fight of one floor.</summary>
public sealed class TowerBattleArgs
{
    public TowerArgs towerArgs = new();
    public int floor;
    public string opponentAvatarName = "";
}
