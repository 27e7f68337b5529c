namespace Gridhold;

/// <summary>The player's gears, and what of them goes into battles.</summary>
public sealed partial class GearSystem : Singleton<GearSystem>
{
    public Task Init() => Task.CompletedTask;

    private static UserGear UserGear => GameData.userData.userGear;

    /// <summary>The team, and the gears that only battles know.</summary>
    public List<string> OnGetGearForBattle()
    {
        List<string> gears = [.. UserGear.listEquipGear];
        if (GameData.AllGear.TryGetValue(GearType.BattleOnly, out Dictionary<string, GearArgs>? battleOnly)) gears.AddRange(battleOnly.Keys);
        return gears;
    }

    /// <summary>The skills of each gear of the team: those its level has unlocked, and all.</summary>
    public (Dictionary<string, List<string>> Unlocked, Dictionary<string, List<string>> All) OnGetGearSkillForBattle()
    {
        Dictionary<string, List<string>> unlocked = [];
        Dictionary<string, List<string>> all = [];
        foreach (string gearName in UserGear.listEquipGear)
        {
            if (!UserGear.dictGear.TryGetValue(gearName, out UserGearArgs? gear)) continue;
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
        string[] parts = skillName.Split('_');
        int index = parts.Length > 1 && int.TryParse(parts[^2], out int number) ? number : 0;
        switch (index)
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

    /// <summary>The share that support gears add to the health they give the base.</summary>
    public float GetGearStarHealthBonus() => 0.05f * GameData.AllGear[GearType.Gear].Keys.Count(static name => name.StartsWith('3'));

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
