using System.Globalization;

namespace Gridhold;

/// <summary>The names of the ranks, and the skill that each of them brings.</summary>
public static class TalentUtil
{
    /// <summary>The first rank brings scrap for the start of battles; from the second on these come round and round.</summary>
    public static readonly TalentSkillType[] talentSkillType =
    [
        TalentSkillType.CoinToken, TalentSkillType.ThermalDamage, TalentSkillType.CryoDamage, TalentSkillType.PhysicalDamage, TalentSkillType.TavernCount,
        TalentSkillType.CoinToken, TalentSkillType.ElectroDamage, TalentSkillType.BiochemicalDamage, TalentSkillType.AllDamage, TalentSkillType.EnergyLimit,
    ];

    /// <summary>Levels of one talent in a rank.</summary>
    public const int SLOT_LEVELS = 10;

    /// <summary>Levels of all three.</summary>
    public const int RANK_LEVELS = 30;

    /// <summary>Talent levels from one milestone to the next.</summary>
    public const int MILESTONE = 10;

    public static TalentSkillType GetSkillType(int advancedLevel) =>
        advancedLevel == 0 ? TalentSkillType.BattleStartToken : talentSkillType[(advancedLevel - 1) % talentSkillType.Length];

    public static TalentSkillData GetTalentSkill(int advancedLevel) => GameData.allTalentSkill.dictTalentSkillData[GetSkillType(advancedLevel)];

    /// <summary>The number of the title, which lasts for twenty ranks.</summary>
    public static int GetRankName(int advancedLevel) => advancedLevel == EventNameTalent.TALENT_MAX_ADVANCED_LEVEL
        ? EventNameTalent.TALENT_RANK_COUNT - 1
        : (advancedLevel + EventNameTalent.TALENT_RANK_LEVEL - 1) / EventNameTalent.TALENT_RANK_LEVEL;

    public static string GetRankShowName(int advancedLevel)
    {
        string title = GetTitle(GetRankName(advancedLevel));
        if (advancedLevel is 0 or EventNameTalent.TALENT_MAX_ADVANCED_LEVEL) return title;
        int half = EventNameTalent.TALENT_RANK_LEVEL / 2;
        (int part, int step) = Math.DivRem((advancedLevel - 1) % EventNameTalent.TALENT_RANK_LEVEL, half);
        return string.Create(CultureInfo.InvariantCulture, $"{title} {part + 1}-{step + 1}");
    }

    /// <summary>Whoever goes on beyond the last title keeps it.</summary>
    public static string GetTitle(int rankName) => LocalizationUtility.GetLocalization("talent/rank/talent_rank_" + Known(rankName));

    public static string GetRankIcon(int rankName) => "talent_" + Known(rankName);

    /// <summary>A bonus as the player reads it: shares in percent, everything else as a number.</summary>
    public static string GetValueText(TalentSkillData skill) =>
        skill.value < 1f ? Percent(skill.value) : string.Create(CultureInfo.InvariantCulture, $"+{skill.value:F0}");

    /// <summary>What a talent gives: health for the base, damage of all gears, strength of the ship's skills.</summary>
    public static string GetAdditionText(int slotIndex, float value) => slotIndex switch
    {
        0 => value.ToString("F0", CultureInfo.InvariantCulture),
        1 => (value * 100f).ToString(value > 0f ? "F1" : "F0", Localizer.Numbers) + "%",
        2 => (value * 100f).ToString("F0", CultureInfo.InvariantCulture) + "%",
        _ => "",
    };

    private static string Percent(float share) => string.Create(Localizer.Numbers, $"+{share * 100f:0.#}%");

    private static string Known(int rankName) => Math.Min(rankName, EventNameTalent.TALENT_RANK_COUNT - 1).ToString(CultureInfo.InvariantCulture);
}
