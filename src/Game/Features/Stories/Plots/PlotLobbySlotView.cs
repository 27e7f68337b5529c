/*
 * Fills one entry of the lobby's log: it picks the side by the speaker, picks the text by the kind
 * of line, and then fits its height to that text.
 */
namespace Gridhold;

/// <summary>A line of the log, with the speaker's face on the speaker's side.</summary>
public sealed class PlotLobbySlotView : Component
{
    private const float FramePadding = 60f;
    private const float LinePadding = 80f;

    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly SceneObject objFrame = null!;
    [Authored] private readonly SceneObject objAvatarLeft = null!;
    [Authored] private readonly SceneObject objAvatarRight = null!;
    [Authored] private readonly Label content = null!;
    [Authored] private readonly AvatarSlotView avatarSlotViewLeft = null!;
    [Authored] private readonly AvatarSlotView avatarSlotViewRight = null!;

    /// <param name="optionIndex">The answer that was given, if the line was a choice.</param>
    public void Init(PlotItem plotItem, int optionIndex)
    {
        bool isPlayer = plotItem.avatarNPC.Length == 0;
        objAvatarLeft.Active = !isPlayer;
        objAvatarRight.Active = isPlayer;
        AvatarData avatar = GameData.allAvatar.dictAvatarData[isPlayer ? GameData.userData.userProfile.userAvatar! : plotItem.avatarNPC];
        // Both sides get the same avatar, since only the active one is seen.
        avatarSlotViewLeft.InitStatic(avatar);
        avatarSlotViewRight.InitStatic(avatar);
        // An index of 1 takes the first answer and any other number the second. Lines that are no
        // choice ignore the index.
        content.Text = LocalizationUtility.GetPlotLocalization(plotItem.dialogType != PlotLobbyDialogType.Option
            ? plotItem.dialogKey
            : optionIndex == 1 ? plotItem.optionKey1 : plotItem.optionKey2);
        // It has to follow the text, because the height is measured from it. A text 100 high gives
        // a frame of 160 and a line of 180, which leaves 20 between frames.
        Resize();
        objMain.LocalScale = Vector2.Zero;
        objMain.TweenScale(1f, 0.25f).SetRealTime();
    }

    private void Resize()
    {
        float height = content.PreferredHeight;
        content.Object.Rect!.Height = height;
        objFrame.Rect!.Height = height + FramePadding;
        Object.Rect!.Height = height + LinePadding;
    }
}
