namespace Gridhold;

public sealed class UserTalent
{
    public int advancedLevel;

    /// <summary>Milestone rewards taken so far.</summary>
    public int takeRewardLevel;

    /// <summary>The level of each track.</summary>
    public List<int> listTalentLevel = null!;

    public void InitData() => listTalentLevel = [0, 0, 0];
}
