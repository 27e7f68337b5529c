namespace Gridhold;

/// <summary>Tiles of the skills a run has brought. A tap explains one. What a gear has by itself isn't listed.</summary>
internal static class BattleSkillTiles
{
    public static int Fill(IEnumerable<string> skillNames, ItemViewSlot template, SceneObject parent)
    {
        int count = 0;
        foreach (string skillName in skillNames)
        {
            if (GearRows.Skill(skillName) is not { isAutoLoad: false, isLaunchSpore: false } skill) continue;
            template.Clone(parent).Init(new ItemViewSlotArgs
            {
                itemName = skillName,
                rarity = skill.rarity,
                canClick = true,
                itemInfoType = ItemInfoType.Skill,
            });
            count++;
        }
        return count;
    }
}
