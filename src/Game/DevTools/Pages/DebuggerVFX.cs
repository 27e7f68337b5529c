/*
 * Switches effects and unit bodies off and on through two toggles, and plays a sample coin flight
 * once the debugger is closed.
 */
namespace Gridhold;

/// <summary>Takes effects and units out of the picture, to see or measure the rest.</summary>
public sealed class DebuggerVFX : Component
{
    [Authored] private readonly Toggle vfxToggle = null!;
    [Authored] private readonly Toggle unitToggle = null!;

    protected override void OnEnable()
    {
        // The toggles say what is shown, the flags what is suppressed, hence the negation.
        // Notifying here would run the handlers just for opening the page.
        vfxToggle.SetWithoutNotify(!VFXControl.Instance.ForceNoVFX);
        unitToggle.SetWithoutNotify(!UnitViewBasic.forceNoBody);
    }

    private void OnDebugVFXCoinFlyer()
    {
        Debugger.Instance.OnCloseDebug();
        VFXControl.Instance.OnVFXFlayerBatch([new() { reward = ConstantItem.COIN, num = 1000 }]);
    }

    private void OnToggleVFX() => VFXControl.Instance.ForceNoVFX = !vfxToggle.IsOn;

    private void OnToggleUnitRender() => UnitSystem.Instance.DEBUG_SwitchAllRender(unitToggle.IsOn);
}
