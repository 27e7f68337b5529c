/*
 * Computes what a talent rank costs, what its three slots add, and how much power the talents give
 * on top of the gears. Levels run on across the ranks, so rank 1 starts at level 10.
 * GetTalentPower joins the parts: it sums the slot additions over the ranks and, from rank 1 on,
 * adds the skill share.
 */
namespace Gridhold;

/// <summary>Talents. The advanced level is the rank; every rank holds ten levels of three slots.</summary>
public static partial class MetaFormula
{
    public static int GetTalentCost(int advancedLevel) => (int)((0.15f * advancedLevel + 0.85f) * 500f);

    public static float GetTalentAddition(int level, int advancedLevel, int index)
    {
        // Only the steps inside this rank count: level 15 at rank 1 makes 5, which gives slot 0 an
        // addition of 1.1 * 5 * 10 = 55.
        int steps = level - 10 * advancedLevel;
        return index switch
        {
            0 => (0.1f * advancedLevel + 1f) * steps * 10f,
            1 => 0.001f * steps,
            2 => 0.01f * steps,
            _ => 0f,
        };
    }

    public static float GetTalentTotalAddition(int level, int advancedLevel, int index)
    {
        float total = 0f;
        // A finished rank counts with its full ten steps, twice. Slot 0 at level 15, rank 1: 2 *
        // 100 + 55 = 255.
        for (int rank = 0; rank < advancedLevel; rank++) total += 2f * GetTalentAddition(10 * rank + 10, rank, index);
        return total + GetTalentAddition(level, advancedLevel, index);
    }

    /// <summary>
    /// Needs three levels, in slot order. The share is a fraction of the gear power, and 1 is added
    /// to keep that power itself in the sum.
    /// </summary>
    public static int GetTalentPower(List<int> levels, int advancedLevel, int totalGearPower)
    {
        float share = GetTalentTotalAddition(levels[1], advancedLevel, 1);
        if (advancedLevel >= 1) share += GetTalentSkillPower(levels, advancedLevel);
        return (int)(0.1f * GetTalentTotalAddition(levels[0], advancedLevel, 0))
            + 5 * (levels[1] + 10 * advancedLevel) + (int)((share + 1f) * totalGearPower)
            + 5 * (levels[2] + 10 * advancedLevel);
    }

    /// <summary>What the talent skills add to the share of the gear power.</summary>
    public static float GetTalentSkillPower(List<int> levels, int advancedLevel)
    {
        (int tens, int ones) = Math.DivRem(advancedLevel - 1, 10);
        int count = ones;
        // The three slots start a rank at 30 * rank together, so this asks for 20 of its 30 steps.
        if (levels[0] + levels[1] + levels[2] >= 30 * advancedLevel + 20) count++;
        float power = 3f * tens;
        for (int i = 0; i < count; i++)
        {
            // Six of ten positions count, 0.5 each, which matches the 3 for a full ten. Rank 13
            // has tens 1 and ones 2: 3 + 0.5 = 3.5, or 4 once the extra one is reached.
            if (i is not (0 or 4 or 5 or 9)) power += 0.5f;
        }
        return power;
    }
}
