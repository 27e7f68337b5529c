/*
 * Turns the authored image clear red, raises its alpha to full in 0.2 seconds, then destroys the
 * object.
 */
namespace Gridhold;

/// <summary>Reddens the screen for a moment.</summary>
public sealed class HudCameraDamage : Component
{
    [Authored]
    public Image cameraEffect = null!;

    public void Init()
    {
        cameraEffect.Color = new Rgba(1f, 0f, 0f, 0f);
        cameraEffect.TweenAlpha(1f, 0.2f).OnComplete(Object.Destroy);
    }
}
