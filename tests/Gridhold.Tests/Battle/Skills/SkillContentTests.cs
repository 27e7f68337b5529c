/*
 * Checks the rows of the skill table against rules on what a choice must offer. The constructor
 * loads the table through the CSV loader before each test. Both tests then reduce a row to its
 * effect keys with Effects and judge only those keys.
 */
namespace Gridhold.Tests;

/// <summary>What the choices of a battle are worth.</summary>
public sealed class SkillContentTests : GameTest
{
    private readonly SkillArgs[] skills;

    public SkillContentTests()
    {
        new SceneObject("[CSV]").AddComponent<CSVLoader>();
        skills = [.. Await(CSVLoader.Instance.LoadCSV("skill_data", static (SkillArgs row) => row.skillName)).Values];
    }

    [Fact]
    public void The_first_choice_for_each_gear_is_more_than_a_number()
    {
        foreach (SkillArgs skill in skills.Where(static skill => skill.skillName.EndsWith("_01_1", StringComparison.Ordinal) && skill is { isLaunchSpore: false, isAutoLoad: false }))
        {
            // A row without any key fails as well, because Any is false for an empty array.
            if (!GearUtil.IsBranch(skill.targetGearName)) Assert.True(Effects(skill).Any(static effect => !effect.StartsWith("modifer_", StringComparison.Ordinal)), skill.skillName);
        }
    }

    [Fact]
    public void The_second_skill_of_a_branch_keeps_what_the_first_gave()
    {
        foreach (SkillArgs skill in skills.Where(static skill => GearUtil.IsBranch(skill.skillName) && skill.skillNameToRemove.Length > 0))
        {
            SkillArgs before = skills.Single(other => other.skillName == skill.skillNameToRemove);
            // Keys a, b followed by a, b, c pass; followed by a, c they leave b over and fail.
            Assert.True(!Effects(before).Except(Effects(skill)).Any(), skill.skillName);
        }
    }

    /// <summary>
    /// A field that itself holds several keys joined by &amp; is flattened by the single split, and
    /// null or empty fields drop out.
    /// </summary>
    private static string[] Effects(SkillArgs skill) =>
    [
        .. $"{skill.hitTriggerName}&{skill.hitZoneName}&{skill.hitStatusName}&{skill.hitRelaunchName}&{skill.hitAuraName}&{skill.hitSurroundName}&{skill._battleEffectKeys}&{skill.sporeName}&{skill.modiferName}&{skill.launchModiferName}&{skill.summonModifierName}&{skill.launchSporeName}&{skill.bagSkillName}"
            .Split('&', StringSplitOptions.RemoveEmptyEntries),
    ];
}
