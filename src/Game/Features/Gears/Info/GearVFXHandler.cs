/*
 * Plays the shared upgrade effect at the target's position, read at each call.
 */
namespace Gridhold;

public sealed class GearVFXHandler : Component
{
    [Authored] private readonly SceneObject targetTransUpgrade = null!;

    public void OnVFXUpgrade() => VFXControl.Instance.OnUIVFX("vfx_ui_shared_upgrade", targetTransUpgrade.Position);
}
