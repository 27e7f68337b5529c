/*
 * Fills one bubble with a face and a text and lets it grow; PlotBattleBubbleView shrinks it again
 * through OnHide.
 */
namespace Gridhold;

/// <summary>What someone calls out during a fight.</summary>
public sealed class PlotBattleBubbleSlotView : Component
{
    private const float Seconds = 0.25f;

    [Authored] private readonly Label text = null!;
    [Authored] private readonly Image imgAvatar = null!;
    [Authored] private readonly SceneObject transMain = null!;

    public void Init(string avatarName, string dialogKey)
    {
        // An empty name stands for the player, whose own avatar is shown.
        GameAssetsManager.Instance.AssignIcon(avatarName.Length > 0 ? avatarName : GameData.userData.userProfile.userAvatar!, imgAvatar);
        text.Text = LocalizationUtility.GetPlotLocalization(dialogKey);
        transMain.LocalScale = Vector2.Zero;
        transMain.TweenScale(1f, Seconds);
    }

    /// <summary>
    /// This only shrinks the bubble; the object stays until the next remark clears the content.
    /// </summary>
    public void OnHide() => transMain.TweenScale(0f, Seconds);
}
