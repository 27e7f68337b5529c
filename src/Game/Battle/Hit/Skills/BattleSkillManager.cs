namespace Gridhold;

/// <summary>The skills of a run: offered at each level, applied when chosen.</summary>
public sealed class BattleSkillManager : Component
{
    public void OnOpenSkillSelect() { }

    public void SetBasicSkill(SkillArgs args) { }
}
