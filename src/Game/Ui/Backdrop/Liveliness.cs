namespace Gridhold;

/// <summary>
/// How lively pages are. They calm down when nobody touches anything, because a picture that stands still
/// needn't be drawn, and costs no battery.
/// </summary>
public static class Liveliness
{
    /// <summary>Seconds without a touch.</summary>
    public const double PATIENCE = 12;

    private const double CALMING = 3;

    /// <summary>From 1 down to 0.</summary>
    public static float Now => (float)Math.Clamp(1 - ((Pointer.Rest - PATIENCE) / CALMING), 0, 1);
}
