namespace Gridhold;

public sealed class UserTalent
{
    public int advancedLevel;

    /// <summary>Milestone rewards taken so far.</summary>
    public int takeRewardLevel;

    /// <summary>The level of each track.</summary>
    public List<int> listTalentLevel = null!;

    public void InitData() => listTalentLevel = [0, 0, 0];

    /// <summary>One level for each track, whatever the file holds.</summary>
    public void Fit()
    {
        // More than anybody can reach, and little enough to count with.
        const int Highest = 100_000;
        listTalentLevel = [.. listTalentLevel.Concat([0, 0, 0]).Take(3).Select(static level => Math.Clamp(level, 0, Highest))];
        advancedLevel = Math.Clamp(advancedLevel, 0, Highest);
    }
}
