/*
 * Lowers the sprite's alpha with the wave's progress, slowly at first.
 */
namespace Gridhold;

/// <summary>Lets a wave fade as it runs out.</summary>
public sealed class WaveImpulseView : Component
{
    private Rgba? startColor;

    [Authored] public SpriteRenderer spriteRenderer = null!;

    public void UpdateView(float normalizedlifeTime)
    {
        // Kept from the first call, so fades don't build on faded colours.
        Rgba start = startColor ??= spriteRenderer.Color;
        spriteRenderer.Color = start.WithAlpha(start.A * (1f - Easing.Evaluate(Ease.InQuad, normalizedlifeTime)));
    }
}
