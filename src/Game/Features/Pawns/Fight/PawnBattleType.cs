namespace Gridhold;

/// <summary>Who started a pawn battle.</summary>
public enum PawnBattleType
{
    Dungeon = 0,
    Tower = 1,
    Arena = 2,
    Explore = 3,
    Test = 99,
}
