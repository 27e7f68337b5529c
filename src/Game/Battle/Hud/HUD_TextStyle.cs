namespace Gridhold;

/// <summary>How a damage number moves. Seconds, and world units.</summary>
public readonly record struct HUD_TextStyle(
    float textDistance, float textFlyDuration, float textBounceDuration, float textFadeDuration, float textFadeDelay)
{
    public static HUD_TextStyle Default_Style { get; } = new(-1f, 0.8f, 0.3f, 0.4f, 0.6f);
}
