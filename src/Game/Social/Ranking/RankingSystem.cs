/*
 * Provides a singleton whose Init has an empty body and changes nothing.
 */
namespace Gridhold;

/// <summary>The leaderboards.</summary>
public sealed class RankingSystem : Singleton<RankingSystem>
{
    public void Init() { }
}
