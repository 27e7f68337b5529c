namespace Gridhold;

/// <summary>Lets the hand feel each kind of feedback, as far as the machine has it and the player wants it.</summary>
public sealed class DebuggerHaptic : Component
{
    private void OnVibrate() => Play(HapticTypes.None);

    private void OnHapticSelection() => Play(HapticTypes.Selection);

    private void OnHapticSuccess() => Play(HapticTypes.Success);

    private void OnHapticWarning() => Play(HapticTypes.Warning);

    private void OnHapticFailure() => Play(HapticTypes.Failure);

    private void OnHapticLightImpact() => Play(HapticTypes.LightImpact);

    private void OnHapticMediumImpact() => Play(HapticTypes.MediumImpact);

    private void OnHapticHeavyImpact() => Play(HapticTypes.HeavyImpact);

    private static void Play(HapticTypes type)
    {
        UtilityHaptic.Haptic(type);
        // Where there is nothing to feel, the button still answers.
        TipManager.Instance.OnTip($"Haptic: {type}");
    }
}
