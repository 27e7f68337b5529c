namespace Gridhold;

/// <summary>One active skill of the base and how far it has cooled down.</summary>
public sealed class BattleActiveSkillData
{
    public int skillIndex;
    public string activeSkillName = "";
    public float manaCost;
    public float cdCounter;
    public float cdMax;
}
