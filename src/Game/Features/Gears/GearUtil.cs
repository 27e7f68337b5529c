namespace Gridhold;

/// <summary>Names, icons and texts of gears and their skills.</summary>
public static class GearUtil
{
    private const string BranchMark = "_5_";
    private const string AttributeMark = "_attr_";
    private const string ShardHead = "item_shard_";

    /// <summary>The gear a branch grew from; any other name is its own.</summary>
    public static string GetBaseGearName(string gearName)
    {
        int branch = gearName.IndexOf(BranchMark, StringComparison.Ordinal);
        return branch < 0 ? gearName : gearName[..branch];
    }

    /// <summary>Branches, and the skills that belong to them.</summary>
    public static bool IsBranch(string name) => name.Contains(BranchMark, StringComparison.Ordinal);

    /// <summary>What a name stands for. Gears that only battles offer have numbers from 900 on.</summary>
    public static GearType TypeOf(string gearName) =>
        gearName.StartsWith("tile", StringComparison.Ordinal) ? GearType.Tile
        : gearName.StartsWith('9') ? GearType.BattleOnly
        : IsBranch(gearName) ? GearType.GearBranch : GearType.Gear;

    public static List<GearArgs> GetGears(Rarity rarity) => [.. GameData.allGear[GearType.Gear].Values.Where(gear => gear.rarity == rarity)];

    /// <summary>Shards of one gear of this rarity; none where no gear has it.</summary>
    public static RewardArgs? DrawShards(Rarity rarity, int num, Rng dice) =>
        GetGears(rarity) is { Count: > 0 } gears ? new() { reward = ConstantItem.SHARD_GEAR_HEAD + dice.Pick(gears).gearName, num = num } : null;

    /// <summary>Gears that help others instead of fighting have numbers from 300 on.</summary>
    public static bool IsSupport(string gearName) => gearName.StartsWith('3');

    public static string GetGearName(string gearName, bool isBranch) => LocalizationUtility.GetLocalizationMapping(GetGearNameKey(gearName, isBranch));

    /// <summary>Gears are named by their number, branches by that and their own two.</summary>
    public static string GetGearNameKey(string gearName, bool isBranch)
    {
        string[] parts = gearName.Split('_');
        return "mapping/gear/mapping_gear_" + (isBranch ? $"{parts[0]}_{parts[^2]}_{parts[^1]}" : parts[0]);
    }

    /// <summary>One sentence on what a gear or branch does.</summary>
    public static string GetGearInfoKey(string gearName) => "gear/gear_info_" + gearName;

    /// <summary>The icon of an attribute, by the key of its name.</summary>
    public static string GetAttributeIcon(string key)
    {
        int attribute = key.LastIndexOf(AttributeMark, StringComparison.Ordinal);
        return "shared_attribute_" + (attribute < 0 ? key[(key.LastIndexOf('/') + 1)..] : key[(attribute + AttributeMark.Length)..]);
    }

    public static Vector2 GetGearIconLocalScale(GearShape shape) => new(shape == GearShape.Solo ? 0.7f : 1f);

    public static float GetGearIconMultiplier(GearShape shape) => shape == GearShape.Solo ? 2f : 1.5f;

    public static string GetGearIconNameFromShard(string shardName)
    {
        if (shardName.StartsWith(ShardHead, StringComparison.Ordinal)) return shardName[ShardHead.Length..] + "_1";
        Log.Error($"=== GearUtil :: shardName is not valid: {shardName} ===");
        return "";
    }

    /// <summary>The upgrade chain that a skill stands in: its texts in order, and its length.</summary>
    public static void GetSkillStar(string skillName, out List<string> skillInfoList, out int maxStar)
    {
        skillInfoList = [];
        maxStar = 1;
        if (!GameData.allSkill.TryGetValue(skillName, out SkillArgs? current))
        {
            Log.Error($"No skill is named {skillName}");
            return;
        }
        List<SkillArgs> chain = GetSkillChain(current, out _);
        maxStar = Math.Max(1, chain.Count);
        foreach (SkillArgs skill in chain) skillInfoList.Add(skill.displayInfo);
    }

