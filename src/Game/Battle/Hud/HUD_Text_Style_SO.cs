namespace Gridhold;

/// <summary>The data asset "hud_text_style".</summary>
public sealed class HUD_Text_Style_SO
{
    /// <summary>Below 0 numbers fly away from the base.</summary>
    public float textFlyDistance = -1f;

    public float textFlyDuration = 0.8f;

    /// <summary>Seconds in which a number swells and stands, before it fades.</summary>
    public float textFadeDuration = 0.6f;

    /// <summary>Seconds of the fading.</summary>
    public float textFadeDelay = 0.4f;

    public HUD_TextStyle GetCurrentStyle() => new(textFlyDistance, textFlyDuration, textFadeDuration, textFadeDelay, textFadeDuration);
}
