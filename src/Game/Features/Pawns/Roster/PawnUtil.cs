namespace Gridhold;

/// <summary>What pawns are worth.</summary>
public static partial class PawnUtil
{
    public static int GetPawnTotalPower(Dictionary<int, PawnInBattleArgs> team) => team.Values.Sum(static pawn =>
        PowerSystem.Instance.CalculateGearPower_Pawn(GameData.allPawn.dictPawnData[pawn.pawnName].gearName, pawn.level, pawn.star));
}
