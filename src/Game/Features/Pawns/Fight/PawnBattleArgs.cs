namespace Gridhold;

/// <summary>The request for a pawn battle. Only the record of its own type is filled.</summary>
public sealed class PawnBattleArgs
{
    public PawnBattleType pawmBattleType;
    public DungeonData dungeonArgs = new();

    /// <summary>Becomes the level of the boss.</summary>
    public int dungeonLevel;

    public TowerBattleArgs towerArgs = new();
    public ArenaBattleArgs arenaArgs = new();
    public ExploreBattleArgs exploreArgs = new();
}
