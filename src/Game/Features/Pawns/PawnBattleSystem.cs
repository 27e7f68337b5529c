namespace Gridhold;

/// <summary>Battles between companions.</summary>
public sealed class PawnBattleSystem : Singleton<PawnBattleSystem>
{
    /// <summary>Builds the field for the mode that is played.</summary>
    public void BattlePrepare() { }

    public void UpdateHealth(bool isPlayerSide) { }
}
