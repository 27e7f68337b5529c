namespace Gridhold;

/// <summary>What a pawn's skill does, and from which star on it does more.</summary>
public sealed class PawnSkillInfo : Component
{
    [Authored] private readonly Label textSkillName = null!;
    [Authored] private readonly List<SceneObject> objLock = [];
    [Authored] private readonly List<Label> textInfoLock = [];

    public void Init(string skillName, IReadOnlyList<int> lockStar, int currentStar)
    {
        textSkillName.Text = LocalizationUtility.GetLocalization(GameData.AllUnitAbility[skillName].displayName);
        for (int i = 0; i < objLock.Count; i++)
        {
            objLock[i].Active = currentStar < lockStar[i];
            if (!objLock[i].Active) textInfoLock[i].Text = "";
        }
    }

    private void OnClickClose() => Object.Active = false;
}
