/*
 * Shows what the level just reached allows, in the same form as a column of ExploreLevelInfoView.
 */
namespace Gridhold;

/// <summary>The player has reached a new explore level.</summary>
public sealed class PopupExploreLevelup : PopupBase
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textDailyLimit = null!;
    [Authored] private readonly Label textMaxCount = null!;
    [Authored] private readonly SceneObject transDifficulty = null!;
    [Authored] private readonly Image iconTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // The level comes from the player's data: AddExp has already raised it when CheckLevelUp
        // opens this popup.
        ExploreLevelInfoView.Show(GameData.userData.userExplore.exploreLevel, textLevel, textDailyLimit, textMaxCount, transDifficulty, iconTemplate);
    }
}
