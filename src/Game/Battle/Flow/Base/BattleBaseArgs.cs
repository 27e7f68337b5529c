namespace Gridhold;

/// <summary>A row of "battle_base_data": one skin of the base, with its mana and active skills.</summary>
public sealed class BattleBaseArgs
{
    public string baseName = "";
    public string baseDisplayName = "";
    public int baseMana;
    public List<string> listActiveSkill = [];
    public string activeSkillName = "";
    public string unlockItemName = "";
    public int unlockCost;

    public void Init() => listActiveSkill = ListAssetsParser.ParseListedString(activeSkillName);
}
