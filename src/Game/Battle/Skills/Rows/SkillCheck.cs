/*
 * Reports faults in the skill table through the callback given to Run. A pass over the rows checks
 * names and icons, leaving out skills that are never offered; then GameData.allSkill is checked as
 * a whole, for names that must exist and for a sufficient stock of base skills.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What the game relies on in the table of skills: names that tell their place, icons, and always enough to offer.</summary>
internal sealed class SkillCheck : ContentCheck
{
    private static readonly string[] fixedNames =
    [
        "skill_101_gatling_01_1", "skill_basic_health_1", "skill_basic_health_2", "skill_basic_health_3", "skill_basic_mana_1", "skill_basic_mana_2",
    ];

    public override int Order => 21;

    public override void Run(Action<string> fault)
    {
        foreach (ContentRow row in RowSets.Rows(typeof(SkillArgs)))
        {
            var skill = (SkillArgs)row.Row;
            if (skill.isAutoLoad || skill.isLaunchSpore) continue;
            string place = $"{row.File}({row.Line}): {row.Key}";
            bool isBasic = skill.targetGearName.Length == 0;
            if (isBasic != skill.skillName.Contains("basic", StringComparison.Ordinal)) fault($"{place}: only skills without a gear are called \"basic\"");
            else if (!isBasic && !HasIndex(skill.skillName)) fault($"{place}: the number before the last tells when it is unlocked, from 1 to 5");
            string icon = "icon_" + GearUtil.GetSkillIconName(skill.skillName);
            if (!Sprites.Exists(icon)) fault($"{place}: there is no sprite {icon}");
        }
        Dictionary<string, SkillArgs> all = GameData.allSkill;
        foreach (string name in fixedNames.Where(name => !all.ContainsKey(name))) fault($"content/tables/skill_data.csv(1): {name} is missing");
        // Counts what cannot run out: a repeatable skill stays in the pool after TakeBasicSkill,
        // and one that replaces no other passes IsAvailable at any time. Health, mana and shop
        // skills do not count towards the three.
        int always = all.Values.Count(static skill => skill is { targetGearName: "", isRepeatable: true, skillNameToRemove: "" }
            && skill.baseSkillType is not (BaseSkillType.GainBaseHealth or BaseSkillType.GainBaseMana)
            && !BattleSkillManager.IsForShop(skill.baseSkillType));
        if (always < 3) fault("content/tables/skill_data.csv(1): three base skills must always be left to offer");
    }

    /// <summary>
    /// In skill_101_gatling_01_1 the last part but one is 01, which reads as 1 and passes; 06 would
    /// fail. NumberStyles.None refuses signs and spaces.
    /// </summary>
    private static bool HasIndex(string skillName) =>
        skillName.Split('_') is { Length: > 2 } parts && int.TryParse(parts[^2], NumberStyles.None, CultureInfo.InvariantCulture, out int index) && index is >= 1 and <= 5;
}
