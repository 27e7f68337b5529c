namespace Gridhold;

/// <summary>Explains a skill: when the gear learns it, and what each step of it does.</summary>
public sealed class GearSkillInfo : Component
{
    [Authored] private readonly GearViewInfoSkill infoSkill = null!;
    [Authored] private readonly List<GearSkillInfoSlot> skillInfoSlotList = [];
    [Authored] private readonly Label textUnlockLevel = null!;
    [Authored] private readonly Label textDetail = null!;
    [Authored] private readonly SceneObject objTextDetail = null!;

    public void Init(string skillName, bool isLock)
    {
        infoSkill.Init(skillName);
        textUnlockLevel.Text = Condition(skillName);
        GearUtil.GetSkillStar(skillName, out List<string> steps, out int maxStar);
        bool isChain = maxStar >= 2;
        objTextDetail.Active = !isChain;
        if (!isChain && steps.Count > 0) textDetail.Text = LocalizationUtility.GetLocalization(steps[0]);
        for (int i = 0; i < skillInfoSlotList.Count; i++)
        {
            skillInfoSlotList[i].Object.Active = isChain && i < steps.Count;
            if (isChain && i < steps.Count) skillInfoSlotList[i].Init(steps[i], i + 1, maxStar);
        }
    }

    /// <summary>A gear's own skills wait for its level; those of a branch come with it, and the second branch needs its stars.</summary>
    private static string Condition(string skillName)
    {
        if (skillName.Contains("_5_2_", StringComparison.Ordinal)) return LocalizationUtility.GetLocalization("page/gear/page_gear_ultimate_locked");
        if (GearUtil.IsBranch(skillName)) return "";
        return LocalizationUtility.GetLocalization("generic/unlock_at") + " "
            + LocalizationUtility.GetDynamicLevelText(GearSystem.Instance.GetSkillUnlockLevel(skillName));
    }

    public void OnClose() => Object.Active = false;
}
