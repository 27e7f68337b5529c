/*
 * Offers skills for the gear and for no gear, and keeps track of what was picked. FetchSkills
 * sorts all skills into two lists, from which FetchGearSkills offers those of the picked gear.
 * Select and Take hand a pick to SandboxBattleSystem, note it in a selected list and show it in a
 * second dropdown. These three must change together, so Clear empties them together.
 */
namespace Gridhold;

/// <summary>The skills of the sandbox: those of the gear on the field, and those of no gear.</summary>
public sealed partial class UIModeSandboxBattle
{
    /// <summary>
    /// Keeps whole skills, not names, because FetchGearSkills filters by targetGearName.
    /// </summary>
    private readonly List<SkillArgs> gearSkillNameList = [];
    private readonly List<string> baseSkillNameList = [];
    private readonly List<string> selectGearSkillList = [];
    private readonly List<string> selectBaseSkillList = [];

    private void FetchSkills()
    {
        gearSkillNameList.Clear();
        baseSkillNameList.Clear();
        foreach (SkillArgs skill in GameData.AllSkill.Values)
        {
            // A gear's auto-loaded skills are not offered, since SelectGear adds them itself.
            if (skill.targetGearName.Length == 0) baseSkillNameList.Add(skill.skillName);
            else if (skill is { isAutoLoad: false, isLaunchSpore: false }) gearSkillNameList.Add(skill);
        }
        dropDownSkillGeneric.Fill(baseSkillNameList);
    }

    /// <summary>A branch can also learn what its gear can.</summary>
    private void FetchGearSkills()
    {
        string baseName = GearUtil.GetBaseGearName(gearName);
        dropDownSkillGear.Fill(gearSkillNameList.Where(skill => skill.targetGearName == gearName || skill.targetGearName == baseName).Select(static skill => skill.skillName));
    }

    private void OnGearSkillSelect() => Select(dropDownSkillGear, selectGearSkillList, dropDownSkillGearClear);

    private void OnBaseSkillSelect() => Select(dropDownSkillGeneric, selectBaseSkillList, dropDownSkillGenericClear);

    private void OnGearSkillSelectAll()
    {
        // Take doesn't look for duplicates, so earlier picks must go first or they would count
        // twice.
        OnBtnClearGearSkill();
        foreach (string skillName in dropDownSkillGear.Options) Take(skillName, selectGearSkillList, dropDownSkillGearClear);
    }

    private void OnBtnClearGearSkill() => Clear(false, selectGearSkillList, dropDownSkillGearClear);

    private void OnBtnClearBaseSkill() => Clear(true, selectBaseSkillList, dropDownSkillGenericClear);

    private void Select(Dropdown offers, List<string> selected, Dropdown shown)
    {
        if (offers.Chosen() is not { } skillName) return;
        if (selected.Contains(skillName)) TipManager.Instance.OnTip("this skill is already selected");
        else Take(skillName, selected, shown);
    }

    private void Take(string skillName, List<string> selected, Dropdown shown)
    {
        SandboxBattleSystem.Instance.SelectSkill(gearName, skillName);
        selected.Add(skillName);
        shown.AddOptions([skillName]);
    }

    private static void Clear(bool isBase, List<string> selected, Dropdown shown)
    {
        // With isBase false this empties the lists of all gears, auto-loaded skills included;
        // SelectGear is what adds those again.
        SandboxBattleSystem.Instance.ClearSkill(isBase);
        shown.ClearOptions();
        selected.Clear();
    }
}
