/*
 * Pairs the localized text of a step with a GearStar row that shows maxStar places and lights the
 * first star of them.
 */
namespace Gridhold;

/// <summary>One step of a skill.</summary>
public sealed class GearSkillInfoSlot : Component
{
    [Authored] private readonly GearStar gearStar = null!;
    [Authored] private readonly Label textSkillInfo = null!;

    public void Init(string skillInfo, int star, int maxStar)
    {
        textSkillInfo.Text = LocalizationUtility.GetLocalization(skillInfo);
        gearStar.Init(star, maxStar);
    }
}
