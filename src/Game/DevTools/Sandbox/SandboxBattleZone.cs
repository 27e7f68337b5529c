/*
 * Lays a damage zone where the field is touched while the tool is on. The input component's
 * Enabled flag is the only record of on or off; that component calls CreateZone, which passes the
 * chosen zone and the typed damage to SandboxBattleSystem.
 */
namespace Gridhold;

/// <summary>While it is switched on, a touch of the field lays a zone there.</summary>
public sealed class SandboxBattleZone : Component
{
    [Authored] private readonly Dropdown zoneDropdown = null!;
    [Authored] private readonly TextInput damageInputField = null!;
    [Authored] private readonly SandboxBattleZoneInput sandboxBattleInput = null!;
    [Authored] private readonly ShapeImage zoneCreateButton = null!;

    public Rgba activeColor;
    public Rgba inactiveColor;

    public void OnClickZone()
    {
        sandboxBattleInput.Enabled = !sandboxBattleInput.Enabled;
        SwapButtonColor();
    }

    public void StopZoneCreate()
    {
        sandboxBattleInput.Enabled = false;
        SwapButtonColor();
    }

    /// <summary>
    /// The colour is not bound to the flag, so this must follow each change of Enabled.
    /// </summary>
    public void SwapButtonColor() => zoneCreateButton.Color = sandboxBattleInput.Enabled ? activeColor : inactiveColor;

    public void CreateZone(Vector2 position)
    {
        if (zoneDropdown.Chosen() is { } zone && damageInputField.TryRead(out float damage)) SandboxBattleSystem.Instance.CreateZone(zone, position, damage);
    }

    protected override void OnStart() => SwapButtonColor();

    /// <summary>
    /// Otherwise touches would go on laying zones after the tool is hidden.
    /// </summary>
    protected override void OnDisable() => StopZoneCreate();
}
