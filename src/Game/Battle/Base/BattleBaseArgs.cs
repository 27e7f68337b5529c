namespace Gridhold;

/// <summary>A row of "battle_base_data": one skin of the base, with its mana and active skills.</summary>
public sealed class BattleBaseArgs
{
    [SpriteRef("pic_")]
    public string baseName = "";

    [TextRef]
    public string baseDisplayName = "";

    public int baseMana;

    [Ref(typeof(ActiveSkillArgs))]
    public List<string> listActiveSkill = [];

    public string activeSkillName = "";

    [Ref(typeof(ItemData))]
    public string unlockItemName = "";

    public int unlockCost;

    public void Init() => listActiveSkill = ListAssetsParser.ParseListedString(activeSkillName);
}
