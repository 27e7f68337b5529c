/*
 * Lists every avatar frame as a slot, locked or not. A clicked slot calls OnResetSelected, so that
 * one mark remains, and ProfileSystem is told the name. OnConfirm passes OnClose along as the
 * callback.
 */
namespace Gridhold;

public sealed class PopupChangeAvatarFrameArgs : PopupArgs;

/// <summary>All frames, also those that the player has yet to get.</summary>
public sealed class PopupChangeAvatarFrame : PopupBase
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly AvatarFrameSlotView templateAvatarFrameSlot = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        ProfileSystem.Instance.ResetSelected();
        // Empties the container first, since opening again would double the slots.
        container.DestroyChildren();
        foreach (AvatarFrameData frame in GameData.allAvatarFrame.dictAvatarFrameData.Values) templateAvatarFrameSlot.Clone(container).Init(frame, this);
    }

    public void OnResetSelected()
    {
        foreach (AvatarFrameSlotView slot in container.GetComponentsInChildren<AvatarFrameSlotView>()) slot.ResetSelected();
    }

    private void OnConfirm() => ProfileSystem.Instance.SetUserAvatarFrame(OnClose);
}
