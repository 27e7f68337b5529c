/*
 * Adds an image line to the lobby's log, with its sprite and its text, and lets it grow into
 * place.
 */
namespace Gridhold;

/// <summary>A picture in the log, with its few words.</summary>
public sealed class PlotLobbyPictureView : Component
{
    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly Image imgPicture = null!;
    [Authored] private readonly Label content = null!;

    public void Init(PlotItem item)
    {
        GameAssetsManager.Instance.AssignSpriteUI(item.picture, imgPicture);
        content.Text = LocalizationUtility.GetPlotLocalization(item.dialogKey);
        objMain.LocalScale = Vector2.Zero;
        // Real time keeps the growth independent of the game's speed.
        objMain.TweenScale(1f, 0.4f).SetEase(Ease.OutBack).SetRealTime();
    }
}
