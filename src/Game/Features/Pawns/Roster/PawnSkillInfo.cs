namespace Gridhold;

/// <summary>What a pawn's skills do, and the stars that open them.</summary>
public sealed class PawnSkillInfo : Component
{
    [Authored] private readonly List<Label> textInfo = [];
    [Authored] private readonly List<SceneObject> objLock = [];
    [Authored] private readonly List<Label> textInfoLock = [];

    /// <param name="skillName">A pawn may have fewer skills than places for them.</param>
    public void Init(IReadOnlyList<string> skillName, IReadOnlyList<int> lockStar, int currentStar)
    {
        for (int i = 0; i < textInfo.Count; i++)
        {
            textInfo[i].Text = i < skillName.Count ? Describe(GameData.AllUnitAbility[skillName[i]]) : LocalizationUtility.GetLocalization("page/pawn/skill");
            objLock[i].Active = currentStar < lockStar[i];
            textInfoLock[i].Text = objLock[i].Active ? LocalizationUtility.GetLocalization("dynamic/star_x", $"{lockStar[i]}") : "";
        }
    }

    private static string Describe(AbilityArg skill) =>
        $"{LocalizationUtility.GetLocalization(skill.displayName)}\n{LocalizationUtility.GetLocalization(skill.contentKey)}";

    private void OnClickClose() => Object.Active = false;
}
