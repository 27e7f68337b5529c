using System.Globalization;

namespace Gridhold;

/// <summary>What battles take from the collection.</summary>
public sealed partial class GearSystem
{
    private const float StarBonus = 0.05f;

    /// <summary>The team, and the gears that only battles know.</summary>
    public List<string> OnGetGearForBattle()
    {
        List<string> gears = [.. userGear.listEquipGear];
        if (GameData.AllGear.TryGetValue(GearType.BattleOnly, out Dictionary<string, GearArgs>? battleOnly)) gears.AddRange(battleOnly.Keys);
        return gears;
    }

    /// <summary>The skills of each gear of the team: those its level has unlocked, and all.</summary>
    public (Dictionary<string, List<string>> Unlocked, Dictionary<string, List<string>> All) OnGetGearSkillForBattle()
    {
        Dictionary<string, List<string>> unlocked = [];
        Dictionary<string, List<string>> all = [];
        foreach (string gearName in userGear.listEquipGear)
        {
            if (!userGear.dictGear.TryGetValue(gearName, out UserGearArgs? gear)) continue;
            unlocked[gearName] = [];
            all[gearName] = [];
            foreach (SkillArgs skill in GameData.AllSkill.Values)
            {
                if (skill.targetGearName != gearName || skill.isAutoLoad || skill.isLaunchSpore) continue;
                if (CheckSkillUnlock(skill.skillName, gear.level)) unlocked[gearName].Add(skill.skillName);
                all[gearName].Add(skill.skillName);
            }
        }
        return (unlocked, all);
    }

    /// <summary>The gear level at which a skill can be offered, by its place among the gear's skills.</summary>
    public int GetSkillUnlockLevel(string skillName)
    {
        switch (SkillIndex(skillName))
        {
            case 1: return 1;
            case 2: return 10;
            case 3: return 25;
            case 4: return 35;
            case 5: return 55;
            default:
                Log.Error($"技能名称解析错误: {skillName}");
                return 99;
        }
    }

    public bool CheckSkillUnlock(string skillName, int level) => GetSkillUnlockLevel(skillName) is var needed && (needed == 1 || (needed < 99 && level >= needed));

    /// <summary>Each star of a weapon makes its kind of damage stronger.</summary>
    public void GetGearStarDamageBonus()
    {
        foreach ((string gearName, UserGearArgs saved) in userGear.dictGear)
        {
            if (gearName[0] is not ('1' or '2') || !GameData.AllGear[GearType.Gear].TryGetValue(gearName, out GearArgs? gear)) continue;
            GlobalBonusData.battleDamageTypeBonus[gear.damageType].damageBonus += StarBonus * saved.star;
        }
    }

    /// <summary>
    /// How much more damage the team's weapons do than new ones, on average. The ship's own skills grow with it, or they
    /// would be worthless a few chapters on.
    /// </summary>
    public float GetTeamGrowth()
    {
        float[] growth =
        [
            .. from gear in userGear.listEquipGear
               where !GearUtil.IsSupport(gear) && userGear.dictGear.ContainsKey(gear)
               select (MetaFormula.GetGearDamage(gear, 1f, 1, userGear.dictGear[gear].level, 0) / MetaFormula.GetGearDamage(gear, 1f, 1, 1, 0)) - 1f,
        ];
        return growth.Length > 0 ? growth.Average() : 0f;
    }

    /// <summary>The share that support gears add to the health they give the base.</summary>
    public float GetGearStarHealthBonus() => StarBonus * GameData.AllGear[GearType.Gear].Keys.Count(GearUtil.IsSupport);

    private static int SkillIndex(string skillName)
    {
        string[] parts = skillName.Split('_');
        return parts.Length > 1 && int.TryParse(parts[^2], NumberStyles.None, CultureInfo.InvariantCulture, out int index) ? index : 0;
    }
}
