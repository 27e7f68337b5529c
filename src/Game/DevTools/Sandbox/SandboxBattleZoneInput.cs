/*
 * Listens for touches only while enabled, so that Enabled alone switches the zone tool, and passes
 * on those outside the UI as world positions.
 */
namespace Gridhold;

/// <summary>Tells the zone tool where the field is touched.</summary>
public sealed class SandboxBattleZoneInput : Component
{
    [Authored] private readonly SandboxBattleZone sandboxBattleZone = null!;

    protected override void OnEnable() => Pointer.Began += OnPress;

    protected override void OnDisable() => Pointer.Began -= OnPress;

    private void OnPress(PointerEvent finger)
    {
        if (!Pointer.IsOverUI()) sandboxBattleZone.CreateZone(CameraManager.Instance.ScreenToWorldPos(finger.Position));
    }
}
