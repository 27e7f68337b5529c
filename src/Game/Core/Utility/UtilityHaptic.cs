/*
 * Vibrates the device when the "haptic" preference is 1, which is also what counts while no
 * preference is stored.
 */
namespace Gridhold;

public enum HapticTypes
{
    Selection = 0,
    Success = 1,
    Warning = 2,
    Failure = 3,
    LightImpact = 4,
    MediumImpact = 5,
    HeavyImpact = 6,
    None = 7,
}

/// <summary>What the device lets the hand feel.</summary>
public static class UtilityHaptic
{
    public static void Haptic(HapticTypes type)
    {
        if (Prefs.GetInt("haptic", 1) == 1) Device.Vibrate();
    }
}
