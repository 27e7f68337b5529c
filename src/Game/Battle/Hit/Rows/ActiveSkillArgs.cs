namespace Gridhold;

/// <summary>A row of "active_skill_data".</summary>
public sealed class ActiveSkillArgs
{
    public string activeSkillName = "";
}
