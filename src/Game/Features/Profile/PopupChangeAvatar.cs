/*
 * Lists the player avatars as slots to choose from. A clicked slot has the popup clear all marks,
 * gives its name to ProfileSystem and marks itself; OnConfirm passes OnClose along as the
 * callback.
 */
namespace Gridhold;

public sealed class PopupChangeAvatarArgs : PopupArgs;

/// <summary>All faces that a player can take.</summary>
public sealed class PopupChangeAvatar : PopupBase
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly AvatarSlotView templateAvatarSlot = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        ProfileSystem.Instance.ResetSelected();
        // Slots from an earlier opening would otherwise stay beside the new ones.
        container.DestroyChildren();
        foreach (AvatarData avatar in GameData.allAvatar.GetPlayerAvatarList()) templateAvatarSlot.Clone(container).Init(avatar, this);
    }

    public void OnResetSelected()
    {
        foreach (AvatarSlotView slot in container.GetComponentsInChildren<AvatarSlotView>()) slot.ResetSelected();
    }

    private void OnConfirm() => ProfileSystem.Instance.SetUserAvatar(OnClose);
}
