namespace Gridhold;

/// <summary>A face in its frame.</summary>
public sealed class AvatarSlotView : Component
{
    [Authored] private readonly Image iconAvatar = null!;
    [Authored] private readonly Image iconFrame = null!;

    /// <summary>Shows someone, in the frame that the player wears.</summary>
    public void InitStatic(AvatarData avatarData)
    {
        GameAssetsManager.Instance.AssignIcon(avatarData.avatarName, iconAvatar);
        GameAssetsManager.Instance.AssignSpriteUI("ui_" + GameData.userData.userProfile.userFrame, iconFrame);
    }
}
