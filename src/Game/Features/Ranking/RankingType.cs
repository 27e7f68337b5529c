namespace Gridhold;

/// <summary>What captains are ranked by. The towers have no board yet.</summary>
public enum RankingType
{
    Power = 0,
    Chapter = 1,
    Tower = 2,
}
