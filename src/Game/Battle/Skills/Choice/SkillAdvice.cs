namespace Gridhold;

/// <summary>What a skill is worth to this ship right now: the share of its damage that the skill raises, times by how much.</summary>
public static class SkillAdvice
{
    /// <summary>Below it the ship needs repair more than anything.</summary>
    public const float LOW_HEALTH = 0.5f;

    /// <summary>What one more step usually adds to a gear's damage.</summary>
    private const float GEAR_GAIN = 0.3f;

    /// <summary>What a step that helps a support gear's neighbors usually adds to the whole ship's.</summary>
    private const float NEIGHBOR_GAIN = 0.05f;

    public static float Worth(string skillName)
    {
        if (!GameData.allSkill.TryGetValue(skillName, out SkillArgs? skill)) return 0f;
        if (skill.targetGearName.Length > 0)
        {
            string gearName = GearUtil.GetBaseGearName(skill.targetGearName);
            if (!GearUtil.IsSupport(gearName)) return GEAR_GAIN * DamageShare(gearName);
            // Some steps only make the ship tougher.
            return skill.bagSkillName == (GameData.allSkill.GetValueOrDefault(skill.skillNameToRemove)?.bagSkillName ?? "") ? 0f : NEIGHBOR_GAIN;
        }
        return skill.baseSkillType switch
        {
            BaseSkillType.GainBaseHealth => BaseControl.Exists && BaseControl.Instance.BaseObject?.GetHealthPercent() < LOW_HEALTH ? 1f : 0f,
            BaseSkillType.GearDamageBonus or BaseSkillType.GearSpeedBonus => skill.baseSkillValue,
            BaseSkillType.GlobalBonus => skill.baseSkillValue * GameData.allGear[GearType.Gear].Values
                .Where(gear => gear.damageType == skill.damageType).Sum(static gear => DamageShare(gear.gearName)),
            _ => 0f,
        };
    }

    /// <summary>A gear and its branches share an entry of the damage panel.</summary>
    private static float DamageShare(string gearName) =>
        BattleData.damageStatsArgs.Value.listDamageStats.Find(entry => entry.damageStatsName == gearName + "_1")?.damagePercent ?? 0f;
}
