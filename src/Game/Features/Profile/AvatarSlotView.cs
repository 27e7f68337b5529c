/*
 * Draws a face inside the frame that the player wears now. Init is for slots in PopupChangeAvatar,
 * which can be marked, locked and clicked; InitStatic alone gives a picture to look at.
 */
namespace Gridhold;

/// <summary>A face in the frame that the player wears: to look at, or to choose.</summary>
public sealed class AvatarSlotView : Component
{
    [Authored] private readonly Image iconAvatar = null!;
    [Authored] private readonly Image iconFrame = null!;
    /// <summary>
    /// Null in layouts that only show a face. Init, ResetSelected and OnClick need it, InitStatic
    /// doesn't.
    /// </summary>
    [Authored] private readonly SceneObject? objSelected = null;
    [Authored] private readonly SceneObject? objLock = null;

    private AvatarData avatarData = new();
    private PopupChangeAvatar? instance;

    /// <summary>One of the faces that the popup offers.</summary>
    public void Init(AvatarData avatarData, PopupChangeAvatar instance)
    {
        this.instance = instance;
        InitStatic(avatarData);
        objSelected!.Active = GameData.userData.userProfile.userAvatar == avatarData.avatarName;
        objLock!.Active = !AvatarSystem.Instance.IsAvatarUnlocked(avatarData.avatarName);
    }

    /// <summary>
    /// Leaves instance unset, so a slot filled only by this must not receive clicks.
    /// </summary>
    public void InitStatic(AvatarData avatarData)
    {
        this.avatarData = avatarData;
        GameAssetsManager.Instance.AssignIcon(avatarData.avatarName, iconAvatar);
        GameAssetsManager.Instance.AssignSpriteUI("ui_" + GameData.userData.userProfile.userFrame, iconFrame);
    }

    public void ResetSelected() => objSelected!.Active = false;

    private void OnClick()
    {
        // Clears every slot of the popup, this one included, before it is marked below.
        instance!.OnResetSelected();
        ProfileSystem.Instance.OnSelectAvatar(avatarData.avatarName);
        objSelected!.Active = true;
    }
}
