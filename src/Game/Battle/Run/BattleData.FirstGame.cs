/*
 * Sets up the opening battle with a fixed list of gears in place of the player's own.
 * InitFirstGame runs the shared steps for bonuses, base and battle, then fills listBattleGear and
 * gives each branch and its base gear the skills that FirstGameSkills finds.
 */
namespace Gridhold;

/// <summary>The opening battle: ten branch gears with nearly all they can do.</summary>
public static partial class BattleData
{
    private static readonly string[] firstGameGears =
    [
        "101_gatling_5_1", "101_gatling_5_2", "109_silo_5_1", "109_silo_5_2", "201_drone_5_1",
        "201_drone_5_2", "110_pulse_5_1", "110_pulse_5_2", "106_tesla_5_1", "106_tesla_5_2",
    ];

    /// <summary>
    /// Left out by FirstGameSkills, although their gears take part.
    /// </summary>
    private static readonly string[] firstGameHiddenSkills =
    [
        "skill_106_tesla_04_1", "skill_109_silo_01_1", "skill_109_silo_03_3", "skill_110_pulse_04_1",
        "skill_201_drone_5_1_01", "skill_101_gatling_01_1", "skill_101_gatling_01_2",
    ];

    public static void InitFirstGame()
    {
        GlobalBonusData.InitGlobalBattleBonus();
        InitBattleBaseData();
        InitBattleData();
        listBattleGear = [.. firstGameGears];
        dictGearSkill = [];
        foreach (string gearName in listBattleGear)
        {
            dictGearSkill[gearName] = FirstGameSkills(gearName);
            string baseName = GearUtil.GetBaseGearName(gearName);
            // Two branches can have the same base gear; its list is then made once and kept.
            if (!dictGearSkill.ContainsKey(baseName)) dictGearSkill[baseName] = FirstGameSkills(baseName);
        }
        InitRewardData();
        InitGearMerge();
        InitBattleStatsData();
        InitBattlePreview();
    }

    /// <summary>
    /// Does not ask for isAutoLoad, unlike InitSkillData, so skills that are otherwise a matter of
    /// choice are owned from the start.
    /// </summary>
    private static List<string> FirstGameSkills(string gearName) =>
    [
        .. GameData.AllSkill.Values
            .Where(skill => skill.targetGearName == gearName && !skill.isLaunchSpore && !firstGameHiddenSkills.Contains(skill.skillName))
            .Select(static skill => skill.skillName),
    ];
}
