/*
 * Derives pawns' stats in three steps: CalculateBonus stores one pawn's share, CalculateAllBonus
 * sums the shares, and CalculateSlotBonus applies the sums to a pawn. After a milestone they must
 * run in this order, as each uses the result before it.
 */
namespace Gridhold;

/// <summary>What the pawns of the roster give to each other.</summary>
public sealed partial class PawnSystem
{
    /// <summary>Every fifth level is a milestone, in turn for health and for attack.</summary>
    public void CalculateBonus(UIPawnSlotArgs pawn)
    {
        int level = pawn.levelArgs.level;
        float rate = PawnUtil.GetRarityUpgradeValue(pawn.pawnData.rarity);
        // Level 25 gives 2 + 1 = 3 steps for health and 2 for attack; level 20 gives 2 and 2. The
        // entry is overwritten, so recalculating never adds twice.
        dictHealthBonus[pawn.pawnData.pawnName] = rate * ((level / 10) + (level / 5 % 2));
        dictAttackBonus[pawn.pawnData.pawnName] = rate * (level / 10);
    }

    public void CalculateAllBonus()
    {
        allHealthBonus = dictHealthBonus.Values.Sum();
        allAttackBonus = dictAttackBonus.Values.Sum();
    }

    public void CalculateSlotBonus(UIPawnSlotArgs pawn)
    {
        UnitArgs unit = GameData.AllUnit[pawn.pawnData.pawnName];
        int star = pawn.starArgs.star;
        // The shared bonus raises only the X part; stars add Y in thirtieths, so 10 stars bring a
        // third of it.
        pawn.health = AtLevel(unit.health) + (unit.health.X * (1f + allHealthBonus)) + (unit.health.Y / EventNamePawn.MAX_STAR * star);
        pawn.attack = AtLevel(unit.damage) + (unit.damage.X * (1f + allAttackBonus)) + (unit.damage.Y / EventNamePawn.MAX_STAR * star);
        pawn.armor = AtLevel(unit.armor);

        float AtLevel(Vector2 range) => BattleFormula.GetUnitAttributeByLevel(range, pawn.levelArgs.level, EventNamePawn.MAX_LEVEL);
    }
}
