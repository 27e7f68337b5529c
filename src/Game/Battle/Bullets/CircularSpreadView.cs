/*
 * Fades a ring's sprite and thins its particles together, by the square of the life share that
 * UpdateView is given.
 */
namespace Gridhold;

/// <summary>Lets the ring of a spread fade as it grows.</summary>
public sealed class CircularSpreadView : Component
{
    private Rgba? startColor;

    [Authored] public SpriteRenderer spriteRenderer = null!;
    [Authored(Optional = true)] public ParticleSystem? p_impulse;

    public void StartView()
    {
        UpdateView(0f, 0f);
        p_impulse?.Play();
    }

    public void UpdateView(float normalizedlifeTime, float radius)
    {
        float faded = Math.Clamp(normalizedlifeTime * normalizedlifeTime, 0f, 1f);
        // The colour is remembered on the first call only, so a reused ring starts from full alpha
        // again. At half its life the fade is 0.25, which leaves 75% of that alpha.
        Rgba start = startColor ??= spriteRenderer.Color;
        spriteRenderer.Color = start.WithAlpha(start.A * (1f - faded));
        if (p_impulse is not null) p_impulse.RateMultiplier = 1f - faded;
    }

    public void StopView() => p_impulse?.Stop();
}
