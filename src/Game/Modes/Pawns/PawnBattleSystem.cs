/*
 * Accepts a health update for either side without acting on it.
 */
namespace Gridhold;

/// <summary>Battles between companions.</summary>
public sealed class PawnBattleSystem : Singleton<PawnBattleSystem>
{
    public void UpdateHealth(bool isPlayerSide) { }
}
