/*
 * Cycles a body through the second colour, its own colour and the first, each for 1 / blinkFreq
 * seconds.
 */
namespace Gridhold;

/// <summary>Lets a body blink in two colours and its own.</summary>
public sealed class VFXBlinkColor : VFXActorColor
{
    private float blinkTimer;

    public Rgba blinkColor_1 { get; set; } = Rgba.White;

    public Rgba blinkColor_2 { get; set; } = Rgba.White;

    /// <summary>Changes per second.</summary>
    public float blinkFreq { get; set; } = 2f;

    protected override Rgba FirstColor => blinkColor_1;

    protected override void OnBegin() => blinkTimer = 0f;

    protected override void UpdateColor()
    {
        blinkTimer += GameTime.Delta * blinkFreq;
        // At 2 changes per second the timer passes 1 after half a second: up to there the ceiling
        // is 1 and blinkColor_2 shows, up to 2 the own colour, up to 3 blinkColor_1. FirstColor
        // fills the moment before the first update.
        switch ((int)MathF.Ceiling(blinkTimer) % 3)
        {
            case 0:
                ChangeColor(blinkColor_1);
                break;
            case 1:
                ChangeColor(blinkColor_2);
                break;
            default:
                ResetColor();
                break;
        }
    }
}
