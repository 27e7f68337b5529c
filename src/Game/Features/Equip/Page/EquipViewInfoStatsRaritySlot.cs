/*
 * Fills one skill row in the details, locked or unlocked by comparing the item's rarity with that
 * of the skill.
 */
namespace Gridhold;

/// <summary>A skill of an item, and the rarity that unlocks it.</summary>
public sealed class EquipViewInfoStatsRaritySlot : Component
{
    [Authored] private readonly Image imgNode = null!;
    [Authored] private readonly Image imgLock = null!;
    [Authored] private readonly Label textSkill = null!;

    public void Init(string skillName, int rarity)
    {
        textSkill.Text = skillName;
        imgNode.Object.Active = imgLock.Object.Active = false;
        // A skill without data keeps its raw name and shows neither picture.
        if (!GameData.allEquipSkill.TryGetValue(skillName, out EquipSkillArgs? skill)) return;
        // An item of exactly the skill's rarity has it unlocked.
        bool isLocked = rarity < (int)skill.rarity;
        Image shown = isLocked ? imgLock : imgNode;
        shown.Object.Active = true;
        textSkill.Text = LocalizationUtility.GetLocalization(skill.displayName);
        GameAssetsManager.Instance.AssignSpriteUI($"ui_equip_rarity_{(isLocked ? "lock" : "node")}_{skill.rarity.ToString().ToLowerInvariant()}", shown);
    }
}
