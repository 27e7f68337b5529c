namespace Gridhold;

/// <summary>The face of the sender, or an envelope from someone unknown.</summary>
public sealed class MailFace : Component
{
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly SceneObject objUnknown = null!;

    public void Init(AvatarData? sender)
    {
        objUnknown.Active = sender is null;
        avatarSlotView.Object.Active = sender is not null;
        if (sender is not null) avatarSlotView.InitStatic(sender);
    }
}
