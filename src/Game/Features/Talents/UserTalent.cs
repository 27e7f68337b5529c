namespace Gridhold;

public sealed class UserTalent
{
    public int advancedLevel;

    /// <summary>The talent level of the last milestone taken.</summary>
    public int takeRewardLevel;

    /// <summary>The level of each track.</summary>
    public List<int> listTalentLevel = null!;

    public void InitData() => listTalentLevel = [0, 0, 0];

    /// <summary>Levels and rewards that the rank allows, whatever the file holds.</summary>
    public void Fit()
    {
        // More than anybody can reach, and little enough to count with.
        const int Highest = 10_000;
        advancedLevel = Math.Clamp(advancedLevel, 0, Highest);
        int least = advancedLevel * TalentUtil.SLOT_LEVELS;
        listTalentLevel = [.. (listTalentLevel ?? []).Concat([0, 0, 0]).Take(3).Select(level => Math.Clamp(level, least, least + TalentUtil.SLOT_LEVELS))];
        int start = advancedLevel * TalentUtil.RANK_LEVELS;
        takeRewardLevel = Math.Clamp(takeRewardLevel / TalentUtil.MILESTONE * TalentUtil.MILESTONE, start, start + (2 * TalentUtil.MILESTONE));
    }
}