    /// <summary>The skills of one gear that replace each other, first to last, and the place of the given one.</summary>
    public static List<SkillArgs> GetSkillChain(SkillArgs current, out int index)
    {
        index = 0;
        List<SkillArgs> chain = [current];
        List<SkillArgs> candidates = [.. GameData.allSkill.Values.Where(skill =>
            skill.targetGearName == current.targetGearName && !skill.isAutoLoad && !skill.isLaunchSpore)];
        if (candidates.Count == 0) return candidates;
        string before = current.skillNameToRemove;
        while (before.Length > 0 && GameData.allSkill.TryGetValue(before, out SkillArgs? skill)
            && !skill.isAutoLoad && !skill.isLaunchSpore && !chain.Contains(skill))
        {
            chain.Insert(0, skill);
            index++;
            before = skill.skillNameToRemove;
        }
        while (candidates.Find(skill => skill.skillNameToRemove == chain[^1].skillName) is { } next && !chain.Contains(next)) chain.Add(next);
        return chain;
    }

    public static string GetGearSkillText(SkillArgs skillArgs)
    {
        if (!IsBasicSkill(skillArgs.skillName)) return LocalizationUtility.GetLocalization(skillArgs.displayInfo);
        string value = skillArgs.baseValueType == ValueType.Rate
            ? MathF.Round(skillArgs.baseSkillValue * 100f, 1).ToString(Localizer.Numbers) + "%"
            : skillArgs.baseSkillValue.ToString(Localizer.Numbers);
        return LocalizationUtility.GetLocalization(skillArgs.displayInfo,
            value,
            LocalizationUtility.GetLocalizationMapping("mapping/attr/mapping_attr_" + Utility.ConvertCamelToSnake(skillArgs.attributeType.ToString())),
            LocalizationUtility.GetLocalizationMapping(
                "mapping/damage_type/mapping_damage_type_" + skillArgs.damageType.ToString().ToLowerInvariant()));
    }

    public static string GetSkillIconName(string skillName)
    {
        if (IsBasicSkill(skillName)) return Stem(skillName) + "_1";
        return IsBranch(skillName) ? skillName : Stem(skillName);
    }

    public static string GetBattleSkillIconName(string skillName)
    {
        if (IsBasicSkill(skillName)) return Stem(skillName) + "_1";
        string target = GameData.allSkill.TryGetValue(skillName, out SkillArgs? skill) ? skill.targetGearName : "";
        return IsBranch(target) ? "gear_" + target : $"gear_{target}_1";
    }

    /// <summary>Tiles of three cells are paid with an ad.</summary>
    public static bool isAdShape(GearShape shape) => shape is GearShape.Ver3 or GearShape.Hor3 or GearShape.CTopLeft1
        or GearShape.CBottomRight1 or GearShape.CTopRight1 or GearShape.CBottomLeft1;

    public static string GetGearAttackSpeedLocalization(float value) => LocalizationUtility.GetLocalization(value switch
    {
        <= 0.25f => "page/gear/page_gear_very_slow",
        <= 1f => "page/gear/page_gear_slow",
        <= 5f => "page/gear/page_gear_normal",
        <= 10f => "page/gear/page_gear_fast",
        _ => "page/gear/page_gear_very_fast",
    });

    public static string GetGearAttackRangeLocalization(float value) => LocalizationUtility.GetLocalization(value switch
    {
        <= 10f => "page/gear/page_gear_near",
        <= 15f => "page/gear/page_gear_medium",
        _ => "page/gear/page_gear_far",
    });

    private static bool IsBasicSkill(string skillName) => skillName.Contains("basic", StringComparison.Ordinal);

    private static string Stem(string skillName) => skillName.LastIndexOf('_') is > 0 and int last ? skillName[..last] : skillName;
}
