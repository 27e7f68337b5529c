/*
 * Fills two columns, one for the player's present explore level and one for the level after it.
 * OnOpen reads the level afresh and sends both columns through the static Show, which
 * PopupExploreLevelup also uses for its single column.
 */
namespace Gridhold;

/// <summary>What the next explore level will bring, beside what there is now.</summary>
public sealed class ExploreLevelInfoView : Component
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textNextLevel = null!;
    [Authored] private readonly Label textDailyLimit = null!;
    [Authored] private readonly Label textNextDailyLimit = null!;
    [Authored] private readonly Label textMaxCount = null!;
    [Authored] private readonly Label textNextMaxCount = null!;
    [Authored] private readonly SceneObject transDifficulty = null!;
    [Authored] private readonly SceneObject transNextDifficulty = null!;
    [Authored] private readonly Image iconTemplate = null!;

    /// <summary>Fills the column of one level.</summary>
    internal static void Show(int level, Label textLevel, Label textDailyLimit, Label textMaxCount, SceneObject transDifficulty, Image iconTemplate)
    {
        textLevel.SetNumber(level);
        textDailyLimit.SetNumber(ExploreSystem.Instance.GetExploreDailyLimit(level));
        textMaxCount.SetNumber(ExploreSystem.Instance.GetMaxEventNum(level));
        // Icons from an earlier opening go first, or they would pile up.
        transDifficulty.DestroyChildren();
        // Difficulties with a rate of 0 get no icon: level 1 shows D alone, level 2 shows D and C.
        foreach (ExploreDifficulty difficulty in ExploreSystem.Instance.GetDifficultyList(level)) ExploreNodeView.AssignIcon(difficulty, iconTemplate.Clone(transDifficulty));
    }

    public void OnOpen()
    {
        Object.Active = true;
        int level = GameData.userData.userExplore.exploreLevel;
        Show(level, textLevel, textDailyLimit, textMaxCount, transDifficulty, iconTemplate);
        // The rules stop at level 10, so there this column says 11 but repeats the 4 refreshes and
        // 10 nodes of level 10.
        Show(level + 1, textNextLevel, textNextDailyLimit, textNextMaxCount, transNextDifficulty, iconTemplate);
    }

    private void OnClose() => Object.Active = false;
}
